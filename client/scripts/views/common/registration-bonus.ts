import { registrationBonus } from "../../templates/common/registration-bonus";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** Hands a new player the presents that came with the registration. */
export default class RegistrationBonusPopup extends QMItemView {
  override readonly isNews = true;
  override readonly data = load({ bonuses: "user.registrationBonus" });
  override get events(): EventMap {
    return { "click js-apply": this.selectBonus };
  }

  protected template() {
    return registrationBonus(this.loaded.bonuses);
  }

  /** The Escape key and the phone's back key take the bonus, too: otherwise it would be lost. */
  override jsBack() {
    return this.lockedUI ? undefined : this.selectBonus();
  }

  /** A refusal does not keep a new player from starting: the next sign-in offers the bonus again. */
  async selectBonus() {
    const { reply, error } = await this.outcomeOf("user.addRegistrationBonus", {});
    if (error) this.showFailure(error);
    if (error?.isConnectionError) return;
    this.lockUI();
    if (reply) await this.app.shortInfo.receive(this);
    this.back();
  }
}
