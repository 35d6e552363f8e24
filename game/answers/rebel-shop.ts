/*
 * Lists the shelves of the partisans' shop and their goods, and sells one thing at a time for a
 * given uprising. Names are put into the player's language here, while `world.rebelShop` does the
 * selling.
 */
import { named } from "../words/said";
import { Refusal } from "../world/refusal";
import { stages } from "../world/war/rebel-war";
import { type Answers, whole } from "./answer";
import { itemTypeReply } from "./inventory";
import { warOf } from "./rebel-wars";

export const rebelShop: Answers = {
  "rebel.items.categories": (_, { world, locale }) =>
    world.rebelShop.shelves.map(({ id, name }) => ({ id, name: named(name, locale) })),

  "rebel.lotsList"({ categoryId }, { world, locale }) {
    const { id, name, offers } = world.rebelShop.shelf(whole(categoryId));
    return {
      type: named(name, locale),
      goods: offers.map(({ type, price }) => ({
        ...itemTypeReply(type),
        image: type.image.replace("/img/items/", ""),
        category_id: id,
        price,
      })),
    };
  },

  "rebel.buyLot"({ rebelWarId, itemId }, player) {
    const war = warOf(player, rebelWarId);
    // `warOf` has already refused wars of other cities. This check must come before `buy`, which
    // takes no stage and is handed only the war's id.
    if (war.stage === stages.ended) throw new Refusal("This uprising is over");
    player.world.rebelShop.buy(player, whole(itemId), war.id);
    return {};
  },
};
