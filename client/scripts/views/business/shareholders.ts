/*
 * Lists who holds shares of a corporation, next to the office data that its tabs load. With the
 * buyout option set, the template is told so, and a tap on a holder opens the form for an offer.
 * The corporation comes from the options, the holder and the share count from the tapped element.
 */
import type { CorporationOffice, Shareholders } from "../../requests/replies/corporations";
import { shareholders } from "../../templates/business/shareholders";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CorporationTabView, officeData } from "./corporation-tab-view";

interface Options {
  /** True: the player chooses whose shares to make an offer for. */
  readonly is_stock_buyout?: boolean;
}

interface Data {
  readonly corporationInfo: CorporationOffice;
  readonly shareHolders: Shareholders;
}

export default class ShareholdersView extends CorporationTabView<Data, Options> {
  override readonly data = load({
    ...officeData(this.options),
    shareHolders: { pointer: "business.shareHolders", corporationId: this.options.corporationId },
  });
  override get events(): EventMap {
    return { "click js-buyout": this.gotoStocksBuyout };
  }

  protected template() {
    // An option left out counts as false.
    const isBuyout = this.options.is_stock_buyout === true;
    return shareholders({ ...this.loaded.shareHolders, isBuyout });
  }

  gotoStocksBuyout({ element }: Tap) {
    // The template has to put both attributes on the button, since a missing one would turn into
    // NaN below.
    const { userId, stocksCount } = element.dataset;
    const { corporationId } = this.options;
    this.app.screens.dialog("business/initiative-stocks-buyout", {
      corporationId,
      userId: Number(userId),
      stocksCount: Number(stocksCount),
    });
  }
}
