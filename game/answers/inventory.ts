import { itemTypes } from "../world/item-types";
import { type Answers, whole } from "./answer";

export const inventory: Answers = {
  "inventory.getEnergyDrink"(_, { belongings }) {
    const drink = belongings.things.find(({ type }) => type === itemTypes.energyDrink);
    return drink ? { energy_drink: { item_type_id: drink.type.id, item_id: drink.id } } : {};
  },

  "inventory.useEnergyDrink"({ itemId, count }, player) {
    player.drink(player.belongings.thing(whole(itemId)), whole(count));
    return {};
  },
};
