import type { RequestDescription } from "./contract";

export const texts = {
  translations: { url: "/translations/get[/{locale}].json" },
  "translations.rules": { url: "/translations/getRulesPage[/{locale}].json", cache: false },
  "translations.agreement": { url: "/translations/getAgreementPage[/{locale}].json", cache: false },
} as const satisfies Record<string, RequestDescription>;
