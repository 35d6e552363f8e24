/*
 * Shows what one company has on sale, with links to the city's orders and to the form for a new
 * lot. Tapping the gear of a lot opens its settings, with the loaded lot, the commission and the
 * company's id.
 */
import { to } from "../../templates/parts/links";
import { ownItemLots } from "../../templates/trade-center/own-item-lots";
import { sales } from "../../templates/trade-center/sales";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "../business/company-frame";

/** What a company sells. */
export default class SellSection extends QMItemView<CompanyOptions> {
  override title = "Sale";
  override readonly hasLowScene = true;
  override readonly data = load({
    items: { pointer: "tradeCenter.lotsCompany", companyId: this.options.companyId },
  });
  override get events(): EventMap {
    return { "click js-lot-settings": this.changeLot };
  }

  protected template() {
    const { companyId } = this.options;
    // The reply may lack the list of lots, which then counts as empty; the handler below does the
    // same.
    const { city, exchanges = [] } = this.loaded.items;
    return sales({
      city,
      toOrders: to("trade-center/lots-cityHall-company", { companyId }),
      toNewLot: to("trade-center/sell-item-company", { companyId }),
      lots: ownItemLots(exchanges),
    });
  }

  changeLot({ element }: Tap) {
    const { exchanges = [], commission } = this.loaded.items;
    const model = exchanges.find(({ id }) => id === Number(element.dataset.lotId));
    const { companyId } = this.options;
    // A lot that is not in the loaded list opens nothing.
    if (model)
      this.app.screens.dialog("trade-center/lot-settings", { model, commission, companyId });
  }
}
