import type { App } from "../app";
import type { Quest } from "../requests/quests";
import { wordsOf } from "../server/call";
import { tr } from "../texts";

type QuestState = "available" | "taken" | "finished" | "completed";

/** Live events and the quest list hand over a quest itself, the quest dialog puts it under `data`. */
export type QuestNews = Partial<Quest> | { readonly data: Partial<Quest> };

export const questOf = (news: QuestNews): Partial<Quest> => ("data" in news ? news.data : news);

/** When a quest gets to a state. Those who wait for it may come before that or after. */
interface Arrival {
  readonly quest: Promise<Partial<Quest>>;
  tell(quest: Partial<Quest>): void;
}

function arrival(): Arrival {
  let tell: Arrival["tell"] = () => {};
  const quest = new Promise<Partial<Quest>>((resolve) => {
    tell = resolve;
  });
  return { quest, tell };
}

interface Completion {
  readonly completed: boolean;
  /** What to tell a player who may not go on; nothing where the question means nothing any more. */
  readonly message?: string;
}

/** What the quests need of the client. */
type Client = Pick<App, "server" | "vent"> & { readonly screens: Pick<App["screens"], "modal"> };

/** Remembers what is known of the signed-in player's quests, each by its code. */
export class QuestsController {
  readonly #app: Client;
  #arrivals = new Map<string, Arrival>();
  #completions = new Map<string, Completion>();

  constructor(app: Client) {
    this.#app = app;
    for (const state of ["available", "taken", "finished", "completed"] as const)
      app.vent.on(`quests:quest_${state}`, (news) => {
        const quest = questOf(news);
        if (quest.cid) this.#arrival(state, quest.cid).tell(quest);
      });
  }

  /** Another player's quests are another story. */
  forget(): void {
    this.#arrivals = new Map();
    this.clearCache();
  }

  clearCache(): void {
    this.#completions = new Map();
  }

  /** Resolves once the quest has reached the state, or at once when it has already. */
  whenQuestState(state: QuestState, cid: string): Promise<Partial<Quest>> {
    return this.#arrival(state, cid).quest;
  }

  /** Runs an action that only players who have completed a quest may take; tells others why not. */
  async doIfCompleted(cid: string, action: () => void): Promise<void> {
    const { completed, message } = await this.checkCompleted(cid);
    if (completed) action();
    else if (message) this.#app.screens.modal("common/info-popup", { msg: message });
  }

  async checkCompleted(cid: string): Promise<Completion> {
    const known = this.#completions.get(cid);
    if (known) return known;
    const completions = this.#completions;
    const { reply, error } = await this.#app.server.ask("quests.check_completed", { cid });
    if (error?.isMoot) return { completed: false };
    if (error) return { completed: false, message: wordsOf(error, "Access Denied") };
    const { completed, message = tr("Access Denied") } = reply;
    completions.set(cid, { completed, message });
    return { completed, message };
  }

  #arrival(state: QuestState, cid: string): Arrival {
    const key = `${state} ${cid}`;
    const known = this.#arrivals.get(key) ?? arrival();
    this.#arrivals.set(key, known);
    return known;
  }
}
