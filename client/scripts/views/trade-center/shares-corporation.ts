/*
 * Shows the offers of shares in one corporation, loaded for the currency and corporation given in
 * the options, and opens the purchase of the one that is tapped.
 */
import { sharesOfCorporation } from "../../templates/trade-center/shares-corporation";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly currency: string;
  readonly corporationId: number;
}

/** What players ask for shares of one corporation. */
export default class SharesCorporationView extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data = load({
    lots: {
      pointer: "tradeCenter.lotsOfferShares",
      currency: this.options.currency,
      corporationId: this.options.corporationId,
    },
  });
  override get events(): EventMap {
    return { "click js-buy-lot": this.buyLot };
  }

  protected template() {
    return sharesOfCorporation(this.loaded.lots);
  }

  /**
   * The name is known only from the reply, so the title is empty until then.
   */
  protected override loadedTitle() {
    return this.loaded.lots.corporation_info.name;
  }

  buyLot({ element }: Tap) {
    const { offers, corporation_info: item_info, buyer } = this.loaded.lots;
    const lot = offers.find(({ id }) => id === Number(element.dataset.lotId));
    if (!lot) return;
    // The corporation and the buyer stand once in the reply, not in each lot, so they are joined
    // to it here. Coming last, they win over fields of the same name in the lot.
    const model = { ...lot, item_info, buyer };
    this.app.screens.modal("trade-center/purchase-share", { model, isCorp: true });
  }
}
