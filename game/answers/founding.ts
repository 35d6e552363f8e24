/*
 * Describes the kinds of companies and their tiers, and founds companies for a player, a
 * corporation or a city. All three creating requests turn their options into a plan through planIn
 * and hand it to foundCompany; the corporation and city ones first resolve the owner and then
 * share foundFor.
 */
import type { Received } from "../http/read-form";
import { named, said } from "../words/said";
import type { Owner } from "../world/company";
import { foundCompany, type Plan, tiers, tiersFor } from "../world/company/founding";
import { cityOf, corporationOf } from "../world/market/on-behalf";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { companyTypes } from "../world/trades";
import { type Answers, text, told, whole } from "./answer";
import { typeId } from "./company-reply";

/** Founds companies. */
export const founding: Answers = {
  // A type that belongs to no tier is sent with tier 0. A tier without a dAdizuro price gets an
  // empty price object instead of a missing field.
  business: (_, player) => ({
    company_types: companyTypes.map((type) => ({
      id: typeId(type),
      name: named(type, player.locale),
      tier: tiers.find(({ types }) => types.includes(type))?.id ?? 0,
    })),
    company_tiers: Object.fromEntries(
      tiers.map(({ id, level, price }) => [
        id,
        {
          id,
          required_level: level,
          item_id: id,
          creating_price: price.zd === undefined ? {} : { zd: price.zd },
          creating_price_zg: price.zg,
        },
      ]),
    ),
    company_allowed_tiers: tiersFor(player).map(({ id }) => id),
  }),

  "business.createCompany"(options, player) {
    // An unknown type is refused here, before anything is founded.
    const plan = planIn(options);
    const company = foundCompany(player, plan);
    const cost = tiers.find(({ types }) => types.includes(plan.type))?.price[plan.currency];
    return {
      company_id: company.id,
      company_price: { cost: String(cost) },
      ...told(said("COMPANIES_COMPANY_OPEN_SUCCESS")),
    };
  },

  "business.createCorporationCompany": ({ corporationId, ...options }, player) =>
    foundFor(corporationOf(player, whole(corporationId)), player, options),

  "cityHall.createCompany": (options, player) => foundFor(cityOf(player), player, options),
};

/**
 * The owner is passed on explicitly; business.createCompany leaves that argument out.
 */
function foundFor(owner: Owner, player: Player, wishes: Wishes) {
  foundCompany(player, planIn(wishes), owner);
  return told(said("COMPANIES_COMPANY_OPEN_SUCCESS"));
}

interface Wishes {
  readonly type?: Received;
  readonly name?: Received;
  readonly currency?: Received;
}

function planIn({ type: id, name, currency }: Wishes): Plan {
  // Type ids count from 1, so id 1 takes the entry at index 0. Id 0 looks at index -1, finds
  // nothing and ends in the refusal.
  const type = companyTypes[whole(id) - 1];
  if (!type) throw new Refusal(said("Select company type"));
  return { name: text(name), type, currency: text(currency) === "zgold" ? "zg" : "zd" };
}
