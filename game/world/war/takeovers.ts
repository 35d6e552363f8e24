import { labelled, type Said, said, translated, withFacts } from "../../words/said";
import type { City } from "../city";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { bonuses, type District, layOutDistricts } from "./district";
import type { Round } from "./round";
import { OwnTactics } from "./tactics";
import { Takeover, type Uprising } from "./takeover";

const minute = 60_000;

/** For how long nobody may attack a city whose district has just been fought for. */
const truce = 10 * minute;

/** There are never so many at a time: what is forgotten has long been over. */
const remembered = 20;

/** How often a city gets greedy. */
const attackEvery = 6 * minute;

/** Townspeople propose no war that costs more of the treasury than one part in so many. */
const caution = 10;

interface Declaration {
  readonly district: District;
  readonly assailant: City;
  /** For a rebel war, which costs the city nothing more. */
  readonly uprising?: Uprising;
}

/** All wars for districts. */
export class Takeovers {
  readonly districts: readonly District[];
  readonly tactics = new OwnTactics();
  /** The latest first. */
  all: readonly Takeover[] = [];
  /** The war whose map each player has opened last. */
  readonly watched = new Map<Player, Takeover>();
  readonly #world: World;
  #lastRound = 0;

  constructor(world: World) {
    this.#world = world;
    this.districts = layOutDistricts(world.cities);
    const { portAvera, greystone } = world.cities;
    const [district] = this.districts.filter(({ holder }) => holder === portAvera);
    if (district) this.declare({ district, assailant: greystone });
    world.calendar.every(attackEvery, () => this.#attack());
  }

  district(id: number): District {
    const district = this.districts.find((one) => one.id === id);
    if (!district) throw new Refusal(said("Please select a quarter"));
    return district;
  }

  /** Whether a city has a district that does this for its citizens. */
  helps(city: City, bonus: keyof typeof bonuses): boolean {
    return this.districts.some(
      (one) => one.holder === city && one.bonuses.includes(bonuses[bonus]),
    );
  }

  get underWay(): readonly Takeover[] {
    return this.all.filter(({ outcome }) => !outcome);
  }

  /** The war for a district that is under way. */
  at(district: District): Takeover | undefined {
    return this.underWay.find((takeover) => takeover.district === district);
  }

  /** Until when nobody may attack the city, in milliseconds since 1970; in the past for most. */
  protectedUntil(city: City): number {
    const latest = this.all.find(({ outcome, defender }) => outcome && defender === city);
    return (latest?.outcome?.time ?? 0) + truce;
  }

  /** Why a city can't attack a district now. */
  obstacle({ district, assailant, uprising }: Declaration): Said | undefined {
    if (district.holder === assailant) return said("Captured and is under control.");
    if (this.at(district)) return said("There is a battle");
    // No truce binds those who rise against it.
    if (!uprising && this.protectedUntil(district.holder) > this.#world.now())
      return said("Cant attacked less than an hour");
    return undefined;
  }

  /** Begins a war; the attacking city pays for it. */
  declare(declaration: Declaration): Takeover {
    const { district, assailant, uprising } = declaration;
    const obstacle = this.obstacle(declaration);
    if (obstacle) throw new Refusal(obstacle);
    const { bank } = this.#world;
    if (!uprising) assailant.purse.pay(bank, district.price, said("CITY_NOT_ENOUGH_BALANCE"));
    const id = 1 + (this.all[0]?.id ?? 0);
    const takeover = new Takeover(this.#world, { id, ...declaration });
    this.all = [takeover, ...this.all].slice(0, remembered);
    const plan = `${assailant.name} → ${district.name}`;
    takeover.tell({ type: "areas_notify" }, withFacts(said("AREAS_TAKEOVER_STARTED_TITLE"), plan));
    return takeover;
  }

  /** War costs the city's money, so its parliament has a say. */
  propose(plan: Declaration): void {
    const { district, assailant } = plan;
    const { warBills } = this.#world;
    const obstacle = this.obstacle(plan);
    if (obstacle) throw new Refusal(obstacle);
    const { name, city: home, price } = district;
    const description = labelled(home.name, name);
    const words = translated(description);
    if (warBills.of(assailant).some((bill) => translated(bill.description) === words))
      throw new Refusal(said("There is a bill about this already"));
    warBills.propose({
      city: assailant,
      description,
      pleases: () => assailant.purse.has(price),
      isUrgent: true,
      carryOut: () => this.declare(plan),
    });
  }

  round(id: number): { readonly takeover: Takeover; readonly round: Round } {
    for (const takeover of this.all) {
      const round = takeover.rounds.find((one) => one.id === id);
      if (round) return { takeover, round };
    }
    throw new Refusal("Nobody remembers this round");
  }

  nextRoundId(): number {
    this.#lastRound += 1;
    return this.#lastRound;
  }

  /** One of the cities attacks a neighbour, unless there is war enough already; where a player is mayor, it votes. */
  #attack(): void {
    if (this.underWay.length > 0) return;
    const { cities, oneOf, players, warBills } = this.#world;
    const plans = Object.values(cities)
      .flatMap((assailant) => this.districts.map((district) => ({ district, assailant })))
      .filter((plan) => !this.obstacle(plan) && plan.assailant.purse.has(plan.district.price));
    const plan = oneOf(plans);
    if (!plan) return;
    const { assailant, district } = plan;
    const { mayor } = assailant.government;
    const ease = { ...district.price, amount: caution * district.price.amount };
    if (!mayor || !players.includes(mayor)) this.declare(plan);
    else if (warBills.of(assailant).length === 0 && assailant.purse.has(ease)) this.propose(plan);
  }
}
