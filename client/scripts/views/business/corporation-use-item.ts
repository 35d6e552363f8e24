/*
 * Fills the general choice of a use with a corporation's item: it loads the item, names the picker
 * for types and sends the final choice.
 */
import { load } from "../base/data-map";
import { UseChoiceView } from "../inventory/use-choice-view";
import type { CorporationOptions } from "./corporation-tab-view";

/** Uses a thing that lies in a corporation's storage. */
export default class CorporationUseItemView extends UseChoiceView<CorporationOptions> {
  override readonly data = load({
    item: { pointer: "corporation.corporationItemInfo", itemId: this.options.itemId },
  });
  protected readonly typePicker = "business/corp-choose-type";

  protected get item() {
    return this.loaded.item.itemInfo;
  }

  protected async use(choice: { readonly typeId: number; readonly cityId: number }) {
    const { itemId, corporationId } = this.options;
    const how = { fallback: "Something went wrong!" };
    const reply = await this.send("corporation.use", { itemId, corporationId, ...choice }, how);
    // The window closes before the reply is looked at, so it goes away after a failure too; only a
    // success gets its own message.
    this.close();
    if (!reply) return;
    this.showSuccess(reply, "Item received");
  }
}
