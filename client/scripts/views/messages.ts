/*
 * Lists conversations and lets the player open, hide or delete them. A drag goes through two
 * steps: its start notes whose row was touched, and its end decides whether that row is drawn
 * aside, which the template then shows. Taps on the row's buttons ask first and send afterwards. A
 * new unread count makes the list load again.
 */
import { listenToDrags } from "../platform/drag";
import { messages } from "../templates/messages";
import { listBones } from "../templates/parts/skeleton";
import { tr } from "../texts";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { openProfile } from "./messages/open-profile";

/**
 * Each key is also the name of the request that is sent once the player agrees, so question and
 * action cannot drift apart.
 */
const questions = {
  "messages.hideDialog": "Are you sure you want to hide dialog?",
  "messages.deleteDialog": "Are you sure you want to delete dialog?",
} as const;

/**
 * Finds the row around whatever was touched; null means that the touch fell outside of every row.
 */
const rowAt = ({ target }: Event) =>
  target instanceof Element ? target.closest<HTMLElement>(".js-message") : null;

/** The player's conversations; a row that is drawn aside shows how to be rid of it. */
export default class MessagesView extends QMItemView {
  override title = "Messages";
  override readonly hasLowScene = true;
  override readonly data = load({ messages: "messages" });
  override get events(): EventMap {
    return {
      "click js-goto-conversations": this.openConversation,
      "click js-goto-profile": openProfile(this),
      "click js-hide-dialog": this.endDialog("messages.hideDialog"),
      "click js-delete-dialog": this.endDialog("messages.deleteDialog"),
    };
  }

  /**
   * The user id of the row that is drawn aside. There is one at most, so drawing another row puts
   * the first one back.
   */
  #drawn: number | undefined;
  /**
   * The user id where the latest drag began, kept until its end, which does not tell the row.
   */
  #touched: number | undefined;

  protected template() {
    return messages({ dialogs: this.loaded.messages, drawn: this.#drawn });
  }

  protected override skeleton() {
    return listBones(5, { picture: 56 });
  }

  protected override newsCount() {
    // The loaded data is read only after the check, so the count is undefined until then.
    return this.isLoaded ? this.loaded.messages.totalNewMessageCount : undefined;
  }

  override initialize() {
    super.initialize();
    const { app, signal } = this;
    app.vent.on("User.messages.UnreadCount.update", () => this.reload(false), { signal });
    listenToDrags(this.element, {
      starts: (event) => {
        const row = rowAt(event);
        // Without a row this becomes NaN, but false is then returned for the drag.
        this.#touched = Number(row?.dataset.userId);
        return row !== null;
      },
      ends: ({ swiped }) => {
        if (!swiped) return;
        // A swipe to the left on the row of user 7 stores 7; a swipe the other way clears it,
        // whichever row it was on. A drag that was no swipe changes nothing.
        this.#drawn = swiped === "left" ? this.#touched : undefined;
        this.render();
      },
    });
  }

  openConversation({ element }: Tap) {
    this.lockUI();
    const userId = Number(element.dataset.userId);
    this.app.screens.dialog("messages/conversations", { userId });
  }

  /**
   * Takes the request's name and returns the handler for its button, so both buttons share one
   * path. A missing or zero id stops it before the question is asked.
   */
  endDialog =
    (pointer: keyof typeof questions) =>
    ({ element }: Tap) => {
      const userId = Number(element.dataset.userId);
      if (!userId) return;
      this.askFirst(tr(questions[pointer]), async () => {
        const reply = await this.send(pointer, { userId });
        if (reply) this.showSuccess(reply);
      });
    };
}
