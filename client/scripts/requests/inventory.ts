import { backpack } from "./changes";
import type { RequestDescription } from "./contract";
import { lazy, maybe, number, record } from "./read";

const energyDrink = record({ item_type_id: number, item_id: number });

const replies = lazy(() => import("./replies/inventory"));
const companyStorage = lazy(() => import("./replies/storage"));

export const inventory = {
  inventory: { url: "/user_items/storage.json", cache: false, reply: replies("backpack") },
  "inventory.unequipped": {
    url: "/user_items/unequippedStorage.json",
    cache: false,
    reply: replies("backpack"),
  },
  "inventory.buySlots": {
    url: "/users/inv_size.json",
    method: "POST",
    data: { "data[UserItem][size]": "size" },
    required: ["size"],
    invalidate: [...backpack],
    after: { menu: "busy", header: "busy" },
  },
  "inventory.itemInfo": {
    url: "/user_items/get_info/{itemId}.json",
    required: ["itemId"],
    reply: replies("itemInfo"),
  },
  "inventory.itemTypeInfo": {
    url: "/user_items/get_type_info/{itemTypeId}.json",
    required: ["itemTypeId"],
    reply: replies("itemTypeInfo"),
  },
  "inventory.availableItemInfo": {
    url: "/user_items/get_info/{itemId}.json?available_only=1",
    required: ["itemId"],
    reply: companyStorage("movedItem"),
  },
  "inventory.putOn": {
    url: "/user_items/put_item_on.json",
    method: "POST",
    data: { "data[UserItem][id]": "itemId", "data[UserItem][slot_id]": "slotId" },
    required: ["itemId", "slotId"],
    invalidate: [...backpack, "user.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
  },
  "inventory.useSpecial": {
    url: "/user_items/use_special_item.json",
    method: "POST",
    data: { "data[UserItem][item_id]": "itemId" },
    required: ["itemId"],
    invalidate: [...backpack, "user.info", "hospital.service"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
    reply: replies("storageChange"),
  },
  "inventory.use": {
    url: "/user_items/use_item.json",
    method: "POST",
    data: {
      "data[UserItem][item_id]": "itemId",
      "data[UserItem][city_id]": "cityId",
      "data[UserItem][type]": "typeId",
    },
    required: ["itemId", "cityId", "typeId"],
    invalidate: [
      ...backpack,
      "user.info",
      "hospital.service",
      "business.companyList",
      "business.companyListShort",
    ],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
    reply: replies("used"),
  },
  "inventory.useForm": {
    url: "/user_items/get_use_form/{itemId}.json",
    required: ["itemId"],
    reply: replies("useForm"),
  },
  "inventory.eat": {
    url: "/user_items/eat_user_item.json",
    method: "POST",
    data: { "data[UserItem][item_id]": "itemId" },
    required: ["itemId"],
    invalidate: [...backpack, "user.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
    reply: replies("storageChange"),
  },
  "inventory.remove": {
    url: "/user_items/delete_items.json",
    method: "POST",
    data: { "data[UserItem][item_id]": "itemId" },
    required: ["itemId"],
    invalidate: [...backpack, "user.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
    reply: replies("storageChange"),
  },
  "inventory.putOff": {
    url: "/user_items/put_item_off.json",
    method: "POST",
    data: { "data[UserItem][item_id]": "itemId" },
    required: ["itemId"],
    invalidate: [...backpack, "user.info", "hospital.service"],
    after: { menu: "busy", header: "busy" },
    reply: replies("storageChange"),
  },
  "inventory.furniture": { url: "/user_items/get_furniture.json", reply: replies("furniture") },
  "inventory.getEnergyDrink": {
    url: "/user_items/get_energy_drink.json",
    cache: false,
    reply: record({ energy_drink: maybe(energyDrink) }),
  },
  "inventory.useEnergyDrink": {
    url: "/user_items/use_energy_drink/{count}.json",
    method: "POST",
    data: { "data[UserItem][item_id]": "itemId", "data[UserItem][item_type_id]": "itemTypeId" },
    required: ["itemTypeId", "itemId", "count"],
    invalidate: [...backpack],
    after: { header: "busy" },
  },
} as const satisfies Record<string, RequestDescription>;
