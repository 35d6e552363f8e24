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

  /** Whoever has come back here may have changed what the list below shows. */
  #needsReload = false;

  override initialize() {
    const { signal } = this;
    this.on("screens:back", () => (this.#needsReload = true), { signal });
    super.initialize();
  }

  protected content() {
    return publicCompany(this.loaded.companyInfo);
  }

  override jsBack() {
    if (this.#needsReload) return super.jsBack();
    this.back({ needReload: false });
    return this.options.onBack?.();
  }
}
