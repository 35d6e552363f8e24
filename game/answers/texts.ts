/*
 * Serves the rules and the users' agreement as pages, in the language the request names.
 */
import type { TextPage } from "../../client/scripts/requests/texts";
import { dictionary } from "../words/dictionary";
import { said } from "../words/said";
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
  // A request with an empty locale gets the "eng" dictionary.
  const texts = dictionary(locale || "eng");
  const content = texts.get(contentKey);
  // A page without content is refused, while a missing title merely leaves the heading blank.
  if (!content) throw new Refusal(said("Nobody has translated this yet"));
  return { title: texts.get(titleKey) ?? "", content };
}
