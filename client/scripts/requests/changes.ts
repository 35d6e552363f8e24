// What an action may change, as the requests that tell of it.

/** What the player carries. */
export const backpack = [
  "inventory",
  "inventory.unequipped",
  "inventory.furniture",
  "inventory.getEnergyDrink",
  "tradeCenter.availableItems",
  "tradeCenter.lotsListCityHall",
] as const;

/** A company: its own screens, and the lists in which it is one among others. */
export const company = [
  "business.companyInfo",
  "business.companyList",
  "business.corporationInfo",
  "cityHall.companies",
] as const;
