import type { App } from "../app";
import type { Quest } from "../requests/quests";
import type { Tutor } from "./tutor";
import { undisturbed } from "./undisturbed";

/** How often to ask for what has not come, and how soon after a failure. */
const [askEvery, askAgainAfter] = [10_000, 2000];

type State = "available" | "finished";

/** The player's quests by how they stand. Without them nothing goes on, so they are asked for until they come. */
export async function questLists({ server }: App, life: AbortSignal) {
  for (;;) {
    const { reply } = await server.ask("quests", {});
    if (reply)
      return {
        available: reply.newQuests ?? [],
        active: reply.npcQuestsInProgress ?? [],
        finished: reply.completedQuests ?? [],
      };
    await undisturbed(askAgainAfter, life);
  }
}

/** Settles once a quest is on offer, or its conditions are met; never after the end of `life`. */
export async function questComes(
  tutor: Tutor,
  state: State,
  cid: string,
  life: AbortSignal,
): Promise<Partial<Quest>> {
  let isFound = false;
  const quest = await Promise.race([
    tutor.app.quests.whenQuestState(state, cid),
    lookFor(tutor, state, cid, { life, isFound: () => isFound }),
  ]);
  isFound = true;
  return life.aborted ? new Promise(() => {}) : quest;
}

/** Live events get lost: whoever waits for one also asks. What is still to be done then comes first. */
async function lookFor(
  tutor: Tutor,
  state: State,
  cid: string,
  { life, isFound }: { readonly life: AbortSignal; isFound(): boolean },
): Promise<Partial<Quest>> {
  const { app } = tutor;
  for (let isLate = false; ; isLate = true) {
    const { available, active, finished } = await questLists(app, life);
    // What has been taken has been on offer.
    const list = state === "finished" ? finished : [...available, ...active, ...finished];
    const quest = list.find(({ Quest }) => Quest.cid === cid)?.Quest;
    if (quest || isFound()) return quest ?? {};
    if (isLate && state === "finished") await tutor.followQuest();
    // On another device the player may have been faster.
    else if (isLate && (await app.quests.checkCompleted(cid)).completed) return {};
    await undisturbed(askEvery, life);
  }
}
