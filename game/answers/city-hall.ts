/*
 * Answers what citizens may ask about their own city, and takes their donations to it. The city
 * comes from the player who asks and not from the request, so nobody reads another city's figures
 * here. Taxes and payments are both laws, told apart by their kind. Politicians and newcomers are
 * sent in the same short form of a player.
 */
import { said, translated } from "../words/said";
import { lawNames, laws } from "../world/city-hall/laws";
import { citizensOf } from "../world/city-hall/pay";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, money, told, whole } from "./answer";

/** What everybody may know of their city, and give to it. */
export const cityHall: Answers = {
  cityHall(_, { city, world, locale }) {
    const figures = (kind: "tax" | "pay") =>
      lawNames
        .filter((law) => laws[law].kind === kind)
        .map((law) => ({
          description: translated(laws[law].name, locale),
          value: city.laws[law],
          measure: translated(laws[law].unit, locale),
        }));
    return {
      cityId: city.id,
      dadizuroBalance: city.purse.zd,
      zgoldBalance: city.purse.zg,
      payments: figures("pay"),
      activeCitizens: String(citizensOf(city, world).length),
      taxes: figures("tax"),
    };
  },

  "cityHall.donate"({ cityId, amount, currency }, { city, purse }) {
    // The id only confirms which city the player had in view. A page left open since before a move
    // would otherwise give money to the new city.
    if (whole(cityId) !== city.id) throw new Refusal("You live in another city now");
    // Anything but "zg" is taken as zd, so a missing currency isn't refused.
    const price = { currency: currency === "zg" ? "zg" : "zd", amount: money(amount) } as const;
    // "0" and "0.00" are well-formed amounts that money lets through, so they are stopped here.
    if (price.amount === 0) throw new Refusal();
    purse.pay(city.purse, price);
    return told(said("CITY_MONEY_TRANSFERED"));
  },

  "cityHall.government"(_, player) {
    const { city, world } = player;
    const { mayor, deputies } = city.government;
    // A city may have no mayor, and there may be no election for one. The reply then leaves out
    // the mayor and answers false to the questions about that election.
    const elections = world.elections.in(city);
    return {
      ...(mayor && { councilors: politicianReply(mayor) }),
      parliamentaries: deputies.map(politicianReply),
      // Each office has its own time: while one is voted on, the other can be demanded.
      election_is_active: false,
      voted_mayor_earlier: elections.mayor?.canDemandAnother(player) ?? false,
      voted_parliament_earlier: elections.parliament.canDemandAnother(player),
      you_mayor_voted: elections.mayor?.hasDemanded(player) ?? false,
      you_parliament_voted: elections.parliament.hasDemanded(player),
    };
  },

  "cityHall.last_signups": (_, { city, world }) => ({
    last_users: world.players
      .filter((player) => player.city === city && player.joined > world.now() - day)
      .map((player) => ({ User: userOf(player) })),
  }),
};

/**
 * In milliseconds, like the world's clock and the time at which a player joined.
 */
const day = 24 * 60 * 60_000;

const userOf = ({ id, avatar, name }: Player) => ({ id, avatar, username: name });

const politicianReply = (player: Player) => {
  // Not every politician is in a party. Without one the Party key is left out altogether, not sent
  // empty.
  const party = player.world.parties.of(player);
  return { User: userOf(player), ...(party && { Party: { name: party.name } }) };
};
