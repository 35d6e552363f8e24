/**
 * Names the keys that reach lookups from the game server, where reading the code cannot find them.
 * The short lists are shared by the lookups in sentKeys, whose names must match the file and the
 * code of the call to the letter, since a test compares them with what it finds. An empty list
 * still declares its lookup as known. Each key must have an entry in the English dictionary.
 */
const languages = ["rus", "eng", "pol", "tur", "fr", "deu", "ro", "ua"];

const itemTypes = [
  ...["armor", "special", "first_aid_kit", "homefurniture"],
  ...["food", "weapon", "ammunition", "resource"],
];

const itemKinds = [
  ...["clothes", "jewelry", "armorHead", "armorBody", "armorLegs", "armorBoots"],
  ...["closeRangeWeapon", "vintageFurniture", "comfortFurniture", "material", "receipt"],
];

/**
 * Case counts, as keys are compared exactly: "closerangeweapon" here and "closeRangeWeapon" among
 * the kinds are two keys. Three lookups share this list, so a key added here is listed for the
 * places of all three.
 */
const itemCategories = [
  ...["metall", "skin", "cloth", "grain", "vegetable", "milk", "woodenboard", "particleboard"],
  ...["preciousmetall", "preciousstone", "rawmaterials", "meat", "fish"],
  ...["closerangeweapon", "6_5weapon", "7_62weapon", "9weapon"],
  ...["armorhead", "armorbody", "armorlegs", "armorboots"],
  ...["clotheshead", "clothesbody", "clotheslegs", "clothesboots"],
  ...["cookery", "appetizer", "hotdish", "dinner", "bracelet", "ring", "necklace"],
  ...["prestigeFurniture", "specialItems"],
];

/**
 * Only the professions pass through map, so "Cook" becomes "RatingCookExp"; the names added by
 * concat are complete already and must come after it.
 */
const ratings = [
  ...["Professional", "Workman", "Farmer", "Lumberjack", "Miner", "Cook", "Builder", "Scientist"],
  ...["Fisherman", "Trainer", "Sport", "Doctor"],
]
  .map((profession) => `Rating${profession}Exp`)
  .concat([
    ...["RatingPveWin", "RatingPvpWin", "RatingPvpWinRate", "RatingTakeoverWin"],
    ...["RatingFirmPoint", "RatingCorporationPoints", "RatingCityUsers", "RatingCityPoints"],
    ...["RatingCityBigFightsWin", "RatingCityBigFightsWinRate"],
    ...["RatingCityTakeoverWin", "RatingCityTakeoverWinRate"],
    ...["RatingCityTakeoverCaptured", "RatingCityTakeoverCapturedRate"],
    ...["RatingCityTakeoverDefended", "RatingCityTakeoverDefendedRate"],
  ]);

/**
 * The lookups whose keys the game server sends, with all that it is known to send there. What else comes
 * is a text already, in the player's language.
 */
export const sentKeys: Readonly<Record<string, readonly string[]>> = {
  "templates/business/manufactured.ts: tr(status)": ["Нет средств"],
  "templates/common/energy-popup.ts: tr(food.className)": itemCategories,
  "templates/inventory/about-item.ts: tr(category)": itemCategories,
  "templates/login/home-city.ts: tr(localization)": languages,
  "templates/ratings/rating-lists.ts: tr(title)": ratings,
  "templates/trade-center/category-list.ts: tr(name)": itemKinds,
  "templates/trade-center/category-list.ts: tr(title)": [],
  "templates/trade-center/currencies-sell-grouped.ts: tr(name)": [],
  "templates/trade-center/items-buy-grouped.ts: tr(item.type)": itemTypes,
  "templates/trade-center/purchase-item-maria.ts: tr(item.type_str)": itemCategories,
  "templates/trade-center/rebel/category.ts: tr(name)": itemKinds,
  "templates/users/property.ts: tr(type)": [],
  "templates/users/statistics.ts: tr(name)": [],
};
