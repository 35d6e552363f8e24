import { movesLittle } from "../platform/device";
import { pause } from "../platform/pause";
import { store } from "../platform/store";
import type { ShortInfo, User } from "../requests/player";
import type { ScreenId } from "../screens";
import type { CallError } from "../server/call";
import { type Arrivals, shortInfo } from "../templates/short-info";
import { load } from "./base/data-map";
import { FrameView } from "./base/frame-view";
import type { EventMap, Tap } from "./base/taps";
import { bodyHooks } from "./components/body-hooks";
import { flightsBetween, landed } from "./components/gain-flights";

/** Fields of the player with what is added to each. */
export type Differences = Partial<Record<keyof User, number>>;

const noArrivals: Arrivals = { flights: [], areExpected: false };

/** As long as in the style sheet. */
const flightTime = 500;
const flightsFollowAfter = 110;

const data = load({ info: "user.info.short" });

export class ShortInfoView extends FrameView<typeof data> {
  override readonly data = data;
  override get events(): EventMap {
    return {
      ...bodyHooks(this.app, () => this.info),
      "click js-energy-buy": this.onEnergyBuy,
      "click js-goto-dialog": ({ element }: Tap) =>
        this.app.screens.shortcut(element.dataset.screenId as ScreenId, {}),
    };
  }

  #arrivals = noArrivals;
  #hasOfferedSkills = false;

  protected template() {
    return shortInfo(this.shown.info, this.#arrivals);
  }

  /** Unknown until the first load. */
  get info(): ShortInfo | undefined {
    return this.shown.info;
  }

  get energy(): User["energy"] | undefined {
    return this.info?.user.User.energy;
  }

  override initialize() {
    super.initialize();
    const { signal } = this;
    const { userEvents } = this.app;
    // Without a value others only learn that there is more energy than before.
    userEvents.on("energy:updated", (energy) => energy !== undefined && this.#show({ energy }), {
      signal,
    });
    userEvents.on("health:updated", (health) => this.#show({ health }), { signal });
  }

  protected override onReply(name: string, reply: unknown) {
    const party = this.#party;
    super.onReply(name, reply);
    if (party !== undefined && party !== this.#party) this.#showNewParty();
  }

  protected override onDataLoaded() {
    super.onDataLoaded();
    this.app.page.hideCover();
    this.#reportLevel();
    this.#offerSkills();
  }

  /** The player is told once; further attempts are the client's own. */
  protected override onDataLoadError(error: CallError) {
    if (!this.hasFailed && error.isConnectionError) this.showFailure(error);
    super.onDataLoadError(error);
    this.app.page.hideCover();
  }

  /** Shows a change that the player has just made; the next load brings the server's word. */
  changeUserParams(differences: Differences) {
    const user = this.shown.info?.user.User;
    if (!user) return;
    const changes = Object.entries(differences).map(([name, difference]) => {
      const value = Number(user[name as keyof User]) || 0;
      return [name, Math.max(0, value + difference)];
    });
    this.#show(Object.fromEntries(changes));
  }

  /**
   * Shows what a screen tells that the player has won: it flies up from there, and the balances count
   * up to it. A tap on the screen ends that.
   */
  async receive(screen: HTMLElement) {
    if (movesLittle()) return;
    const tap = new Promise((end) => screen.addEventListener("pointerdown", end, { once: true }));
    const expected: Arrivals = { flights: [], areExpected: true };
    this.#showArrivals(expected);
    await landed(screen, tap);
    if (this.#arrivals !== expected) return;
    const flights = flightsBetween(screen, this.app.page.header);
    const onTheirWay = { flights, areExpected: true };
    this.#showArrivals(onTheirWay);
    await Promise.race([tap, pause(flightTime + flights.length * flightsFollowAfter)]);
    if (this.#arrivals === onTheirWay) this.#showArrivals(noArrivals);
  }

  #showArrivals(arrivals: Arrivals) {
    this.#arrivals = arrivals;
    this.render();
  }

  /** Drinks energy from the backpack, or goes to buy some. */
  async onEnergyBuy() {
    const { screens } = this.app;
    const { fullScreen } = screens;
    const reply = await this.send("inventory.getEnergyDrink", {});
    // Whoever has gone elsewhere meanwhile stays there.
    if (!reply || !screens.isAt(fullScreen)) return;
    const { energy_drink: drink } = reply;
    if (!drink) return screens.shortcut("shop");
    const { item_type_id: itemTypeId, item_id: itemId } = drink;
    screens.modal("inventory/energy-popup", { itemTypeId, itemId });
  }

  #show(fields: Partial<User>) {
    const { info } = this.shown;
    if (!info) return;
    const user = { ...info.user, User: { ...info.user.User, ...fields } };
    this.shown = { info: { ...info, user } };
    this.render();
  }

  /** Once for each sign-in: fight points that lie idle are soon forgotten. */
  #offerSkills() {
    if (this.#hasOfferedSkills || !this.info) return;
    this.#hasOfferedSkills = true;
    const { screens, tutorial } = this.app;
    const isLearning = tutorial.isActive() || tutorial.hasUnfinishedSteps();
    if (this.info.user.User.fight_points > 0 && !isLearning)
      screens.modal("military-base/combat-skills-popup");
  }

  get #party(): string | undefined {
    return this.info?.user.User.party_name;
  }

  /** Others decide, too, in which party the player is. */
  #showNewParty() {
    const { menu, screens, server } = this.app;
    server.invalidateCache("party.list");
    menu.view?.reload(false);
    screens.reloadOutdated(false);
  }

  #reportLevel() {
    const level = this.shown.info?.currentLevel ?? 0;
    const gain = level - (store.get("user_level") ?? 0);
    if (gain <= 0) return;
    this.app.ga("set", "metric1", gain);
    store.set("user_level", level);
  }
}
