/*
 * Answers requests for fights between players. A fight request waits until the world's duels find
 * an opponent, then describes the duel from the asking player's side, with own first and other as
 * the enemy. A cancel request arrives separately, while that search is still waiting.
 */
import type { Duellist as DuellistReply } from "../../client/scripts/requests/replies/duels";
import { isInPocket } from "../world/belongings";
import { type Duellist, energyPerDuel } from "../world/combat/duels";
import type { ItemType } from "../world/item-types";
import type { Answers } from "./answer";
import { inLanguageOf, outcomeOf } from "./military";

/** Fights between players. */
export const duels: Answers = {
  "military.pvp.info": (_, player) => ({
    pvp_rating: player.causedDamage,
    energyCost: energyPerDuel,
  }),

  async "military.pvp.fight"(_, player) {
    const duel = await player.world.duels.search(player);
    const { own, other } = duel;
    // The enemy's avatar is sent with a .png ending, the player's own without one.
    return {
      userId: own.player.id,
      enemyId: other.player.id,
      userWin: duel.hasWon,
      clone: { name: own.player.name, avatar: own.player.avatar },
      enemy: { name: other.player.name, avatar: `${other.player.avatar}.png` },
      log: inLanguageOf(player, duel.log),
      result: {
        ...outcomeOf(player, duel, duel.outcome, duel.experience),
        medalsEarned: duel.tokens,
        clone: duellistOf(own),
        enemyClone: duellistOf(other),
        brokenItems: duel.broken.map(itemOf),
        itemsLost: [],
      },
    };
  },

  "military.pvp.fight.cancel"(_, player) {
    player.world.duels.cancel(player);
    return {};
  },
};

/**
 * Maps item types to the client's names for armour. The keys also decide what counts as armour in
 * duellistOf, so a new entry changes both.
 */
const armour: Readonly<Record<string, string>> = {
  head_items: "armorHead",
  torso_items: "armorBody",
  pants_items: "armorLegs",
  boots_items: "armorBoots",
};

/**
 * Types that are not in the armour table go out unchanged.
 */
const itemOf = ({ id, name, image, type }: ItemType) => ({
  id,
  name,
  image,
  type: armour[type] ?? type,
});

/**
 * The three lists are filtered independently from what is worn, so an item that meets two
 * conditions appears in both. Things without a slot count as having an empty one and are never
 * weapons.
 */
function duellistOf({ player, city, worn }: Duellist): DuellistReply {
  const typesOf = (things: typeof worn) => things.map(({ type }) => itemOf(type));
  const inPockets = worn.filter(isInPocket);
  return {
    name: player.name,
    city: city.name,
    avatar: player.avatar,
    weapons: typesOf(worn.filter(({ slot = "" }) => slot.includes("weapon"))),
    armor: typesOf(worn.filter(({ type }) => type.type in armour)),
    gadgets: typesOf(inPockets),
    itemsEarned: [],
  };
}
