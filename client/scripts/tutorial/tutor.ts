import type { App, AppEvents } from "../app";
import { type QuestNews, questOf } from "../controllers/quests";
import { tutorialProgress } from "../models/tutorial-progress";
import { partComes } from "../platform/late-part";
import { log } from "../platform/log";
import { store } from "../platform/store";
import type { OptionsOf, Pointer, ReplyOf } from "../requests";
import type { Quest, QuestCard } from "../requests/quests";
import type { ScreenId } from "../screens";
import type { QMItemView } from "../views/base/item-view";
import { families } from "./families";
import type { Family, FamilyId, Place } from "./family";
import { farewell } from "./farewell";
import { fishing } from "./fishing";
import { Guide } from "./guide";
import { questComes } from "./quest-watch";
import type { Step, StepId } from "./step";
import { undisturbed } from "./undisturbed";

/** How soon to ask again what could not be asked without a connection. */
const askAgainAfter = 2000;

/** The guide's layer. Its class is refused without a connection, though its script is there. */
export const layerComes = ({ screens }: App) =>
  partComes(async () => {
    await import("./overlay");
    await screens.classOf("tutor");
  });

/** Leads one player through the families of steps, one after the other. */
export class Tutor {
  readonly app: App;
  readonly guide: Guide;
  isActive = false;
  canSkip = false;

  readonly #life: AbortSignal;
  readonly #ended = new Set<FamilyId>();
  #family: Family | undefined;
  /** Ends with the family, and with it everything that the family waits for. */
  #familyLife = new AbortController();
  /** Brings back what fishing has interrupted. */
  #interlude: (() => void) | undefined;

  constructor(app: App, life: AbortSignal) {
    this.app = app;
    this.#life = life;
    this.guide = new Guide(this, life);
    life.addEventListener("abort", () => this.#familyLife.abort());
    const { vent } = app;
    const signal = life;
    vent.on("quests:quest_taken", (news) => this.#hearOfQuest("taken", news), { signal });
    vent.on("quests:quest_completed", (news) => this.#hearOfQuest("completed", news), { signal });
    const praise = () => this.#interlude && this.guide.lead(fishing, "tutor/port-4");
    vent.on("port:fishing_completed", praise, { signal });
  }

  /** Goes on where the player has left the tutorial, or asks the game server for a new one. */
  async begin(): Promise<void> {
    const left = tutorialProgress.of(this.app.userId);
    const family = families.find(({ id }) => id === left?.family);
    if (left && family) {
      this.isActive = true;
      return this.#resume(family, left.step);
    }
    tutorialProgress.forget();
    if (!(await this.#isWelcome())) return;
    await this.#passOver();
    if (this.#life.aborted) return;
    this.isActive = true;
    this.#startNext();
  }

  /** A player may have begun on another device: then the quests tell how far they have come. */
  async #passOver(): Promise<void> {
    for (const [index, { quest, endsWhen }] of families.entries()) {
      if (!quest || endsWhen !== "completed") continue;
      if (!(await this.app.quests.checkCompleted(quest)).completed) return;
      for (const { id } of families.slice(0, index + 1)) this.#ended.add(id);
    }
  }

  isUnderWay(id: string): boolean {
    return this.isActive && this.#family?.id === id;
  }

  get #saved(): number {
    return tutorialProgress.of(this.app.userId)?.step ?? 0;
  }

  lead(id: StepId, more?: Partial<Step>): void {
    const steps = this.#family?.steps;
    if (steps) this.guide.lead(steps, id, more);
  }

  /** Remembers how far the player has come in the present family. */
  save(step: number): void {
    if (this.#family) tutorialProgress.save(this.app.userId, this.#family.id, step);
  }

  /** Nothing is left to do in a family. */
  end(id: FamilyId): void {
    this.#ended.add(id);
    this.#startNext();
  }

  /** The player is done with fishing. */
  endInterlude(): void {
    const goOn = this.#interlude;
    this.#interlude = undefined;
    goOn?.();
  }

  /** Ends the tutorial for good. */
  finish(): void {
    if (!this.isActive) return;
    this.isActive = false;
    this.canSkip = false;
    this.app.attribution.milestone("tutorial_finished");
    tutorialProgress.forget();
    this.#leaveFamily();
  }

  /** Ends it because the player wants to be alone. */
  skip(): void {
    this.app.attribution.milestone("tutorial_skipped");
    this.finish();
    store.set("tutorial_skipped", "1");
    this.app.menu.view?.reload(false);
    this.guide.lead(farewell, "tutor/skip");
    const { screens } = this.app;
    // Below the welcome lies nothing; what other screens show of the tutorial goes at once.
    if (screens.fullScreen?.id === "tutor-blank-start") screens.main("quests");
    else for (const { view } of screens.stack) view.render();
  }

  /** Popups that tell of a new level stay: the player chooses an award there. */
  closePopups(): void {
    const { screens } = this.app;
    while (screens.stack.length > 1 && screens.stack.at(-1)?.kind === "modal") {
      if (screens.current?.id.startsWith("common/level-up")) return;
      screens.close();
    }
  }

  pause(ms: number): Promise<void> {
    return undisturbed(ms, this.#familyLife.signal);
  }

  /** Settles once a screen has drawn what it shows. */
  async whenOpen(id: ScreenId): Promise<QMItemView> {
    const { signal } = this.#familyLife;
    return new Promise((resolve) =>
      this.app.screens.on("view:ready", (view) => view.id === id && resolve(view), { signal }),
    );
  }

  /** Settles once a quest is on offer, or its conditions are met; never after the family has ended. */
  whenQuest(state: "available" | "finished", cid: string): Promise<Partial<Quest>> {
    return questComes(this, state, cid, this.#familyLife.signal);
  }

  /** The player has met the conditions of a quest, and sees that there is something to wait for until that is known. */
  async whenFinished(cid: string): Promise<Partial<Quest>> {
    const { signal } = this.#familyLife;
    const hide = () => this.app.hideLoader();
    this.app.showLoader(true);
    signal.addEventListener("abort", hide);
    const quest = await this.whenQuest("finished", cid);
    signal.removeEventListener("abort", hide);
    hide();
    return quest;
  }

  /** What the game server says. It is asked for until that comes, though never after the family has ended. */
  async learn<P extends Pointer>(pointer: P, options: OptionsOf<P>): Promise<ReplyOf<P>> {
    const { signal } = this.#familyLife;
    for (;;) {
      const { reply } = await this.app.server.ask(pointer, options);
      if (signal.aborted) return new Promise(() => {});
      if (reply) return reply;
      await undisturbed(askAgainAfter, signal);
    }
  }

  /** Asks how far the player has come, and gives what leads on from there. */
  async findWay(saved = this.#saved): Promise<() => void> {
    const family = this.#family;
    if (!family) return () => {};
    if (this.#interlude) return () => this.guide.goBack("tutor/port-3") || this.endInterlude();
    const lists: Partial<ReplyOf<"quests">> = family.quest ? await this.learn("quests", {}) : {};
    const isIn = (list: readonly QuestCard[] = []) =>
      list.some(({ Quest }) => Quest.cid === family.quest);
    const wayTo = (place: Place) => () =>
      this.#saved ? this.#openPlace(family, place) : this.#start(family, place);
    if (isIn(lists.newQuests)) {
      // The first family of a quest is the one that takes it.
      const taking = families.find(({ quest }) => quest === family.quest);
      return taking === family ? wayTo(family.start) : () => this.#start(taking ?? family);
    }
    const isDone = isIn(lists.completedQuests);
    const isTaken = isDone || isIn(lists.npcQuestsInProgress);
    if (family.quest && !(isTaken && family.endsWhen === "completed"))
      return () => this.end(family.id);
    const place = await family.task?.(this, { saved, isDone });
    const left = family.resume[saved] ?? family.start;
    return wayTo(place ?? (typeof left === "object" ? left : (family.award ?? family.start)));
  }

  /** Goes on from what is so, and waits for nothing else any more. */
  async goOn(saved?: number): Promise<void> {
    const goOn = await this.findWay(saved);
    if (this.#interlude) {
      this.#interlude = () => void this.goOn(saved);
      return;
    }
    if (this.#family) this.#enter(this.#family);
    goOn();
  }

  /** A player without a connection is asked for later, one whom the server refuses is not. */
  async #isWelcome(): Promise<boolean> {
    while (!this.#life.aborted) {
      const { reply, error } = await this.app.server.ask("user.take_tutorial", {});
      if (!error?.isConnectionError) return reply !== undefined && !this.#life.aborted;
      log.warn("The tutorial waits for a connection");
      await undisturbed(askAgainAfter, this.#life);
    }
    return false;
  }

  #resume(family: Family, step: number): void {
    const place = family.resume[step];
    if (!place) {
      this.#begin(family);
      return;
    }
    this.#enter(family);
    if (place === "ask") void this.goOn();
    else this.#openPlace(family, place);
  }

  #startNext(): void {
    const next = families.find(({ id }) => !this.#ended.has(id));
    if (next) this.#begin(next);
    else this.finish();
  }

  /** Until the quest is offered that a family starts with, the player is free. */
  #begin(family: Family): void {
    if (!family.isOffered || !family.quest) {
      this.#start(family);
      return;
    }
    this.#enter(family);
    this.save(0);
    void this.whenQuest("available", family.quest).then(() => this.goOn());
  }

  #start(family: Family, place = family.start): void {
    this.#enter(family);
    this.save(1);
    if (family.page) this.app.ga("send", "tutorpageview", { page: family.page });
    this.#openPlace(family, place);
  }

  /** Whoever is in a family has been through all before it. */
  #enter(family: Family): void {
    this.#leaveFamily();
    this.#familyLife = new AbortController();
    this.#family = family;
    const sofar = families.slice(0, families.indexOf(family) + 1);
    for (const { id } of sofar) this.#ended.add(id);
    this.#ended.delete(family.id);
    this.canSkip = sofar.findLast(({ canSkip }) => canSkip !== undefined)?.canSkip ?? this.canSkip;
    const { signal } = this.#familyLife;
    const listen = <Name extends keyof AppEvents>(name: Name) =>
      this.app.vent.on(name, (event) => family.hears?.[name]?.(this, event), { signal });
    for (const name of Object.keys(family.hears ?? {})) listen(name as keyof AppEvents);
  }

  #leaveFamily(): void {
    this.#familyLife.abort();
    this.#family = undefined;
    this.guide.rest();
  }

  #openPlace(family: Family, [screen, step]: Place): void {
    const { screens } = this.app;
    if (this.#interlude) {
      this.#interlude = () => this.#openPlace(family, [screen, step]);
      return;
    }
    if (this.guide.goBack(step)) return;
    this.guide.lead(family.steps, step);
    // Whoever told of a quest opens the list of quests right after that.
    queueMicrotask(() => {
      if (this.#family !== family) return;
      if (screens.fullScreen?.id === screen) this.guide.drawAnew();
      else screens.main(screen);
    });
  }

  #hearOfQuest(what: "taken" | "completed", news: QuestNews): void {
    const { cid } = questOf(news);
    if (this.isActive && what === "taken" && cid === "tutorial_fishing")
      this.#interlude = this.guide.interrupt(fishing, "tutor/port-1");
    const family = families.find(({ quest, endsWhen }) => quest === cid && endsWhen === what);
    if (!this.isActive || !family || this.#ended.has(family.id)) return;
    this.#enter(family);
    this.end(family.id);
  }
}
