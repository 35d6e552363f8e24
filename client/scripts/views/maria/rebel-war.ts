/*
 * Shows one uprising and turns taps into donations, arming, combat and training. Donations go
 * through a `RebelDonations` of its own. The raises of skills gather in `#raises`, are priced from
 * the loaded levels in the current currency, and go to the server together in `trainRebels`.
 * Switching the currency or training empties them, so they never outlive the price they were
 * chosen at.
 */
import { trainingCost } from "../../models/rebel-training";
import { rebelWar } from "../../templates/maria/rebel-war";
import { tr } from "../../texts";
import { CurrencySwitch } from "../base/currency-switch";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { RebelDonations } from "./rebel-donations";

interface Options {
  readonly rebelWarId: number;
}

type Counts = Readonly<Record<string, number>>;

/** One uprising: players give money to it, and the mayor leads it. */
export default class RebelWar extends QMItemView<Options> {
  override title = "Rebel war";
  override readonly hasLowScene = true;
  override readonly data = load({
    userStatus: "user.status",
    rebelWar: { pointer: "military.rebelWar.getInfo", rebelWarId: this.options.rebelWarId },
  });
  override get events(): EventMap {
    // The two donation handlers are wrapped in arrow functions, because `type` and `give` need the
    // `RebelDonations` as their `this`.
    return {
      "click js-agitation-switch": this.agitationSwitch,
      "click js-training-switch": this.trainingSwitch,
      "input js-rebel-amount": (tap) => this.#donations.type(tap),
      "click js-donate": (tap) => this.#donations.give(tap),
      "click js-add-item": this.addItem,
      "click js-start-arming": this.startArming,
      "click js-start-combat": this.startCombat,
      "click js-skill-up": this.skillUp,
      "click js-train-rebels": this.trainRebels,
      "click o-switcher": this.changeCurrency,
    };
  }

  readonly #donations = new RebelDonations(this);
  #isAgitationOpen = true;
  #isTrainingOpen = false;
  /** By how many levels the skills shall rise. */
  #raises: Counts = {};
  readonly #currency = new CurrencySwitch(this);

  protected template() {
    const { rebelWarId: warId } = this.options;
    // The header may not be there or not be loaded yet; then `user` is undefined and the screen is
    // drawn as for someone who is not the mayor.
    const user = this.app.shortInfo.view?.info?.user.User;
    return rebelWar({
      ...this.loaded.rebelWar,
      warId,
      isMayor: user?.social_status === "MAYOR",
      isAgitationOpen: this.#isAgitationOpen,
      isTrainingOpen: this.#isTrainingOpen,
      typed: this.#donations.typed(warId),
      raises: this.#raises,
      currency: this.#currency.current,
      cost: this.#cost,
    });
  }

  /** What the header knows of the player decides what the screen offers. */
  override initialize() {
    super.initialize();
    // Renders again with each render of the header, so a role that becomes known late still brings
    // the mayor's controls. The signal ties the listener to this view.
    this.app.shortInfo.view?.on("render", () => this.render(), { signal: this.signal });
  }

  /**
   * Merges a list of records into one: `[{ a: 1 }, { b: 2 }]` becomes `{ a: 1, b: 2 }`, and a
   * later entry wins where a name comes twice.
   */
  get #levels(): Counts {
    return Object.assign({}, ...this.loaded.rebelWar.info.data.clones_stats);
  }

  /**
   * Prices each raised skill from its present level, which is 0 if unknown, and adds up the costs.
   * With no raises the sum is 0.
   */
  get #cost(): number {
    const costs = Object.entries(this.#raises).map(([name, by]) =>
      this.calcUpdateStatsSum(this.#levels[name] ?? 0, by),
    );
    return costs.reduce((sum, cost) => sum + cost, 0);
  }

  /** What it costs to raise a skill. */
  calcUpdateStatsSum(level: number, raises: number): number {
    // The price key ends in the currency in capitals, so `zg` reads the one ending in `_ZG`. A key
    // that the reply lacks counts as a price of 0.
    const name = `REBEL_WAR_STATS_UPDATE_START_PRICE_${this.#currency.current.toUpperCase()}`;
    return trainingCost(level, raises, this.loaded.rebelWar.updateStatsCost[name] ?? 0);
  }

  agitationSwitch() {
    this.#isAgitationOpen = !this.#isAgitationOpen;
    this.render();
  }

  trainingSwitch() {
    this.#isTrainingOpen = !this.#isTrainingOpen;
    this.render();
  }

  addItem() {
    const { rebelWarId } = this.options;
    this.app.screens.dialog("trade-center/rebel/category", { rebelWarId });
  }

  startArming() {
    const { rebelWarId } = this.options;
    return this.send("military.rebelWar.beginArming", { rebelWarId }, { shownBy: this });
  }

  startCombat() {
    this.askFirst(tr("REBEL_WARS_START_COMBAT"), () => this.#beginCombat());
  }

  async #beginCombat() {
    const { rebelWarId } = this.options;
    // Leads on to the takeovers only after a reply; without one the player stays on this screen.
    if (await this.send("military.rebelWar.beginCombat", { rebelWarId }, { doesNotReload: true }))
      this.leadOn(() => this.app.screens.main("military-base/areas-takeover"));
  }

  skillUp({ element }: Tap) {
    const { name = "" } = element.dataset;
    // Each tap adds one level in a new record: two taps on the same skill turn `{}` into `{ name:
    // 1 }` and then `{ name: 2 }`. Nothing is sent yet.
    this.#raises = { ...this.#raises, [name]: (this.#raises[name] ?? 0) + 1 };
    this.render();
  }

  changeCurrency() {
    // Emptied before the switch, so raises chosen at the price of one currency are not carried
    // over to the other.
    this.#raises = {};
    this.#currency.change();
  }

  /** Whatever comes of it, the choice begins anew. */
  async trainRebels() {
    // Names each skill the war has, with 0 for those not raised: levels `{ a: 3, b: 1 }` and
    // raises `{ a: 2 }` give `{ a: 2, b: 0 }`.
    const stats = Object.fromEntries(
      Object.keys(this.#levels).map((name) => [name, this.#raises[name] ?? 0]),
    );
    const { rebelWarId } = this.options;
    const training = { rebelWarId, stats, currency: this.#currency.current };
    await this.send("military.rebelWar.trainRebels", training, { shownBy: this });
    // Cleared after the wait, as `training` already holds what was sent, and without a look at the
    // reply.
    this.#raises = {};
    this.#currency.reset();
    this.render();
  }
}
