/*
 * Sends the use request for an owned item once the base class has collected a type and a city. It
 * supplies the loaded item and the type picker, and the base calls back only when both choices are
 * made.
 */
import { load } from "../base/data-map";
import { UseChoiceView } from "./use-choice-view";

/** Uses a thing of the player's own. */
export default class SelectUseView extends UseChoiceView {
  override readonly data = load({
    item: { pointer: "inventory.itemInfo", itemId: this.options.itemId },
  });
  protected readonly typePicker = "inventory/choose-type";

  protected get item() {
    return this.loaded.item.itemInfo;
  }

  protected async use(choice: { readonly typeId: number; readonly cityId: number }) {
    const options = { itemId: this.loaded.item.currentItem.UserItem.id, ...choice };
    const reply = await this.send("inventory.use", options, { fallback: "Something went wrong!" });
    // The popup closes whether or not the use was accepted, so the choices are not kept for
    // another attempt.
    this.close();
    if (!reply) return;
    if (reply.add_free_company)
      this.app.ga("send", "event", "business", "createfree", `user_id ${reply.user_id}`);
    if (reply.tier_1_scroll) this.app.attribution.milestone("tier_1_scroll");
    this.showSuccess(reply, "Item received");
  }
}
