import type { Clock } from "./calendar";

/** Energy or health: what was spent comes back by itself, one point after another. */
export class Gauge {
  #max: number;
  #msPerPoint: number;
  readonly #now: Clock;
  /** The level was this much at `#since`, from where the points that came back are counted. */
  #level: number;
  #since: number;

  constructor(max: number, msPerPoint: number, now: Clock) {
    this.#max = max;
    this.#msPerPoint = msPerPoint;
    this.#now = now;
    this.#level = max;
    this.#since = now();
  }

  get max(): number {
    return this.#max;
  }

  get level(): number {
    const recovered = Math.floor((this.#now() - this.#since) / this.#msPerPoint);
    return Math.min(this.max, this.#level + recovered);
  }

  /** Milliseconds until the next point comes back; none will when nothing is missing. */
  get untilNextPoint(): number {
    return this.level === this.max ? Number.POSITIVE_INFINITY : this.#msPerPoint - this.#started;
  }

  /** Adds points, or takes them for a negative number; the level stays between 0 and the maximum. */
  change(points: number): void {
    const level = this.level;
    this.#since = this.#now() - this.#started;
    this.#level = Math.min(this.max, Math.max(0, level + points));
  }

  /** Things that the player wears or has eaten change how much there can be, and how fast it comes. */
  adjust(max: number, msPerPoint: number): void {
    const { level } = this;
    this.#since = this.#now() - Math.min(this.#started, msPerPoint - 1);
    this.#max = max;
    this.#msPerPoint = msPerPoint;
    this.#level = Math.min(max, level);
  }

  /** How long the next point has been on its way. */
  get #started(): number {
    return this.level === this.max ? 0 : (this.#now() - this.#since) % this.#msPerPoint;
  }
}
