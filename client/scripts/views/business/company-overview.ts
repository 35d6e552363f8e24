/*
 * Loads the short info of one company by its id and hands the reply to the template. The one tap
 * it handles leads on to the corporation, whose id comes from the tapped element and not from the
 * loaded reply.
 */
import { companyOverview } from "../../templates/business/company-overview";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { CompanyOptions } from "./company-frame";

/** Any company, as somebody sees it who doesn't run it. */
export default class CompanyOverviewView extends QMItemView<CompanyOptions> {
  override title = "Company";
  override readonly data = load({
    companyInfo: { pointer: "business.companyShortInfo", companyId: this.options.companyId },
  });
  override get events(): EventMap {
    return { "click js-corp-info": this.corporationInfo };
  }

  protected template() {
    return companyOverview(this.loaded.companyInfo);
  }

  corporationInfo({ element }: Tap) {
    // Data attributes hold text, so "4" becomes the number 4 here.
    const corporationId = Number(element.dataset.corporationId);
    this.app.screens.dialog("business/corporation-overview", { corporationId });
  }
}
