/*
 * Carries out what happens when a player uses an item. A table links item types to actions, and
 * useOf picks the action for a type. The action gets the owner and a choice of type and city,
 * which matters just where types are listed. It changes the owner or the owner's world and returns
 * the text to show, or throws a Refusal before making its own changes.
 */
import { labelled, type Said, said, withFacts } from "../words/said";
import { open } from "./company/opening";
import { type Gift, inWords } from "./gifts";
import { type ItemType, itemTypes } from "./item-types";
import type { Player } from "./player";
import { Refusal } from "./refusal";

interface Choice {
  /**
   * A position in types, counted from 1 and sent as text: "2" means the second entry.
   */
  readonly type: string;
  readonly city: string;
}

interface Use {
  /** What it can be used for, where there is a choice; then a city is to be chosen, too. */
  readonly types?: readonly string[];
  /** What a company can make of it. */
  readonly product?: ItemType;
  /** Does what the thing is for, and tells that. */
  use(owner: Player, choice: Choice): Said;
}

/**
 * Refuses personal use; the product is what the blueprint is for.
 */
function blueprintOf(product: ItemType): Use {
  return {
    product,
    use() {
      throw new Refusal(said("ITEMS_CANT_USE"));
    },
  };
}

const smallCompanies = ["Bakery", "Fishery", "Haulage company"] as const;

const uses = new Map<ItemType, Use>([
  [
    itemTypes.vitamins,
    {
      use({ health, quests }) {
        // Checked before the change, so full health is refused and no news is told.
        if (health.level === health.max) throw new Refusal(said("HOSPITALS_MAX_HEALTH"));
        health.change(itemTypes.vitamins.effects.hp_bonus ?? 0);
        quests.tellNews();
        return said("You feel better already");
      },
    },
  ],
  [
    itemTypes.parcel,
    {
      use(owner) {
        const gift: Gift = { kind: "zd", amount: 120 };
        owner.receive(gift);
        return said("Between the socks you find {gift}", { gift: inWords(gift) });
      },
    },
  ],
  [
    itemTypes.luckyBag,
    {
      use(owner) {
        const finds = [
          { kind: "drink", amount: 1 },
          { kind: "zd", amount: 150 },
          { kind: "zg", amount: 2 },
        ] as const;
        // The fallback covers a draw that yields nothing; then it is one drink.
        const gift = owner.world.oneOf(finds) ?? finds[0];
        owner.receive(gift);
        return said("You reach in and find {gift}", { gift: inWords(gift) });
      },
    },
  ],
  [
    itemTypes.rustyKey,
    {
      use() {
        throw new Refusal(said("ITEMS_CANT_USE"));
      },
    },
  ],
  [
    itemTypes.advertisement,
    {
      types: ["In the newspaper", "On the tram", "On the town hall"],
      use(owner, { type, city }) {
        const place = cityWith(city, owner);
        if (!advertised(type) || !place) throw new Refusal(said("USE_ITEM_SELECT_CITY"));
        owner.fame += 3;
        return withFacts(said("ITEMS_ITEM_USED"), place.name);
      },
    },
  ],
  [
    itemTypes.certificate,
    {
      types: smallCompanies,
      use(owner, { type: choice, city }) {
        // "1" gives index 0, the Bakery. "0", "4" or a word gives undefined, which is refused
        // below. Reordering smallCompanies changes what each number means.
        const type = smallCompanies[Number(choice) - 1];
        const place = cityWith(city, owner);
        if (!type || !place) throw new Refusal(said("USE_ITEM_SELECT_CITY"));
        open(owner.world, { name: `${owner.name} & Co.`, type, city: place, owner });
        return said("COMPANIES_COMPANY_OPEN_SUCCESS");
      },
    },
  ],
  [
    itemTypes.permit,
    {
      use(owner) {
        const { corporations } = owner.world;
        // Takes the first corporation that the owner manages, if there are several.
        const corporation = corporations.find(({ managers }) => managers.includes(owner));
        if (!corporation) throw new Refusal(said("CORPORATIONS_NOT_CORPORATION_MANAGER"));
        corporation.stock.add(itemTypes.permit);
        const place = labelled(said("CORPORATION_WAREHOUSE"), corporation.name);
        return withFacts(said("CORPORATIONS_ITEMS_MOVED"), place);
      },
    },
  ],
  [itemTypes.blueprint, blueprintOf(itemTypes.steak)],
  [
    itemTypes.freshStart,
    {
      use({ combatSkills }) {
        combatSkills.forget();
        return said("You can improve your fighting skills");
      },
    },
  ],
]);

/**
 * Compares ids as text, since the choice arrives as text; an unknown city gives undefined.
 */
const cityWith = (chosen: string, { world }: Player) =>
  Object.values(world.cities).find(({ id }) => String(id) === chosen);

const advertised = (type: string) => uses.get(itemTypes.advertisement)?.types?.[Number(type) - 1];

/**
 * A type's own product goes first and skips the table. Undefined means that the type has no use.
 */
export const useOf = (type: ItemType): Use | undefined =>
  type.product ? blueprintOf(type.product) : uses.get(type);
