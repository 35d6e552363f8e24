import type { LotOnOffer, LotsOnOffer } from "../../requests/replies/trade-center";
import { plain } from "../../templates/inventory/stored-item";
import { card } from "../../templates/parts/card";
import { rowBones } from "../../templates/parts/skeleton";
import { lots } from "../../templates/trade-center/lots";
import { type DataFor, load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export interface LotsOptions {
  readonly itemTypeId: number;
  /** "dadizuro" or "zgold". */
  readonly currency: string;
  /** The corporation that buys; missing where the player does. */
  readonly corporationId?: number;
  readonly minPrice?: number;
}

export type ChosenLot = LotOnOffer & Pick<LotsOnOffer, "item_info" | "buyer">;

const sorts = [
  { text: "By price (ascending)", sort: "price", direction: "asc" },
  { text: "By price (descending)", sort: "price", direction: "desc" },
  { text: "By date (ascending)", sort: "created", direction: "asc" },
  { text: "By date (descending", sort: "created", direction: "desc" },
] as const;

type Sort = (typeof sorts)[number];

/** What each seller asks for one thing; also the base of what a company can buy. */
export default class LotsView<
  Options extends LotsOptions = LotsOptions,
> extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data: DataFor<{ readonly lots: LotsOnOffer; readonly sort: Sort }> = load({
    lots: {
      pointer: "tradeCenter.lotsOffer",
      currency: this.options.currency,
      itemTypeId: this.options.itemTypeId,
      sort: () => this.sort.sort,
      direction: () => this.sort.direction,
    },
    sort: () => this.sort,
  });
  override get events(): EventMap {
    return { "change js-sort": this.changeSort, "click js-buy-lot": this.buyLot };
  }

  /** As it was chosen last; `loaded` has the one that the list shows. */
  protected sort: Sort = sorts[0];
  /** True: prices show as they were sent, however large they are. */
  protected readonly hasFullPrices: boolean = false;

  protected template() {
    const { lots: onOffer, sort } = this.loaded;
    return lots({
      ...onOffer,
      sorts: sorts.map((one) => ({ text: one.text, isCurrent: one === sort })),
      minPrice: this.options.minPrice,
      hasFullPrices: this.hasFullPrices,
    });
  }

  protected override skeleton() {
    return card(rowBones(5, { picture: 64 }));
  }

  protected override loadedTitle() {
    return plain(this.loaded.lots.item_info.name);
  }

  changeSort(tap: Tap) {
    this.sort = sorts.find(({ text }) => text === fieldValue(tap)) ?? this.sort;
    this.loadData();
  }

  buyLot({ element }: Tap) {
    const { offers, item_info, buyer } = this.loaded.lots;
    const lot = offers.find(({ id }) => id === Number(element.dataset.lotId));
    if (lot) this.openPurchase({ ...lot, item_info, buyer });
  }

  protected openPurchase(model: ChosenLot) {
    const { corporationId } = this.options;
    this.app.screens.modal(
      "trade-center/purchase-item",
      // The lots name the player as the buyer, but the corporation pays.
      corporationId ? { model: { ...model, buyer: "" }, corporationId } : { model },
    );
  }
}
