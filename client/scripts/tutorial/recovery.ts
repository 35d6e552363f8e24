import type { Stage } from "./stage";
import type { StepId, Steps } from "./step";

/**
 * How long nothing may happen without the target before the guide goes back to what is there. What fails
 * again and again needs something else first, which the player is left to do.
 */
const [patience, longPatience, mostReturns] = [1000, 15_000, 4];

/** Leads the player on from what is there when nothing comes of a step. */
export class Recovery {
  readonly #stage: Stage;
  /** When the step was last seen, or something was still happening. */
  #since = 0;
  #patience = patience;
  /** How often the guide has had to go back to a step. */
  readonly #returns = new Map<StepId, number>();

  constructor(stage: Stage) {
    this.#stage = stage;
  }

  /** A step begins. */
  begin(): void {
    this.#patience = patience;
    this.postpone();
  }

  /** All is well, or may still become so. */
  postpone(): void {
    this.#since = Date.now();
  }

  get isDue(): boolean {
    return Date.now() - this.#since >= this.#patience;
  }

  /** What is meant for its failure, the step itself or the latest one before it whose target is there. */
  wayFrom(steps: Steps, id: StepId, hasFailed: boolean): StepId | undefined {
    const { failed } = steps[id] ?? {};
    const ids = Object.keys(steps) as StepId[];
    const sofar = ids.slice(0, ids.indexOf(id) + 1).filter((one) => steps[one]?.at);
    const ways = [...(hasFailed && failed ? [failed] : []), ...sofar.reverse()];
    const way = this.#stage.firstOf(steps, ways);
    if (!way || !this.#returnsTooOften(way)) return way;
    this.#patience = longPatience;
    return undefined;
  }

  #returnsTooOften(id: StepId): boolean {
    const times = (this.#returns.get(id) ?? 0) + 1;
    this.#returns.set(id, times % mostReturns);
    return times === mostReturns;
  }
}
