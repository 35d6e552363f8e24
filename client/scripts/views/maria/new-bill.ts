/*
 * Collects a project, an amount and an explanation, and sends them as a new bill. The project is
 * picked in a dialog and kept as an id, while the two texts live in `Typed` fields; `template`
 * draws all of them again on each render. `addNewBill` checks the length and the amount before it
 * sends.
 */
import { isNoSum, withPoint } from "../../models/amount";
import { newBill, titleOf } from "../../templates/maria/new-bill";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";

/** The longest explanation that a bill can have. */
const description_length = 50;

/** Proposes what one of the city's taxes, or of what it pays, is to be. */
export default class NewBillView extends QMItemView {
  override title = "New bill";
  override readonly hasLowScene = true;
  override readonly data = load({ bills: "cityHall.billList" });
  override get events(): EventMap {
    return {
      "click js-select": this.selectBill,
      "input js-new-value": this.#amount.type,
      "change js-new-value": this.changeAmount,
      "input js-description": this.#description.type,
      "click js-create-bill": this.addNewBill,
    };
  }

  /**
   * Stays 0 until the player picks a project.
   */
  #projectId = 0;
  readonly #amount = new Typed(this, { text: "0" });
  readonly #description = new Typed(this);
  #isTooLong = false;

  protected template() {
    return newBill({
      project: this.#project,
      amount: this.#amount.text,
      description: this.#description.text,
      isTooLong: this.#isTooLong,
    });
  }

  get #projects() {
    return this.loaded.bills.bills;
  }

  /**
   * Looks the project up by its id in the loaded list, and is undefined when no project there has
   * that id, as before the first choice.
   */
  get #project() {
    return this.#projects.find(({ CityValueType: { id } }) => id === this.#projectId);
  }

  selectBill() {
    this.app.screens.dialog("common/select-dialog", {
      collection: this.#projects.map((one) => ({ id: one.CityValueType.id, title: titleOf(one) })),
      // Keeping just the id is enough, since the render that follows finds the project by it.
      callback: (id) => {
        this.#projectId = id;
        this.render();
      },
    });
  }

  /**
   * Runs when the field is left after a change, not on each key, so a half-typed sum brings no
   * message. It warns but leaves the text as it is.
   */
  changeAmount() {
    if (isNoSum(this.#amount.text)) this.showMessage(tr("The amount may consist only of digits"));
  }

  async addNewBill() {
    const billId = this.#projectId;
    const amount = this.#amount.text;
    const description = this.#description.text;
    // Exactly 50 characters pass and 51 do not. The render comes before the return, so that a text
    // that is too long is marked and a shortened one loses its mark.
    this.#isTooLong = description.length > description_length;
    this.render();
    if (this.#isTooLong) return;
    if (amount.trim() === "") return this.showMessage(tr("Specify the sum"));
    const reply = await this.send("cityHall.newBill", {
      billId,
      amount: withPoint(amount),
      description,
    });
    // Without a reply, neither the event is counted nor success shown, and the form stays as it
    // was.
    if (!reply) return;
    this.app.ga("send", "event", "city hall", "law draft");
    this.showSuccess(reply, "Project has been accepted");
  }
}
