import { LogotypeListView } from "./logotype-list-view";

/** What waits for the moderators' word, of all players. */
export default class ModerationLogoView extends LogotypeListView {
  protected readonly pointer = "blueprints.logo.moderation_list";
}
