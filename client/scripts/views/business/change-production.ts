/*
 * Loads the products that one company can make, draws them, and sends the tapped one to the
 * server. The screen goes back once that call yields a reply; without one it stays open for
 * another choice.
 */
import { changeProduction } from "../../templates/business/change-production";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

/** What a company can make, one thing at a time. */
export default class ChangeProductionView extends QMItemView<CompanyOptions> {
  override title = "Products";
  override readonly data = load({
    productionList: {
      pointer: "business.getProductionList",
      companyId: this.options.companyId,
    },
  });
  override get events(): EventMap {
    return { "click js-set-product": this.setProduction };
  }

  protected template() {
    return changeProduction(this.loaded.productionList.company_productions);
  }

  async setProduction({ element }: Tap) {
    const { companyId } = this.options;
    // Dataset values are text, so the id is turned into a number before it is sent.
    const itemId = Number(element.dataset.itemId);
    if (await this.send("business.setProduction", { companyId, itemId })) this.back();
  }
}
