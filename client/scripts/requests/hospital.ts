import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/hospital"));

export const hospital = {
  "hospital.service": {
    url: "/hospitals/heal.json",
    cacheValidityInMs: 300_000,
    reply: replies("service"),
  },
  "hospital.service.healFullHP": {
    url: "/hospitals/heal_full_hp.json",
    method: "POST",
    invalidate: ["hospital.service"],
    after: { header: "quiet" },
    showLoader: false,
  },
  "hospital.service.healTrauma": {
    url: "/hospitals/trauma_heal.json",
    method: "POST",
    data: { "data[Trauma][id]": "traumaId" },
    required: ["traumaId"],
    invalidate: ["hospital.service"],
    after: { header: "quiet" },
    showLoader: false,
  },
} as const satisfies Record<string, RequestDescription>;
