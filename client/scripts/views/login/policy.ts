/*
 * Sets up a text page for the user agreement, fetched with translations.agreement.
 */
import { TextPageView } from "./text-page";

export default class PolicyView extends TextPageView {
  override title = "Policy";
  protected readonly source = {
    title: "USERS_AGREEMENTS",
    content: "USERS_AGREEMENTS_TEXT",
    request: "translations.agreement",
  } as const;
}
