/*
 * Answers requests about city districts: what a city has, what it has taken, which fights it is
 * in, and which districts it could take over. Both reads take their data from world.takeovers and
 * list the bonuses in the player's language. Registering a takeover just proposes it, and the
 * reply says that the bill goes to a vote.
 */
import type { District as SentDistrict } from "../../client/scripts/requests/replies/districts";
import { said, translated } from "../words/said";
import { cityOf } from "../world/market/on-behalf";
import type { District } from "../world/war/district";
import { type Answers, inSeconds, told, whole } from "./answer";

/** The districts of a city, and how it gets others. */
export const districts: Answers = {
  "military.districts.get"(_, { city, locale, world }) {
    const { districts: all, underWay } = world.takeovers;
    // Rounds are counted from 1 for the client: index 2 is sent as 3, and a district without a
    // takeover or a round gets 0 + 1 = 1. The RebelWar key is left out where there is no war,
    // since spreading undefined adds nothing.
    const send = (district: District): SentDistrict => {
      const war = world.rebelWars.in(district);
      return {
        CitiesArea: {
          id: district.id,
          name: district.name,
          city_id: district.city.id,
          owner_city_id: district.holder.id,
          round: (world.takeovers.at(district)?.round?.index ?? 0) + 1,
        },
        ...(war && { RebelWar: { id: war.id, status: war.stage } }),
        CityAreaBonus: bonusesOf(district, locale),
        City: { admin_name: district.city.name },
      };
    };
    const combats = underWay.filter((takeover) => takeover.sideOf(city));
    // Read once, so that the flag and the timestamp below describe the same moment.
    const protectedUntil = world.takeovers.protectedUntil(city);
    // The areas are chosen by the city they belong to, whoever holds them now, so a lost district
    // stays there with another owner_city_id. The takenAreas are the reverse: held by this city
    // but belonging to another.
    return {
      combats_count: combats.length,
      combats: combats.map(({ district }) => send(district)),
      city: { City: { name: city.name } },
      areas: all.filter((district) => district.city === city).map(send),
      takenAreas: all.filter((one) => one.holder === city && one.city !== city).map(send),
      isAttackProtected: protectedUntil > world.now(),
      attackProtectEndTimestamp: inSeconds(protectedUntil),
    };
  },

  "military.districts.available_for_takeover": (
    _,
    { city: assailant, locale, world: { takeovers } },
  ) => ({
    available_areas: takeovers.districts
      .filter((district) => !takeovers.obstacle({ district, assailant }))
      .map((district) => ({
        CitiesArea: {
          id: district.id,
          name: district.name,
          takeover_price: district.price.amount,
          takeover_currency: district.price.currency,
        },
        City: { admin_name: district.city.name },
        OwnerCity: { admin_name: district.holder.name },
        CityAreaBonus: bonusesOf(district, locale),
      })),
  }),

  "military.at.register"({ areaId }, player) {
    // The assailant comes from cityOf, not from player.city as in the reads above. It is settled
    // before the district is looked up and proposed.
    const assailant = cityOf(player);
    const { takeovers } = player.world;
    takeovers.propose({ district: takeovers.district(whole(areaId)), assailant });
    return told(said("CITY_HALL_SUCCESS_BILL_TO_VOTING"));
  },
};

const bonusesOf = ({ bonuses }: District, locale: string) =>
  bonuses.map(({ name, isPassive }) => ({
    type: "effect",
    is_passive: isPassive,
    Effect: { name: translated(name, locale) },
  }));
