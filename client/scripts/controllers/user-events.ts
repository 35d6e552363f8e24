import type { App } from "../app";
import { onServer } from "../models/server-address";
import { Events } from "../platform/events";
import { partComes } from "../platform/late-part";
import { log } from "../platform/log";
import { pause } from "../platform/pause";
import { json, partsOf } from "../requests/read";

interface UserEvents {
  "energy:updated": number | undefined;
  "health:updated": number;
  "popup:closed": undefined;
}

const retryAfter = 10_000;
/** An answer without an event that comes sooner has not waited for events: asking on at once would never end. */
const shortestWait = 1000;
/** Events may come in a row, but a server that tells the same on and on must not be asked on and on. */
const mostInARow = 50;

/** Keeps one long poll open to the game server and turns what it tells into what the player sees. */
export class UserEventsController extends Events<UserEvents> {
  readonly #app: App;
  #channel: AbortController | undefined;

  constructor(app: App) {
    super();
    this.#app = app;
  }

  /** Starts the channel anew: every sign-in is another session, with events of its own. */
  startNodeConnect(): void {
    this.nodeDisconnect();
    this.#channel = new AbortController();
    void this.#listen(this.#channel.signal);
  }

  nodeDisconnect(): void {
    this.#channel?.abort();
  }

  async #listen(signal: AbortSignal): Promise<void> {
    let inARow = 0;
    while (!signal.aborted) {
      const asked = Date.now();
      const answer = await this.#poll(signal);
      if (answer === "signed out") return;
      const isQuick = answer === "answered" && Date.now() - asked < shortestWait;
      inARow = isQuick ? inARow + 1 : 0;
      if (answer === "failed" || inARow > mostInARow) await pause(retryAfter, signal);
    }
  }

  async #poll(signal: AbortSignal): Promise<"answered" | "signed out" | "failed"> {
    try {
      // Before the question: what the game server has told once, it tells no more.
      const { hear } = await partComes(() => import("./live-events"));
      const startTime = Date.now();
      const address = onServer(`/longpoll?startTime=${startTime}`);
      const response = await fetch(address, { credentials: "include", signal });
      if (response.status === 403) return "signed out";
      if (!response.ok) return "failed";
      const { data } = partsOf(json(await response.text()));
      if (data && !signal.aborted) hear(data, this.#app);
      return data || Date.now() - startTime >= shortestWait ? "answered" : "failed";
    } catch (error) {
      if (!signal.aborted) log.warn("The live channel has no connection", error);
      return "failed";
    }
  }
}
