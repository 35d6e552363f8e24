/*
 * Shows the types of companies with what they make, and lets their rows be unfolded. The types
 * come from the caller's options and the products from the server, while the choice itself goes to
 * the inherited select.
 */
import { type CompanyType, selectCompanyType } from "../../templates/business/select-company-type";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";
import SelectDialogView from "../common/select-dialog";

/** Lets the player pick a type of companies by what they make. */
export default class SelectCompanyTypeView extends SelectDialogView<CompanyType> {
  override readonly data = load({ productionInfo: "business.getProductionListCompanyType" });
  override get events(): EventMap {
    return { "click dropdown__title": this.unfold, "click js-select-type": this.select };
  }

  #unfolded: ReadonlySet<number> = new Set();

  protected override template() {
    return selectCompanyType({
      types: this.options.collection,
      made: this.loaded.productionInfo,
      unfolded: this.#unfolded,
    });
  }

  unfold({ element }: Tap) {
    // Data attributes are texts and a Set compares strictly, so the id must become a number to
    // match.
    this.#unfolded = toggled(this.#unfolded, Number(element.dataset.id));
    this.render();
  }
}
