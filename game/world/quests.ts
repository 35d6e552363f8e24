import { said } from "../words/said";
import { addDeeds, type Deeds } from "./deeds";
import { breath } from "./first-quests";
import type { Player } from "./player";
import { dailyQuest, type Quest, questsOnOffer } from "./quests-on-offer";
import { asNews, TakenQuest } from "./quests-taken";

const dayInMs = 24 * 60 * 60 * 1000;

/** Number the days, weeks and months: two times in the same one give the same number. */
export const periods = {
  daily: (time: number) => Math.floor(time / dayInMs),
  // The first day of 1970 was a Thursday, and weeks begin on Mondays.
  weekly: (time: number) => Math.floor((time / dayInMs + 3) / 7),
  monthly: (time: number) => new Date(time).toISOString().slice(0, "1970-01".length),
};

/** The quest that a day brings by itself. */
export interface Day {
  readonly date: number;
  /** In milliseconds since 1970. */
  readonly end: number;
  /** How many days in a row the player has come this far. */
  readonly day: number;
  readonly quest: TakenQuest;
  isOver: boolean;
}

/** One player's quests. */
export class PlayerQuests {
  /** Taken from the city's people; a quest stays until its prize is collected. */
  taken: readonly TakenQuest[] = [];

  /** When the player last completed a quest, by its code. */
  readonly completed = new Map<string, number>();

  readonly #player: Player;
  /** The offers that the player has heard of. */
  #told: readonly Quest[];
  #today: Day | undefined;

  constructor(player: Player) {
    this.#player = player;
    this.#told = this.onOffer;
  }

  get onOffer(): readonly Quest[] {
    return questsOnOffer.filter(
      (quest) =>
        this.#player.level >= (quest.level ?? 1) &&
        this.#isNext(quest) &&
        !this.#isOver(quest) &&
        !this.taken.some((taken) => taken.quest === quest),
    );
  }

  /** There is none for newcomers, who have enough to do, and none once its prize is collected. */
  get today(): Day | undefined {
    if (this.completed.size === 0) return undefined;
    const date = periods.daily(this.#now);
    if (this.#today?.date !== date) {
      const { quest, isOver } = this.#today ?? {};
      // Whoever was done before midnight has not missed the day.
      if (quest?.isFinished && !isOver) this.complete(quest);
      this.#today = this.#begin(date);
    }
    return this.#today.isOver ? undefined : this.#today;
  }

  /** Today's quest and those that the player has taken. */
  get underWay(): readonly TakenQuest[] {
    const { today, taken } = this;
    return today ? [today.quest, ...taken] : taken;
  }

  /** Counts what the player has just done. */
  count(deeds: Readonly<Partial<Deeds>>): void {
    // A new day begins before its first deed.
    const { today } = this;
    addDeeds(this.#player.deeds, deeds);
    today?.quest.tellProgress();
    this.tellNews();
  }

  take(quest: Quest): void {
    this.taken = [...this.taken, new TakenQuest(quest, this.#player)];
    for (const gift of quest.startGifts ?? []) this.#player.receive(gift);
    this.tellNews();
  }

  /** Gives the prize, once. */
  complete({ quest }: TakenQuest): void {
    this.taken = this.taken.filter((taken) => taken.quest !== quest);
    if (this.#today?.quest.quest === quest) this.#today.isOver = true;
    this.completed.set(quest.cid, this.#now);
    this.#player.world.calendar.at(this.#now + breath, () => this.tellNews());
    for (const gift of quest.gifts) this.#player.receive(gift);
    this.#player.gainExperience(quest.experience);
    this.#player.news.tell(
      "quest_completed",
      said("QUESTS_QUEST_{{quest}}_COMPLETED", { quest: quest.title }),
    );
    this.tellNews();
  }

  tellNews(): void {
    for (const taken of this.taken) taken.tellProgress();
    const { onOffer } = this;
    for (const quest of onOffer)
      if (!this.#told.includes(quest))
        this.#player.notify({ type: "quest_available", data: { quest: asNews(quest) } });
    this.#told = onOffer;
  }

  get #now(): number {
    return this.#player.world.now();
  }

  #begin(date: number): Day {
    const yesterday = this.#today?.date === date - 1 ? this.#today : undefined;
    const day = yesterday?.isOver ? yesterday.day + 1 : 1;
    const quest = new TakenQuest(dailyQuest(day), this.#player);
    return { date, end: (date + 1) * dayInMs, day, quest, isOver: false };
  }

  /** A newcomer has a moment to look around between one quest and the next. */
  #isNext({ after, isFirstStep }: Quest): boolean {
    if (isFirstStep && this.#player.tutorial !== "begun") return false;
    const completed = after ? this.completed.get(after) : 0;
    return completed !== undefined && this.#now >= completed + (isFirstStep ? breath : 0);
  }

  /** A quest that repeats is on offer again in the next day, week or month. */
  #isOver({ cid, repeats }: Quest): boolean {
    const completed = this.completed.get(cid);
    if (completed === undefined || !repeats) return completed !== undefined;
    return periods[repeats](completed) === periods[repeats](this.#now);
  }
}
