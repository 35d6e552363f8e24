/*
 * Tells what companies can make and from what, and lets players choose a product or teach a
 * company a new one from a blueprint. One list describes a single company with the stock it has to
 * spare; the other covers all company types and names their resources once each, since entries are
 * keyed by id and repeats overwrite one another.
 */
import type { ProductType } from "../../client/scripts/requests/replies/production";
import { said } from "../words/said";
import { recipes } from "../world/company/recipes";
import type { ItemType } from "../world/item-types";
import { useOf } from "../world/item-uses";
import { Refusal } from "../world/refusal";
import { companyTypes } from "../world/trades";
import { type Answers, whole } from "./answer";
import { ownCompany, typeId } from "./company-reply";
import { itemTypeReply } from "./inventory";

/** What companies can make. */
export const production: Answers = {
  "business.getProductionList": ({ companyId }, player) => {
    // Uses the company's own recipes, not the common list for its type, so products learnt from
    // blueprints can show up here.
    const { production, stock } = ownCompany(player, companyId);
    return {
      company_productions: production.recipes.map(({ product, needs }) => ({
        item_type: productReply(product),
        resources: needs.map(([type, count]) => ({
          title: type.name,
          have: stock.spare(type),
          needs: count,
        })),
      })),
    };
  },

  "business.getProductionListCompanyType": () => ({
    productions: Object.fromEntries(
      companyTypes.map((type) => [
        typeId(type),
        recipes[type].map(({ product, needs }) => ({
          ...productReply(product),
          resources: needs.map(([{ id }, count]) => ({
            item_type_main_id: id,
            resource_count: count,
          })),
        })),
      ]),
    ),
    resource_list: Object.fromEntries(
      Object.values(recipes)
        .flat()
        .flatMap(({ needs }) => needs.map(([{ id, name }]) => [id, { name }])),
    ),
  }),

  "business.setProduction"({ companyId, itemId }, player) {
    ownCompany(player, companyId).production.choose(whole(itemId));
    return {};
  },

  "business.addBlueprintToProduction"({ companyId, userItemId }, player) {
    const { belongings, world } = player;
    const blueprint = belongings.thing(whole(userItemId));
    // A thing may have no use at all, or one that makes no product; the empty object lets both end
    // in the same refusal.
    const { product } = useOf(blueprint.type) ?? {};
    if (!product) throw new Refusal(said("ITEMS_CANT_USE"));
    // The company learns before the blueprint is used up. If learn throws, the removal isn't
    // reached and the player keeps the blueprint.
    ownCompany(player, companyId).production.learn(world.inventions.recipeFor(product));
    belongings.remove(blueprint);
    return {};
  },
};

/**
 * The client reads the hours as text, so 2 is sent as "2".
 */
const productReply = (type: ItemType): ProductType => ({
  ...itemTypeReply(type),
  prod: String(type.produce_hours),
});
