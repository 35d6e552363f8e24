import type { Answers } from "./answer";
import { goodsOf, itemAmong } from "./company-storage";
import { categorySortWeight, itemTypeReply } from "./inventory";

/** What cities hold. */
export const cityStorage: Answers = {
  "cityHall.storage": (_, { city }) => ({
    storage: goodsOf(city.stock).map(([type, quantity]) => ({
      ItemType: itemTypeReply(type),
      CityItem: { quantity },
    })),
    categorySortWeight,
  }),

  "cityHall.storage.itemInfo": ({ itemTypeId }, player) =>
    itemAmong([player.city], itemTypeId, player),
};
