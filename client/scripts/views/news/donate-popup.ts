/*
 * Asks for an amount in two currencies and sends it to a newspaper's owner. Typing updates the
 * amounts and redraws; the button turns them into numbers, checks them, and sends them only if
 * they pass. The popup stays open after a wrong amount or a moot error, and closes before any
 * other outcome is shown.
 */
import { sumIn } from "../../models/amount";
import { canDonate } from "../../models/donation";
import type { DonateTax } from "../../requests/replies/news";
import { donatePopup } from "../../templates/news/donate-popup";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  /** The newspaper's owner. */
  readonly newspaper_user_id: number;
  readonly donate_tax: DonateTax;
}

/** Gives money to those who write. */
export default class DonatePopup extends QMItemView<Options> {
  override get events(): EventMap {
    return { "input js-amount": this.changeAmount, "click js-donate": this.donate };
  }

  /** As they were typed. */
  #amounts = { zgold: "", zdollar: "" };
  #isWrong = false;

  protected template() {
    return donatePopup({
      amounts: this.#amounts,
      tax: this.options.donate_tax,
      isWrong: this.#isWrong,
    });
  }

  /**
   * Replaces only the field that was typed in, and takes the complaint back until the next try.
   */
  changeAmount(tap: Tap) {
    this.#amounts = { ...this.#amounts, [fieldName(tap)]: fieldValue(tap) };
    this.#isWrong = false;
    this.render();
  }

  async donate() {
    const zgold = sumIn(this.#amounts.zgold);
    const zdollar = sumIn(this.#amounts.zdollar);
    // Checks both sums together, before anything is sent.
    this.#isWrong = !canDonate(zgold, zdollar);
    if (this.#isWrong) return this.render();
    const user_id = this.options.newspaper_user_id;
    const { reply, error } = await this.outcomeOf("news.donate", { user_id, zgold, zdollar });
    // Whoever has thought better of it finds what was typed.
    if (error?.isMoot) return;
    // Closed on a refusal too, so the message appears without the popup.
    this.close();
    if (error) return this.showFailure(error);
    this.showSuccess(reply, "Well done");
  }
}
