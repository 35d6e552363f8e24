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

  changeAmount(tap: Tap) {
    this.#amounts = { ...this.#amounts, [fieldName(tap)]: fieldValue(tap) };
    this.#isWrong = false;
    this.render();
  }

  async donate() {
    const { zgold, zdollar } = this.#amounts;
    this.#isWrong = !canDonate(Number(zgold), Number(zdollar));
    if (this.#isWrong) return this.render();
    const amounts = { zgold: zgold || 0, zdollar: zdollar || 0 };
    const user_id = this.options.newspaper_user_id;
    const { reply, error } = await this.outcomeOf("news.donate", { user_id, ...amounts });
    this.close();
    if (error) this.showFailure(error);
    if (reply) this.showSuccess(reply, "Well done");
  }
}
