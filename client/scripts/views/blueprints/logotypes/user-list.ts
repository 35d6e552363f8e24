import { LogotypeListView } from "./logotype-list-view";

/** What the player has put on sale, with the codes that open it. */
export default class UserLogoView extends LogotypeListView {
  protected readonly pointer = "blueprints.logo.user_list";
  protected override readonly showsCodes = true;
}
