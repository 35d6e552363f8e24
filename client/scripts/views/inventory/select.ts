import { wordsOf } from "../../server/call";
import { selectUse } from "../../templates/inventory/select";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly itemId: number;
}

/** For an item whose use needs a type and a city to be chosen. */
export default class SelectUseView extends QMItemView<Options> {
  override readonly data = load({
    item: { pointer: "inventory.itemInfo", itemId: this.options.itemId },
  });
  override get events(): EventMap {
    return {
      "click js-select-type": this.selectType,
      "click js-select-city": this.selectCity,
      "click js-ok": this.use,
    };
  }

  #choice: { typeId?: string; typeName?: string; cityId?: string; cityName?: string } = {};

  protected template() {
    return selectUse({ ...this.loaded.item, ...this.#choice, busy: this.busy });
  }

  selectType() {
    const { itemId } = this.options;
    const callback = (choice: object) => this.#choose(choice);
    this.app.screens.modal("inventory/choose-type", { itemId, callback });
  }

  selectCity() {
    this.app.screens.modal("inventory/choose-city", {
      callback: (choice: object) => this.#choose(choice),
    });
  }

  #choose(choice: object) {
    this.#choice = { ...this.#choice, ...choice };
    this.render();
  }

  async use() {
    const { typeId, cityId } = this.#choice;
    if (!typeId) return this.showMessage(tr("Select the type"));
    if (!cityId) return this.showMessage(tr("Select the city"));
    const options = { itemId: this.loaded.item.currentItem.UserItem.id, cityId, typeId };
    const how = { busy: "js-ok", fallback: "Something went wrong!" };
    const reply = await this.send("inventory.use", options, how);
    this.close();
    if (!reply) return;
    if (reply.add_free_company)
      this.app.ga("send", "event", "business", "createfree", `user_id ${reply.user_id}`);
    if (reply.tier_1_scroll) this.app.attribution.milestone("tier_1_scroll");
    const msg = wordsOf(reply, "Item received");
    this.app.screens.modal("common/success-popup", { msg });
  }
}
