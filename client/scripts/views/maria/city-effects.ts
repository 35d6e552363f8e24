import { cityEffects } from "../../templates/maria/city-effects";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { CompanyOptions } from "../business/company-frame";

/** What a city does for a company in it, or against it. */
export default class CityEffectsView extends QMItemView<CompanyOptions> {
  override title = "Effects";
  override readonly data = load({
    effects: { pointer: "business.company.effects", companyId: this.options.companyId },
  });

  protected template() {
    return cityEffects(this.loaded.effects);
  }
}
