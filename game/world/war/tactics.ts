/*
 * Defines what can be decided about a fight, ready-made sets of such decisions, and a store of
 * each player's own set. `questions` is the source of the `Topic` type, of `topics` and of the
 * answers that the presets pick, so a new question also needs an answer in each preset. `choose`
 * checks a single answer by id and turns it into a Choice; one Choice per topic makes a Tactics,
 * which squads carry and `OwnTactics` keeps per player.
 */
import { type Said, said, withFacts } from "../../words/said";
import type { Player } from "../player";
import { Refusal } from "../refusal";

/** One way in which clones may fight. */
export interface Tactic {
  readonly id: number;
  readonly title: Said;
  /** What has to be said besides, such as a percentage. */
  readonly parameter?: Said;
}

/** What there is to decide about a fight. */
interface Question {
  readonly title: Said;
  readonly description: Said;
  readonly answers: Readonly<Record<string, Tactic>>;
}

/**
 * Ids run from 1 to 8 across all questions without repeating, so an id alone tells which answer is
 * meant.
 */
export const questions = {
  target: {
    title: said("WHOM_TO_ATTACK"),
    description: said("Which enemy your clones go for"),
    answers: {
      first: { id: 1, title: said("Whoever comes first") },
      weakest: { id: 2, title: said("LEAST_HP_TACTIC") },
      strongest: { id: 3, title: said("MOST_HP_TACTIC") },
    },
  },
  stance: {
    title: said("How to fight"),
    description: said("Whoever storms hits harder, whoever keeps to cover is hit less"),
    answers: {
      storm: { id: 4, title: said("Storm ahead") },
      cover: { id: 5, title: said("Keep to cover") },
    },
  },
  bandage: {
    title: said("First aid"),
    description: said("When your clones bind up their wounds; each has one bandage"),
    answers: {
      never: { id: 6, title: said("tactics:Never") },
      below: { id: 7, title: said("When health gets low"), parameter: said("Health in percent") },
    },
  },
  order: {
    title: said("tactics:Order"),
    description: said("Clones always stay together"),
    answers: { together: { id: 8, title: said("Clones always stay together") } },
  },
} as const satisfies Readonly<Record<string, Question>>;

export type Topic = keyof typeof questions;

interface Choice {
  readonly tactic: Tactic;
  readonly parameter: number | undefined;
}

/** How clones fight. */
export type Tactics = Readonly<Record<Topic, Choice>>;

export const topics = Object.keys(questions) as readonly Topic[];

const { target, stance, bandage, order } = questions;
const plain = (tactic: Tactic): Choice => ({ tactic, parameter: undefined });

/** Ready-made tactics with a name of their own. */
interface Preset {
  readonly id: number;
  readonly title: Said;
  readonly tactics: Tactics;
}

/**
 * The type demands at least one preset, so `presets[0]` needs no check for undefined. The first
 * one is also what players get who have saved nothing, and what partisans use when the war goes on
 * without its mayor.
 */
export const presets: readonly [Preset, ...Preset[]] = [
  {
    id: 1,
    title: said("tactics:Lightning"),
    tactics: {
      target: plain(target.answers.first),
      stance: plain(stance.answers.storm),
      bandage: plain(bandage.answers.never),
      order: plain(order.answers.together),
    },
  },
  {
    id: 2,
    title: said("tactics:Patience"),
    tactics: {
      target: plain(target.answers.weakest),
      stance: plain(stance.answers.cover),
      bandage: { tactic: bandage.answers.below, parameter: 40 },
      order: plain(order.answers.together),
    },
  },
];

/** Refuses an answer that doesn't belong to the question. */
export function choose(topic: Topic, id: number, parameter: number): Choice {
  const answers: readonly Tactic[] = Object.values(questions[topic].answers);
  // Searches only this question's answers: id 4 is found for "stance" but refused for "target".
  const tactic = answers.find((answer) => answer.id === id);
  if (!tactic) throw new Refusal(said("Select tactics"));
  if (!tactic.parameter) return plain(tactic);
  // Put as a negation so that NaN is refused too, since it fails both comparisons. 0 and 100
  // themselves pass.
  if (!(parameter >= 0 && parameter <= 100))
    throw new Refusal(withFacts(said("CLONE_ROW"), "0–100"));
  return { tactic, parameter };
}

/** What players have thought out for themselves. */
export class OwnTactics {
  readonly #all = new Map<Player, Tactics>();

  of(player: Player): Tactics {
    return this.#all.get(player) ?? presets[0].tactics;
  }

  save(player: Player, tactics: Tactics): void {
    // Replaces the whole set and checks nothing; single answers are checked in `choose`.
    this.#all.set(player, tactics);
  }
}
