import type { Player } from "../player";
import { Refusal } from "../refusal";

/** One way in which clones may fight. */
export interface Tactic {
  readonly id: number;
  readonly title: string;
  /** What has to be said besides, such as a percentage. */
  readonly parameter?: string;
}

/** What there is to decide about a fight. */
export interface Question {
  readonly title: string;
  readonly description: string;
  readonly answers: Readonly<Record<string, Tactic>>;
}

export const questions = {
  target: {
    title: "Whom to attack",
    description: "Which enemy your clones go for",
    answers: {
      first: { id: 1, title: "Whoever comes first" },
      weakest: { id: 2, title: "The weakest" },
      strongest: { id: 3, title: "The strongest" },
    },
  },
  stance: {
    title: "How to fight",
    description: "Whoever storms hits harder, whoever keeps to cover is hit less",
    answers: {
      storm: { id: 4, title: "Storm ahead" },
      cover: { id: 5, title: "Keep to cover" },
    },
  },
  bandage: {
    title: "First aid",
    description: "When your clones bind up their wounds; each has one bandage",
    answers: {
      never: { id: 6, title: "Never" },
      below: { id: 7, title: "When health gets low", parameter: "Health in percent" },
    },
  },
  order: {
    title: "Order",
    description: "Clones always stay together",
    answers: { together: { id: 8, title: "Side by side" } },
  },
} as const satisfies Readonly<Record<string, Question>>;

export type Topic = keyof typeof questions;

export interface Choice {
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
  readonly title: string;
  readonly tactics: Tactics;
}

export const presets: readonly [Preset, ...Preset[]] = [
  {
    id: 1,
    title: "Lightning",
    tactics: {
      target: plain(target.answers.first),
      stance: plain(stance.answers.storm),
      bandage: plain(bandage.answers.never),
      order: plain(order.answers.together),
    },
  },
  {
    id: 2,
    title: "Patience",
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
  const tactic = answers.find((answer) => answer.id === id);
  if (!tactic) throw new Refusal("Nobody knows such a tactic");
  if (!tactic.parameter) return plain(tactic);
  if (!(parameter >= 0 && parameter <= 100))
    throw new Refusal(`${tactic.parameter}: a number from 0 to 100`);
  return { tactic, parameter };
}

/** What players have thought out for themselves. */
export class OwnTactics {
  readonly #all = new Map<Player, Tactics>();

  of(player: Player): Tactics {
    return this.#all.get(player) ?? presets[0].tactics;
  }

  save(player: Player, tactics: Tactics): void {
    this.#all.set(player, tactics);
  }
}
