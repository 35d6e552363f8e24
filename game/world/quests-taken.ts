import type { LiveQuest } from "../../client/scripts/requests/live-events";
import { type Said, translated } from "../words/said";
import type { Deeds } from "./deeds";
import type { Player } from "./player";
import { givers, type Quest } from "./quests-on-offer";

/** A quest as the player's client knows it. */
export const asNews = ({ id, cid, title, giver }: Quest): LiveQuest => ({
  id,
  cid,
  name: title,
  title,
  npc_id: givers.indexOf(giver),
});

/** How far a player has come with a condition. */
export interface Progress {
  readonly title: Said;
  readonly currentValue: number;
  readonly completeValue: number;
}

export const untouched = ({ conditions }: Quest): readonly Progress[] =>
  conditions.map(({ title, needed }) => ({ title, currentValue: 0, completeValue: needed }));

export const isMet = ({ currentValue, completeValue }: Progress): boolean =>
  currentValue === completeValue;

/** A quest that counts what its player does from now on. */
export class TakenQuest {
  readonly quest: Quest;
  readonly #player: Player;
  /** What the player had done before. */
  readonly #before: Readonly<Deeds>;
  /** The conditions as the player last heard of them. */
  #told: readonly Progress[];
  #isToldFinished = false;

  constructor(quest: Quest, player: Player) {
    this.quest = quest;
    this.#player = player;
    this.#before = { ...player.deeds };
    this.#told = this.conditions;
  }

  get conditions(): readonly Progress[] {
    const { deeds, level, isHealthy } = this.#player;
    const states = { level, healthy: isHealthy ? 1 : 0 };
    return this.quest.conditions.map(({ title, of, needed, ever }) => {
      const isState = of === "level" || of === "healthy";
      const reached = isState ? states[of] : deeds[of] - (ever ? 0 : this.#before[of]);
      return { title, currentValue: Math.min(needed, reached), completeValue: needed };
    });
  }

  get isFinished(): boolean {
    return this.conditions.every(isMet);
  }

  /** Tells the player what has come since the last time. */
  tellProgress(): void {
    const { quest, conditions } = this;
    for (const [index, { title, currentValue, completeValue }] of conditions.entries()) {
      const before = this.#told[index]?.currentValue;
      if (currentValue === before) continue;
      const values = {
        prev_value: before,
        current_value: currentValue,
        need_value: completeValue,
      };
      this.#player.notify({
        type: "quest_popup",
        data: {
          title: quest.title,
          subcondition: translated(title, this.#player.locale),
          ...values,
        },
      });
    }
    this.#told = conditions;
    if (this.#isToldFinished || !this.isFinished) return;
    this.#isToldFinished = true;
    this.#player.notify({ type: "quest_finished", data: { quest: asNews(quest) } });
  }
}
