/*
 * Keeps what each city knows, the points it has for research and the one technology it is working
 * on. A mayor's proposal is checked for obstacles and put to a vote; once accepted, it is checked
 * for shortages again, paid for, and learned two minutes later. Points come in every minute, and
 * mayors who are townspeople make proposals on a timer of their own. Progress is kept by the city
 * object itself, so callers must pass the very cities of the world.
 */
import { type Said, said, withFacts } from "../../words/said";
import type { City } from "../city";
import { material } from "../materials";
import type { Player } from "../player";
import { Refusal } from "../refusal";
import type { World } from "../world";
import { tellCitizens } from "./citizens";
import type { CityEffect } from "./effects";
import { type Start, starts } from "./first-knowledge";
import { Motions } from "./motions";
import { fieldNames, fields, type Technology, technologies, technologiesOf } from "./technologies";

const minute = 60_000;
const researchTime = 2 * minute;
/** Mayors whom nobody plays look for something new so often. */
const wishEvery = 10 * minute;

interface Progress {
  /** What research costs; a city gets some every minute. */
  points: number;
  /**
   * Replaced by a new list when something is learned, never changed in place.
   */
  known: readonly Technology[];
  /** What the researchers are working on. */
  current: Technology | undefined;
}

/** What the cities know, and what they find out once those who govern them are for it. */
export class Research {
  readonly votes: Motions;
  readonly #world: World;
  readonly #cities = new Map<City, Progress>();

  constructor(world: World) {
    // Must be set before the cities begin, as #begin reads the clock and calendar from it.
    this.#world = world;
    this.votes = new Motions(world);
    const { lindholm, portAvera, greystone } = world.cities;
    this.#begin(lindholm, starts.lindholm);
    this.#begin(portAvera, starts.portAvera);
    this.#begin(greystone, starts.greystone);
    world.calendar.every(minute, () => {
      for (const [{ effects }, progress] of this.#cities)
        progress.points += 1 + effects.sum("ideas");
    });
    world.calendar.every(wishEvery, () => this.#wish());
  }

  /**
   * Gives the live record, not a copy, so what is read from it later may differ. Readonly only
   * keeps callers from writing to it.
   */
  of(city: City): Readonly<Progress> {
    return this.#progressOf(city);
  }

  knows(city: City, technology: Technology): boolean {
    return this.of(city).known.includes(technology);
  }

  /** Why a city can't research something now. */
  obstacle(city: City, technology: Technology): Said | undefined {
    const { name, parent } = technology;
    const { current } = this.of(city);
    // The first is enough, since propose refuses a new technology while a vote is open.
    const [vote] = this.votes.of(city);
    if (current === technology) return said("The researchers are working on it");
    // Works because propose hands over technology.name itself as the description. A reworded or
    // wrapped description would no longer be recognised here.
    if (vote?.description === name) return said("The city is voting on it");
    if (this.knows(city, technology)) return said("Your city knows this already");
    if (parent && !this.knows(city, parent))
      return said("Your city has to know this first: {technology}", { technology: parent.name });
    if (current)
      return said("The researchers are still working on this: {technology}", {
        technology: current.name,
      });
    if (vote) return withFacts(said("CITY_HALL_VOTING_FOR_ANOTHER_TECHNOLOGY"), vote.description);
    // Shortages come last, so a city hears about them only when nothing else stands in the way.
    return this.#shortage(city, technology);
  }

  technology(id: number): Technology {
    const technology = technologies.find((one) => one.id === id);
    if (!technology) throw new Refusal(said("EVO_NO_CHECK_EVOLUTION"));
    return technology;
  }

  propose(mayor: Player, technology: Technology): void {
    const { city } = mayor;
    if (city.government.mayor !== mayor) throw new Refusal(said("CITYEVO_USER_NO_MAYOR"));
    const obstacle = this.obstacle(city, technology);
    if (obstacle) throw new Refusal(obstacle);
    this.votes.propose({
      city,
      description: technology.name,
      // Townspeople are in favour of any research.
      pleases: () => true,
      // Runs only after the vote. A Refusal from it is caught by Motions, which then reports the
      // bill as rejected.
      carryOut: () => this.#start(city, technology),
    });
  }

  reward(city: City, points: number): void {
    this.#progressOf(city).points += points;
  }

  #progressOf(city: City): Progress {
    const progress = this.#cities.get(city);
    // Not a Refusal, so Motions doesn't take it for a failed bill but passes it on.
    if (!progress) throw new Error(`Nobody does research in ${city.name}`);
    return progress;
  }

  #begin(city: City, { points, known, stock, passing }: Start): void {
    // The entry must exist before #learn looks it up. It starts without knowledge because the
    // known of a start holds numbers for each field, not technologies.
    this.#cities.set(city, { points, known: [], current: undefined });
    for (const field of fieldNames)
      for (const technology of technologiesOf(field).slice(0, known[field]))
        this.#learn(city, technology);
    for (const [name, count] of Object.entries(stock)) city.stock.add(material(name), count);
    const { calendar, now } = this.#world;
    for (const { effect, lasts } of passing) city.effects.addUntil(now() + lasts, effect, calendar);
  }

  #shortage(city: City, { points, needs }: Technology): Said | undefined {
    // With 30 points, a technology for 45 lacks 15; having exactly 45 is enough.
    const missing = points - this.of(city).points;
    if (missing > 0) return withFacts(said("EVO_NO_EVOLUTION_POINTS"), `${missing}`);
    const isShort = needs.some(([type, count]) => city.stock.spare(type) < count);
    return isShort ? said("EVO_NO_EVOLUTION_ITEMS") : undefined;
  }

  /** Things may have left the city while it voted. */
  #start(city: City, technology: Technology): void {
    // Only points and materials need another look: the open vote has kept other research from
    // being proposed, and knowledge is never lost. Everything is checked before anything is taken,
    // so a refusal costs the city nothing.
    const shortage = this.#shortage(city, technology);
    if (shortage) throw new Refusal(shortage);
    const { calendar, now } = this.#world;
    const progress = this.#progressOf(city);
    progress.points -= technology.points;
    for (const [type, count] of technology.needs) city.stock.useUp(type, count);
    // Blocks all other research of the city until the end, when it is cleared again.
    progress.current = technology;
    const end = now() + researchTime;
    city.effects.addUntil(end, workOn(technology), calendar);
    calendar.at(end, () => {
      progress.current = undefined;
      this.#learn(city, technology);
      const news = withFacts(said("CITY_HALL_RESEARCHED"), technology.name);
      tellCitizens(this.#world, city, "city_bill_approved", news);
    });
  }

  #learn(city: City, technology: Technology): void {
    const progress = this.#progressOf(city);
    progress.known = [...progress.known, technology];
    // Added once for each technology, not once for each field, so a city gains with every step of
    // a chain.
    city.effects.add(fields[technology.field].effect);
  }

  #wish(): void {
    for (const city of this.#cities.keys()) {
      const { mayor } = city.government;
      // Takes the first possible one in the order of the list, so trade goes before industry and
      // industry before science. As obstacles are ruled out here, propose has no reason to refuse,
      // and no Refusal escapes into the timer.
      const possible = technologies.find((one) => !this.obstacle(city, one));
      if (mayor && possible && this.#world.townspeople.includes(mayor))
        this.propose(mayor, possible);
    }
  }
}

/** Lets the city see what its researchers do. */
const workOn = ({ name }: Technology): CityEffect => ({
  id: 20,
  name: said("Light in the laboratories"),
  description: said("The researchers are working on this: {technology}", { technology: name }),
  picture: "energy",
});
