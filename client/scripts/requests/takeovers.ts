import { type Flag, json, type RequestDescription } from "./contract";

/** A fight for a district that is under way or being prepared. */
export interface Takeover {
  readonly preparation: Flag;
}

export interface TakeoverArchive {
  /** `finished` is in seconds since 1970. */
  readonly areas: readonly { readonly AreasTakeover: { readonly finished: number } }[];
}

export const takeovers = {
  "military.at.areas": {
    url: "/military/areas_takeover/areas",
    cache: false,
    reply: json<readonly Takeover[]>,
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
    reply: json<TakeoverArchive>,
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
