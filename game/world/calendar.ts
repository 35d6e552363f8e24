/** Milliseconds since 1970. */
export type Clock = () => number;

interface Entry {
  readonly time: number;
  readonly event: () => void;
}

/** The longest that a timer of the platform waits. */
const longestWait = 2 ** 31 - 1;

/** What happens by itself at its time, such as wages, elections or the end of an injury. */
export class Calendar {
  readonly #now: Clock;
  /** The next one first; of those at the same time, the one that was planned first. */
  #entries: readonly Entry[] = [];
  #timer: ReturnType<typeof setTimeout> | undefined;

  constructor(now: Clock) {
    this.#now = now;
  }

  /** Plans an event; the returned function cancels it. */
  at(time: number, event: () => void): () => void {
    const entry = { time, event };
    const next = this.#entries.findIndex((other) => other.time > time);
    this.#entries = this.#entries.toSpliced(next < 0 ? this.#entries.length : next, 0, entry);
    this.#wait();
    return () => {
      this.#entries = this.#entries.filter((other) => other !== entry);
    };
  }

  every(ms: number, event: () => void): void {
    const plan = (time: number) =>
      this.at(time, () => {
        plan(time + ms);
        event();
      });
    plan(this.#now() + ms);
  }

  /** Lets happen what is due; the game does so before it answers anything. */
  catchUp(): void {
    for (let [next] = this.#entries; next && next.time <= this.#now(); [next] = this.#entries) {
      this.#entries = this.#entries.slice(1);
      try {
        next.event();
      } catch (failure) {
        // One event that goes wrong ends neither the others nor the game.
        console.error(failure);
      }
    }
  }

  /** Events come at their time even where nobody asks for anything. */
  #wait(): void {
    clearTimeout(this.#timer);
    const [next] = this.#entries;
    if (!next) return;
    const wait = Math.min(longestWait, Math.max(0, next.time - this.#now()));
    this.#timer = setTimeout(() => {
      this.catchUp();
      this.#wait();
    }, wait);
    // Nobody waits for what has not happened when the game ends.
    this.#timer.unref();
  }
}
