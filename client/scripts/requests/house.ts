import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

const replies = lazy(() => import("./replies/house"));

export const house = {
  "house.info": {
    url: "/user_homes/info.json",
    cacheValidityInMs: 30_000,
    reply: replies("homes"),
  },
  "house.buy": {
    url: "/user_homes/buy_home.json",
    method: "POST",
    data: {
      "data[UserHomeType][id]": "homeTypeId",
      "data[UserHomeType][currency]": "currency",
      "data[UserHomeType][exchangeId]": "exchangeId",
    },
    invalidate: ["house.info", "user.info", ...backpack],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "house.putFurniture": {
    url: "/user_homes/put_item_to_flat.json",
    method: "POST",
    data: {
      "data[UserItem][id]": "itemId",
      "data[UserHome][id]": "homeId",
      "data[UserHome][slot]": "placeSlot",
    },
    invalidate: ["house.info", ...backpack],
    after: { menu: "busy", header: "busy" },
  },
  "house.removeFurniture": {
    url: "/user_homes/put_item_from_flat.json",
    method: "POST",
    data: { "data[UserHome][id]": "homeId", "data[UserHome][slot]": "placeSlot" },
    invalidate: ["house.info", ...backpack],
    after: { menu: "busy", header: "busy" },
  },
  "house.levelUpFurnitureSlots": {
    url: "/user_homes/levelup_furniture_slots.json",
    method: "POST",
    data: { "data[UserHome][id]": "UserHomeId" },
    required: ["UserHomeId"],
    invalidate: ["house.info"],
    after: { menu: "busy", header: "busy" },
  },
} as const satisfies Record<string, RequestDescription>;
