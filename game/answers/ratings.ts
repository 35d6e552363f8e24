/*
 * Answers requests for rankings of players, companies, corporations and cities, and for a table of
 * fighters. The first four handlers gather candidates from the player's world, narrow them by the
 * filters where there are any, turn them into rows with points and hand these to `ranked` under a
 * numeric key. `ranked` sorts and cuts the lists, and the predicate passed beside them picks the
 * rows that are the player's own. The table of fighters builds its own places and takes only
 * `longest` from there. Nothing is kept between requests, so each answer is worked out anew.
 */
import type { City } from "../world/city";
import type { Player } from "../world/player";
import type { Skill } from "../world/skill";
import { companyTypes } from "../world/trades";
import { type Answers, text } from "./answer";
import { longest, ranked } from "./ranking";

export const ratings: Answers = {
  "ratings.player"({ usersFilter, cityFilter }, player) {
    const { friendships, parties } = player.world;
    const friends = friendships.friendsOf(player);
    const party = parties.of(player);
    // An open filter falls back to friends only if there are some: with two friends it ranks three
    // people, with none it ranks everybody. An explicit "0" stays with friends even if the player
    // then stands alone.
    const wantsFriends = text(usersFilter) === "0" || (isOpen(usersFilter) && friends.length > 0);
    const others = wantsFriends ? [player, ...friends] : everybody(player);
    // Without a party the filter "1" leaves nobody, and `ranked` drops contests without people, so
    // the lists come back empty.
    const people =
      text(usersFilter) === "1" ? (party?.members ?? []).map((one) => one.player) : others;
    const neighbors = people.filter(({ city }) => isIn(city, cityFilter, player));
    const by = (points: (one: Player) => number) =>
      neighbors.map((one) => ({ user_id: one.id, external_id: one.name, points: points(one) }));
    // The keys 1, 2 and 3 come back as the keys of `all`, `my` and `translates`, so a title and
    // its list must stay under the same one. Damage counts in whole steps of 40: 119 gives 2
    // points.
    return {
      ...ranked(
        {
          1: ["RatingProfessionalExp", by(({ career }) => practiceOf([...career.skills.values()]))],
          2: ["RatingFishermanExp", by(({ angler }) => practiceOf([angler.skill]))],
          3: ["RatingPveWin", by(({ causedDamage }) => Math.floor(causedDamage / 40))],
        },
        ({ user_id }) => user_id === player.id,
      ),
      entity: "user",
      city: { name: player.city.name },
      friends: friends.length > 0,
      party: party !== undefined,
    };
  },

  "ratings.companies"({ cityFilter, productionType }, player) {
    // The filter counts from 1. A 0, an empty text or a number beyond the list finds no type, and
    // then companies of all types pass.
    const type = companyTypes[Number(text(productionType)) - 1];
    const companies = player.world.companies.filter(
      (one) => isIn(one.city, cityFilter, player) && (!type || one.type === type),
    );
    const own = companies.filter(({ owner }) => owner === player).map(({ id }) => id);
    return {
      ...ranked(
        {
          9: [
            "RatingFirmPoint",
            companies.map(({ id, name, ledger }) => ({
              company_id: id,
              external_id: name,
              points: Math.round(ledger.points),
            })),
          ],
        },
        ({ company_id: id = 0 }) => own.includes(id),
      ),
      ...notOfPlayers("company", player),
    };
  },

  "ratings.corporations"({ cityFilter }, player) {
    const corporations = player.world.corporations.filter(({ city }) =>
      isIn(city, cityFilter, player),
    );
    const own = corporations
      .filter(({ managers }) => managers.includes(player))
      .map(({ id }) => id);
    // Points are summed before rounding: two companies with 1.4 each give 3, not 2.
    return {
      ...ranked(
        {
          10: [
            "RatingCorporationPoints",
            corporations.map(({ id, name, companies }) => ({
              corporation_id: id,
              external_id: name,
              points: Math.round(companies.reduce((sum, { ledger }) => sum + ledger.points, 0)),
            })),
          ],
        },
        ({ corporation_id: id = 0 }) => own.includes(id),
      ),
      ...notOfPlayers("corporation", player),
    };
  },

  "ratings.cities": (_, player) => ({
    ...ranked(
      {
        1: [
          "RatingCityUsers",
          Object.values(player.world.cities).map((city) => ({
            external_id: city.name,
            points: everybody(player).filter((one) => one.city === city).length,
          })),
        ],
      },
      ({ external_id }) => external_id === player.city.name,
    ),
    ...notOfPlayers("city", player),
  }),

  "ratings.pvp"(_, player) {
    const fighters = everybody(player).toSorted(
      (one, other) => other.causedDamage - one.causedDamage,
    );
    // The place is the index in the sorted list, so fighters with equal damage still get different
    // places. The rating is the damage itself, not divided by 40 as in `ratings.player`.
    const row = (one: Player) => ({
      avatar: one.avatar,
      position: fighters.indexOf(one) + 1,
      username: one.name,
      pvp_rating: one.causedDamage,
    });
    const own = fighters.indexOf(player);
    // Shows the player between the neighbors in rank, without repeating the top 12. Index 20 gives
    // places 20 to 22; index 12 gives places 13 and 14, because the start can't go below 12.
    const around = fighters.slice(Math.max(longest, own - 1), own + 2);
    return {
      topUsersInfo: [
        ...fighters.slice(0, longest).map(row),
        ...around.map((one) => ({ ...row(one), expand: true })),
      ],
      expand: around.length > 0,
    };
  },
};

/** The client has not said whose rating it wants. */
const isOpen = (filter: unknown) => filter === undefined || filter === "-1";

const notOfPlayers = (entity: string, { city }: Player) => ({
  entity,
  city: { name: city.name },
  friends: false,
  party: false,
});

/** 0 stands for all cities, -1 for the player's own. */
const isIn = ({ id }: City, filter: unknown, { city }: Player) =>
  Number(filter) === -1 ? id === city.id : !Number(filter) || id === Number(filter);

const everybody = ({ world }: Player) => [...world.players, ...world.townspeople];

/** All that has been learnt since the beginning. */
const practiceOf = (skills: readonly Skill[]) =>
  skills.reduce((all, { level, experience }) => all + 5 * level * (level - 1) + experience, 0);
