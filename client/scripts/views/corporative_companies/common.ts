import { EnergyToSpend } from "../base/energy-to-spend";
import { CompanyBots } from "../business/company-bots/company-bots";
import { CompanyOverallView } from "../business/company-overall-view";

/** A company that belongs to a corporation, which can hire bots for it. */
export default class CorporationCommonView extends CompanyOverallView {
  protected readonly funds = {
    add: "corporative_companies/add-funds",
    take: "corporative_companies/withdraw",
  } as const;
  /** Whoever works for a corporation may try more than they have: the game server has the word. */
  protected readonly energy = new EnergyToSpend(this, { isUnlimited: true });
  readonly #bots = new CompanyBots(this);
  override get events() {
    return this.#bots.events;
  }

  protected override get bots() {
    return this.#bots.template();
  }
}
