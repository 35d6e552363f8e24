import type { RequestDescription } from "./contract";

export const bonuses = {
  "user.levelUp": { url: "/levels/user_bonuses/get.json", method: "POST" },
  "user.registrationBonus": { url: "/partner_registration/user_bonuses/get.json", method: "POST" },
  "user.addRegistrationBonus": {
    url: "/partner_registration/user_bonuses/add.json",
    method: "POST",
    after: { menu: "busy", header: "busy" },
  },
  "user.levelUp.getAdditionBonuses": {
    url: "/levels/user_bonuses/add.json",
    method: "POST",
    data: { "data[UserBonus][bonus_id]": "bonusId" },
    required: ["bonusId"],
  },
  "user.redeem_code": {
    url: "/users/redeem_code.json",
    method: "POST",
    data: { "data[RedeemCode][code]": "code" },
    required: ["code"],
    invalidate: ["user.info.short"],
    after: { header: "busy" },
  },
  "bonus.info": {
    url: "/levels/user_bonuses/info/{type}/{id}.json",
    required: ["type", "id"],
    cacheValidityInMs: 300_000,
  },
} as const satisfies Record<string, RequestDescription>;
