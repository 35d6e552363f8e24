/*
 * Describes the requests for flying: the list of flights and the price per city may be cached for
 * five minutes, while the flight itself is a POST.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/airport"));

/**
 * The slot for cityId is not in brackets, so without the option the address would become
 * /airport/price/.json.
 */
export const airport = {
  "airport.flights": {
    url: "/airport/flights.json",
    cacheValidityInMs: 300_000,
    reply: replies("flights"),
  },
  "airport.flyToCity": {
    url: "/users/fly.json",
    method: "POST",
    data: { "data[User][to_city]": "cityId" },
    required: ["cityId"],
    // In another city the player has another job, party and home.
    invalidate: "everything",
    after: { menu: "busy", header: "busy" },
    reply: replies("arrival"),
  },
  "airport.price": {
    url: "/airport/price/{cityId}.json",
    required: ["cityId"],
    cacheValidityInMs: 300_000,
    reply: replies("price"),
  },
} as const satisfies Record<string, RequestDescription>;
