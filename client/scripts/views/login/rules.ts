/*
 * Sets up a text page for the game rules, fetched with translations.rules.
 */
import { TextPageView } from "./text-page";

export default class RulesView extends TextPageView {
  override title = "Game Rules";
  protected readonly source = {
    title: "GAME_RULES_PAGE_TITLE",
    content: "GAME_RULES_PAGE_TEXT",
    request: "translations.rules",
  } as const;
}
