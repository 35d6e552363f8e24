import type { Plugin } from "vite";
import { unbroken } from "../client/scripts/formats/unbroken.ts";
import type { Dictionary, Translation } from "../client/scripts/models/translation.ts";

/** As long as hundreds of others together, and read by few. */
const isLong = ({ translation }: Translation) => translation.length > 2000;

const join = ({ translation, ...text }: Translation): Translation => ({
  ...text,
  translation: unbroken(translation, text.locale),
});

function only(isWanted: (text: Translation) => boolean, file: string): string {
  const { translations, ...dictionary }: Dictionary = JSON.parse(file);
  const texts = translations.filter(isWanted).map(join);
  return JSON.stringify({ ...dictionary, translations: texts });
}

/** What the client shows without an entry, too. */
const isItsKey = ({ locale, variable, translation }: Translation) =>
  locale === "eng" && translation === variable;

/**
 * Everybody waits for a dictionary before the sign-in, so the built one goes without its long texts and
 * without English ones that are their own keys. As a script, which the screens that show long texts bring
 * with them, it has nothing else.
 */
export const dictionaries = (): Plugin => ({
  name: "dictionaries",
  enforce: "pre",
  transform: {
    filter: { id: /\/translations\/\w+\.json$/ },
    handler: (file) => only(isLong, file),
  },
  generateBundle(_, bundle) {
    for (const file of Object.values(bundle))
      if (file.type === "asset" && /\/translations\//.test(file.originalFileNames.join()))
        file.source = only((text) => !isLong(text) && !isItsKey(text), String(file.source));
  },
});
