/*
 * Describes the requests for rating tables as plain data, keyed by request name. Entries with a
 * `reply` take their reader from one script that loads on demand: four tables share the reader
 * `ratings`, and `ratings.pvp` has `fighters`. The last two entries name no reader.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * Building the table loads nothing: the import runs only when a reply's `load` is called.
 */
const replies = lazy(() => import("./replies/ratings"));

/**
 * `as const` keeps the exact keys and addresses for the types, while `satisfies` checks each
 * entry.
 */
export const ratings = {
  "ratings.cities": {
    url: "/ratings/cities.json[?timeFilter={timeFilter}]",
    cache: false,
    cacheValidityInMs: 900_000,
    reply: replies("ratings"),
  },
  "ratings.player": {
    url: "/ratings/players.json[?timeFilter={timeFilter}&usersFilter={usersFilter}&cityFilter={cityFilter}]",
    cache: false,
    cacheValidityInMs: 900_000,
    reply: replies("ratings"),
  },
  "ratings.pvp": {
    url: "/ratings/pvp.json[?ligue_level={ligue_level}]",
    cache: false,
    cacheValidityInMs: 300_000,
    reply: replies("fighters"),
  },
  "ratings.companies": {
    url: "/ratings/companies.json[?timeFilter={timeFilter}&cityFilter={cityFilter}&productionType={productionType=0}]",
    cache: false,
    cacheValidityInMs: 900_000,
    reply: replies("ratings"),
  },
  "ratings.corporations": {
    url: "/ratings/corporations.json[?timeFilter={timeFilter}&cityFilter={cityFilter}]",
    cache: false,
    cacheValidityInMs: 900_000,
    reply: replies("ratings"),
  },
  "ratings.profile_rating": { url: "/ratings/{*tab}", cache: false },
  "ratings.show": { url: "/ratings/show.json?ratingType={ratingType}", cache: false },
} as const satisfies Record<string, RequestDescription>;
