/*
 * Shows one company of the city and leads to its money forms. The loading is shared with the other
 * company screens through `companyData`, and `waysFrom` is told which forms to open for adding and
 * for taking money.
 */
import { publicCompany } from "../../templates/maria/company";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { companyData } from "../business/company-frame";
import { CompanyTabView } from "../business/company-tab-view";
import { waysFrom } from "../business/ways-from-company";

/** A company that belongs to the city: its money and its product. */
export default class Company extends CompanyTabView {
  override readonly data = load(companyData(this.options));
  override get events(): EventMap {
    return waysFrom(this, { add: "maria/add-funds", take: "maria/withdraw" });
  }

  protected content() {
    return publicCompany(this.loaded.companyInfo);
  }
}
