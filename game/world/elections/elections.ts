/*
 * Starts a parliamentary election in each city, and one for mayor in lindholm alone, and finds
 * them again by city. The constructor already begins them, so the world needs its cities,
 * calendar, players, townspeople and parties before that.
 */
import type { City } from "../city";
import type { World } from "../world";
import { MayorElection } from "./mayor-election";
import { ParliamentElection } from "./parliament-election";

interface CityElections {
  /** None where nobody wants another mayor. */
  readonly mayor: MayorElection | undefined;
  readonly parliament: ParliamentElection;
}

/** The elections of all cities. */
export class Elections {
  readonly #byCity = new Map<City, CityElections>();

  constructor(world: World) {
    const { lindholm } = world.cities;
    for (const city of Object.values(world.cities)) {
      const mayor = city === lindholm ? new MayorElection(world, city) : undefined;
      const parliament = new ParliamentElection(world, city);
      this.#byCity.set(city, { mayor, parliament });
      mayor?.begin("participate");
      // One of the two is always of interest.
      parliament.begin("participate");
      // Passing through participate first is what nominates the parties; this second call then
      // cancels the timer that the first one set.
      parliament.begin("vote");
    }
  }

  in(city: City): CityElections {
    const elections = this.#byCity.get(city);
    if (!elections) throw new Error(`${city.name} holds no elections`);
    return elections;
  }
}
