/*
 * Gives a contest between two cities its pairs, its measure of strength and its prizes. Contest
 * runs the stages and calls these functions back, award once per round with the winning side's
 * entries.
 */
import type { City } from "../city";
import { fightValues } from "../combat/fighter";
import { itemTypes } from "../item-types";
import type { Price } from "../purse";
import type { World } from "../world";
import { Contest } from "./contest";

/** What those get who have won. */
export const fightPrizes = {
  city: { currency: "zd", amount: 5000 },
  fighter: { currency: "zd", amount: 300 },
  best: { currency: "zg", amount: 5 },
  drinks: 2,
  researchPoints: 15,
} as const satisfies Record<string, Price | number>;

/** Two cities against each other; the people of the third one help the first. */
export function bigFightIn(world: World): Contest<City> {
  const { lindholm, portAvera, greystone } = world.cities;
  // Over three rounds each city comes first once and second once, so each gets the third city's
  // help once.
  const pairs = [
    [lindholm, greystone],
    [portAvera, lindholm],
    [greystone, portAvera],
  ] as const;
  return new Contest<City>(world, {
    news: "bb_notify",
    first: "announce",
    sides: (round) => pairs[round % pairs.length] ?? pairs[0],
    sideOf: ({ city }, [first, second]) => (city === second ? second : first),
    strength(player) {
      const { min_damage: least, max_damage: most } = fightValues(player);
      // At level 3 with damage from 1 to 3 this gives 10 * 3 + 5 * 4 = 50, before luck is applied.
      return 10 * player.level + 5 * (least + most);
    },
    award(winners) {
      // Entries come with the most points first, so place 0 is the best fighter, and the city's
      // own prizes are paid there just once. After a tie the list is empty and nobody gets
      // anything.
      for (const [place, { player, side }] of winners.entries()) {
        if (place === 0) {
          world.bank.pay(side.purse, fightPrizes.city);
          world.research.reward(side, fightPrizes.researchPoints);
          world.bank.pay(player.purse, fightPrizes.best);
        }
        // The best fighter gets this too, on top of the prize for the best.
        world.bank.pay(player.purse, fightPrizes.fighter);
        player.belongings.add(itemTypes.energyDrink, fightPrizes.drinks);
      }
    },
  });
}
