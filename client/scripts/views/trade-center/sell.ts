/*
 * Lists the lots that the player has put up, in three kinds that load by separate requests, and
 * opens the settings of the one whose gear is tapped. Each handler finds the lot by the id on the
 * tapped element and hands the whole loaded lot to the dialog, which therefore need not look it
 * up.
 */
import { marketTabs } from "../../templates/trade-center/market-tabs";
import { ownSales } from "../../templates/trade-center/sell";
import { dispensable, load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** What the player sells: things, money and shares. */
export default class SellSection extends QMItemView {
  override title = "Trade center";
  override readonly tabs = marketTabs;
  override readonly data = load({
    userLots: dispensable("tradeCenter.userLots"),
    userCurrencyLots: dispensable("tradeCenter.userCurrencyLots"),
    userStockLots: dispensable("tradeCenter.userStockLots"),
  });
  override get events(): EventMap {
    return {
      "click js-lot-settings": this.changeLot,
      "click js-currency-lot-settings": this.changeCurrencyLot,
      "click js-stock-lot-settings": this.changeStockLot,
    };
  }

  /**
   * Lots of money come under "offers" in their reply, the other two kinds under "exchanges".
   */
  protected template() {
    const { userLots, userCurrencyLots, userStockLots } = this.loaded;
    return ownSales({
      items: userLots.exchanges,
      money: userCurrencyLots.offers,
      shares: userStockLots.exchanges,
    });
  }

  /**
   * Looks only among the things, so an equal id among money or shares can't be taken by mistake.
   * An id that is not in the loaded list opens nothing. The commission goes along only for this
   * kind of lot.
   */
  changeLot(tap: Tap) {
    const { exchanges, commission } = this.loaded.userLots;
    const model = lotOf(tap, exchanges);
    if (model) this.app.screens.dialog("trade-center/lot-settings", { model, commission });
  }

  changeCurrencyLot(tap: Tap) {
    const model = lotOf(tap, this.loaded.userCurrencyLots.offers);
    if (model) this.app.screens.dialog("trade-center/currency-lot-settings", { model });
  }

  changeStockLot(tap: Tap) {
    const model = lotOf(tap, this.loaded.userStockLots.exchanges);
    if (model) this.app.screens.dialog("trade-center/stock-lot-settings", { model });
  }
}

/** The lot whose gear was tapped. */
const lotOf = <Lot extends { readonly id: number }>({ element }: Tap, lots: readonly Lot[]) =>
  lots.find(({ id }) => id === Number(element.dataset.lotId));
