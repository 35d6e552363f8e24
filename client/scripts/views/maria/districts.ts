/*
 * Lists the city's districts and lets the player pay for an uprising, give to one or open its war.
 * Choices live in `#payments` and typed gifts in `#donations`, outside the loaded data, so drawing
 * the screen again does not lose them. A tap changes that state and calls `render`, and the
 * template asks for the state of each district through the functions given to it.
 */
import type { Currency } from "../../requests/contract";
import { districts, type Payment } from "../../templates/maria/districts";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CityHallTab, roleData } from "./city-hall-tab";
import { RebelDonations } from "./rebel-donations";

/** The districts of the player's city: who holds them, and how to get them back. */
export default class DistrictsView extends CityHallTab {
  override readonly data = load({
    ...roleData,
    districts: "military.districts.get",
    rebelWarsRaiseInfo: dispensable("military.rebelWars.raiseInfo"),
  });
  override get events(): EventMap {
    return {
      "click js-finance-rebel": this.financeRebel,
      "click js-select-payment": this.selectPayment,
      "click js-start-rebel": this.startRebel,
      "click js-rebel-control": this.rebelControl,
      "input js-rebel-amount": (tap) => this.#donations.type(tap),
      "click js-rebel-donate": this.rebelDonate,
    };
  }

  readonly #donations = new RebelDonations(this);
  /** What the player has chosen, by the districts whose panels are open. */
  readonly #payments = new Map<number, Partial<Payment>>();

  protected template() {
    return districts({
      ...this.loaded.districts,
      financing: this.#financing,
      isMayor: this.role === "MAYOR",
      payment: (areaId) => this.#paymentFor(areaId),
      typed: (warId) => this.#donations.typed(warId),
    });
  }

  get #financing() {
    return this.loaded.rebelWarsRaiseInfo.financialStrength;
  }

  /** The first one until the player chooses; none while the panel is closed. */
  #paymentFor(areaId: number): Payment | undefined {
    // With prices for "weak" and "strong" and an empty choice this gives zd and "weak"; whatever
    // the player has chosen is spread over it. The default is worked out at each reading, so it
    // also fits prices that came after the panel was opened.
    const [strength = ""] = Object.keys(this.#financing);
    const chosen = this.#payments.get(areaId);
    return chosen && { currency: "zd", strength, ...chosen };
  }

  /** Opens or closes a panel; the choice begins anew each time. */
  financeRebel(tap: Tap) {
    const areaId = areaOf(tap);
    // `delete` tells whether there was an entry: if so the panel is now closed, otherwise an empty
    // choice opens it.
    if (!this.#payments.delete(areaId)) this.#payments.set(areaId, {});
    this.render();
  }

  selectPayment(tap: Tap) {
    const { currency, strength = "" } = tap.element.dataset;
    this.#payments.set(areaOf(tap), { currency: currency as Currency, strength });
    this.render();
  }

  async startRebel(tap: Tap) {
    const areaId = areaOf(tap);
    const payment = this.#paymentFor(areaId);
    // A closed panel has no payment, so nothing is sent.
    if (!payment) return;
    const { currency, strength: financialStrength } = payment;
    const call = { areaId, financialStrength, currency };
    const reply = await this.send("military.rebelWars.raise_uprising", call);
    // After a refusal the choice stays for another attempt; only a success closes the panel.
    if (!reply) return;
    this.#payments.delete(areaId);
    const { rebelWarId } = reply;
    this.leadOn(() => this.app.screens.dialog("maria/rebel-war", { rebelWarId }));
  }

  rebelControl({ element }: Tap) {
    const rebelWarId = Number(element.dataset.rebelWarId);
    this.app.screens.dialog("maria/rebel-war", { rebelWarId });
  }

  rebelDonate(tap: Tap) {
    return this.#donations.give(tap);
  }
}

/**
 * The map is keyed by numbers, and the text "1" would not find the entry of 1.
 */
const areaOf = ({ element }: Tap) => Number(element.dataset.areaId);
