/** Where a thing is worn or used, and what it does; players and companies design new ones. */
export interface ItemType {
  readonly id: number;
  readonly name: string;
  readonly description: string;
  /** The picture's path on the game server. */
  readonly image: string;
  /** "food", "ammunition", "head_items" and so on. */
  readonly type: string;
  readonly class: string;
  readonly category_id: number;
  readonly can_use: boolean;
  readonly special: number;
  readonly produce_hours: number;
  /** What it does for whoever wears or uses it, by the names of the game server. */
  readonly effects: Readonly<Partial<Record<Effect, number>>>;
  /** How much use it bears when it is new; without one it never wears out. */
  readonly strength?: number;
}

export type Effect =
  | "prestige"
  | "min_damage"
  | "max_damage"
  | "min_range"
  | "max_range"
  | "fire_speed"
  | "hp_bonus"
  | "add_energy"
  | "restore_energy"
  | "bonus_damage"
  | "critical"
  | "anticritical"
  | "dodge"
  | "antidodge"
  | "dmg_absorb"
  | "energy_bonus"
  | "energy_rest_speed_bonus"
  | "energy_rest_speed_expire";

type Row = Pick<ItemType, "name" | "image" | "type" | "category_id"> & Partial<ItemType>;

const itemType = (id: number, row: Row): ItemType => ({
  id,
  description: "",
  class: "",
  can_use: false,
  special: 0,
  produce_hours: 1,
  effects: {},
  ...row,
});

/** Everything that there is to own in the city. */
export const itemTypes = {
  energyDrink: itemType(1, {
    name: "Energy drink",
    description: "Wakes you up at once",
    image: "/img/icons/action/drink.png",
    type: "food",
    category_id: 40,
    can_use: true,
    effects: { add_energy: 50 },
  }),
} as const satisfies Record<string, ItemType>;

export const itemTypeWith = (id: number): ItemType | undefined =>
  Object.values<ItemType>(itemTypes).find((type) => type.id === id);
