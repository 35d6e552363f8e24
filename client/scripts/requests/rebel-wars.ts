/*
 * Describes the requests about rebel wars as plain data: reads of the shop, the financing and a
 * war's state, and the POST requests that act on them. The entries are tied together by text:
 * `invalidate` lists requests by their keys, and most of the actions name
 * `military.rebelWar.getInfo` there, the entry that reads one war. Replies that need shaping take
 * their readers from two scripts, which load on demand.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * Kept apart from the readers of the war itself, so that asking for the shop's goods does not load
 * those, too.
 */
const replies = lazy(() => import("./replies/rebel-shop"));
/**
 * The names passed to this are checked against the script's exports, so a misspelled reader fails
 * when types are checked, not when the reply arrives.
 */
const rebelWar = lazy(() => import("./replies/rebel-war"));

/**
 * Names in `required` are those on the right side of `data`, not the field names on the left: a
 * donation requires `zdAmount`, which stands beside `amountData[zd]`. The two agitation requests
 * differ in this: one takes `amountZd` and `amountZg`, the other `zdAmount` and `zgAmount`. A new
 * key for an entry must also go into each `invalidate` that lists the old one.
 */
export const rebelWars = {
  "rebel.items.categories": {
    url: "/military/rebel_wars/rebel_wars_items_categories",
    reply: replies("categories"),
  },
  "rebel.lotsList": {
    url: "/military/rebel_wars/rebel_wars_shop/{categoryId}",
    cache: false,
    reply: replies("rebelGoods"),
  },
  "military.rebelWars.raiseInfo": {
    url: "/military/rebel_wars/raise_info",
    reply: rebelWar("financing"),
  },
  "military.rebelWars.raise_uprising": {
    url: "/military/rebel_wars/raise_uprising",
    method: "POST",
    data: { areaId: "areaId", financialStrength: "financialStrength", currency: "currency" },
    required: ["areaId", "currency", "financialStrength"],
    invalidate: ["military.districts.get"],
    after: { header: "quiet" },
    reply: rebelWar("uprising"),
  },
  "military.rebelWars.sendClones": {
    url: "/military/rebel_wars/send_clones",
    method: "POST",
    data: {
      rebelWarId: "rebelWarId",
      areaId: "areaId",
      postId: "postId",
      count: "count",
      tactics: "tactics",
    },
    required: ["rebelWarId", "areaId", "postId", "count"],
    invalidate: ["military.rebelWar.getInfo"],
  },
  "rebel.buyLot": {
    url: "/military/rebel_wars/rebel_wars_buy_item/{rebelWarId}",
    method: "POST",
    data: { "data[itemId]": "itemId" },
    invalidate: ["military.rebelWar.getInfo"],
    after: { header: "quiet" },
  },
  "military.rebelWar.agitation": {
    url: "/military/rebel_wars/{rebelWarId}/agitation",
    method: "POST",
    data: { "data[zdAmount]": "amountZd", "data[zgAmount]": "amountZg" },
  },
  "military.rebelWar.beginArming": {
    url: "/military/rebel_wars/begin_arming",
    method: "POST",
    data: { rebelWarId: "rebelWarId" },
    invalidate: ["military.districts.get", "military.rebelWar.getInfo"],
  },
  "military.rebelWar.beginCombat": {
    url: "/military/rebel_wars/begin_combat",
    method: "POST",
    data: { rebelWarId: "rebelWarId" },
    invalidate: ["military.rebelWar.getInfo", "military.districts.get", "military.at.areas"],
  },
  "military.rebelWar.trainRebels": {
    url: "/military/rebel_wars/train_rebels",
    method: "POST",
    data: { rebelWarId: "rebelWarId", stats: "stats", currency: "currency" },
    invalidate: ["military.rebelWar.getInfo"],
  },
  "military.rebelWar.agitation_donate": {
    url: "/military/rebel_wars/agitation_donate",
    method: "POST",
    data: { rebelWarId: "rebelWarId", "amountData[zd]": "zdAmount", "amountData[zg]": "zgAmount" },
    required: ["rebelWarId", "zdAmount", "zgAmount"],
    invalidate: ["military.rebelWar.getInfo", "military.districts.get", "cityHall"],
    after: { header: "quiet" },
    reply: rebelWar("agitation"),
  },
  "military.rebelWar.donate": {
    url: "/military/rebel_wars/donate",
    method: "POST",
    data: { rebelWarId: "rebelWarId", "amountData[zd]": "zdAmount", "amountData[zg]": "zgAmount" },
    required: ["rebelWarId", "zdAmount", "zgAmount"],
    invalidate: ["military.rebelWar.getInfo", "military.districts.get", "cityHall"],
    after: { header: "quiet" },
    reply: rebelWar("donation"),
  },
  "military.rebelWar.getInfo": {
    url: "/military/rebel_wars/info/{rebelWarId}",
    cache: false,
    reply: rebelWar("rebelWar"),
  },
} as const satisfies Record<string, RequestDescription>;
