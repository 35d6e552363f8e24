import { rebelGoods } from "../../templates/trade-center/items-buy-rebel";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { RebelShopOptions } from "./rebel/category";

interface Options extends RebelShopOptions {
  readonly category: number;
}

/** What the rebels sell of one category; a tap buys for their war at once. */
export default class ItemsBuyView extends QMItemView<Options> {
  override title = "Trade center";
  override readonly hasLowScene = true;
  override readonly data = load({
    items: { pointer: "rebel.lotsList", categoryId: this.options.category },
  });
  override get events(): EventMap {
    return { "click js-buy-item": this.buyItem };
  }

  protected template() {
    return rebelGoods(this.loaded.items);
  }

  protected override loadedTitle() {
    return this.loaded.items.type;
  }

  protected override sendGAView(page = `${this.id}/${this.options.category}`) {
    super.sendGAView(page);
  }

  async buyItem({ element }: Tap) {
    const itemId = Number(element.dataset.itemId);
    const { rebelWarId } = this.options;
    if (!(await this.send("rebel.buyLot", { itemId, rebelWarId }))) return;
    this.leadOn(() => this.app.screens.dialog("maria/rebel-war", { rebelWarId }));
    this.showMessage(tr("Items purchased"));
  }
}
