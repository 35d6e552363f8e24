import type { Currency } from "../../../client/scripts/requests/contract";
import { said } from "../../words/said";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { sendPartisans } from "./clones";
import type { District } from "./district";
import { RebelWar, stages } from "./rebel-war";
import { presets } from "./tactics";

const second = 1000;

/** How long a mayor whom nobody plays lets each stage last. */
const patience = 90 * second;

/** How long a player who is mayor may be away before the war goes on alone. */
const absence = 60 * 60 * second;

/** How often such a mayor looks at a fight. */
const impatience = 20 * second;

interface Strength {
  /** In percent. */
  readonly chance: number;
  readonly price: Readonly<Record<Currency, number>>;
}

/** How much can be put into an uprising, by the words of the game server. */
export const strengths: Readonly<Record<string, Strength>> = {
  weak: { chance: 25, price: { zd: 100, zg: 1 } },
  average: { chance: 50, price: { zd: 250, zg: 2.5 } },
  strong: { chance: 99, price: { zd: 600, zg: 6 } },
};

interface Call {
  readonly district: District;
  readonly strength: string;
  readonly currency: Currency;
}

/** All uprisings. */
export class RebelWars {
  readonly #world: World;
  #all: readonly RebelWar[] = [];

  constructor(world: World) {
    this.#world = world;
  }

  war(id: number): RebelWar {
    const war = this.#all.find((one) => one.id === id);
    if (!war) throw new Refusal("There is no such uprising");
    return war;
  }

  /** The one in a district that is not over. */
  in(district: District): RebelWar | undefined {
    return this.#all.find((war) => war.district === district && war.stage !== stages.ended);
  }

  /** The money is spent either way. */
  call(player: Player, { district, strength, currency }: Call): RebelWar {
    const { luck, bank } = this.#world;
    const { chance, price } = strengths[strength] ?? {};
    if (chance === undefined || price === undefined) throw new Refusal();
    if (district.city !== player.city) throw new Refusal("This is not your city's district");
    if (district.holder === district.city) throw new Refusal("This district is free");
    if (this.in(district)) throw new Refusal(said("REBEL_WARS_YOUR_CITY_HAS_ACTIVE_REBEL_WAR"));
    player.purse.pay(bank, { currency, amount: price[currency] });
    if (luck() * 100 >= chance) throw new Refusal(said("REBEL_WARS_RAISE_FAIL"));
    const war = new RebelWar(this.#world, this.#all.length + 1, district);
    this.#all = [war, ...this.#all];
    this.#lead(war);
    return war;
  }

  /** Players who are mayors lead their wars themselves, unless they stay away. */
  #lead(war: RebelWar, awaySince?: number): void {
    const { calendar, now, townspeople } = this.#world;
    const isFighting = war.stage === stages.combat;
    calendar.at(now() + (isFighting ? impatience : patience), () => {
      if (war.stage === stages.ended) return;
      const { mayor } = war.city.government;
      const since = mayor?.isOnline === false ? (awaySince ?? now()) : undefined;
      const isGone = since !== undefined && now() - since >= absence;
      if (mayor && (townspeople.includes(mayor) || isGone)) this.#goOn(war, mayor);
      this.#lead(war, since);
    });
  }

  /** What can't be done yet is tried again. */
  #goOn(war: RebelWar, mayor: Player): void {
    try {
      if (war.stage === stages.agitation) war.arm();
      else if (war.stage === stages.preparation) {
        war.spendOnTraining();
        war.fight();
      } else this.#sendAll(war, mayor);
    } catch (failure) {
      if (!(failure instanceof Refusal)) throw failure;
    }
  }

  /** Shares out the partisans among the posts that are fought for, once in each round. */
  #sendAll(war: RebelWar, mayor: Player): void {
    const takeover = this.#world.takeovers.at(war.district);
    if (!takeover || war.sent > 0) return;
    const { front } = takeover;
    const count = Math.floor(war.alive / front.length);
    const { tactics } = presets[0];
    for (const post of front) sendPartisans(mayor, { takeover, post, count, tactics });
  }
}
