/*
 * Tells players which gifts and features a level brings, and hands over awards, welcome gifts and
 * the contents of gift codes. Awards and welcome gifts wait in lists on the player until they are
 * collected, and collecting empties the list. The client knows a gift only by its place in a list,
 * counted from 1, so an id is good only as long as that list stays the same.
 */
import type { Bonus } from "../../client/scripts/requests/bonuses";
import { said, translated } from "../words/said";
import { type Feature, features } from "../world/features";
import { forLevel, type Gift, giftNames, inWords, isThing } from "../world/gifts";
import { itemTypes } from "../world/item-types";
import { Refusal } from "../world/refusal";
import { type Answers, text, told, whole } from "./answer";
import { details } from "./inventory";

export const bonuses: Answers = {
  "user.levelUp": (_, { level, awards, locale }) => ({
    level,
    bonuses: listed(forLevel(level), locale),
    opened: Object.fromEntries(
      features
        .filter((feature) => feature.level === level)
        .map((feature) => [feature.id, { ConfigLevelAccess: opened(feature, locale) }]),
    ),
    additionBonuses: listed(awards, locale),
    // Guests choose their award first: the next thing they do asks who they are.
    quick_reg_lock: false,
  }),

  "bonus.info"({ type, id }, player) {
    const { level, awards, locale } = player;
    if (type === "opened") {
      // An id that is no whole number is refused by whole; one that fits no feature is refused
      // below.
      const feature = features.find((one) => one.id === whole(id));
      if (!feature) throw new Refusal();
      return { type: "opened", opened: { ConfigLevelAccess: opened(feature, locale) } };
    }
    // Places count from 1 and run through the level's gifts first, then the awards: with two gifts
    // for the level, 3 is the first award. An id of 0 or past the end finds nothing and is refused
    // on the next line.
    const gift = [...forLevel(level), ...awards][whole(id) - 1];
    // Drinks are the only gifts with details to show.
    if (gift?.kind !== "drink") throw new Refusal(said("STATS_NO_INFO"));
    return { type: "item", bonus: { itemInfo: details(itemTypes.energyDrink, player) } };
  },

  "user.levelUp.getAdditionBonuses"({ bonusId }, player) {
    // Id 1 is the award at index 0. The list is empty once a choice has been made, so a second
    // request is refused.
    const award = player.awards[whole(bonusId) - 1];
    if (!award) throw new Refusal(said("ALREADY_CHOSEN"));
    // One award may be chosen, so all of them go, not just the one taken. This comes before the
    // award is received, so that anything added to the list by receiving it would not be wiped
    // out.
    player.awards = [];
    player.receive(award);
    player.did({ awarded: 1 });
    return told([said("ITEMS_YOU_GOT"), " ", inWords(award)]);
  },

  "user.registrationBonus": (_, { welcomeGifts, locale }) => ({
    bonuses: listed(welcomeGifts, locale, welcomeBonusOf),
  }),

  "user.addRegistrationBonus"(_, player) {
    const gifts = player.welcomeGifts;
    if (gifts.length === 0) throw new Refusal(said("USER_BONUSES_GET"));
    // Emptied before the gifts are handed out, so that asking twice can't give them twice. The
    // constant above still holds the old list for the loop.
    player.welcomeGifts = [];
    for (const gift of gifts) player.receive(gift);
    return {};
  },

  "user.redeem_code": ({ code }, player) => ({
    rewards: player.world.giftCodes.redeem(player, text(code)).map((gift) => ({
      title: translated(giftNames[gift.kind], player.locale),
      image: pictureOf(gift),
      quantity: gift.amount,
    })),
  }),
};

const opened = ({ id, image, title, description }: Feature, locale: string) => ({
  id,
  image,
  title: translated(title, locale),
  description: translated(description, locale),
});

/**
 * Typed by every kind of gift, so a new kind doesn't compile until it has a picture here.
 */
const pictures: Readonly<Record<Gift["kind"], string>> = {
  zd: "/img/icons/action/money.png",
  zg: "/img/icons/action/zgold.png",
  energy: "/img/icons/action/energy.png",
  drink: "/img/icons/action/drink.png",
  surprise: itemTypes.luckyBag.image,
  certificate: itemTypes.certificate.image,
};

export const pictureOf = ({ kind }: Gift) => pictures[kind];

/** Bonuses by their ids, which count from 1. */
const listed = (gifts: readonly Gift[], locale: string, toBonus = bonusOf) =>
  Object.fromEntries(gifts.map((gift, index) => [index + 1, toBonus(gift, index + 1, locale)]));

/**
 * Things are all sent as "item" and told apart by their picture, while other kinds are sent under
 * their own name. A gift of 50 zd in second place becomes id 2, text "+50" and type "zd".
 */
function bonusOf({ kind, amount }: Gift, id: number, locale: string): Bonus {
  const bonus = { id, title: translated(giftNames[kind], locale), text: `+${amount}` };
  return isThing(kind)
    ? { ...bonus, type: "item", image: pictureOf({ kind, amount }) }
    : { ...bonus, type: kind };
}

/** Newcomers are told of money in another way than players who reach a level. */
function welcomeBonusOf(gift: Gift, id: number, locale: string): Bonus {
  // Only the two currencies differ: "zd" becomes type "money" with currency "dadizuro", and "zg"
  // the same with "zgold". Other gifts stay as they are.
  const bonus = bonusOf(gift, id, locale);
  if (bonus.type !== "zd" && bonus.type !== "zg") return bonus;
  return { ...bonus, type: "money", currency: bonus.type === "zd" ? "dadizuro" : "zgold" };
}
