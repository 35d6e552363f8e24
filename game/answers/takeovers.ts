/*
 * Describes wars over districts to the client: those under way that involve the player's city,
 * those that are over, and the map of a single one. A war without a round is still being prepared,
 * which decides both what the list shows and whether the map can be opened. Asking for a map also
 * changes state, as it records which war the player is watching.
 */
import type { Received } from "../http/read-form";
import { said } from "../words/said";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { areConnected, tilesAcross, tilesDown } from "../world/war/posts";
import type { Takeover } from "../world/war/takeover";
import { type Answers, inSeconds, whole } from "./answer";

/**
 * Exported so that other answers can name the two sides with the same fields.
 */
export const citiesOf = ({ assailant, defender }: Takeover) => ({
  assailantsCityId: assailant.id,
  defendersCityId: defender.id,
});

/**
 * Counts the posts of each side; neutral ones are in neither number.
 */
const postsHeld = (takeover: Takeover) => ({
  assailantsPostsNumber: takeover.held("assailants"),
  defendersPostsNumber: takeover.held("defenders"),
});

/** The client names a war that is under way by its district. */
export function takeoverIn(areaId: Received | undefined, { world }: Player): Takeover {
  // The id is that of the district, not of the war, so the way leads from id to district to the
  // war going on there. With no war there the request is refused, and callers can rely on getting
  // a takeover.
  const { takeovers } = world;
  const district = takeovers.district(whole(areaId));
  const takeover = takeovers.at(district);
  if (!takeover)
    throw new Refusal(said("AREA_TAKEOVER_{{areaName}}_ENDING_FEED", { areaName: district.name }));
  return takeover;
}

/**
 * The area type sent to the client. A takeover with an uprising is a rebelWar and also carries the
 * uprising's id; any other is ordinary.
 */
const kinds = { ordinary: 1, rebelWar: 2 };

/** The wars for districts: those under way, with their maps, and those that are over. */
export const takeovers: Answers = {
  "military.at.areas": (_, { city, world }) =>
    world.takeovers.underWay
      .filter((takeover) => takeover.sideOf(city))
      .map((takeover) => ({
        areaTakeoverId: takeover.id,
        areaId: takeover.district.id,
        areaName: takeover.district.name,
        areaType: takeover.uprising ? kinds.rebelWar : kinds.ordinary,
        ...(takeover.uprising && { rebelWarId: takeover.uprising.id }),
        ...citiesOf(takeover),
        ...postsHeld(takeover),
        preparation: !takeover.round,
        preparationLeft: Math.max(0, inSeconds(takeover.beginsAt - world.now())),
        roundIndex: takeover.round?.index ?? 0,
      })),

  "military.at.areasArchive": (_, { city, world: { now, takeovers } }) => ({
    isAttackProtected: takeovers.protectedUntil(city) > now(),
    attackProtectEndTimestamp: inSeconds(takeovers.protectedUntil(city)),
    areas: takeovers.all.filter((takeover) => takeover.sideOf(city)).flatMap(finished),
  }),

  "military.at.areas.map"({ areaId }, player) {
    const takeover = takeoverIn(areaId, player);
    const { district, posts, round } = takeover;
    // Refuses the map during preparation. Past this line round is known to exist, so its id and
    // index can be read freely.
    if (!round) throw new Refusal(said("FIGHTS_WAIT_FIGHT_WILL_STARTING"));
    // Set after both refusals, so a failed request leaves the player watching whatever was watched
    // before. A new map replaces the earlier entry for this player.
    player.world.takeovers.watched.set(player, takeover);
    // Each connection is listed once, because a post is compared with those after it: posts 0, 1
    // and 2 give the pairs 0-1, 0-2 and 1-2. A post without a holder is sent as "neutral", and
    // roundStartsIn is present just while the round is open.
    return {
      nameRu: district.name,
      widthInTiles: tilesAcross,
      heightInTiles: tilesDown,
      posts: posts.map(({ x, y, holder }) => ({ x, y, side: holder ?? "neutral" })),
      connections: posts.flatMap((one, index) =>
        posts
          .slice(index + 1)
          .filter((other) => areConnected(one, other))
          .map((other) => ({ x1: one.x, y1: one.y, x2: other.x, y2: other.y })),
      ),
      roundId: round.id,
      roundIndex: round.index,
      ...(round.isOpen && { roundStartsIn: inSeconds(round.fightAt - player.world.now()) }),
      ...citiesOf(takeover),
      ...postsHeld(takeover),
    };
  },
};

/**
 * Returns a list of one or none so that flatMap can drop the wars without an outcome: three wars
 * with two decided give two entries. The assailants' win is a boolean, so any other winner reads
 * as their loss.
 */
const finished = ({ outcome, district, assailant, defender, efforts }: Takeover) =>
  outcome
    ? [
        {
          CitiesArea: { name: district.name, city_id: district.city.id },
          AreasTakeover: {
            finished: inSeconds(outcome.time),
            assailants_city_id: assailant.id,
            defenders_city_id: defender.id,
            assailants_win: outcome.winner === "assailants",
            assailants_clones_number: efforts.assailants.clones,
            assailants_total_caused_damage: efforts.assailants.damage,
            defenders_clones_number: efforts.defenders.clones,
            defenders_total_caused_damage: efforts.defenders.damage,
          },
        },
      ]
    : [];
