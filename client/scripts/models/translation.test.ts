/*
 * Loads texts from three stubbed sources, the package, the long texts and the server's changes,
 * and checks which of them is shown for a key. Most tests set a locale, wait for the load and then
 * read texts. The later ones control when the server answers, by hand or with fake timers, to
 * check what is shown meanwhile and what happens to answers that come late or not at all.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { pause } from "../platform/pause";
import { type Translation, Translations } from "./translation";

const text = (id: number, variable: string, translation: string): Translation => ({
  id,
  locale: "eng",
  variable,
  translation,
});

/**
 * Two keys differ only in their capital, so a lookup that ignored case would mix them up. The
 * empty text is there to show that its key is displayed instead.
 */
const packaged = [text(1, "Damage", "Harm"), text(2, "damage", "hurt"), text(3, "Empty", "")];

/** English is in the package, Polish only should be; the server knows what is asked of `changes`. */
function translationsWith(changes: (locale: string, since: number) => Promise<Translation[]>) {
  return new Translations({
    async packaged(locale) {
      if (locale !== "eng") throw new Error("not packaged");
      return { translationsLastUpdate: 1479922323, translations: packaged };
    },
    // Claims a package for Polish although loading it fails, so that this mismatch can be tested.
    packagedAt: (locale) => (["eng", "pol"].includes(locale) ? 1479922323 : 0),
    longTexts: async (locale) => ({
      translationsLastUpdate: 0,
      translations: [text(4, "Rules", `Rules in ${locale}`), text(5, "Terms", "Old terms")],
    }),
    changes,
  });
}

it("shows packaged texts with the server's changes merged by id", async () => {
  const translations = translationsWith(async (locale, since) => {
    expect([locale, since]).toEqual(["eng", 1479922323]);
    // Id 2 gets a new key, so "damage" no longer has a text and is shown as it is. Id 9 is new but
    // has the key of id 1, and the later text wins.
    return [text(2, "wound", "injury"), text(9, "Damage", "Loss"), text(10, "new", "fresh")];
  });
  // Before anything has loaded, a key stands for itself.
  expect(translations.tr("Damage")).toBe("Damage");
  await translations.setLocaleAndFetch("eng");
  const shown = ["Damage", "damage", "wound", "new", "Empty", "toString"].map((key) =>
    translations.tr(key),
  );
  expect(shown).toEqual(["Loss", "damage", "injury", "fresh", "Empty", "toString"]);
});

it("has long texts once a screen needs them, and from then on in each language", async () => {
  // This has the same key as the old long text but another id, and must win over it even when the
  // long texts load later.
  const translations = translationsWith(async () => [text(9, "Terms", "New terms")]);
  const shown = () => ["Rules", "Terms"].map((key) => translations.tr(key));
  await translations.setLocaleAndFetch("eng");
  expect(shown()).toEqual(["Rules", "New terms"]);
  await translations.fetchLongTexts();
  expect(shown()).toEqual(["Rules in eng", "New terms"]);
  // The long texts are not asked for again here: one request makes them part of each later load.
  await translations.setLocaleAndFetch("deu");
  expect(shown()).toEqual(["Rules in deu", "New terms"]);
});

it("keeps the packaged texts when the server can't be asked", async () => {
  const translations = translationsWith(() => Promise.reject(new Error("offline")));
  await translations.setLocaleAndFetch("eng");
  expect(translations.tr("Damage")).toBe("Harm");
});

it("asks the server for all texts of a language that is not packaged", async () => {
  // Only a request from time 0 gets the text, so seeing it proves that everything was asked for.
  const translations = translationsWith(async (_, since) =>
    since === 0 ? [text(1, "Damage", "Schaden")] : [],
  );
  await translations.setLocaleAndFetch("deu");
  expect(translations.tr("Damage")).toBe("Schaden");
});

it("asks for all texts where the package of a language is missing", async () => {
  // The time of the package must not be used here: without its texts, changes since then would
  // leave the language empty.
  const translations = translationsWith(async (_, since) =>
    since === 0 ? [text(1, "Damage", "Obrażenia")] : [],
  );
  await translations.setLocaleAndFetch("pol");
  expect(translations.tr("Damage")).toBe("Obrażenia");
});

it("keeps the former texts until the new ones are here, and reads English where they lack", async () => {
  let arrive: (texts: Translation[]) => void = () => {};
  const translations = translationsWith((locale) =>
    locale === "eng" ? Promise.resolve([]) : new Promise((resolve) => (arrive = resolve)),
  );
  await translations.setLocaleAndFetch("eng");
  const german = translations.setLocaleAndFetch("deu");
  // Lets the promises that can already settle do so, so that the German load is waiting for the
  // server when the old text is checked.
  await new Promise(setImmediate);
  expect(translations.tr("Damage")).toBe("Harm");
  arrive([text(1, "Damage", "Schaden")]);
  await german;
  // German has no "damage", so the English "hurt" fills in.
  expect(["Damage", "damage"].map((key) => translations.tr(key))).toEqual(["Schaden", "hurt"]);
});

it("waits for late texts only two seconds, and shows them when they come", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const late = [text(1, "Damage", "Loss")];
  const translations = translationsWith(() => pause(15_000).then(() => late));
  await translations.fetchLongTexts();
  // From here on this never settles, so a wait for it without a limit would leave the test
  // hanging.
  vi.spyOn(translations, "fetchLongTexts").mockReturnValue(new Promise(() => {}));
  const shown: string[] = [];
  translations.on("changed", () => shown.push(translations.tr("Damage")));
  const start = Date.now();
  const waited = translations.setLocaleAndFetch("eng").then(() => Date.now() - start);
  await vi.advanceTimersByTimeAsync(15_000);
  // The wait ends after two seconds, but listeners are told twice: once with the packaged text,
  // and again when the server's text comes after 15.
  expect([await waited, shown]).toEqual([2_000, ["Harm", "Loss"]]);
});

it("asks again for a language of which nothing has come", async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let isOnline = false;
  const translations = translationsWith(async (_, since) => {
    if (!isOnline) throw new Error("offline");
    return since === 0 ? [text(1, "Damage", "Obrażenia")] : [];
  });
  await translations.setLocaleAndFetch("pol");
  // Neither the package nor the server gave Polish texts, so English is shown until the next try,
  // at most five seconds later.
  expect(translations.tr("Damage")).toBe("Harm");
  isOnline = true;
  await vi.advanceTimersByTimeAsync(5_000);
  expect(translations.tr("Damage")).toBe("Obrażenia");
});

it("drops the texts of a load that a newer one has overtaken", async () => {
  const slow = new Promise<Translation[]>((resolve) => {
    setTimeout(resolve, 5, [text(1, "Damage", "Obrażenia")]);
  });
  const translations = translationsWith(async (locale) => (locale === "pol" ? slow : []));
  // Not awaited, so that the English load begins while the Polish one is still under way.
  const polish = translations.setLocaleAndFetch("pol");
  await translations.setLocaleAndFetch("eng");
  // The Polish answer must have come before the check, or the test would pass without showing that
  // it is dropped.
  await polish;
  expect(translations.tr("Damage")).toBe("Harm");
});

// The page gets the language's own code, while links fall back to "en" for German and Ukrainian.
// An unknown locale is "en" in both.
it.each([
  ["eng", "en", "en"],
  ["pol", "pl", "pl"],
  ["deu", "de", "en"],
  ["ua", "uk", "en"],
  ["klingon", "en", "en"],
])("names the language of %s for the page %s, and %s in links", async (locale, language, ln) => {
  const translations = translationsWith(async () => []);
  await translations.setLocaleAndFetch(locale);
  expect([translations.language, translations.getLn()]).toEqual([language, ln]);
});

it("takes only what looks like a locale code", async () => {
  const translations = translationsWith(async () => []);
  await translations.setLocaleAndFetch("rus");
  // A path instead of a code is refused without an error, and the locale before it stays.
  await translations.setLocaleAndFetch("../users/logout");
  expect([translations.getLocale(), translations.getLn()]).toEqual(["rus", "ru"]);
});
