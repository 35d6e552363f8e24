import type { LiveEvent } from "../../client/scripts/requests/live-events";

type Listener = (event: LiveEvent) => void;

/** More than a player misses between two polls; what is older shows when the screens load. */
const capacity = 20;

/** The live events of one player; they wait while no client listens. */
export class Mailbox {
  readonly #events: LiveEvent[] = [];
  #listener: Listener | undefined;

  /** Whether the player's client is there. */
  get isRead(): boolean {
    return this.#listener !== undefined;
  }

  post(event: LiveEvent): void {
    this.#events.push(event);
    if (this.#events.length > capacity) this.#events.shift();
    this.#deliver();
  }

  empty(): void {
    this.#events.length = 0;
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
    const event = listener && this.#events.shift();
    if (!event) return;
    this.#listener = undefined;
    listener(event);
  }
}
