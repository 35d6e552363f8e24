import { said } from "../words/said";
import type { City } from "./city";
import { demandLevel } from "./features";
import type { Player } from "./player";
import { Refusal } from "./refusal";

/** What a flight takes; the cities lie in a row. */
export function fareFor({ city, world }: Player, to: City) {
  const each = world.takeovers.helps(city, "crossings") ? 45 : 60;
  const price = { currency: "zd", amount: each * Math.abs(city.id - to.id) } as const;
  return { price, energy: 20 };
}

export function fly(player: Player, to: City): void {
  const { career, city, energy, licences, world } = player;
  demandLevel(player.level, "UserAllowedFly");
  if (to === city) throw new Refusal(said("AIRPORT_YOU_IN_THIS_CITY"));
  const fare = fareFor(player, to);
  player.demandEnergy(fare.energy);
  player.pay(fare.price);
  energy.change(-fare.energy);
  player.did({ energySpent: fare.energy });
  // Whoever leaves leaves a job, a party and those who come for help.
  career.resign();
  world.parties.moveAway(player);
  for (const licence of Object.values(licences)) licence.isActive = false;
  player.city = to;
  player.locale = to.locale;
}
