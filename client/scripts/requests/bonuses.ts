/*
 * Describes the requests for bonuses, from new levels, registration and codes, along with the
 * shape of some of their answers. The readers built here both check an answer and give the
 * exported types. The requests that fetch bonuses are POSTs marked as repeatable; those that add
 * them are not, and invalidate what the backpack list names.
 */
import { backpack } from "./changes";
import type { Currency, RequestDescription } from "./contract";
import { byKey, flag, lazy, number, optional, record, text, type Value, word } from "./read";

const bonus = record({
  id: number,
  title: text,
  text,
  type: word<"item" | "effect" | "energy" | "money" | Currency>,
  /** Of an item or an effect. */
  image: optional(text),
  /** Of money: "dadizuro" or gold. */
  currency: optional(text),
});
/**
 * Derived from the reader, so a field added there reaches the type by itself.
 */
export type Bonus = Value<typeof bonus>;

const levelFeature = record({ id: number, image: text, title: text, description: text });
export type LevelFeature = Value<typeof levelFeature>;

/** What a new level brings, and the awards of which the player may choose one. */
const levelUp = record({
  level: number,
  bonuses: byKey(bonus),
  opened: byKey(record({ ConfigLevelAccess: levelFeature })),
  additionBonuses: byKey(bonus),
  quick_reg_lock: flag,
});
export type LevelUp = Value<typeof levelUp>;

/**
 * Only gifts and about are loaded this way; the readers for levels and registration are part of
 * this module.
 */
const replies = lazy(() => import("./replies/bonuses"));

/**
 * Both slots of bonus.info are required, as neither is in brackets: type "item" and id 5 give
 * /levels/user_bonuses/info/item/5.json.
 */
export const bonuses = {
  "user.levelUp": {
    url: "/levels/user_bonuses/get.json",
    method: "POST",
    isRepeatable: true,
    reply: levelUp,
  },
  "user.registrationBonus": {
    url: "/partner_registration/user_bonuses/get.json",
    method: "POST",
    isRepeatable: true,
    reply: record({ bonuses: byKey(bonus) }),
  },
  "user.addRegistrationBonus": {
    url: "/partner_registration/user_bonuses/add.json",
    method: "POST",
    invalidate: [...backpack],
    after: { menu: "busy", header: "busy" },
  },
  "user.levelUp.getAdditionBonuses": {
    url: "/levels/user_bonuses/add.json",
    method: "POST",
    data: { "data[UserBonus][bonus_id]": "bonusId" },
    required: ["bonusId"],
    invalidate: [...backpack],
    after: { header: "quiet" },
  },
  "user.redeem_code": {
    url: "/users/redeem_code.json",
    method: "POST",
    data: { "data[RedeemCode][code]": "code" },
    required: ["code"],
    invalidate: [...backpack],
    after: { header: "busy" },
    reply: replies("gifts"),
  },
  "bonus.info": {
    url: "/levels/user_bonuses/info/{type}/{id}.json",
    required: ["type", "id"],
    cacheValidityInMs: 300_000,
    reply: replies("about"),
  },
} as const satisfies Record<string, RequestDescription>;
