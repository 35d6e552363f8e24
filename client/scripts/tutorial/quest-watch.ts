import type { Quest } from "../requests/quests";
import type { Tutor } from "./tutor";
import { undisturbed } from "./undisturbed";

/** How often to ask for what has not come. */
const askEvery = 10_000;

type State = "available" | "finished";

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
    const lists = await tutor.learn("quests", {});
    const { newQuests = [], npcQuestsInProgress = [], completedQuests: finished = [] } = lists;
    // What has been taken has been on offer.
    const offered = [...newQuests, ...npcQuestsInProgress, ...finished];
    const quest = (state === "finished" ? finished : offered).find(
      ({ Quest }) => Quest.cid === cid,
    )?.Quest;
    if (quest || isFound()) return quest ?? {};
    if (isLate && state === "finished") await tutor.goOn(0);
    // On another device the player may have been faster.
    else if (isLate && (await app.quests.checkCompleted(cid)).completed) return {};
    await undisturbed(askEvery, life);
  }
}
