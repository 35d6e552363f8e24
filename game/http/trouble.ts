import type { ServerResponse } from "node:http";
import { setTimeout as pause } from "node:timers/promises";
import type { World } from "../world/world";
import type { Sessions } from "./sessions";

/** What can go wrong with a game server; each part is left out where all is well. */
export interface Trouble {
  /** Every request fails with this status, 503 for one that is closed. */
  readonly status?: number;
  /** Only one request in so many fails, with status 500 unless one is given. */
  readonly failEvery?: number;
  /** What players do takes place, and the answer gets lost on its way. */
  readonly loseActions?: boolean;
  /** The same for the next of them, whose connection breaks before any answer: browsers send it again. */
  readonly breakAction?: boolean;
  /** Milliseconds until each answer. */
  readonly delay?: number;
  /** Connections break without an answer. */
  readonly offline?: boolean;
  /** All players are signed out, once. */
  readonly expireSessions?: boolean;
  /** The name of a player whom the game no longer lets in. */
  readonly ban?: string;
}

/** Makes trouble on demand, for tests and for trying out how the client takes it. */
export class TroubleMaker {
  readonly #world: World;
  readonly #sessions: Sessions;
  #trouble: Trouble = {};
  #requests = 0;

  constructor(world: World, sessions: Sessions) {
    this.#world = world;
    this.#sessions = sessions;
  }

  /** Replaces what was wrong before; nothing is wrong with an empty record. */
  make(trouble: Trouble): void {
    this.#trouble = trouble;
    this.#requests = 0;
    for (const player of this.#world.players) player.isBanned = player.name === trouble.ban;
    if (trouble.expireSessions) this.#sessions.endAll();
  }

  /** True when a request has come to its end here. */
  async stops(response: ServerResponse): Promise<boolean> {
    const { delay, offline, status, failEvery = status ? 1 : 0 } = this.#trouble;
    this.#requests += 1;
    if (delay) await pause(delay);
    if (offline) {
      response.destroy();
      return true;
    }
    if (!failEvery || this.#requests % failEvery > 0) return false;
    response.writeHead(status ?? 500, { "Content-Type": "text/plain" }).end("Out of order");
    return true;
  }

  /** True when the answer to an action, which has had its effect, does not arrive. */
  loses(isAction: boolean, response: ServerResponse): boolean {
    if (!isAction) return false;
    const { breakAction, loseActions } = this.#trouble;
    if (breakAction) {
      this.#trouble = { ...this.#trouble, breakAction: false };
      response.destroy();
      return true;
    }
    if (!loseActions) return false;
    // It has begun to arrive: a browser sends again what has had no answer at all.
    response.writeHead(200, { "Content-Type": "application/json" });
    response.write("{", () => response.destroy());
    return true;
  }
}
