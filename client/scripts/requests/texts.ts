/*
 * Describes the requests for the translations and for two pages of running text, the rules and the
 * agreement, which share one reader.
 */
import type { RequestDescription } from "./contract";
import { record, text, type Value } from "./read";

/** A page of running text; `content` carries markup. */
const textPage = record({ title: text, content: text });
export type TextPage = Value<typeof textPage>;

/**
 * `translations` has no reader: its texts come through under the keys that the server sent, apart
 * from the three that `readReply` handles itself.
 */
export const texts = {
  translations: { url: "/translations/get[/{locale}].json" },
  "translations.rules": {
    url: "/translations/getRulesPage[/{locale}].json",
    cache: false,
    reply: textPage,
  },
  "translations.agreement": {
    url: "/translations/getAgreementPage[/{locale}].json",
    cache: false,
    reply: textPage,
  },
} as const satisfies Record<string, RequestDescription>;
