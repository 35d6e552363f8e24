import type { RequestDescription } from "./contract";

export const airport = {
  "airport.flights": { url: "/airport/flights.json", cacheValidityInMs: 300_000 },
  "airport.flyToCity": {
    url: "/users/fly.json",
    method: "POST",
    data: { "data[User][to_city]": "cityId" },
    required: ["cityId"],
    invalidate: ["airport.flights", "house.info"],
    after: { menu: "busy", header: "busy" },
  },
  "airport.price": {
    url: "/airport/price/{cityId}.json",
    required: ["cityId"],
    cacheValidityInMs: 300_000,
  },
} as const satisfies Record<string, RequestDescription>;
