import { trainingCost } from "../../../client/scripts/models/rebel-training";
import type { Currency } from "../../../client/scripts/requests/contract";
import { said } from "../../words/said";
import type { City } from "../city";
import { armedWith, type Fighter } from "../combat/fighter";
import { type Effect, itemTypes } from "../item-types";
import type { Player } from "../player";
import { type Price, Purse } from "../purse";
import { Refusal } from "../refusal";
import type { World } from "../world";
import type { District } from "./district";
import type { Uprising } from "./takeover";

/** In the game server's numbers. */
export const stages = { agitation: 1, preparation: 2, combat: 3, ended: 4 } as const;

type Stage = (typeof stages)[keyof typeof stages];

/** What partisans can learn, by the names that the client has texts for. */
const stats = [
  "rush",
  "hunter",
  "stealth",
  "preciseStrike",
  "strength",
  "agility",
  "stamina",
] as const;

type Stat = (typeof stats)[number];

/** What it costs to teach them the first thing. */
export const trainingPrices = { zd: 50, zg: 0.5 } as const satisfies Record<Currency, number>;

/** What it takes to win somebody over, and how many at most dare to fight. */
const [perPartisan, mostPartisans] = [{ zd: 25, zg: 0.25 }, 100];

/** What somebody gives, by currency. */
type Sums = Readonly<Record<Currency, number>>;

/** An uprising in a district that another city has taken, from the first leaflet to the last shot. */
export class RebelWar implements Uprising {
  readonly id: number;
  readonly district: District;
  /** To which the district shall return. */
  readonly city: City;
  stage: Stage = stages.agitation;
  readonly chest = new Purse();
  /** Partisans who live. */
  alive = 0;
  readonly most = mostPartisans;
  readonly levels: Record<Stat, number> = {
    rush: 1,
    hunter: 1,
    stealth: 1,
    preciseStrike: 1,
    strength: 1,
    agility: 1,
    stamina: 1,
  };
  sent = 0;
  readonly #world: World;

  constructor(world: World, id: number, district: District) {
    this.#world = world;
    this.id = id;
    this.district = district;
    this.city = district.city;
  }

  get fighter(): Fighter {
    const { rush, hunter, stealth, preciseStrike, strength, agility, stamina } = this.levels;
    const supplies = this.#world.rebelShop.suppliesOf(this.id).things.map(({ type }) => type);
    const weapons = supplies.filter(({ effects }) => effects.max_damage);
    const lent = (effect: Effect) =>
      supplies.reduce((sum, { effects }) => sum + (effects[effect] ?? 0), 0);
    return {
      name: "Partisan",
      health: 80 + 10 * stamina + lent("hp_bonus"),
      weapons: armedWith(weapons, rush + strength),
      supplies: new Map([[itemTypes.bullets, 1_000]]),
      weakened: 0,
      critical: 2 * preciseStrike,
      anticritical: stealth,
      dodge: 2 * agility + lent("dodge"),
      antidodge: 2 * hunter,
      dmg_absorb: stamina + lent("dmg_absorb"),
    };
  }

  /** The mayor gives from the treasury, everybody else from their own pocket. Gives how many were won over. */
  give(player: Player, sums: Sums): number {
    if (player.city !== this.city) throw new Refusal("This is not your city's war");
    if (this.stage > stages.preparation) throw new Refusal(said("FIGHT_FIGHTING"));
    const isMayor = player === this.city.government.mayor;
    const { purse } = isMayor ? this.city : player;
    const prices = (["zd", "zg"] as const).map(
      (currency): Price => ({ currency, amount: sums[currency] }),
    );
    if (!prices.every((price) => purse.has(price))) throw new Refusal(said("NOT_ENOUGHT_MONEY"));
    for (const price of prices) purse.pay(this.chest, price);
    if (this.stage !== stages.agitation) return 0;
    const convinced = Math.floor(sums.zd / perPartisan.zd + sums.zg / perPartisan.zg);
    const count = Math.min(convinced, this.most - this.alive);
    this.alive += count;
    return count;
  }

  /** From now on nobody joins them, and they learn to fight. */
  arm(): void {
    if (this.stage !== stages.agitation) throw new Refusal("They are armed already");
    if (this.alive === 0) throw new Refusal(said("Nobody has joined the rebels yet"));
    this.stage = stages.preparation;
  }

  /** The money comes from the chest of the war. */
  train(raises: Readonly<Record<string, number>>, currency: Currency): void {
    if (this.stage !== stages.preparation) throw new Refusal("They can't be trained now");
    const wanted = stats.map((stat) => ({ stat, by: raises[stat] ?? 0 }));
    const amount = wanted.reduce(
      (sum, { stat, by }) => sum + trainingCost(this.levels[stat], by, trainingPrices[currency]),
      0,
    );
    this.chest.pay(this.#world.bank, { currency, amount }, said("REBEL_WARS_NOT_ENOUGH_MONEY"));
    for (const { stat, by } of wanted) this.levels[stat] += by;
  }

  /** Teaches them what they are worst at, for as long as the money suffices. */
  spendOnTraining(): void {
    for (const currency of ["zd", "zg"] as const)
      for (;;) {
        const [stat] = stats.toSorted((one, other) => this.levels[one] - this.levels[other]);
        if (!stat) return;
        const amount = trainingCost(this.levels[stat], 1, trainingPrices[currency]);
        if (!this.chest.has({ currency, amount })) break;
        this.train({ [stat]: 1 }, currency);
      }
  }

  fight(): void {
    if (this.stage !== stages.preparation) throw new Refusal("They are not ready for this");
    this.#world.takeovers.declare({
      district: this.district,
      assailant: this.city,
      uprising: this,
    });
    this.stage = stages.combat;
  }

  /** What is left in the chest goes to the city. */
  end(): void {
    this.stage = stages.ended;
    this.chest.empty(this.city.purse);
  }
}
