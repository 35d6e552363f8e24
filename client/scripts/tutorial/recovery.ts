import type { StepId } from "./step";

/**
 * How long nothing may happen without the step before the guide asks what is so, and how long she then
 * waits. What is tapped in vain again and again needs something else first, which the player is left to do.
 */
const [patience, pause, longPause, mostFailures] = [1000, 5000, 15_000, 3];

/** Tells when a step has come to nothing. */
export class Recovery {
  /** When the step was last seen, or something was still happening. */
  #since = 0;
  #patience = patience;
  readonly #failures = new Map<StepId, number>();

  /** The player has a step before them. */
  end(): void {
    this.#patience = patience;
    this.postpone();
  }

  /** All may still become well. */
  postpone(): void {
    this.#since = Date.now();
  }

  get isDue(): boolean {
    return Date.now() - this.#since >= this.#patience;
  }

  /** False: the player is left alone for now, having tapped this step in vain too often. */
  begin(tapped: StepId | undefined): boolean {
    const failures = tapped ? (this.#failures.get(tapped) ?? 0) + 1 : 0;
    const isTooMuch = failures === mostFailures;
    if (tapped) this.#failures.set(tapped, isTooMuch ? 0 : failures);
    this.#patience = isTooMuch ? longPause : pause;
    this.postpone();
    return !isTooMuch;
  }
}
