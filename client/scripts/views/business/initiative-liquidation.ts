/*
 * Proposes to close one of a corporation's companies. The companies come with the loaded
 * corporation info, a selection dialog offers them, and its callback stores the chosen id and
 * renders. Both the template and the saving look the company up by that id.
 */
import { liquidation } from "../../templates/business/liquidation";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { ProposalView } from "./proposal-view";

export default class InitiativeLiquidationView extends ProposalView {
  override title = "Liquidation";
  override readonly data = load({
    corporationInfo: {
      pointer: "business.corporationInfo",
      corporationId: this.options.corporationId,
      limit: 9999,
    },
  });
  override get events(): EventMap {
    return { "click js-select-company": this.selectItem };
  }

  #companyId: number | undefined;

  protected template() {
    return liquidation({ company: this.#company });
  }

  get #company() {
    const { companies } = this.loaded.corporationInfo;
    // Undefined before a choice is made, and also if the stored id is not among the loaded
    // companies. Keeping only the id means that the name and picture shown come from the current
    // data.
    return companies.find(({ id }) => id === this.#companyId);
  }

  selectItem() {
    const { companies } = this.loaded.corporationInfo;
    this.app.screens.dialog("common/select-dialog", {
      collection: companies.map(({ id, name, img }) => ({
        id,
        title: name,
        image: `./images${img}`,
      })),
      model: { title: tr("Company") },
      callback: (id) => {
        this.#companyId = id;
        this.render();
      },
    });
  }

  protected saveProposal() {
    // Read through the getter and not from the stored id, so only a company found in the loaded
    // list can be proposed.
    const companyId = this.#company?.id;
    const { corporationId } = this.options;
    if (!companyId) return this.showMessage(tr("You haven't input anything"));
    return this.propose("business.proposeCorpCompanyClose", { corporationId, companyId });
  }
}
