import { type Currency, json, type RequestDescription } from "./contract";

export type Bonus = { readonly id: number; readonly title: string; readonly text: string } & (
  | { readonly type: "item" | "effect"; readonly image: string }
  | { readonly type: "energy" | Currency }
  | { readonly type: "money"; readonly currency: string }
);

/** What a new level brings, and the awards of which the player may choose one. */
export interface LevelUp {
  readonly level: number;
  readonly bonuses: Readonly<Record<string, Bonus>>;
  readonly opened: Readonly<Record<string, { readonly ConfigLevelAccess: LevelFeature }>>;
  readonly additionBonuses: Readonly<Record<string, Bonus>>;
  readonly quick_reg_lock: boolean;
}

export interface LevelFeature {
  readonly id: number;
  readonly image: string;
  readonly title: string;
  readonly description: string;
}

export const bonuses = {
  "user.levelUp": {
    url: "/levels/user_bonuses/get.json",
    method: "POST",
    isRepeatable: true,
    reply: json<LevelUp>,
  },
  "user.registrationBonus": {
    url: "/partner_registration/user_bonuses/get.json",
    method: "POST",
    isRepeatable: true,
    reply: json<Pick<LevelUp, "bonuses">>,
  },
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
    invalidate: ["user.info.short", "inventory"],
    after: { header: "quiet" },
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
