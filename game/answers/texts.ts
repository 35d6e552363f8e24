import { readFileSync } from "node:fs";
import type { Dictionary } from "../../client/scripts/models/translation";
import type { TextPage } from "../../client/scripts/requests/texts";
import { Refusal } from "../world/refusal";
import { type OpenAnswers, text } from "./answer";

/** The game's long texts are those that ship with the client. */
export const texts: OpenAnswers = {
  "translations.rules": ({ locale }) =>
    page(text(locale), "GAME_RULES_PAGE_TITLE", "GAME_RULES_PAGE_TEXT"),
  "translations.agreement": ({ locale }) =>
    page(text(locale), "USERS_AGREEMENTS", "USERS_AGREEMENTS_TEXT"),
};

function page(locale: string, titleKey: string, contentKey: string): TextPage {
  const translations = dictionary(locale || "eng");
  const textOf = (key: string) =>
    translations.find(({ variable }) => variable === key)?.translation;
  const content = textOf(contentKey);
  if (!content) throw new Refusal("This text is not translated yet");
  return { title: textOf(titleKey) ?? "", content };
}

function dictionary(locale: string): Dictionary["translations"] {
  if (!/^[a-z]{2,5}$/.test(locale)) return [];
  try {
    const file = readFileSync(`client/scripts/translations/${locale}.json`, "utf8");
    const { translations }: Dictionary = JSON.parse(file);
    return translations;
  } catch {
    return [];
  }
}
