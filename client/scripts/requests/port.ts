/*
 * Describes the harbour requests: one read of the port and the actions on it. The read may be kept
 * for 300 seconds, so fishing, buying and renaming each invalidate it. Fishing also spreads the
 * backpack list, while the two ship requests name user.info instead.
 */
import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/port"));

export const port = {
  port: { url: "/seaports/index.json", cacheValidityInMs: 300_000, reply: replies("harbour") },
  "port.fish": {
    url: "/seaports/begin_fishing.json",
    method: "POST",
    invalidate: ["port", ...backpack],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
    reply: replies("fished"),
  },
  "port.ship.buy": {
    url: "/seaports/buy_ship.json",
    method: "POST",
    invalidate: ["port", "user.info"],
    after: { menu: "busy", header: "busy" },
  },
  "port.ship.rename": {
    url: "/seaports/rename_ship.json",
    method: "POST",
    data: { "data[UserShip][id]": "shipId", "data[UserShip][name]": "name" },
    required: ["shipId", "name"],
    invalidate: ["port", "user.info"],
    after: { menu: "busy", header: "busy" },
  },
} as const satisfies Record<string, RequestDescription>;
