import { EnergyToSpend } from "../base/energy-to-spend";
import { CompanyOverallView } from "./company-overall-view";

interface Options {
  /** The energy that is chosen at first. */
  readonly activeEnergy?: number;
}

/** One of the player's own companies. */
export default class BusinessCommonView extends CompanyOverallView<Options> {
  protected readonly funds = { add: "business/add-funds", take: "business/withdraw" } as const;
  protected readonly energy = new EnergyToSpend(this, { activeEnergy: this.options.activeEnergy });
}
