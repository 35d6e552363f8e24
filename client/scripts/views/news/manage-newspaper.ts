/*
 * Loads the player's newspaper and sends its new name or its removal. What is typed stays in #name
 * until it is saved. Both requests end in #leave when they succeed, and leave the screen open when
 * there is no reply.
 */
import { manageNewspaper } from "../../templates/news/manage-newspaper";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Renames the player's newspaper, or closes it for good. */
export default class ManageNewspaper extends QMItemView {
  override title = "Newspaper management";
  override readonly data = load({ newspaper: { pointer: "news.userNewspaper", page: 1 } });
  override get events(): EventMap {
    return {
      "input js-name": this.changeName,
      "click js-save": this.save,
      "click js-remove": this.remove,
    };
  }

  /**
   * Undefined until something is typed. An emptied field is "" and stays so, since ?? falls back
   * only on undefined or null.
   */
  #name: string | undefined;

  protected template() {
    const { newspaper } = this.loaded.newspaper;
    // Gives nothing to draw when there is no newspaper; onDataLoaded leaves the screen in that
    // case.
    return newspaper && manageNewspaper({ name: this.#name ?? newspaper.name });
  }

  /** Without a newspaper there is nothing to manage. */
  protected override onDataLoaded() {
    super.onDataLoaded();
    if (!this.loaded.newspaper.newspaper) this.back();
  }

  changeName(tap: Tap) {
    this.#name = fieldValue(tap);
  }

  async save() {
    const name = this.#name ?? this.loaded.newspaper.newspaper?.name ?? "";
    const reply = await this.send("news.editNewspaper", { name }, { doesNotReload: true });
    if (reply) this.#leave(reply, "Newspaper was changed");
  }

  remove() {
    // The request stands in the callback, so the tap itself deletes nothing.
    this.askFirst(tr("Do you want to delete the newspaper?"), async () => {
      const reply = await this.send("news.deleteNewspaper", {}, { doesNotReload: true });
      if (reply) this.#leave(reply, "Newspaper has been deleted");
    });
  }

  #leave(reply: object, otherwise: string) {
    // Goes back first, so that the message is shown after this screen has been left.
    this.back();
    this.showSuccess(reply, otherwise);
  }
}
