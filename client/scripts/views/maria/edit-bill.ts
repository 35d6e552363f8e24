/*
 * Edits the sum and the description of an initiative. What is typed is kept in `#typed`, apart
 * from the loaded bill; `#form` lays one over the other, both for drawing and for saving.
 */
import { withPoint } from "../../models/amount";
import { editBill } from "../../templates/maria/edit-bill";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly billId: number;
}

/** Lets the author of an initiative think again. */
export default class EditBill extends QMItemView<Options> {
  override title = "Edit bill";
  override className = "dont-reload";
  override readonly hasLowScene = true;
  override readonly data = load({
    bill: { pointer: "cityHall.initiative", billId: this.options.billId },
  });
  override get events(): EventMap {
    return {
      "input js-new-value": (tap) => this.#type({ amount: fieldValue(tap) }),
      "input js-description": (tap) => this.#type({ description: fieldValue(tap) }),
      "click js-save": this.saveChanges,
    };
  }

  /** What the player has typed. */
  #typed: { readonly amount?: string; readonly description?: string } = {};

  protected template() {
    const { Bill } = this.loaded.bill;
    return editBill({ bill: Bill, ...this.#form });
  }

  /**
   * A field that was never touched shows the bill's value, and one that was emptied stays empty,
   * because an empty text still replaces the loaded one.
   */
  get #form() {
    const { value, short_description: description } = this.loaded.bill.Bill;
    return { amount: String(value), description, ...this.#typed };
  }

  /**
   * Each event brings one field, so the other has to be carried over.
   */
  #type(typed: { readonly amount: string } | { readonly description: string }) {
    this.#typed = { ...this.#typed, ...typed };
    this.render();
  }

  /** What was refused stays, to be changed once more. */
  async saveChanges() {
    const { billId } = this.options;
    const form = this.#form;
    if (form.amount.trim() === "") return this.showMessage(tr("Specify the sum"));
    // The amount comes after the spread in order to replace the raw text of the form. Only a blank
    // amount is stopped above; a blank description is sent.
    const bill = { billId, ...form, amount: withPoint(form.amount) };
    if (await this.send("cityHall.initiative.update", bill)) this.back();
  }
}
