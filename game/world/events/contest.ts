import { said } from "../../words/said";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";

const second = 1000;
const minute = 60 * second;

const announcementLasts = minute;

/** One after the other, and then again from the first. */
const stages = [
  { name: "rest", lasts: 2 * minute },
  { name: "announce", lasts: announcementLasts },
  { name: "fight", lasts: 5 * minute },
  { name: "wait", lasts: 15 * second },
  { name: "result", lasts: 105 * second },
] as const;

type Stage = (typeof stages)[number]["name"];

export interface Entry<Side> {
  readonly player: Player;
  readonly side: Side;
  readonly kicks: number;
  readonly points: number;
}

interface Rules<Side> {
  /** The live event that tells players of a new stage. */
  readonly news: "bb_notify" | "ot_notify";
  /** Where it stands when the game begins. */
  readonly first: Stage;
  readonly sides: (round: number) => readonly [Side, Side];
  /** On whose side a player is; whoever has the choice makes it with the first kick. */
  readonly sideOf?: (player: Player, sides: readonly [Side, Side]) => Side;
  /** About how many points a kick of the player brings. */
  readonly strength: (player: Player) => number;
  readonly award: (winners: readonly Entry<Side>[]) => void;
}

const inSilver = 4;

/** Who goes on for long pays with gold. */
const priceAfter = (kicks: number): Price =>
  kicks < inSilver ? { currency: "zd", amount: 20 * (kicks + 1) } : { currency: "zg", amount: 1 };

/** Two sides, and everybody may kick for one of them: it comes again every few minutes. */
export class Contest<Side> {
  round = 0;
  sides: readonly [Side, Side];

  readonly #world: World;
  readonly #rules: Rules<Side>;
  #stage: number;
  #stageEnds = 0;
  #entries = new Map<Player, Entry<Side>>();

  constructor(world: World, rules: Rules<Side>) {
    this.#world = world;
    this.#rules = rules;
    this.sides = rules.sides(0);
    this.#stage = stages.findIndex(({ name }) => name === rules.first);
    this.#planNext();
  }

  get stage(): Stage {
    return stages[this.#stage]?.name ?? "rest";
  }

  /** When the next kicks count, in milliseconds since 1970. */
  get starts(): number {
    return this.#stageEnds + (this.stage === "rest" ? announcementLasts : 0);
  }

  /** When they no longer do. */
  get ends(): number {
    return this.stage === "fight" ? this.#stageEnds : this.#world.now();
  }

  /** The best first. */
  get ranking(): readonly Entry<Side>[] {
    return [...this.#entries.values()].toSorted((one, other) => other.points - one.points);
  }

  /** None while both have as many points. */
  get winner(): Side | undefined {
    const [left, right] = this.sides;
    const lead = this.pointsOf(left) - this.pointsOf(right);
    if (lead === 0) return undefined;
    return lead > 0 ? left : right;
  }

  pointsOf(side: Side): number {
    const own = this.ranking.filter((entry) => entry.side === side);
    return own.reduce((sum, { points }) => sum + points, 0);
  }

  sideOf(player: Player): Side | undefined {
    return this.#entries.get(player)?.side ?? this.#rules.sideOf?.(player, this.sides);
  }

  priceFor(player: Player): Price {
    return priceAfter(this.#entries.get(player)?.kicks ?? 0);
  }

  entryOf(player: Player): Entry<Side> | undefined {
    return this.#entries.get(player);
  }

  /** Gives how many points the kick has brought. */
  kick(player: Player, side: Side | undefined): number {
    if (this.stage !== "fight") throw new Refusal(said("You are too late: it is over"));
    const own = this.sideOf(player) ?? side;
    if (!side || side !== own) throw new Refusal("You are on the other side");
    player.pay(this.priceFor(player));
    return this.#count(player, side);
  }

  #count(player: Player, side: Side): number {
    const points = Math.round(this.#rules.strength(player) * (0.75 + this.#world.luck() / 2));
    const { kicks, points: former } = this.#entries.get(player) ?? { kicks: 0, points: 0 };
    this.#entries.set(player, { player, side, kicks: kicks + 1, points: former + points });
    return points;
  }

  /** One of each side, so that no city wins by its size. */
  #letTownspeopleKick(): void {
    if (this.stage !== "fight") return;
    const { townspeople, oneOf, calendar, now } = this.#world;
    for (const side of this.sides) {
      const people = townspeople.filter((person) => (this.sideOf(person) ?? side) === side);
      const person = oneOf(people);
      if (person) this.#count(person, side);
    }
    calendar.at(now() + 10 * second, () => this.#letTownspeopleKick());
  }

  #planNext(): void {
    this.#stageEnds = this.#world.now() + (stages[this.#stage]?.lasts ?? 0);
    this.#world.calendar.at(this.#stageEnds, () => this.#goOn());
  }

  #goOn(): void {
    this.#stage = (this.#stage + 1) % stages.length;
    this.#planNext();
    this.#letTownspeopleKick();
    if (this.stage === "result")
      this.#rules.award(this.ranking.filter(({ side }) => side === this.winner));
    if (this.stage === "rest") {
      this.round += 1;
      this.sides = this.#rules.sides(this.round);
      this.#entries.clear();
    }
    for (const player of this.#world.players) player.notify({ type: this.#rules.news });
  }
}
