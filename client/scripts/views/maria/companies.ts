/*
 * Shows the city's companies and opens the one that is tapped. `roleData` is loaded with the list
 * because the base class picks the tabs by the role in it.
 */
import { publicCompanies } from "../../templates/maria/companies";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CityHallTab, roleData } from "./city-hall-tab";

/** The companies that the city owns, for its mayor. */
export default class PublicCompaniesView extends CityHallTab {
  override readonly data = load({ ...roleData, companies: "cityHall.companies" });
  override get events(): EventMap {
    return { "click js-goto-company": this.gotoCompany };
  }

  protected template() {
    return publicCompanies(this.loaded.companies.companies);
  }

  /**
   * The id comes out of the markup as text, hence the conversion.
   */
  gotoCompany({ element }: Tap) {
    this.app.screens.dialog("maria/company", { companyId: Number(element.dataset.companyId) });
  }
}
