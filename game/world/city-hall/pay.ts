/*
 * Pays citizens out of their city's treasury once an hour, by the amounts that its laws hold at
 * that moment. The timer goes through the cities, each city through its citizens, and each citizen
 * through the laws that apply. Players come before townspeople, so they are served first when
 * money runs short.
 */
import type { City } from "../city";
import type { Player } from "../player";
import type { World } from "../world";
import type { LawName } from "./laws";

const hour = 60 * 60_000;

/** The laws by which a city pays a citizen. */
function* dueTo(player: Player, { government }: City): Generator<LawName> {
  // Level and office count separately: a mayor of level 30 gets the pension and the mayor's pay,
  // while levels 5 to 24 bring nothing by themselves.
  if (player.level < 5) yield "newcomersAid";
  if (player.level >= 25) yield "pension";
  if (player === government.mayor) yield "mayorsPay";
  else if (government.deputies.includes(player)) yield "deputysPay";
}

export const citizensOf = (city: City, { players, townspeople }: World): readonly Player[] =>
  [...players, ...townspeople].filter((player) => player.city === city);

/** An empty treasury pays nobody. */
function payCitizens(city: City, world: World): void {
  for (const player of citizensOf(city, world))
    for (const law of dueTo(player, city)) {
      const price = { currency: "zd", amount: city.laws[law] } as const;
      // Checked for each payment, so one that is too large is skipped and a smaller one after it
      // can still be made.
      if (city.purse.has(price)) city.purse.pay(player.purse, price);
    }
}

export const payByLaw = (world: World): void =>
  world.calendar.every(hour, () => {
    for (const city of Object.values(world.cities)) payCitizens(city, world);
  });
