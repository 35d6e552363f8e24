/*
 * Checks the two pure functions of the menu: how badge counts add up for groups, and which kind of
 * help a player is offered.
 */
import { expect, it } from "vitest";
import { countsOf, helpFor } from "./menu";

it("counts in a group what its entries count", () => {
  // The friendship requests are left out and count as 0, so communication is 4 + 3 + 0 = 7.
  const completedQuests = { completed: 1, list: [], npcs: {} };
  const counts = countsOf({ completedQuests, feedCount: 2, postsCount: 4, messagesCount: 3 });
  expect(counts).toMatchObject({ information: 3, communication: 7 });
});

// Levels 9 and 10 stand on both sides of one threshold, and 20 is the first level of the other.
it.each([
  { skippedTutorial: true, level: 9, hasWiki: true, help: "first" },
  { skippedTutorial: true, level: 10, hasWiki: true, help: "guide" },
  { skippedTutorial: false, level: 1, hasWiki: true, help: "guide" },
  { skippedTutorial: true, level: 20, hasWiki: true, help: "wiki" },
  { skippedTutorial: true, level: 20, hasWiki: false, help: "guide" },
  { skippedTutorial: false, level: undefined, hasWiki: true, help: "guide" },
  { skippedTutorial: true, level: undefined, hasWiki: true, help: undefined },
])(
  "offers the $help at level $level (tutorial skipped: $skippedTutorial)",
  ({ help, ...learner }) => {
    expect(helpFor(learner)).toBe(help);
  },
);
