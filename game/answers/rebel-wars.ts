/*
 * Lets players raise uprisings, look at them, pay for them and lead them through arming, training
 * and combat. Each handler turns the received values into numbers or texts, finds the war and
 * leaves the rules of the war itself to `world.rebelWars` and `RebelWar`. Looking and giving need
 * only `warOf`, which asks for the same city, while the three steps of command go through
 * `ledWar`, which also asks for the mayor.
 */
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import { itemTypes } from "../world/item-types";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { RebelWar } from "../world/war/rebel-war";
import { trainingPrices } from "../world/war/rebel-war";
import { strengths } from "../world/war/rebel-wars";
import { type Answers, money, text, whole } from "./answer";

/** Uprisings in districts that other cities hold. */
export const rebelWars: Answers = {
  "military.rebelWars.raiseInfo": () => ({ financialStrength: strengths }),

  "military.rebelWars.raise_uprising"({ areaId, financialStrength, currency }, player) {
    const { takeovers, rebelWars: wars } = player.world;
    // Any currency but "zg" counts as "zd", a missing one too. The same holds for training.
    const { id } = wars.call(player, {
      district: takeovers.district(whole(areaId)),
      strength: text(financialStrength),
      currency: currency === "zg" ? "zg" : "zd",
    });
    return { rebelWarId: id };
  },

  "military.rebelWar.getInfo"({ rebelWarId }, player) {
    const war = warOf(player, rebelWarId);
    const supplies = player.world.rebelShop.suppliesOf(war.id).things;
    // A range above 1 makes a supply a firearm, and a thing without a range counts as 0. Only then
    // does the reply have `ammunition`, because spreading `false` adds nothing.
    const hasFirearm = supplies.some(({ type }) => (type.effects.max_range ?? 0) > 1);
    // Each level becomes an object of its own: a `rush` of 3 is sent as an entry { rush: 3 }, not
    // as a field of one common object.
    return {
      info: {
        city_id: war.city.id,
        status: war.stage,
        zd_balance: war.chest.zd,
        zg_balance: war.chest.zg,
        data: {
          rebels_count: war.alive,
          max_rebels_count: war.most,
          alive_rebels_count: war.alive,
          sent_to_post_count: war.sent,
          clones_stats: Object.entries(war.levels).map(([name, level]) => ({ [name]: level })),
        },
      },
      items: supplies.map(({ type }) => ({ image: fileOf(type.image) })),
      ...(hasFirearm && { ammunition: { image: fileOf(itemTypes.bullets.image) } }),
      updateStatsCost: {
        REBEL_WAR_STATS_UPDATE_START_PRICE_ZD: trainingPrices.zd,
        REBEL_WAR_STATS_UPDATE_START_PRICE_ZG: trainingPrices.zg,
      },
    };
  },

  "military.rebelWar.agitation_donate"({ rebelWarId, zdAmount, zgAmount }, player) {
    const war = warOf(player, rebelWarId);
    const count = war.give(player, { zd: money(zdAmount), zg: money(zgAmount) });
    // The balances are read after `give`, so they include the gift: 250 put into an empty chest
    // come back as 250.
    return { ...balancesOf(war), count, rebelsCount: war.alive, maxRebelsCount: war.most };
  },
  "military.rebelWar.donate"({ rebelWarId, zdAmount, zgAmount }, player) {
    const war = warOf(player, rebelWarId);
    war.give(player, { zd: money(zdAmount), zg: money(zgAmount) });
    return balancesOf(war);
  },

  "military.rebelWar.beginArming"({ rebelWarId }, player) {
    ledWar(player, rebelWarId).arm();
    return {};
  },
  "military.rebelWar.trainRebels"({ rebelWarId, stats, currency }, player) {
    // Without `stats` there are no raises to pass on. The others go through `whole` one by one
    // before the war sees them.
    const raises = Object.entries(typeof stats === "object" ? stats : {});
    ledWar(player, rebelWarId).train(
      Object.fromEntries(raises.map(([name, by]) => [name, whole(by)])),
      currency === "zg" ? "zg" : "zd",
    );
    return {};
  },
  "military.rebelWar.beginCombat"({ rebelWarId }, player) {
    ledWar(player, rebelWarId).fight();
    return {};
  },
};

/**
 * Shortens "/img/items/a.png" to "a.png"; a path without that folder stays as it is.
 */
const fileOf = (image: string) => image.replace("/img/items/", "");

const balancesOf = ({ chest }: RebelWar) => ({ zdBalance: chest.zd, zgBalance: chest.zg });

/**
 * Finds a war for any citizen of its city, and refuses the others. The rebel shop uses it as well,
 * so a change here also decides who can buy supplies.
 */
export function warOf({ city, world }: Player, id: Received | undefined): RebelWar {
  const war = world.rebelWars.war(whole(id));
  if (war.city !== city) throw new Refusal("This is not your city's war");
  return war;
}

/**
 * The city is checked first, so a mayor from elsewhere hears that the war isn't theirs, not that
 * they are no mayor.
 */
function ledWar(player: Player, id: Received | undefined): RebelWar {
  const war = warOf(player, id);
  if (player !== war.city.government.mayor) throw new Refusal(said("CITYEVO_USER_NO_MAYOR"));
  return war;
}
