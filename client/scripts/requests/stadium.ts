/*
 * Describes the requests for training, alone or with a trainer, and for finding trainers. Both
 * kinds of training spend energy, read their replies in the same way and name the replies about
 * the player, the hospital and the trainers as stale. The searches change nothing and therefore
 * invalidate nothing.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * `readerOf` waits for this import within a time limit, and a request without one of these readers
 * does not need the module at all.
 */
const replies = lazy(() => import("./replies/stadium"));

/**
 * `skillId` goes into the posted data and also into `vpageUrl`, which is one reason to require it.
 * Both trainer lists build their paths alike: page 2, sorted by `price` in the order `desc`, ends
 * in `/page:2/sort:price/direction:desc.json`. The one by parameters is a POST only to carry its
 * filters, hence `isRepeatable`.
 */
export const stadium = {
  "stadium.train": {
    url: "/sport_activities/start_sport_activity.json",
    method: "POST",
    data: {
      "data[SportActivity][energy]": "energy",
      "data[SportActivity][sport_skill_type_id]": "skillId",
    },
    required: ["energy", "skillId"],
    invalidate: [
      "stadium.trainers",
      "user.info.sport",
      "hospital.service",
      "user.info",
      "user.info.short",
    ],
    after: { energy: "energy", header: "quiet" },
    showLoader: false,
    vpageUrl: "/api/sport_activities/start_sport_activity/{skillId}",
    reply: replies("trained"),
  },
  "stadium.trainWithTrainer": {
    url: "/sport_activities/use_program.json",
    method: "POST",
    data: {
      "data[CoachProgram][license_id]": "licenseId",
      "data[CoachProgram][id]": "programId",
      "data[SportActivity][sport_skill_type_id]": "skillId",
      "data[SportActivity][energy]": "energy",
    },
    required: ["licenseId", "programId", "skillId", "energy"],
    invalidate: ["stadium.trainers", "user.info.sport", "hospital.service", "user.info"],
    after: { energy: "energy", header: "busy" },
    vpageUrl: "/api/sport_activities/use_program/{skillId}",
    reply: replies("trained"),
  },
  "stadium.trainers": {
    url: "/sport_activities/train/page:{page}/sort:{sortField}/direction:{order}.json",
    required: ["page", "sortField", "order"],
  },
  "stadium.trainersByParam": {
    url: "/sport_activities/trainers_by_param/page:{page}/sort:{sortField}/direction:{order}.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[coefficient]": "coefficient", "data[name]": "name" },
    required: ["page", "sortField", "order"],
    reply: replies("trainers"),
  },
  "stadium.coefficientsAndMinPrice": {
    url: "/sport_activities/get_min_price_for_coeffients.json",
    cache: false,
    reply: replies("coefficients"),
  },
} as const satisfies Record<string, RequestDescription>;
