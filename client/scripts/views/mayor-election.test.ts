/*
 * Runs the election screens in a whole app against scripted replies. Each test starts the main
 * election screen, acts by tap or live event, and then reads the page, the calls made or the open
 * screens. The replies decide what shows, so a step that asks again must find its next reply in
 * the list.
 */
import { expect, it } from "vitest";
import { reactTo } from "../controllers/live-events";
import { fine, type Part, refusal, type Script } from "../controllers/test-server";
import type { MayorElection } from "../requests/replies/elections";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

const candidate = (id: number, votes = 0) => ({
  User: { username: `Candidate ${id}`, avatar: "1" },
  Election: { id, votes },
});

/**
 * The second info reply adds voted, so asking again after a vote finds the player's vote spent. As
 * script is spread last, a test can replace any of these replies.
 */
async function start(info: Part<MayorElection>, script: Script = {}) {
  const client = await startApp({
    "cityHall.mayorElection.info": [{ body: info }, { body: { ...info, voted: true } }],
    "cityHall.mayorElection.candidates": [
      { body: { candidates: [candidate(1, 3), candidate(2, 1)], winner: candidate(1, 3) } },
    ],
    ...script,
  });
  client.app.screens.main("mayor-election");
  await everythingOpened();
  return client;
}

it("takes one vote, after which nobody can be voted for", async () => {
  const { actions } = await start({ status: "vote" }, { "cityHall.mayorElection.vote": [fine] });
  expect(shown(".js-vote")).toHaveLength(2);
  await tap(".js-vote");
  expect(actions()).toEqual(["cityHall.mayorElection.vote"]);
  expect(shown(".js-vote")).toHaveLength(0);
});

// The number is how many footers show: one while the player may still stand, none once they are a
// candidate. The winner's name appears only with the status "result", although the scripted
// candidates reply names a winner each time.
it.each([
  [{ status: "participate" }, 1, []],
  [{ status: "participate", isCandidate: true }, 0, []],
  [{ status: "vote", voted: true }, 0, []],
  [{ status: "result" }, 0, ["Candidate 1"]],
] as const)("shows of %j who can stand and who has won", async (info, footers, winners) => {
  await start(info);
  expect(shown(".c-footer")).toHaveLength(footers);
  expect(texts(".c-head__name")).toEqual(winners);
});

it("follows the election to its next step", async () => {
  const { app } = await start(
    {},
    {
      "cityHall.mayorElection.info": [
        { body: { status: "participate" } },
        { body: { status: "vote" } },
      ],
    },
  );
  // Nothing is tapped here: the event alone must make the screen ask again and get the second
  // reply, which brings a vote button for each of the two candidates.
  reactTo({ type: "mayor_election_notify" }, app);
  await everythingOpened();
  expect(shown(".js-vote")).toHaveLength(2);
});

it("lets players stand from some level on, and stays where they are refused", async () => {
  const info = { status: "participate" as const, currentLevel: 5, price: 500 };
  const { app, open } = await start(info, {
    "cityHall.mayorElectionAddCandidate": [refusal("You can't afford this"), fine],
  });
  // The player's level is 5, so a threshold of 6 hides the button, while a threshold of 5 shows it
  // after a new render: reaching the level is enough.
  app.levelAccessConfig.availableFrom = () => 6;
  await tap(".js-goto-dialog");
  expect(shown(".js-add-candidate")).toEqual([]);
  app.levelAccessConfig.availableFrom = () => 5;
  app.screens.current?.render();
  await tap(".js-add-candidate");
  expect(texts(".js-msg")).toEqual(["You can't afford this"]);
  await tap(".js-ok");
  expect(open()).toEqual(["mayor-election", "mayor-election/add"]);
  // The first call was refused and left the dialog open. This second one gets the good reply, and
  // the dialog closes onto the election screen.
  await tap(".js-add-candidate");
  expect(open()).toEqual(["mayor-election"]);
});
