/*
 * Describes the requests of the fights over city areas: the areas with their maps and posts,
 * scouting and sending clones, the results of rounds, the bills that register a takeover, and the
 * tactics of clones. Ids travel in the path, so those requests list them as required. Actions that
 * affect the player name the player, military and hospital replies as stale and have the menu and
 * header refreshed.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * The replies about districts have a module of their own, apart from those about the takeovers
 * themselves.
 */
const districts = lazy(() => import("./replies/districts"));
const replies = lazy(() => import("./replies/takeovers"));

/**
 * `military.at.areas.scout` names no method but still has effects, so it says outright that it
 * must not be repeated; area 3 and post 5 give `/military/areas_takeover/areas/3/posts/5/scout`.
 * `military.at.checkClone` is the reverse, a POST that may be repeated. `military.cloneTactics`
 * stays valid for 6,000,000 ms, which is 100 minutes, so `military.saveCustomTactics` has to
 * invalidate it or the old tactics could be served for that long. Reading the result of a round
 * invalidates the archive too.
 */
export const takeovers = {
  "military.at.areas": {
    url: "/military/areas_takeover/areas",
    cache: false,
    reply: replies("takeovers"),
  },
  "military.at.areas.map": {
    url: "/military/areas_takeover/areas/{areaId}/map",
    required: ["areaId"],
    reply: replies("map"),
  },
  "military.at.areas.post": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}",
    required: ["areaId", "postId"],
    reply: replies("postInfo"),
  },
  "military.at.areas.scout": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}/scout",
    isRepeatable: false,
    required: ["areaId", "postId"],
    invalidate: ["user.info", "military.info", "military.pvp.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
    reply: replies("scouting"),
  },
  "military.at.areasArchive": {
    url: "/areas_takeover/takeovers/archive.json",
    reply: replies("archive"),
  },
  "military.at.checkActiveTakeover": { url: "/areas_takeover/takeovers/check_takeover.json" },
  "military.at.sendClone": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}/{clonesCount}/clone",
    method: "POST",
    data: { tactics: "tactics" },
    required: ["areaId", "postId"],
    invalidate: ["user.info", "military.info", "military.pvp.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
    reply: replies("cloneSending"),
  },
  "military.at.checkClone": {
    url: "/military/areas_takeover/areas/posts/clone/check",
    method: "POST",
    isRepeatable: true,
  },
  "military.at.roundResult": {
    url: "/military/areas_takeover/rounds/{roundId}/result",
    required: ["roundId"],
    invalidate: ["military.at.areasArchive"],
    reply: replies("roundResult"),
  },
  "military.at.postResult": {
    url: "/military/areas_takeover/rounds/{roundId}/posts/{postId}/result",
    required: ["roundId", "postId"],
    reply: replies("postResult"),
  },
  "military.at.result": {
    url: "/military/areas_takeover/{areaTakeoverId}/result",
    required: ["areaTakeoverId"],
  },
  "military.at.register": {
    url: "/areas_takeover/bills/add.json",
    method: "POST",
    data: { "data[AreasTakeoverBill][cities_area_id]": "areaId" },
    required: ["areaId"],
    invalidate: ["cityHall.areasTakeover.bills"],
  },
  "military.districts.get": {
    url: "/areas_takeover/districts/all.json",
    cache: false,
    reply: districts("districts"),
  },
  "military.districts.available_for_takeover": {
    url: "/areas_takeover/districts/districts_for_takeover.json",
    cache: false,
    reply: districts("goals"),
  },
  "military.cloneTactics": {
    url: "/areas_takeover/tactics/clone_tactics.json",
    cacheValidityInMs: 6_000_000,
    reply: replies("cloneTactics"),
  },
  "military.saveCustomTactics": {
    url: "/areas_takeover/tactics/save_custom.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[associationsData]": "associationsData" },
    required: ["associationsData"],
    invalidate: ["military.cloneTactics"],
  },
} as const satisfies Record<string, RequestDescription>;
