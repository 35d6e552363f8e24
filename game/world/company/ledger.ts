import type { Clock } from "../calendar";
import type { ItemType } from "../item-types";
import type { Player } from "../player";
import type { Price } from "../purse";

/** Somebody from abroad who works for a company. */
export interface Specialist {
  readonly name: string;
  readonly level: number;
}

/** Something that has happened to a company and counts in its reports. */
export type Entry =
  | { readonly worker: Player | Specialist; readonly points: number }
  | { readonly made: ItemType; readonly count: number }
  | { readonly sold: ItemType; readonly count: number; readonly price: Price }
  | { readonly tax: "sale" | "commission" | "withdrawal"; readonly price: Price };

/** Remembers what has happened to a company, and when. */
export class Ledger {
  readonly #now: Clock;
  readonly #entries: (Entry & { readonly time: number })[] = [];

  constructor(now: Clock) {
    this.#now = now;
  }

  note(entry: Entry): void {
    this.#entries.push({ ...entry, time: this.#now() });
  }

  /** All that people have worked there. */
  get points(): number {
    return this.#entries.reduce((sum, entry) => sum + ("points" in entry ? entry.points : 0), 0);
  }

  /** From the first moment up to the last, in milliseconds since 1970. */
  between(from: number, to: number): readonly Entry[] {
    return this.#entries.filter(({ time }) => time >= from && time <= to);
  }
}
