/*
 * Lists the friends who came by invitation, in an order that the player picks. The users are
 * loaded once, and the template gets them together with the order and the state of the picker.
 * Both taps only change these two fields and render again, so sorting needs no request.
 */
import { listBones } from "../../templates/parts/skeleton";
import { type ReferralOrder, referralsList } from "../../templates/referrals/referrals-list";
import { referralsTabs } from "../../templates/referrals/referrals-tabs";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Those who have joined because the player has invited them. */
export default class ReferralsList extends QMItemView {
  override title = "Referrals";
  override readonly hasLowScene = true;
  override readonly tabs = referralsTabs;
  override readonly data = load({ referrals: "user.get_referrals" });
  override get events(): EventMap {
    return { "click chosen-single": this.openSort, "click js-sort": this.sort };
  }

  /**
   * Holds for as long as the view lives, and is not stored anywhere.
   */
  #order: ReferralOrder = "registration";
  #isChoosing = false;

  protected template() {
    return referralsList({
      users: this.loaded.referrals.users,
      order: this.#order,
      isChoosing: this.#isChoosing,
    });
  }

  protected override skeleton() {
    return listBones(4, { picture: 56 });
  }

  /** A second tap leaves the order as it is. */
  openSort() {
    this.#isChoosing = !this.#isChoosing;
    this.render();
  }

  sort({ element }: Tap) {
    // The cast checks nothing: the data-sort-type in the template must be one of the ReferralOrder
    // values.
    this.#order = element.dataset.sortType as ReferralOrder;
    // Closed before the render, so the new order and the shut picker appear together.
    this.#isChoosing = false;
    this.render();
  }
}
