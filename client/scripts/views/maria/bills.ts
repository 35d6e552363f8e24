/*
 * Lists the bills, purchases, research and takeovers of a city, and sends the votes on them. The
 * replies are loaded together and handed to one template, which also learns whether the player's
 * role governs. Each vote button has its own handler, which reads the id from the tapped element
 * and passes it to #vote with the matching pointer. The discussion and the form for a new bill
 * open as dialogs.
 */
import type { OptionsOf, Pointer } from "../../requests";
import { bills } from "../../templates/maria/bills";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CityHallTab, governs, roleData } from "./city-hall-tab";

/** What the city's government votes on, and what it has decided. */
export default class BillsView extends CityHallTab {
  override readonly data = load({
    ...roleData,
    bills: dispensable("cityHall.bills"),
    itemsBills: dispensable("cityHall.itemsBills"),
    evolutionVote: dispensable("cityHall.evolutionVotes"),
    areasTakeoverBills: dispensable("cityHall.areasTakeover.bills"),
  });
  override get events(): EventMap {
    return {
      "click js-vote-initiative-for": this.voteForInitiative,
      "click js-vote-initiative-against": this.voteAgainstInitiative,
      "click js-vote-for-takeover": this.voteForTakeover,
      "click js-vote-against-takeover": this.voteAgainstTakeover,
      "click js-evolution-vote-for": this.voteForEvolution,
      "click js-evolution-vote-against": this.voteAgainstEvolution,
      "click js-vote-for": this.voteForBill,
      "click js-vote-against": this.voteAgainstBill,
      "click js-vote-for-itemBill": this.voteForItemBill,
      "click js-vote-against-itemBill": this.voteAgainstItemBill,
      "click js-discuss": this.openBillDiscuss,
      "click js-new-law": this.newLaw,
    };
  }

  protected template() {
    // The reply is renamed to all, because bills is the name of the template function that is
    // called below.
    const { bills: all, itemsBills, evolutionVote, areasTakeoverBills, userStatus } = this.loaded;
    return bills({
      bills: all.bills,
      purchases: itemsBills.itemsBills,
      research: evolutionVote,
      takeovers: areasTakeoverBills.areasTakeoverBills.active,
      governs: governs(userStatus),
    });
  }

  voteForInitiative(tap: Tap) {
    // A refusal of this vote isn't told to the player; the same holds for a vote against a bill.
    return this.#vote("cityHall.voteForInitiative", { billId: idOf(tap) }, { isSilent: true });
  }

  voteAgainstInitiative(tap: Tap) {
    return this.#vote("cityHall.voteAgainstInitiative", { billId: idOf(tap) });
  }

  voteForTakeover(tap: Tap) {
    // Both sides of a takeover vote go to one pointer, and only the word "positive" or "negative"
    // tells them apart.
    const vote = { billId: idOf(tap), vote: "positive" };
    return this.#vote("cityHall.areasTakeover.vote", vote);
  }

  voteAgainstTakeover(tap: Tap) {
    const vote = { billId: idOf(tap), vote: "negative" };
    return this.#vote("cityHall.areasTakeover.vote", vote);
  }

  voteForEvolution(tap: Tap) {
    return this.evolutionVote(tap, 1);
  }

  voteAgainstEvolution(tap: Tap) {
    return this.evolutionVote(tap, 0);
  }

  /**
   * Research also has one pointer for both sides, with 1 for and 0 against, and its id is that of
   * the city's evolution rather than of a bill.
   */
  evolutionVote(tap: Tap, vote: 0 | 1) {
    return this.#vote("cityHall.evolutionVote", { cityEvolutionId: idOf(tap), vote });
  }

  voteForBill(tap: Tap) {
    return this.#vote("cityHall.voteForBill", { billId: idOf(tap) });
  }

  voteAgainstBill(tap: Tap) {
    return this.#vote("cityHall.voteAgainstBill", { billId: idOf(tap) }, { isSilent: true });
  }

  voteForItemBill(tap: Tap) {
    return this.#vote("cityHall.voteForItemBill", { billId: idOf(tap) });
  }

  voteAgainstItemBill(tap: Tap) {
    return this.#vote("cityHall.voteAgainstItemBill", { billId: idOf(tap) });
  }

  openBillDiscuss(tap: Tap) {
    this.app.screens.dialog("maria/initiative", { billId: idOf(tap) });
  }

  /**
   * The game server is asked first whether a takeover is under way. If it refuses, send returns
   * nothing and the form stays closed.
   */
  async newLaw() {
    if (await this.send("military.at.checkActiveTakeover", {}))
      this.leadOn(() => this.app.screens.dialog("maria/new-bill"));
  }

  /** It ends once the screen shows what has come of it; a silent one that fails can just be tapped again. */
  async #vote<P extends Pointer>(pointer: P, options: OptionsOf<P>, { isSilent = false } = {}) {
    // The outcome is taken with its error, so that this method can decide whether the failure is
    // shown.
    const { error } = await this.outcomeOf(pointer, options, { shownBy: this });
    if (error && !isSilent) this.showFailure(error);
  }
}

/**
 * The id stands in data-id as text, so "7" becomes 7; without the attribute the result is NaN. The
 * constant may follow the class because it is first used when somebody taps.
 */
const idOf = ({ element }: Tap) => Number(element.dataset.id);
