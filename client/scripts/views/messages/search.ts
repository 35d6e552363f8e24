/*
 * Turns the user search into a way to start a conversation: a tap on a face opens the profile and
 * stops there.
 */
import type { EventMap, Tap } from "../base/taps";
import UserSearchView from "../users/search";
import { openProfile } from "./open-profile";

/** Finds somebody to write to. */
export default class MessagesSearchView extends UserSearchView {
  override get events(): EventMap {
    return {
      "click js-profile": openProfile(this),
      "click js-list-element": this.openConversation,
    };
  }

  openConversation({ element }: Tap) {
    const face = element.querySelector<HTMLElement>(".js-profile");
    const userId = Number(face?.dataset.userId);
    // A row without a face gives NaN, which ends here like 0 and the player's own id.
    if (!userId || userId === this.app.userId) return;
    this.app.screens.dialog("messages/conversations", { userId });
  }
}
