import { isDeepStrictEqual } from "node:util";
import type { LiveEvent } from "../../client/scripts/requests/live-events";

type Listener = (event: LiveEvent) => void;

/** More than a player misses between two polls; what is older shows when the screens load. */
const capacity = 20;

/** The live events of one player; they wait while no client listens. */
export class Mailbox {
  #events: readonly LiveEvent[] = [];
  #listener: Listener | undefined;

  /** Whether the player's client is there. */
  get isRead(): boolean {
    return this.#listener !== undefined;
  }

  /** What says the same as an event that still waits takes its place. */
  post(event: LiveEvent): void {
    const others = this.#events.filter((waiting) => !isDeepStrictEqual(waiting, event));
    this.#events = [...others, event].slice(-capacity);
    this.#deliver();
  }

  empty(): void {
    this.#events = [];
  }

  /** Hands over one event, at once or as soon as there is one. Only the latest listener gets it. */
  listen(listener: Listener): void {
    this.#listener = listener;
    this.#deliver();
  }

  leave(listener: Listener): void {
    if (this.#listener === listener) this.#listener = undefined;
  }

  #deliver(): void {
    const listener = this.#listener;
    const [event, ...others] = this.#events;
    if (!listener || !event) return;
    this.#events = others;
    this.#listener = undefined;
    listener(event);
  }
}
