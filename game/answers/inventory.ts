/*
 * Answers requests about a player's things: showing the backpack and item details, wearing, using,
 * eating and throwing things away. The handlers convert the options and leave changes to the
 * player's belongings, which hold the state and apply the rules. Several handlers that change
 * something send the storage back afterwards, built anew from the belongings. Things and their
 * types pass through stored and itemTypeReply, so they look the same in every reply.
 */
import type { Backpack } from "../../client/scripts/requests/replies/inventory";
import {
  type ItemDetails,
  itemType,
  type Storage,
  type StoredItem,
} from "../../client/scripts/requests/replies/items";
import { named, said } from "../words/said";
import type { Belongings } from "../world/belongings";
import { Corporation } from "../world/corporation";
import {
  categories,
  effectNames,
  type ItemType,
  itemTypes,
  itemTypeWith,
} from "../world/item-types";
import { useOf } from "../world/item-uses";
import { companiesOf } from "../world/market/on-behalf";
import { materialCategories } from "../world/materials";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { Thing } from "../world/stock";
import type { World } from "../world/world";
import { type Answers, text, told, whole } from "./answer";

export const inventory: Answers = {
  inventory: (_, player) => backpackOf(player),

  "inventory.unequipped"(_, player) {
    // Only the list is narrowed; the sizes in the reply still count the things being worn.
    const { storage, ...backpack } = backpackOf(player);
    const itemsArray = storage.itemsArray.filter(({ UserItem }) => !UserItem.equipped);
    return { ...backpack, storage: { ...storage, itemsArray } };
  },

  "inventory.buySlots"({ size }, { belongings }) {
    belongings.expand(whole(size));
    return told(said("INV_SIZE_ADD"));
  },

  "inventory.itemInfo"({ itemId }, player) {
    const thing = player.belongings.thing(whole(itemId));
    const { strength } = thing;
    // The strength fields are sent only for things that have a strength. The check is against
    // undefined, so a thing worn down to 0 still gets them.
    return {
      itemInfo: details(thing.type, player),
      currentItem: stored(thing),
      ...(strength !== undefined && { itemStrength: strength, strengthStart: thing.type.strength }),
    };
  },

  "inventory.availableItemInfo"({ itemId }, player) {
    const { belongings } = player;
    const { type } = belongings.thing(whole(itemId));
    // The count comes from spare, not from the quantity of the one thing asked about.
    return { itemInfo: details(type, player), total_count: belongings.spare(type) };
  },

  "inventory.itemTypeInfo"({ itemTypeId }, player) {
    const id = whole(itemTypeId);
    // The fixed item types are tried first, then those invented in this world; an id known to
    // neither is refused.
    const type = itemTypeWith(id) ?? player.world.inventions.itemType(id);
    if (!type) throw new Refusal(said("ITEMS_NO_SUCH_ITEM"));
    return { itemInfo: details(type, player) };
  },

  "inventory.putOn"({ itemId, slotId }, { belongings }) {
    belongings.putOn(whole(itemId), text(slotId));
    return {};
  },

  "inventory.putOff"({ itemId }, { belongings }) {
    belongings.putOff(whole(itemId));
    return { storage: storageOf(belongings) };
  },

  "inventory.useForm"({ itemId }, player) {
    // A thing without any use falls back to an empty object, which gives no types and no product,
    // so the form is marked empty and is not a blueprint.
    const { types = [], product } = useOf(player.belongings.thing(whole(itemId)).type) ?? {};
    // The options are numbered from 1: two types become entries 1 and 2. The Corporation field
    // appears only for companies that a corporation owns.
    return {
      isBlueprint: product !== undefined,
      companies: companiesOf(player).map(({ id, name, city, owner }) => ({
        Company: { id, name },
        City: { name: city.name },
        ...(owner instanceof Corporation && { Corporation: { name: owner.name } }),
      })),
      ...(product && { item: { ItemType: itemTypeReply(product) } }),
      empty: types.length === 0,
      options: Object.fromEntries(types.map((type, index) => [index + 1, type])),
    };
  },

  "inventory.use"({ itemId, typeId, cityId }, { id, belongings }) {
    // Has to be found out before the use below, which can take the certificate out of the
    // belongings.
    const opensCompany = belongings.thing(whole(itemId)).type === itemTypes.certificate;
    // The fields are evaluated in order, so the storage is read after the thing has been used and
    // shows what is left.
    return {
      ...told(belongings.use(whole(itemId), { type: text(typeId), city: text(cityId) })),
      storage: storageOf(belongings),
      add_free_company: opensCompany,
      user_id: id,
      tier_1_scroll: opensCompany,
    };
  },

  "inventory.useSpecial": ({ itemId }, { belongings }) => ({
    ...told(belongings.use(whole(itemId), { type: "", city: "" })),
    storage: storageOf(belongings),
  }),

  "inventory.eat"({ itemId }, { belongings }) {
    belongings.eat(whole(itemId));
    return { storage: storageOf(belongings) };
  },

  "inventory.remove"({ itemId }, { belongings }) {
    belongings.throwAway(whole(itemId));
    return { storage: storageOf(belongings) };
  },

  "inventory.getEnergyDrink"(_, { belongings }) {
    // Having no energy drink is not an error: the reply is then an empty object.
    const drink = belongings.things.find(({ type }) => type === itemTypes.energyDrink);
    return drink ? { energy_drink: { item_type_id: drink.type.id, item_id: drink.id } } : {};
  },

  "inventory.useEnergyDrink"({ itemId, count }, { belongings }) {
    // Both the thing and the number to drink come from the request; the belongings decide whether
    // that is possible.
    belongings.drink(whole(itemId), whole(count));
    return {};
  },

  cities: (_, { world }) => ({ cities: cityNames(world) }),
};

export const cityNames = ({ cities }: World) =>
  Object.fromEntries(Object.values(cities).map(({ id, name }) => [id, name]));

/**
 * Serves both the full backpack and the one without worn things, so a field added here appears in
 * both replies.
 */
const backpackOf = ({ belongings, energy }: Player): Backpack => ({
  storage: storageOf(belongings),
  categorySortWeight,
  energy_drinks_ids: [itemTypes.energyDrink.id],
  reset_certificate_id: itemTypes.freshStart.id,
  expandInfo: {
    size_step: belongings.expansion.size,
    step_cost: belongings.expansion.price.amount,
    currency: "zgold",
  },
  max: belongings.maxSize,
  current: belongings.size,
  energy: energy.level,
});

/** The weights of all categories by their ids. */
export const categorySortWeight = Object.fromEntries(
  Object.values({ ...categories, ...materialCategories }).map(({ id, weight }) => [id, weight]),
);

const storageOf = (belongings: Belongings): Storage => ({
  itemsArray: belongings.things.map(stored),
  inventorySize: belongings.size,
});

/**
 * Being worn is derived from the slot: a thing without one gets an empty slot and counts as not
 * equipped. A missing strength is sent as 0, so this reply alone cannot tell the two apart.
 */
export const stored = ({ id, type, quantity, strength = 0, slot = "" }: Thing): StoredItem => ({
  UserItem: {
    id,
    item_type_id: type.id,
    equipped: slot !== "",
    equipped_slot: slot,
    quantity,
    strength,
  },
  ItemType: itemTypeReply(type),
});

/**
 * Flattens the effects into one field per known effect name, with 0 for those the type lacks, so
 * that none is missing. They are spread last and would win over an earlier field of the same name.
 * A name such as "5% more" goes out as "5%% more".
 */
export const itemTypeReply = ({ effects, category, strength, ...type }: ItemType) =>
  itemType({
    ...type,
    // The game server writes each percent sign of a name twice.
    name: type.name.replaceAll("%", "%%"),
    category_id: category.id,
    strength_val: strength ?? null,
    ...Object.fromEntries(effectNames.map((name) => [name, effects[name] ?? 0])),
  });

/**
 * The category's name is put into the player's language and also serves as its alias, while the
 * item type itself is sent without using the locale.
 */
export function details(type: ItemType, { locale }: Player): ItemDetails {
  const name = named(type.category.name, locale);
  return { ItemType: itemTypeReply(type), ItemTypeCategory: { name, alias: name } };
}
