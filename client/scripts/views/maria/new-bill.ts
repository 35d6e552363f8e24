import { isNoSum, withPoint } from "../../models/amount";
import { newBill, titleOf } from "../../templates/maria/new-bill";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";
import { deliver } from "../components/deliver";

/** The longest explanation that a bill can have. */
const description_length = 50;

/** Proposes what one of the city's taxes, or of what it pays, is to be. */
export default class NewBillView extends QMItemView {
  override title = "New bill";
  override readonly holdsWriting = true;
  override readonly hasLowScene = true;
  override readonly data = load({ bills: "cityHall.billList", isListed: () => this.#isListed() });
  override get events(): EventMap {
    return {
      "click js-select": this.selectBill,
      "input js-new-value": this.#amount.type,
      "change js-new-value": this.changeAmount,
      "input js-description": this.#description.type,
      "click js-create-bill": this.addNewBill,
    };
  }

  #projectId = 0;
  readonly #amount = new Typed(this, { text: "0" });
  readonly #description = new Typed(this);
  #isTooLong = false;
  /** What has had no answer yet. */
  #sent: { readonly amount: string; readonly description: string } | undefined;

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

  get #project() {
    return this.#projects.find(({ CityValueType: { id } }) => id === this.#projectId);
  }

  selectBill() {
    this.app.screens.dialog("common/select-dialog", {
      collection: this.#projects.map((one) => ({ id: one.CityValueType.id, title: titleOf(one) })),
      callback: (id) => {
        this.#projectId = id;
        this.render();
      },
    });
  }

  changeAmount() {
    if (isNoSum(this.#amount.text)) this.showMessage(tr("The amount may consist only of digits"));
  }

  async addNewBill() {
    const billId = this.#projectId;
    const amount = this.#amount.text;
    const description = this.#description.text;
    this.#isTooLong = description.length > description_length;
    this.render();
    if (this.#isTooLong) return;
    if (amount.trim() === "") return this.showMessage(tr("Specify the sum"));
    const bill = { billId, amount: withPoint(amount), description };
    this.#sent = bill;
    const { reply, hasArrived } = await deliver(this, "cityHall.newBill", bill, {
      isShown: () => this.loaded.isListed && this.#description.text === description,
    });
    this.#sent = undefined;
    if (reply) {
      this.app.ga("send", "event", "city hall", "law draft");
      this.showSuccess(reply, "Project has been accepted");
    } else if (hasArrived) this.back();
  }

  /** Whether the city's bills hold the one that was sent. */
  async #isListed(): Promise<boolean> {
    if (!this.#sent || !this.#project) return false;
    const { server, userId } = this.app;
    const { amount, description } = this.#sent;
    const title = titleOf(this.#project).trim();
    const { reply: all } = await server.ask("cityHall.bills", {});
    const { initiative = [], active = [] } = all?.bills ?? {};
    const alike = [...initiative, ...active].filter(
      (one) => one.value === Number(amount) && one.description.trim() === title,
    );
    const bills = alike.map(({ id: billId }) => server.ask("cityHall.initiative", { billId }));
    return (await Promise.all(bills)).some(
      ({ reply }) =>
        reply?.Bill.user_id === userId &&
        reply.Bill.short_description.trim() === description.trim(),
    );
  }
}
