/*
 * Describes the requests for combat skills and for fights against gangs and other players. Both
 * kinds of fight share one invalidate list, which extends the backpack list from changes.ts, so an
 * entry added there applies to both. Reply readers come from two modules, one of them just for
 * duels.
 */
import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/military"));
const duels = lazy(() => import("./replies/duels"));

/** What a fight changes, whoever it is against. */
const fought = [
  ...backpack,
  "user.info",
  "hospital.service",
  "military.info",
  "military.pvp.info",
] as const;

/**
 * The brackets in the gangs address make the slot optional: in match.ts /military/pve/gangs gives
 * no options and /military/pve/gangs/5 gives bandId "5". A slot never spans a slash, so
 * /military/pve/gangs/info/5 falls to the progress request instead. For the bulk skill request,
 * form fields ending in [skillPoints][4]=2 and [skillPoints][7]=1 come back as one record, "4" to
 * "2" and "7" to "1".
 */
export const military = {
  "fightPoints.info": {
    url: "/user_fight_skills/fight_skill_inhabitant.json",
    cache: false,
    reply: replies("fightSkills"),
  },
  "fightPoints.upLevel": {
    url: "/user_fight_skills/up_level.json",
    method: "POST",
    data: { "data[UserFightSkill][type_id]": "fightSkillTypeId" },
    required: ["fightSkillTypeId"],
    vpageUrl: "/api/user_fight_skills/up_level/{fightSkillTypeId}",
  },
  "fightPoints.upLevelBulk": {
    url: "/user_fight_skills/up_level_bulk.json",
    method: "POST",
    data: { "data[UserFightSkill][skillPoints]": "skillPoints" },
    required: ["skillPoints"],
    invalidate: ["user.info"],
    reply: replies("learntSkills"),
  },
  "military.info": { url: "/military/info", reply: replies("info") },
  "military.pve.gangs": {
    url: "/military/pve/gangs[/{bandId!}]",
    cache: false,
    reply: replies("gangs"),
  },
  "military.pve.gangProgress": {
    url: "/military/pve/gangs/info/{bandId}",
    required: ["bandId"],
    reply: replies("gangProgress"),
  },
  "military.pve.fight": {
    url: "/military/pve/gangs/{bandId}/{complexity}/ranks/{rank}/fight",
    method: "POST",
    required: ["bandId", "complexity", "rank"],
    invalidate: fought,
    after: { header: "quiet" },
    showLoader: false,
    vpageUrl: "/api/military/pve/gangs/fight/{complexity}/{rank}",
    reply: replies("gangFight"),
  },
  "military.pvp.info": { url: "/military/pvp/info", reply: duels("duelInfo") },
  "military.pvp.fight": {
    url: "/military/pvp/fight",
    method: "POST",
    // The reply comes once there is an opponent.
    noRequestGrouping: true,
    invalidate: fought,
    after: { menu: "busy", header: "busy" },
    reply: duels("duel"),
  },
  "military.pvp.fight.cancel": {
    url: "/military/pvp/fight/cancel",
    method: "POST",
    isRepeatable: true,
  },
} as const satisfies Record<string, RequestDescription>;
