import { json, type RequestDescription } from "./contract";

/** A page of running text; `content` carries markup. */
export interface TextPage {
  readonly title: string;
  readonly content: string;
}

export const texts = {
  translations: { url: "/translations/get[/{locale}].json" },
  "translations.rules": {
    url: "/translations/getRulesPage[/{locale}].json",
    cache: false,
    reply: json<TextPage>,
  },
  "translations.agreement": {
    url: "/translations/getAgreementPage[/{locale}].json",
    cache: false,
    reply: json<TextPage>,
  },
} as const satisfies Record<string, RequestDescription>;
