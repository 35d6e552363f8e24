import { replace } from "./formats/strings";
import { serverList } from "./models/server-list";
import {
  type Dictionary,
  noDictionary,
  type Translation,
  Translations,
} from "./models/translation";
import { bridge } from "./platform/bridge";
import { store } from "./platform/store";
import { inTime, timeLimit } from "./platform/time-limit";

/** Addresses, not modules: a dictionary is data, and only one language is ever read. */
const dictionaries = import.meta.glob<string>("./translations/*.json", {
  query: "?url",
  import: "default",
  eager: true,
});

/** What `tools/dictionaries.ts` takes out of them. */
const longTexts = import.meta.glob<Dictionary>("./translations/*.json", { import: "default" });

async function read(locale: string): Promise<Dictionary> {
  const address = dictionaries[`./translations/${locale}.json`];
  if (!address) throw new Error(`No dictionary for ${locale}`);
  return (await fetch(address, { signal: timeLimit(20_000) })).json();
}

/** What has been read, or is on its way, by locale. */
const packages = new Map<string, Promise<Dictionary>>();

function packaged(locale: string): Promise<Dictionary> {
  const known = packages.get(locale) ?? read(locale);
  packages.set(locale, known);
  // The next time it may come.
  known.catch(() => packages.delete(locale));
  return known;
}

/** When all packaged texts were made, in Unix seconds: their files say so, too. */
export const packagedAt = 1_479_922_323;

export const translations = new Translations({
  packaged,
  packagedAt: (locale) => (dictionaries[`./translations/${locale}.json`] ? packagedAt : 0),
  async longTexts(locale) {
    const load = longTexts[`./translations/${locale}.json`] ?? longTexts["./translations/eng.json"];
    return load?.() ?? noDictionary;
  },
  async changes(locale, since) {
    const form = { translationsLastUpdate: String(since) };
    const changed = await serverList<Translation>(`/translations/get/${locale}.json`, form);
    // Anything but a text would break every screen that shows it.
    return changed.filter(({ translation }) => typeof translation === "string");
  },
});

/** Ends once there are texts to read; what the game server has changed in them may still come. */
export const textsShown = new Promise<void>((resolve) => {
  translations.on("changed", () => {
    // Screen readers, hyphenation and the shapes of letters go by the language of the page.
    document.documentElement.lang = translations.language;
    resolve();
  });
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

async function phoneLocale(): Promise<string> {
  const { phone } = bridge;
  const name = await inTime(5000, async () => phone.localeName?.()).catch(() => undefined);
  return phoneLocales[name ?? ""] ?? "eng";
}

/** The texts that the player reads first: in the language of the last time, else in the phone's. */
export async function loadFirstTexts(): Promise<void> {
  const locale = store.get("recent_locale") ?? (await phoneLocale());
  await translations.setLocaleAndFetch(locale);
}
