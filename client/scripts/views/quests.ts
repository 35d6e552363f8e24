/*
 * Shows the list of quests and keeps it in step with the rest of the client by events. A load
 * notes its time, then announces the new and the completed quests; the view hears these events
 * too, and reloads for those that its list lacks. The first view after a start also compares the
 * payment count with the stored one.
 */
import { type QuestNews, questOf } from "../controllers/quests";
import { now } from "../platform/clock";
import { log } from "../platform/log";
import { store } from "../platform/store";
import { listBones } from "../templates/parts/skeleton";
import { justOne, quests } from "../templates/quests";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** The home screen: what the player can do next, and the prizes that wait. */
export default class QuestsView extends QMItemView {
  override title = "Quests";
  override className = "quests";
  override readonly data = load({ quests: "quests" });
  override get events(): EventMap {
    return {
      "click js-quest-info": this.openQuest,
      "change js-daily-timer": () => this.reload(false),
    };
  }

  #loadedAt = 0;

  /** The code of the only quest to show, set by whoever teaches the player. */
  #only: string | undefined;

  protected template() {
    const { quests: list } = this.loaded;
    return quests(this.#only ? justOne(list, this.#only) : list, this.#loadedAt);
  }

  protected override skeleton() {
    return listBones(3, { picture: 64 });
  }

  /**
   * The payment request isn't awaited, so the list doesn't wait for it. Clearing `launch` keeps
   * later views from asking again.
   */
  override initialize() {
    super.initialize();
    const { app, signal } = this;
    app.vent.on("quests:quest_available", (news) => this.#hear(news, "newQuests"), { signal });
    app.vent.on("quests:quest_finished", (news) => this.#hear(news, "completedQuests"), { signal });
    app.vent.on("quests:quest_progressed", () => this.reload(false), { signal });
    if (app.launch) void this.#countPayments();
    app.launch = false;
  }

  /**
   * Without a code the whole list comes back; the same code twice doesn't render again.
   */
  showOnly(cid?: string) {
    if (cid === this.#only) return;
    this.#only = cid;
    this.render();
  }

  openQuest({ element }: Tap) {
    this.app.screens.dialog("quests/quest", { questId: Number(element.dataset.questId) });
  }

  /**
   * The events go out last, when `loaded` already holds the new list. `#hear` finds the quests in
   * it, and so a load doesn't set off the next.
   */
  protected override onDataLoaded() {
    this.#loadedAt = now();
    super.onDataLoaded();
    const { newQuests = [], completedQuests = [] } = this.loaded.quests;
    for (const { Quest } of newQuests) this.app.vent.trigger("quests:quest_available", Quest);
    for (const { Quest } of completedQuests) this.app.vent.trigger("quests:quest_finished", Quest);
  }

  /** The list announces its own quests too; only one that it does not show is news. */
  #hear(news: QuestNews, list: "newQuests" | "completedQuests") {
    // Before the first load there is nothing to compare with, so news reloads.
    const shown = this.isLoaded ? this.loaded.quests[list] : undefined;
    const { cid } = questOf(news);
    if (!shown?.some(({ Quest }) => Quest.cid === cid)) this.reload(false);
  }

  /** Analytics hears of payments that were made since the last start. */
  async #countPayments() {
    const { reply } = await this.app.server.ask("user.payments_count", {});
    if (!reply) return log.error("ERROR LOAD payments_count");
    const { payments_count: count } = reply;
    // Stored 3 and a count of 5 give 2. At 0 or below, the store keeps its old value.
    const increase = count - (store.get("payments_count") ?? 0);
    if (!(increase > 0)) return;
    this.app.ga("set", "metric2", increase);
    store.set("payments_count", count);
  }
}
