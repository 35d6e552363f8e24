import type { GatedAction } from "../../models/level-access-config";
import { now } from "../../platform/clock";
import type { KickPrice } from "../../requests/replies/events";
import { type CallError, isRefused, wordsOf } from "../../server/call";
import { closedEvent } from "../../templates/events/closed-event";
import type { Content } from "../../templates/parts/content";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { gateTo } from "../components/gate";

/** An event in which the whole city takes part: whoever pays may kick for their side. */
export abstract class EventView extends QMItemView {
  override readonly showsRefusals = true;
  override get events(): EventMap {
    return { "change js-event-timer": () => this.reload(false) };
  }

  /** What opens the event to players of a level. */
  protected abstract readonly action: GatedAction;
  protected abstract get loadedPrice(): KickPrice;
  protected abstract event(): Content;

  /** In Unix seconds. */
  #loadedAt = 0;
  /** Each kick tells what the next one costs. */
  #nextPrice: KickPrice | undefined;
  #lastCurrency: string | undefined;

  protected template() {
    return this.refusal ? closedEvent(this.#gate) : this.event();
  }

  protected override onDataLoaded() {
    this.#loadedAt = now();
    this.#nextPrice = undefined;
    super.onDataLoaded();
    const { refusal } = this;
    if (!refusal) return;
    const lowLevel = "You have insufficient level";
    const msg = this.#gate ? tr(lowLevel) : wordsOf(refusal, lowLevel);
    this.app.screens.modal("events/low-level-popup", { msg });
  }

  protected get refusal(): CallError | undefined {
    return Object.values(this.loaded).find(isRefused);
  }

  get #gate() {
    return gateTo(this.app, this.action, this.app.shortInfo.view?.info?.currentLevel ?? 0);
  }

  /** When something comes that was so many seconds away as the event was loaded. */
  protected timeIn(seconds: number): number {
    return this.#loadedAt + seconds;
  }

  /** A kick ends with what it has cost in the header, and the price of the next one on the screen. */
  protected readonly settled = {
    loadEnds: async () => {
      await Promise.all([this.app.shortInfo.view?.loadEnds(), this.loadEnds()]);
    },
  };

  /** Kicks, but asks first where that takes another currency than the last time. */
  protected async pay(kick: () => Promise<{ next_kick_cost?: KickPrice } | undefined>) {
    // The event may have closed since.
    if (this.refusal) return this.showFailure(this.refusal, "Access is denied");
    const { currency, cost } = this.#nextPrice ?? this.loadedPrice;
    const isNew = this.#lastCurrency !== undefined && this.#lastCurrency !== currency;
    this.#lastCurrency = currency;
    const callback = async () => {
      const kicked = await kick();
      await this.loadEnds();
      if (kicked?.next_kick_cost) this.#nextPrice = kicked.next_kick_cost;
    };
    if (!isNew) return callback();
    const msg = tr("Next kick for :amount: :icon:. Continue?")
      .replaceAll(":icon:", currency)
      .replaceAll(":amount:", String(Math.abs(cost)));
    this.askFirst(msg, callback);
  }
}
