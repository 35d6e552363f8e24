/*
 * Plays through a choice of gang, level and grade: it begins, the player picks, and wins or
 * reloads bring new progress. Each result is read as one short text, such as "7: 2-2" for gang 7,
 * level 2, grade 2.
 */
import { expect, it } from "vitest";
import type { Gang, GangLevel } from "../requests/replies/military";
import { GangChoice } from "./gang-choice";

const gang = (id: number): Gang => ({ id, name: `Gang ${id}`, logo: "", complexity: 1 });

/** Levels by the highest open grade of each. */
const levels = (...grades: readonly number[]): readonly GangLevel[] =>
  grades.map((availableRank) => ({ availableRank, wins: [], winsUnlock: [], ranks: [] }));

function startedAt(...grades: readonly number[]): GangChoice {
  const choice = new GangChoice(0);
  // The choice was made with gang 0, which stands for none yet, so the first gang, 7, is taken.
  choice.begin([gang(7), gang(8)], levels(...grades));
  return choice;
}

const at = ({ gangId, level, grade }: GangChoice) => `${gangId}: ${level}-${grade}`;

it("begins with the hardest fight that is open, and keeps what is chosen through reloads", () => {
  const choice = startedAt(4, 2);
  expect(at(choice)).toBe("7: 2-2");
  choice.takeLevel(1);
  // A second begin changes nothing, not even the list of gangs, which is why gang 7 is still
  // found.
  choice.begin([gang(8)], levels(4, 4, 1));
  expect([at(choice), choice.gang?.id]).toEqual(["7: 1-2", 7]);
});

it("stays within what a gang has open", () => {
  const choice = startedAt(4, 4);
  choice.takeLevel(3);
  choice.takeGrade(9);
  expect(at(choice)).toBe("7: 2-4");
  choice.learn(8, levels(2));
  choice.takeGang(8);
  // Gang 8 has one level with two grades, so level 2 drops to 1 and grade 4 to 2.
  expect(at(choice)).toBe("8: 1-2");
});

it.each([
  ["a new grade", [4, 2], undefined, [4, 3], "7: 2-3"],
  ["a new level", [4], undefined, [4, 1], "7: 2-1"],
  ["nothing after an easier level", [4, 2], "level", [4, 3], "7: 1-2"],
  ["nothing after an easier grade", [3], "grade", [4], "7: 1-2"],
] as const)("follows a win to %s", (_, before, eased, after, expected) => {
  const choice = startedAt(...before);
  // Level 1 has four grades open, so keeping grade 2 there counts as staying at that grade too.
  if (eased === "level") choice.takeLevel(1);
  if (eased === "grade") choice.takeGrade(2);
  choice.win(levels(...after));
  expect(at(choice)).toBe(expected);
});
