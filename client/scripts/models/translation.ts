import { Events } from "../platform/events";
import { pause } from "../platform/pause";
import { store } from "../platform/store";

/** One text in one language. The same key has the same id in every language. */
export interface Translation {
  readonly id: number;
  readonly locale: string;
  /** The key, as the code passes it to `tr`. */
  readonly variable: string;
  readonly translation: string;
}

/** A language as it ships with the client. */
export interface Dictionary {
  /** Unix seconds; the game server knows by it what has changed since. */
  readonly translationsLastUpdate: number;
  readonly translations: readonly Translation[];
}

interface Sources {
  packaged(locale: string): Promise<Dictionary>;
  /** When the packaged texts were made, which is known before they are here; 0 where there are none. */
  packagedAt(locale: string): number;
  /** What `packaged` leaves out, since few players ever read it. */
  longTexts(locale: string): Promise<Dictionary>;
  changes(locale: string, since: number): Promise<readonly Translation[]>;
}

export const noDictionary: Dictionary = { translationsLastUpdate: 0, translations: [] };

const languages: Readonly<Record<string, string>> = {
  rus: "ru",
  eng: "en",
  pol: "pl",
  tur: "tr",
  fr: "fr",
  deu: "de",
  ro: "ro",
  ua: "uk",
};

/** The language of a locale as browsers name it; English where the game has no texts of its own. */
export const languageOf = (locale: string): string => languages[locale] ?? "en";

/** The languages that the game's wiki and its links know. */
const linkLanguages: readonly string[] = ["ru", "en", "pl"];

/** How long players wait for a language, and for what the game server has changed in it. Late texts show, too. */
const patience = { language: 10_000, changes: 2_000 };

/** How soon a language is asked for again of which nothing has come. */
const retryAfter = 5_000;

const textsByKey = (records: readonly Translation[]): ReadonlyMap<string, string> =>
  new Map(records.map(({ variable, translation }) => [variable, translation]));

/** The texts of the player's language: first those in the package, then what has changed since. */
export class Translations extends Events<{ changed: undefined }> {
  readonly #sources: Sources;
  #locale: string | undefined;
  #texts: ReadonlyMap<string, string> = new Map();
  /** None until a screen needs them. */
  #longTexts: ReadonlyMap<string, string> = new Map();
  /** Only the latest load may fill in texts: an older one may be in another language. */
  #latestLoad = 0;
  /** Ends when the texts of the language that was chosen last are there. */
  arrival = Promise.resolve();

  constructor(sources: Sources) {
    super();
    this.#sources = sources;
  }

  /** The text of a key; a key without one is its own text. */
  tr(key: string): string {
    return this.#texts.get(key) || this.#longTexts.get(key) || key;
  }

  /** The locale code, such as "eng"; none until the first language is chosen. */
  getLocale(): string | undefined {
    return this.#locale;
  }

  /** The player's language, for dates, word forms and the page itself. */
  get language(): string {
    return languageOf(this.#locale ?? "eng");
  }

  /** The language for links, as two letters. */
  getLn(): string {
    return linkLanguages.includes(this.language) ? this.language : "en";
  }

  /**
   * Changes the language and resolves when its texts are there, as far as they can be had soon; until
   * then the former ones stay.
   */
  async setLocaleAndFetch(locale: string): Promise<void> {
    this.#setLocale(locale);
    this.arrival = Promise.race([this.fetch(), pause(patience.language)]);
    await this.arrival;
  }

  #setLocale(locale: string): void {
    // The code comes from the server and becomes part of addresses.
    if (!/^[a-z]{2,5}$/.test(locale)) return;
    this.#locale = locale;
    store.set("recent_locale", locale);
  }

  /** Loads the texts of the current language anew. */
  async fetch(): Promise<void> {
    this.#latestLoad += 1;
    const load = this.#latestLoad;
    const locale = this.#locale ?? "eng";
    const packaged = (locale: string) => this.#sources.packaged(locale).catch(() => noDictionary);
    const changesSince = (time: number) => this.#sources.changes(locale, time).catch(() => []);
    const packagedAt = this.#sources.packagedAt(locale);
    // The server answers while the package is on its way.
    const changes = changesSince(packagedAt);
    const longTexts = this.#longTexts.size > 0 && this.fetchLongTexts().catch(() => {});
    const [{ translations }, english] = await Promise.all([
      packaged(locale),
      locale === "eng" ? noDictionary : packaged("eng"),
    ]);
    // What a language lacks reads English.
    const known = [...english.translations, ...translations];
    const isPackaged = translations.length > 0;
    if (isPackaged || this.#texts.size === 0) this.#show(load, known);
    // Where the package is missing after all, the server has the whole language.
    const newer = isPackaged || packagedAt === 0 ? changes : changesSince(0);
    const update = newer.then((changed) => {
      if (changed.length > 0) this.#show(load, [...known, ...changed]);
      else if (!isPackaged && packagedAt > 0)
        setTimeout(() => load === this.#latestLoad && this.fetch(), retryAfter);
    });
    await Promise.race([Promise.all([update, longTexts]), pause(patience.changes)]);
  }

  /** Loads the texts that only a few screens show, and from then on those of each language that follows. */
  async fetchLongTexts(): Promise<void> {
    const { translations } = await this.#sources.longTexts(this.#locale ?? "eng");
    this.#longTexts = textsByKey(translations);
  }

  /** Of two records with one id the later holds, and so it does of two with one key. */
  #show(load: number, records: readonly Translation[]): void {
    if (load !== this.#latestLoad) return;
    const byId = new Map(records.map((record) => [record.id, record]));
    this.#texts = textsByKey([...byId.values()]);
    this.trigger("changed");
  }
}
