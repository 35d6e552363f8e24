/*
 * Shows a party's candidates for parliament, lets the player sort or remove them, and sends or
 * withdraws the party's request. A move shows at once through `#order`, which lies over the loaded
 * list until `#saveOrder` has its answer. Removal, by button or by swipe, asks first and leaves
 * `#order` alone.
 */
import { parliamentaryList } from "../../templates/parties/parlament";
import { tr, withColon } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyTab, requestsCount } from "./party-tab";

/** A key may be pressed several times until a row is where it should be. */
const savedAfter = 800;

/** Who stands for parliament for the player's party, and in which order. */
export default class ParliamentaryListView extends PartyTab {
  override readonly data = load({ list: "party.parliamentary", ...requestsCount });
  override get events(): EventMap {
    return {
      "click js-add-request": this.addRequest,
      "click js-remove-request": this.removeRequest,
      "click js-remove-from-parliament-list": ({ element }) => this.#askToRemove(element),
    };
  }

  /** The new order of the list, by its ids, until the game server has taken it. */
  #order: readonly number[] | undefined;
  /**
   * Set while a save is waiting, which is how `destroy` knows that an order is still unsent.
   */
  #saving: ReturnType<typeof setTimeout> | undefined;

  protected template() {
    return parliamentaryList({
      ...this.loaded.list,
      parliamentaries: this.#people,
      sorting: {
        moved: (from, to, isStep) => this.#move(from, to, isStep),
        swiped: (row) => {
          this.#forgetTap();
          this.#askToRemove(row);
        },
      },
    });
  }

  protected override loadedTitle() {
    return this.loaded.list.party_name;
  }

  override destroy() {
    // Leaving during the wait would lose the order, so it is sent now. `#saveOrder` stops the
    // timer itself, and the order goes out once.
    if (this.#saving) void this.#saveOrder();
    super.destroy();
  }

  get #people() {
    const { parliamentaries: people } = this.loaded.list;
    const order = this.#order;
    if (!order) return people;
    // An id that `#order` lacks gets -1 and so comes first.
    const placeOf = ({ PartyParliamentary: { id } }: (typeof people)[number]) => order.indexOf(id);
    // Sorts a copy, because the loaded list must keep its own order for when `#order` is dropped.
    return people.toSorted((one, other) => placeOf(one) - placeOf(other));
  }

  async addRequest() {
    const how = { shownBy: this };
    const reply = await this.send("party.parliament.add", {}, how);
    if (!reply) return;
    const { price = this.loaded.list.price } = reply;
    this.app.ga("send", "event", "party", "zgoldbuy", "parliament-request", price);
    this.showSuccess(reply);
  }

  async removeRequest() {
    const how = { shownBy: this };
    const reply = await this.send("party.parliament.remove", {}, how);
    if (reply) this.showSuccess(reply);
  }

  #move(from: number, to: number, isStep: boolean) {
    if (this.lockedUI) return;
    // Starts from the order on show, so a second move builds on a first one that isn't saved yet.
    const order = this.#people.map(({ PartyParliamentary: { id } }) => id);
    const [moved] = order.splice(from, 1);
    if (moved === undefined) return;
    // `to` counts in the list without the moved row: taking index 0 out of [1, 2, 3] leaves [2,
    // 3], and putting it in at 1 gives [2, 1, 3].
    this.#order = order.toSpliced(to, 0, moved);
    this.render();
    // Each move starts the wait again, so several key presses end in one request. A move that is
    // no step waits 0 ms.
    clearTimeout(this.#saving);
    this.#saving = setTimeout(() => this.run(() => this.#saveOrder()), isStep ? savedAfter : 0);
  }

  /** Whoever moves a row has tapped no button, and none must show what comes of it. */
  #forgetTap() {
    this.tapped = undefined;
  }

  async #saveOrder() {
    clearTimeout(this.#saving);
    // Without this, `destroy` would take the order for unsent and send it again.
    this.#saving = undefined;
    this.#forgetTap();
    const reply = await this.send(
      "party.parliament.reorder",
      { ids: this.#order ?? [] },
      { shownBy: this },
    );
    // Dropped after a refusal as well, which puts the rows back into the loaded order.
    this.#order = undefined;
    this.render();
    if (reply) this.showSuccess(reply);
  }

  #askToRemove({ dataset }: HTMLElement) {
    const userId = Number(dataset.userId);
    // Looked up among the people now listed; if the person has gone, no question is asked.
    const person = this.#people.find(({ User: { id } }) => id === userId);
    if (!person) return;
    const question = tr("Are you sure what you want to remove parlamentary?");
    this.askFirst(`${withColon(person.User.username)} ${question}`, async () => {
      const how = { shownBy: this };
      const reply = await this.send("party.member.parliament.remove", { userId }, how);
      if (reply) this.showSuccess(reply);
    });
  }
}
