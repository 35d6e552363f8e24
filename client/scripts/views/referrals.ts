import { referrals } from "../templates/referrals";
import { referralsTabs } from "../templates/referrals/referrals-tabs";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";

/** Invites others to the game, by an address that tells who has sent them. */
export default class Referrals extends QMItemView {
  override title = "Referrals";
  override readonly tabs = referralsTabs;
  override readonly data = load({ ref_data: "user.get_referrals_share_data" });
  override get events(): EventMap {
    return { "click js-copy-code": this.copyReflink };
  }

  #isCopied = false;

  protected template() {
    return referrals({ data: this.loaded.ref_data, isCopied: this.#isCopied });
  }

  async copyReflink() {
    const { share } = this.loaded.ref_data;
    this.#isCopied = share !== undefined && (await this.app.bridge.copy(share.url));
    this.render();
  }
}
