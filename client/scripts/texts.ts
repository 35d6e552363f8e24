import { replace } from "./formats/strings";
import { serverList } from "./models/server-list";
import {
  type Dictionary,
  noDictionary,
  type Translation,
  Translations,
} from "./models/translation";
import { bridge } from "./platform/bridge";

/** Addresses, not modules: a dictionary is data, and only one language is ever read. */
const dictionaries = import.meta.glob<string>("./translations/*.json", {
  query: "?url",
  import: "default",
  eager: true,
});

/** What `tools/dictionaries.ts` takes out of them. */
const longTexts = import.meta.glob<Dictionary>("./translations/*.json", { import: "default" });

export const translations = new Translations({
  async packaged(locale): Promise<Dictionary> {
    const address = dictionaries[`./translations/${locale}.json`];
    if (!address) throw new Error(`No dictionary for ${locale}`);
    return (await fetch(address)).json();
  },
  async longTexts(locale) {
    const load = longTexts[`./translations/${locale}.json`] ?? longTexts["./translations/eng.json"];
    return load?.() ?? noDictionary;
  },
  changes: (locale, since) =>
    serverList<Translation>(`/translations/get/${locale}.json`, {
      translationsLastUpdate: String(since),
    }),
});

// Screen readers, hyphenation and the shapes of letters go by the language of the page.
translations.on("changed", () => {
  document.documentElement.lang = translations.language;
});

/** The text of a key in the player's language; a key without a text is its own. */
export const tr = (key: string): string => translations.tr(key);

/** A text that says what follows it: "Author:". French sets a blank before the colon. */
export const withColon = (text: string): string => replace({ "{text}": text }, tr("{text}:"));

/** The module of a screen, which comes with the texts that only such screens show. */
export async function withLongTexts<Module>(module: Promise<Module>): Promise<Module> {
  const [screen] = await Promise.all([module, translations.fetchLongTexts()]);
  return screen;
}

/** The languages that a phone's own locale chooses; everyone else starts in English. */
const phoneLocales: Readonly<Record<string, string>> = { "pl-PL": "pol", "ru-RU": "rus" };

/** Texts for a player who is not known yet, in the phone's language. */
export async function loadPhoneTexts(): Promise<void> {
  const phone = await bridge.phone.localeName?.().catch(() => undefined);
  await translations.setLocaleAndFetch(phoneLocales[phone ?? ""] ?? "eng");
}
