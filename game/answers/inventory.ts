import { type Answers, Refusal, whole } from "./answer";

const energyDrink = { item_type_id: 1, item_id: 1 };
const energyPerDrink = 50;

export const inventory: Answers = {
  "inventory.getEnergyDrink": (_, { drinks }) => ({ energy_drink: drinks > 0 ? energyDrink : 0 }),

  "inventory.useEnergyDrink"({ count }, player) {
    const drinks = whole(count);
    if (drinks === 0 || drinks > player.drinks) throw new Refusal("Not enough energy drinks");
    player.drinks -= drinks;
    player.energy.change(drinks * energyPerDrink);
    player.did({ ate: drinks });
    return {};
  },
};
