import type { Injuries as Counts } from "../../client/scripts/requests/player";
import { type Said, said } from "../words/said";
import type { Player } from "./player";

interface Severity {
  /** In the game server's words: "height" is severe. */
  readonly name: keyof Counts;
  /** By how many percent it weakens the player. */
  readonly weakens: number;
  /** In dAdizuro. */
  readonly price: number;
  /** Milliseconds until it has healed by itself. */
  readonly lasts: number;
  /** How much health it costs at once. */
  readonly hurts: number;
  readonly descriptions: readonly Said[];
}

const minute = 60_000;

export const severities = {
  light: {
    name: "light",
    weakens: 2,
    price: 15,
    lasts: 20 * minute,
    hurts: 10,
    descriptions: [said("Sore muscles"), said("A twisted ankle"), said("A bruised elbow")],
  },
  medium: {
    name: "medium",
    weakens: 5,
    price: 40,
    lasts: 120 * minute,
    hurts: 20,
    descriptions: [said("A sprained wrist"), said("A torn muscle")],
  },
  severe: {
    name: "height",
    weakens: 15,
    price: 120,
    lasts: 720 * minute,
    hurts: 40,
    descriptions: [said("A broken rib"), said("A broken arm")],
  },
} as const satisfies Readonly<Record<string, Severity>>;

interface Injury {
  readonly id: number;
  readonly severity: Severity;
  readonly description: Said;
}

/** What hurts a player, until it is healed or has healed by itself. */
export class Injuries {
  readonly #owner: Player;
  #all: readonly Injury[] = [];
  #suffered = 0;

  constructor(owner: Player) {
    this.#owner = owner;
  }

  get all(): readonly Injury[] {
    return this.#all;
  }

  get counts(): Counts {
    const of = ({ name }: Severity) =>
      this.#all.filter(({ severity }) => severity.name === name).length;
    const { light, medium, severe } = severities;
    return { light: of(light), medium: of(medium), height: of(severe) };
  }

  /** By how many percent all of them together weaken the player. */
  get effect(): number {
    return Math.min(
      90,
      this.#all.reduce((sum, { severity }) => sum + severity.weakens, 0),
    );
  }

  suffer(severity: Severity): void {
    const { world, health } = this.#owner;
    this.#suffered += 1;
    const id = this.#suffered;
    const description = severity.descriptions[id % severity.descriptions.length] ?? "";
    this.#all = [...this.#all, { id, severity, description }];
    health.change(-severity.hurts);
    this.#owner.adjust();
    world.calendar.at(world.now() + severity.lasts, () => this.#end(id));
  }

  /** What has healed by itself meanwhile costs nothing. */
  heal(id: number): void {
    const injury = this.#all.find((one) => one.id === id);
    if (!injury) return;
    this.#owner.pay({ currency: "zd", amount: injury.severity.price });
    this.#end(id);
  }

  #end(id: number): void {
    this.#all = this.#all.filter((injury) => injury.id !== id);
    this.#owner.adjust();
    this.#owner.quests.tellNews();
  }
}
