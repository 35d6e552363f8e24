/*
 * Runs a contest in which players back one of two answers to a question, with a new question each
 * round. Contest asks for the options by round, weighs each kick by level and prestige, and hands
 * the winners to award. Apart from that, wearDownPrestige wears out the things that give a player
 * prestige.
 */
import { type Said, said } from "../../words/said";
import type { Player } from "../player";
import type { World } from "../world";
import { Contest } from "./contest";

/** One of two things that the city has to choose between. */
export interface Option {
  readonly id: number;
  readonly name: Said;
  /** The file of its picture. */
  readonly image: string;
}

interface Question {
  readonly name: Said;
  readonly description: Said;
  readonly options: readonly [Option, Option];
}

const option = (id: number, name: Said, image: string): Option => ({ id, name, image });

const questions = [
  {
    name: said("Tea or coffee?"),
    description: said("What wakes the city up"),
    options: [
      option(1, said("poll:Tea"), "teapot.png"),
      option(2, said("poll:Coffee"), "coffee.png"),
    ],
  },
  {
    name: said("Piano or boxing?"),
    description: said("How the city spends its evenings"),
    options: [
      option(3, said("poll:Piano"), "piano.png"),
      option(4, said("poll:Boxing"), "boxing-gloves.png"),
    ],
  },
  {
    name: said("Sweet or hearty?"),
    description: said("What the city has for breakfast"),
    options: [
      option(5, said("poll:Croissants"), "croissant.png"),
      option(6, said("poll:Eggs"), "eggs.png"),
    ],
  },
] as const satisfies readonly Question[];

/**
 * The questions repeat in order: round 3 gives 3 % 3 = 0, the first one again.
 */
export const questionOf = (round: number): Question =>
  questions[round % questions.length] ?? questions[0];

/** In dAdizuro. */
export const surveyPrizes = { voter: 400, best: 2000 };

/** A vote in which prestige counts. */
export const titansSurveyIn = (world: World): Contest<Option> =>
  new Contest<Option>(world, {
    news: "ot_notify",
    first: "rest",
    // These rules have no sideOf, so a player's first kick chooses the option, and later kicks in
    // the round have to go to the same one.
    sides: (round) => questionOf(round).options,
    strength: ({ level, prestige }) => 5 + level + prestige,
    award(winners) {
      // The entry with the most points gets 400 + 2000 = 2400, the others 400 each. A tie leaves
      // the list empty, so nobody is paid.
      for (const [place, { player }] of winners.entries())
        world.bank.pay(player.purse, {
          currency: "zd",
          amount: place === 0 ? surveyPrizes.voter + surveyPrizes.best : surveyPrizes.voter,
        });
    },
  });

/** What the player shows off with suffers; gives how much use it has lost. */
export function wearDownPrestige({ belongings }: Player): number {
  const shownOff = belongings.worn.filter(({ type }) => type.effects.prestige);
  let lost = 0;
  for (const thing of shownOff) {
    // Things without a strength don't wear, and those at 1 or below stay as they are. With
    // strengths of 5, 1 and none, only the first drops, to 4, and the result is 1.
    if (!thing.strength || thing.strength <= 1) continue;
    thing.strength -= 1;
    lost += 1;
  }
  return lost;
}
