/** What a thing does for whoever wears, eats or uses it, by the names of the game server. */
export const effectNames = [
  "prestige",
  "min_damage",
  "max_damage",
  "min_range",
  "max_range",
  "fire_speed",
  "hp_bonus",
  "add_energy",
  "restore_energy",
  "bonus_damage",
  "critical",
  "anticritical",
  "dodge",
  "antidodge",
  "dmg_absorb",
  "energy_bonus",
  "energy_rest_speed_bonus",
  "energy_rest_speed_expire",
] as const;

/**
 * Derived from the array above, whose "as const" keeps each string as a literal type. A name added
 * there can be used as a key of effects at once; one taken away makes every row that still uses it
 * fail to compile.
 */
export type Effect = (typeof effectNames)[number];

/**
 * One kind of thing, not a single piece that somebody owns. The objects in itemTypes also serve as
 * keys: item-uses.ts looks them up by identity, so a copy with equal fields would find no use
 * there.
 */
export interface ItemType {
  /**
   * The number that itemTypeWith searches for, so it has to be unique; of two equal ids only the
   * type declared first would ever be found. The ids follow neither the order of declaration nor
   * the category: 1166 stands first, and 349 stands between 33 and 35.
   */
  readonly id: number;
  readonly name: string;
  /**
   * Empty where the row gives none, as for the croissant, so readers get a string and needn't
   * check for undefined.
   */
  readonly description: string;
  /** The picture's path on the game server. */
  readonly image: string;
  /** "food", "ammunition", "head_items" and so on. */
  readonly type: string;
  /**
   * A reference to one of the shared objects in categories. It is independent of the type above:
   * helmet and hat are both "head_items", but one belongs to Clothes and the other to Fashion.
   */
  readonly category: Category;
  /**
   * False unless the row says otherwise. The flag alone doesn't decide what happens: useOf in
   * item-uses.ts never looks at it, and the rusty key has it set although its use ends in a
   * refusal.
   */
  readonly can_use: boolean;
  /** Above 0: it is used in a way of its own. */
  readonly special: number;
  /**
   * Needn't be whole: a croissant takes 1.5. Rows that leave it out get 1, so bread and coffee
   * count as one hour each.
   */
  readonly produce_hours: number;
  /**
   * Holds just the effects that a type has. A missing one reads as undefined and not as 0, so
   * arithmetic needs a fallback, as in the use of the vitamins, which adds "?? 0" to hp_bonus.
   * Bullets have an empty object here, which is valid.
   */
  readonly effects: Readonly<Partial<Record<Effect, number>>>;
  /** How much use it bears when it is new; without one it never wears out. */
  readonly strength?: number;
  /** What a company can make by it; only blueprints have such a thing. */
  readonly product?: ItemType;
}

/**
 * Groups item types and gives each group its place by weight. Equal weights are allowed: pastry,
 * meat, fruit, hot drinks and fish all have 2, so weight alone sets no order among them.
 */
interface Category {
  /**
   * Says nothing about the order: energy drinks have id 40 but weight 1, while pastry has id 5 and
   * weight 2. Item ids are numbered separately, so 5 is Pastry here and the steak among the items.
   */
  readonly id: number;
  readonly name: string;
  /** Those of little weight come first in the backpack. */
  readonly weight: number;
}

/**
 * Both id and weight are plain numbers, so the compiler won't notice if they are swapped; the id
 * comes first and the weight last.
 */
const category = (id: number, name: string, weight: number): Category => ({ id, name, weight });

/**
 * The "satisfies" checks every entry against Category but keeps the exact keys, so a misspelt
 * categories.pastri fails to compile. A plain Record<string, Category> annotation would lose those
 * keys.
 */
export const categories = {
  pastry: category(5, "Pastry", 2),
  meat: category(6, "Meat", 2),
  fruit: category(7, "Fruit", 2),
  hotDrinks: category(8, "Hot drinks", 2),
  energyDrinks: category(40, "Energy drinks", 1),
  clothes: category(11, "Clothes", 4),
  jewellery: category(12, "Jewellery", 5),
  fashion: category(13, "Fashion", 5),
  weapons: category(16, "Weapons", 3),
  ammunition: category(24, "Ammunition", 3),
  gadgets: category(25, "Gadgets", 3),
  fish: category(9, "Fish", 2),
  furniture: category(60, "Furniture", 8),
  papers: category(50, "Papers", 6),
  oddments: category(51, "Oddments", 7),
} as const satisfies Record<string, Category>;

/**
 * What a row has to state itself: name, type and category, for which itemType has no default. The
 * remaining fields may be left out. Partial lets in id and image as well, and a row that gave them
 * would override the arguments.
 */
type Row = Pick<ItemType, "name" | "type" | "category"> & Partial<ItemType>;

/**
 * Fills in the defaults and then spreads the row over them; the spread has to stay last, or the
 * defaults would win. Bread becomes id 2 with "/img/items/bread.png", can_use false, special 0 and
 * produce_hours 1, but keeps its own description and effects. Effects are replaced as a whole, not
 * merged. Strength and product get no default and stay absent. The picture needn't match the key:
 * four papers share "blueprint", and the necklace uses "bracelet".
 */
const itemType = (id: number, picture: string, row: Row): ItemType => ({
  id,
  image: `/img/items/${picture}.png`,
  description: "",
  can_use: false,
  special: 0,
  produce_hours: 1,
  effects: {},
  ...row,
});

/**
 * Short names for the same objects, not copies, so a category can still be compared by identity.
 * Energy drinks, ammunition, gadgets and fish are written out through categories in the rows.
 */
const { pastry, meat, fruit, hotDrinks, clothes, jewellery, weapons, papers, oddments } =
  categories;
const { fashion, furniture } = categories;
/**
 * Turns minutes into seconds, the unit in which the rows give energy_rest_speed_expire:
 * minutes(30) for bread is 1800, and minutes(90) for the steak is 5400.
 */
const minutes = (count: number) => 60 * count;

/** Everything that there is to own in the city. */
export const itemTypes = {
  energyDrink: itemType(1166, "drink", {
    name: "Energy drink",
    description: "Wakes you up at once",
    type: "food",
    category: categories.energyDrinks,
    effects: { add_energy: 50 },
  }),
  bread: itemType(2, "bread", {
    name: "Country bread",
    description: "Baked this morning by somebody like you",
    type: "food",
    category: pastry,
    effects: { add_energy: 5, energy_rest_speed_bonus: 1, energy_rest_speed_expire: minutes(30) },
  }),
  croissant: itemType(3, "croissant", {
    name: "Croissant",
    type: "food",
    category: pastry,
    produce_hours: 1.5,
    effects: { add_energy: 8, energy_rest_speed_bonus: 2, energy_rest_speed_expire: minutes(20) },
  }),
  apple: itemType(4, "apple", {
    name: "Apple",
    description: "One a day keeps the hospital away",
    type: "food",
    category: fruit,
    effects: { hp_bonus: 5 },
  }),
  steak: itemType(5, "meat", {
    name: "Steak",
    type: "food",
    category: meat,
    produce_hours: 4,
    effects: { add_energy: 15, energy_rest_speed_bonus: 2, energy_rest_speed_expire: minutes(90) },
  }),
  coffee: itemType(6, "coffee", {
    name: "Coffee",
    type: "food",
    category: hotDrinks,
    effects: { add_energy: 10, energy_rest_speed_bonus: 3, energy_rest_speed_expire: minutes(10) },
  }),
  fish: itemType(7, "fish", {
    name: "Fresh fish",
    description: "You have caught it yourself",
    type: "food",
    category: categories.fish,
    effects: { add_energy: 4, hp_bonus: 2 },
  }),

  helmet: itemType(20, "helmet", {
    name: "Motorcycle helmet",
    description: "Nobody knows you in it, but everybody looks",
    type: "head_items",
    category: clothes,
    produce_hours: 12,
    effects: { hp_bonus: 10, prestige: 2, dmg_absorb: 3 },
    strength: 100,
  }),
  vest: itemType(21, "vest", {
    name: "Padded vest",
    type: "torso_items",
    category: clothes,
    produce_hours: 16,
    effects: { hp_bonus: 15, dmg_absorb: 5 },
    strength: 120,
  }),
  trousers: itemType(22, "trousers", {
    name: "Work pants",
    type: "pants_items",
    category: clothes,
    produce_hours: 8,
    effects: { energy_bonus: 5, dodge: 2 },
    strength: 80,
  }),
  boots: itemType(23, "boots", {
    name: "Walking boots",
    type: "boots_items",
    category: clothes,
    produce_hours: 8,
    effects: { energy_bonus: 5, dodge: 3 },
    strength: 90,
  }),
  ring: itemType(24, "ring", {
    name: "Signet ring",
    type: "ring_items",
    category: jewellery,
    produce_hours: 20,
    effects: { prestige: 5, critical: 1 },
  }),
  necklace: itemType(25, "bracelet", {
    name: "Heart necklace",
    type: "bracelet_items",
    category: jewellery,
    produce_hours: 24,
    effects: { prestige: 8, anticritical: 2 },
  }),
  knife: itemType(30, "knife", {
    name: "Bowie knife",
    type: "first_weapon_items",
    category: weapons,
    produce_hours: 6,
    effects: { min_damage: 2, max_damage: 5, min_range: 1, max_range: 1 },
    strength: 60,
  }),
  pistol: itemType(31, "pistol", {
    name: "Pistol",
    type: "first_weapon_items",
    category: weapons,
    produce_hours: 18,
    effects: { min_damage: 4, max_damage: 9, min_range: 2, max_range: 6, fire_speed: 1 },
    strength: 80,
  }),
  bullets: itemType(32, "bullets", {
    name: "Bullets",
    type: "ammunition",
    category: categories.ammunition,
    effects: {},
  }),
  firstAid: itemType(33, "aid", {
    name: "First-aid kit",
    type: "first_aid_kit",
    category: categories.gadgets,
    effects: { hp_bonus: 20 },
  }),

  baton: itemType(349, "baton", {
    name: "Baton",
    description: "Nobody argues with it",
    type: "first_weapon_items",
    category: weapons,
    produce_hours: 4,
    effects: { min_damage: 1, max_damage: 4, min_range: 1, max_range: 1 },
    strength: 90,
  }),
  rifle: itemType(35, "rifle", {
    name: "Rifle",
    type: "first_weapon_items",
    category: weapons,
    produce_hours: 30,
    effects: { min_damage: 7, max_damage: 14, min_range: 3, max_range: 12, fire_speed: 3 },
    strength: 120,
  }),
  grenade: itemType(36, "grenade", {
    name: "Grenade",
    description: "Throw it, and keep the ring",
    type: "ammunition",
    category: categories.ammunition,
    produce_hours: 3,
    effects: { bonus_damage: 12 },
  }),
  mask: itemType(37, "mask", {
    name: "Gas mask",
    type: "head_items",
    category: clothes,
    produce_hours: 14,
    effects: { dmg_absorb: 6 },
    strength: 70,
  }),
  hat: itemType(26, "hat", {
    name: "Top hat",
    description: "Opens doors that money can't",
    type: "head_items",
    category: fashion,
    produce_hours: 9,
    effects: { prestige: 6 },
    strength: 40,
  }),
  shirt: itemType(27, "shirt", {
    name: "Polo shirt",
    type: "torso_items",
    category: fashion,
    produce_hours: 3,
    effects: { prestige: 1, dodge: 1 },
    strength: 50,
  }),
  dress: itemType(28, "dress", {
    name: "Evening dress",
    type: "torso_items",
    category: fashion,
    produce_hours: 12,
    effects: { prestige: 9 },
    strength: 30,
  }),
  earrings: itemType(29, "earrings", {
    name: "Sapphire earrings",
    type: "bracelet_items",
    category: jewellery,
    produce_hours: 22,
    effects: { prestige: 7, dodge: 1 },
  }),
  watch: itemType(38, "watch", {
    name: "Pocket watch",
    description: "Always five minutes ahead",
    type: "bracelet_items",
    category: jewellery,
    produce_hours: 16,
    effects: { prestige: 4, energy_bonus: 3 },
  }),

  armchair: itemType(60, "armchair", {
    name: "Armchair",
    type: "furniture",
    category: furniture,
    produce_hours: 10,
    effects: { prestige: 2 },
    strength: 40,
  }),
  sofa: itemType(61, "sofa", {
    name: "Sofa",
    description: "For two, or for one who is tired",
    type: "furniture",
    category: furniture,
    produce_hours: 14,
    effects: { prestige: 4 },
    strength: 60,
  }),
  bookshelf: itemType(62, "bookshelf", {
    name: "Bookshelf",
    type: "furniture",
    category: furniture,
    produce_hours: 12,
    effects: { prestige: 3 },
    strength: 80,
  }),
  piano: itemType(63, "piano", {
    name: "Grand piano",
    description: "The neighbors know",
    type: "furniture",
    category: furniture,
    produce_hours: 60,
    effects: { prestige: 15 },
    strength: 150,
  }),

  vitamins: itemType(40, "pills", {
    name: "Vitamins 100%",
    description: "Good for the heart. Works at once",
    type: "medicine",
    category: oddments,
    can_use: true,
    effects: { hp_bonus: 25 },
  }),
  parcel: itemType(41, "parcel", {
    name: "Parcel from home",
    description: "Something rustles in it",
    type: "parcel",
    category: oddments,
    can_use: true,
    special: 1,
  }),
  luckyBag: itemType(858, "backpack", {
    name: "Mystery Box",
    description: "Nobody knows what is in it",
    type: "parcel",
    category: oddments,
    can_use: true,
    special: 1,
  }),
  rustyKey: itemType(42, "key", {
    name: "Rusty key",
    description: "It must fit somewhere",
    type: "tool",
    category: oddments,
    can_use: true,
  }),
  advertisement: itemType(43, "poster", {
    name: "Advertisement",
    description: "Makes your name known in a city that you choose",
    type: "paper",
    category: papers,
    can_use: true,
  }),
  blueprint: itemType(44, "blueprint", {
    name: "Recipe for a steak",
    description: "A company can make the steak from it",
    type: "receipt",
    category: papers,
    produce_hours: 4,
  }),
  freshStart: itemType(45, "blueprint", {
    name: "Certificate of a fresh start",
    description: "Lets you choose your combat skills anew",
    type: "paper",
    category: papers,
    can_use: true,
  }),
  certificate: itemType(46, "blueprint", {
    name: "Company certificate",
    description: "Opens a small company of your own, free of charge",
    type: "paper",
    category: papers,
    can_use: true,
  }),
  permit: itemType(1177, "blueprint", {
    name: "Founder's permit",
    description: "Lets a corporation open a company wherever it likes",
    type: "paper",
    category: papers,
    can_use: true,
    produce_hours: 40,
  }),
} as const satisfies Record<string, ItemType>;

/**
 * Goes through the table in the order of declaration on each call and stops at the first match:
 * 858 gives the luckyBag, while 34, which no row has, gives undefined. Callers have to handle that
 * case. The result is the shared object itself, so it can be passed straight to useOf.
 */
export const itemTypeWith = (id: number): ItemType | undefined =>
  Object.values<ItemType>(itemTypes).find((type) => type.id === id);
