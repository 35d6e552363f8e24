/*
 * Lets players scout the posts of a takeover, send clones or partisans there, and read how rounds
 * and single posts ended. Orders and scouting start from an area and a post number, results from a
 * round id that leads back to its takeover. The takeover is found first in either case, because
 * post numbers mean something only within it. The fighting itself happens elsewhere; these answers
 * pass orders on and report stored results.
 */
import type { Side } from "../../client/scripts/requests/replies/takeovers";
import { said } from "../words/said";
import { demandStrength, sendClones, sendPartisans } from "../world/war/clones";
import type { Post } from "../world/war/posts";
import type { Round } from "../world/war/round";
import { scoutPrice } from "../world/war/scouts";
import { type Answers, inSeconds, told, whole } from "./answer";
import { inLanguageOf } from "./military";
import { tacticsFrom } from "./tactics";
import { citiesOf, takeoverIn } from "./takeovers";

/**
 * Without a sight both numbers are 0, so the client gets the same shape whether or not the player
 * has scouted. Only lastScoutingDate, which is left out then, tells "never looked" from "saw
 * nobody".
 */
const clonesSeen = (sight: Readonly<Record<Side, number>> | undefined) => ({
  assailantsClonesNumber: sight?.assailants ?? 0,
  defendersClonesNumber: sight?.defenders ?? 0,
});

/**
 * Posts held by nobody count for neither side: holders of assailants, nobody, assailants give 2
 * for the assailants and 0 for the defenders.
 */
const heldAfter = ({ holders }: Round, side: Side) =>
  holders.filter((holder) => holder === side).length;

/** The posts of a war: what stands there, who is sent, and how each round ends. */
export const posts: Answers = {
  "military.at.areas.post"({ areaId, postId }, player) {
    const takeover = takeoverIn(areaId, player);
    const post = takeover.post(whole(postId));
    // Merely recalls what this player saw last; a fresh look is taken by the scout answer below.
    const sight = takeover.scouts.latest(player, post);
    return {
      nameRu: post.name,
      scoutPrice: scoutPrice.amount,
      scoutPriceCurrency: scoutPrice.currency,
      ...(sight && { lastScoutingDate: inSeconds(sight.time) }),
      lastScoutingResult: clonesSeen(sight),
    };
  },

  "military.at.areas.scout"({ areaId, postId }, player) {
    const takeover = takeoverIn(areaId, player);
    const post = takeover.post(whole(postId));
    // The look is taken at the round now open, and its counts go straight back to the player who
    // asked for it.
    return clonesSeen(takeover.scouts.look(player, takeover.openRound, post));
  },

  "military.at.checkClone"(_, player) {
    // The result is dropped, so demandStrength can say no only by throwing; an empty answer means
    // the player may go on.
    demandStrength(player);
    return {};
  },

  "military.at.sendClone"({ areaId, postId, clonesCount, tactics }, player) {
    const takeover = takeoverIn(areaId, player);
    // Sending can hurt the sender. The injuries that come back are told in the same reply, each
    // with what it weakens.
    const injuries = sendClones(player, {
      takeover,
      post: takeover.post(whole(postId)),
      count: whole(clonesCount),
      tactics: tacticsFrom(tactics),
    });
    return {
      ...told(said("Your clones are on their way. The fight begins when the round's time is up")),
      traumas: injuries.map(({ name, weakens }) => ({ name, result: weakens })),
    };
  },

  "military.rebelWars.sendClones"({ areaId, postId, count, tactics }, player) {
    const takeover = takeoverIn(areaId, player);
    sendPartisans(player, {
      takeover,
      post: takeover.post(whole(postId)),
      count: whole(count),
      tactics: tacticsFrom(tactics),
    });
    return told(said("REBEL_WARS_SUCCESS_SEND_CLONES"));
  },

  "military.at.roundResult"({ roundId }, { world }) {
    // The round's id alone is enough to find its takeover too, so no area is needed here.
    const { takeover, round } = world.takeovers.round(whole(roundId));
    return {
      areaNameRu: takeover.district.name,
      index: round.index,
      ...citiesOf(takeover),
      results: round.holders.map((holder) => ({ side: holder ?? "neutral" })),
      postsResults: round.results.map(({ post, winner }) => ({
        postId: post.index,
        nameRu: post.name,
        winnersSide: winner,
      })),
    };
  },

  "military.at.postResult"({ roundId, postId }, player) {
    // Takes the post from the very takeover the round belongs to. The results are searched by
    // identity, so an equal post from another takeover would not be found.
    const { takeover, round } = player.world.takeovers.round(whole(roundId));
    const post: Post = takeover.post(whole(postId));
    // A post without a result in this round gets an empty log instead of an error.
    const { log = [] } = round.results.find((result) => result.post === post) ?? {};
    return {
      nameRu: post.name,
      roundIndex: round.index,
      ...citiesOf(takeover),
      assailantsPostsNumber: heldAfter(round, "assailants"),
      defendersPostsNumber: heldAfter(round, "defenders"),
      results: { log: inLanguageOf(player, log) },
    };
  },
};
