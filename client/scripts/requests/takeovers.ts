import type { RequestDescription } from "./contract";
import { flag, list, number, record } from "./read";

/** A fight for a district that is under way or being prepared. */
const takeover = record({ preparation: flag });

const archive = record({
  /** `finished` is in seconds since 1970. */
  areas: list(record({ AreasTakeover: record({ finished: number }) })),
});

export const takeovers = {
  "military.at.areas": {
    url: "/military/areas_takeover/areas",
    cache: false,
    reply: list(takeover),
  },
  "military.at.areas.map": {
    url: "/military/areas_takeover/areas/{areaId}/map",
    required: ["areaId"],
  },
  "military.at.areas.post": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}",
    required: ["areaId", "postId"],
  },
  "military.at.areas.scout": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}/scout",
    required: ["areaId", "postId"],
    invalidate: ["user.info", "military.info", "military.pvp.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
  },
  "military.at.areasArchive": {
    url: "/areas_takeover/takeovers/archive.json",
    reply: archive,
  },
  "military.at.checkActiveTakeover": { url: "/areas_takeover/takeovers/check_takeover.json" },
  "military.at.sendClone": {
    url: "/military/areas_takeover/areas/{areaId}/posts/{postId}/{clonesCount}/clone",
    method: "POST",
    data: { tactics: "tactics" },
    required: ["areaId", "postId"],
    invalidate: ["user.info", "military.info", "military.pvp.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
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
  },
  "military.at.postResult": {
    url: "/military/areas_takeover/rounds/{roundId}/posts/{postId}/result",
    required: ["roundId", "postId"],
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
  },
  "military.districts.get": { url: "/areas_takeover/districts/all.json", cache: false },
  "military.districts.available_for_takeover": {
    url: "/areas_takeover/districts/districts_for_takeover.json",
    cache: false,
  },
  "military.cloneTactics": {
    url: "/areas_takeover/tactics/clone_tactics.json",
    cacheValidityInMs: 6_000_000,
  },
  "military.saveCustomTactics": {
    url: "/areas_takeover/tactics/save_custom.json",
    method: "POST",
    data: { "data[associationsData]": "associationsData" },
    required: ["associationsData"],
    invalidate: ["military.cloneTactics"],
  },
} as const satisfies Record<string, RequestDescription>;
