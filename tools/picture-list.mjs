// @ts-check
// Every picture that the client ships, by its place. `node tools/pictures.mjs` draws them.
/** @import { inks } from "./scenes/inks.mjs" */

/** Inks of what can be won, used and learnt: each sign is paper on one of them. */
const ink = /** @type {const} */ ({
  orange: "#a34a1c",
  blue: "#1f63bd",
  teal: "#1d7f86",
  red: "#b8291f",
  rose: "#c01f3f",
  green: "#20774a",
  violet: "#7a4fc0",
  gold: "#94640a",
  slate: "#52607a",
});

/**
 * Signs: a symbol of the game-icons set (or of another one, named in front), and either one of the inks
 * or the place of the city to which the sign leads and whose colours it wears. Those that stand large in
 * popups have a width of their own.
 * @type {Record<string, [symbol: string, place: keyof typeof inks | `#${string}`, width?: number]>}
 */
export const signs = {
  "images/menu/menu-quests": ["scroll-quill", "home"],
  "images/menu/menu-help": ["life-buoy", "home"],

  "images/menu/menu-information": ["radio-tower", "press"],
  "images/menu/menu-feed": ["ringing-bell", "press"],
  "images/menu/menu-suggestions": ["light-bulb", "press"],
  "images/menu/menu-ratings": ["podium-winner", "friends"],
  "images/menu/menu-vk": ["fa6-brands:vk", "#0a5fce"],
  "images/menu/menu-fb": ["fa6-brands:facebook-f", "#1464c8"],

  "images/menu/menu-communication": ["shaking-hands", "friends"],
  "images/menu/menu-news": ["newspaper", "press"],
  "images/menu/menu-friends": ["ph:users-three-fill", "friends"],
  "images/menu/menu-messages": ["envelope", "friends"],
  "images/menu/menu-referrals": ["present", "friends"],
  "scripts/chat/icons/chat": ["ph:chat-teardrop-dots-fill", "friends"],
  "scripts/chat/icons/users": ["ph:users-fill", "friends"],
  "scripts/chat/icons/msg": ["ph:chats-fill", "friends"],

  "images/house/flat": ["house-keys", "house", 192],
  "images/house/house": ["family-house", "house", 192],
  "images/house/villa": ["castle", "house", 192],
  "images/port/fishing": ["fishing", "port", 192],
  "images/port/fish": ["salmon", "port", 128],
  "images/port/yacht": ["sailboat", "port", 192],

  "images/menu/menu-military": ["crossed-swords", "military"],
  "images/menu/menu-military-base": ["military-fort", "military"],
  "images/menu/menu-hospital": ["hospital-cross", "hospital"],
  "images/menu/menu-stadium": ["weight-lifting-up", "stadium"],

  "images/menu/menu-economics": ["two-coins", "market"],
  "images/menu/menu-job": ["gear-hammer", "work"],
  "images/menu/menu-business": ["briefcase", "companies"],
  "images/menu/menu-trade-center": ["trade", "market"],
  "images/menu/menu-laboratory": ["bubbling-flask", "laboratory"],

  // What companies make or do.
  "images/business/bakery": ["croissant", "work"],
  "images/business/building": ["brick-wall", "work"],
  "images/business/clothing": ["sewing-needle", "work"],
  "images/business/fishery": ["fishing-boat", "work"],
  "images/business/haulage": ["truck", "work"],
  "images/business/clinic": ["medicines", "work"],
  "images/business/power": ["power-generator", "work"],
  "images/business/shipyard": ["anchor", "work"],
  "images/business/farm": ["wheat", "work"],
  "images/business/mine": ["mine-wagon", "work"],
  "images/business/office": ["briefcase", "work"],

  // What corporations hire for their companies.
  "images/business/accountant": ["vintage-robot", "companies"],
  "images/business/logistician": ["delivery-drone", "companies"],

  "images/menu/menu-politics": ["public-speaker", "city-hall"],
  "images/menu/menu-parties": ["flying-flag", "parties"],
  "images/menu/menu-maria": ["congress", "city-hall"],

  "images/menu/menu-shop-2": ["own:shop", "shop"],

  "images/menu/menu-other": ["modern-city", "port"],
  "images/menu/menu-port": ["anchor", "port"],
  "images/menu/menu-airport": ["commercial-airplane", "airport"],
  "images/menu/menu-flat": ["family-house", "house"],
  "images/menu/menu-settings-2": ["cog", "profile"],

  // What a day asks for: training, work, a fight, a meal.
  "images/quests/icon-1": ["weight-lifting-up", "stadium"],
  "images/quests/icon-2": ["gear-hammer", "work"],
  "images/quests/icon-3": ["punch-blast", "military"],
  "images/quests/icon-4": ["knife-fork", "profile"],

  "images/icons/action/energy": ["power-lightning", ink.blue],
  "images/icons/action/health": ["ph:heart-fill", ink.rose],
  "images/icons/action/experience": ["ph:star-fill", ink.violet],
  "images/icons/action/profession": ["gear-hammer", ink.orange],
  "images/icons/slots": ["knapsack", "profile"],
  "images/icons/action/strength": ["weight-lifting-up", ink.green],
  "images/icons/action/injury": ["arm-bandage", ink.red],
  "images/icons/action/aid": ["first-aid-kit", ink.rose],
  "images/icons/licence-zd": ["diploma", ink.green],
  "images/icons/licence-zg": ["diploma", ink.gold],

  "images/icons/combat_skill_type_1": ["fist", ink.red],
  "images/icons/combat_skill_type_2": ["shield", ink.blue],
  "images/icons/combat_skill_type_3": ["dodge", ink.teal],
  "images/icons/combat_skill_type_4": ["bullseye", ink.orange],
  "images/icons/combat_skill_type_5": ["armor-vest", ink.slate],
  "images/icons/combat_skill_type_6": ["muscle-up", ink.violet],

  "images/business/icon-person-2": ["ph:user-gear-fill", ink.slate],
  "images/business/icon-person-clean": ["ph:hard-hat-fill", ink.slate],
  "images/military-base/rank-icon": ["medal", ink.gold],
  "images/military-base/pvp/gang-logo-3": ["bandit", ink.red],
  "images/img-card-ship": ["sailboat", "port"],

  "images/library/icons/no-picture": ["ph:image-fill", ink.slate],
  "images/library/icons/coming-soon": ["crane", "companies", 256],

  "images/events/user": ["ph:user-fill", ink.slate],
  "images/menu/avatar": ["laurels-trophy", "shop", 256],
  "images/avatars/0": ["ph:user-fill", ink.slate],
  "images/avatars/0_min": ["ph:user-fill", ink.slate],
};

/**
 * Things that can be owned, each in one colour. Their pictures are the game server's: the local game has
 * them under "/img/items/".
 * @type {Record<string, [symbol: string, colour: string]>}
 */
export const things = {
  acid: ["fizzing-flask", "#4f8a3a"],
  aid: ["first-aid-kit", "#d3384a"],
  apple: ["shiny-apple", "#cc3a3a"],
  armchair: ["armchair", "#a85f2c"],
  axe: ["fire-axe", "#b0413e"],
  backpack: ["knapsack", "#a85f2c"],
  battery: ["battery-pack", "#3f6f8f"],
  bed: ["bed", "#6a5aa8"],
  baton: ["telescopic-baton", "#4e5a66"],
  blueprint: ["scroll-unfurled", "#3f6f8f"],
  bookshelf: ["bookshelf", "#8a5a34"],
  boots: ["walking-boot", "#a85f2c"],
  "boxing-gloves": ["boxing-glove", "#d3384a"],
  bracelet: ["heart-necklace", "#c2417d"],
  bread: ["sliced-bread", "#c06a22"],
  bullets: ["bullets", "#c28a12"],
  cake: ["cake-slice", "#c2417d"],
  coffee: ["coffee-cup", "#7a4a2c"],
  croissant: ["croissant", "#c9701e"],
  crossbow: ["crossbow", "#8a5a34"],
  crystal: ["crystal-cluster", "#7a4fc0"],
  cupcake: ["cupcake", "#c2417d"],
  "diamond-ring": ["diamond-ring", "#3f6f8f"],
  drink: ["soda-can", "#1d8f9a"],
  dress: ["large-dress", "#b0413e"],
  eggs: ["egg-clutch", "#c98a52"],
  emerald: ["emerald", "#20774a"],
  fish: ["salmon", "#3f7f9f"],
  earrings: ["earrings", "#3f7f9f"],
  flour: ["powder-bag", "#b08a4a"],
  gold: ["gold-bar", "#c28a12"],
  grenade: ["grenade", "#4f8a3a"],
  gunpowder: ["powder", "#4e5a66"],
  hat: ["top-hat", "#3a3f55"],
  helmet: ["full-motorcycle-helmet", "#5b7f3f"],
  honey: ["honeypot", "#c28a12"],
  hoodie: ["hoodie", "#4d7fa8"],
  iron: ["metal-bar", "#7c8a96"],
  katana: ["katana", "#5f7486"],
  key: ["skeleton-key", "#a85f2c"],
  knife: ["bowie-knife", "#5f7486"],
  mask: ["gas-mask", "#4a6b5a"],
  meat: ["steak", "#bf3f3a"],
  microchip: ["microchip", "#20774a"],
  oak: ["planks", "#8a5a34"],
  parcel: ["present", "#c2417d"],
  piano: ["grand-piano", "#3a3f55"],
  pills: ["pill", "#d3384a"],
  pine: ["log", "#b08a4a"],
  pistol: ["pistol-gun", "#4e5a66"],
  poster: ["megaphone", "#c06a22"],
  revolver: ["revolver", "#4e5a66"],
  rifle: ["ak47", "#4e5a66"],
  ring: ["ring", "#c28a12"],
  "rocking-chair": ["rocking-chair", "#8a5a34"],
  silk: ["rolled-cloth", "#c2417d"],
  shirt: ["polo-shirt", "#3f7f9f"],
  sofa: ["sofa", "#b0413e"],
  spices: ["hot-spices", "#d3384a"],
  steel: ["metal-plate", "#5f7486"],
  teapot: ["teapot", "#1d8f9a"],
  trousers: ["trousers", "#6a5aa8"],
  vest: ["kevlar-vest", "#4d7fa8"],
  "viking-helmet": ["viking-helmet", "#c28a12"],
  watch: ["pocket-watch", "#c28a12"],
  "winter-hat": ["winter-hat", "#b0413e"],
  wire: ["wire-coil", "#c06a22"],
  wool: ["wool", "#b08a4a"],
};

/**
 * What the market has, by the keys of its categories: a thing of each, as it lies in a backpack.
 * @type {Record<string, [symbol: string, colour: string]>}
 */
export const goods = {
  currencies: ["two-coins", "#c28a12"],
  shares: ["ph:chart-line-up-bold", "#20774a"],
  food: ["sliced-bread", "#c06a22"],
  drinks: ["coffee-cup", "#7a4a2c"],
  armorHead: ["full-motorcycle-helmet", "#5b7f3f"],
  armorBody: ["kevlar-vest", "#4d7fa8"],
  armorLegs: ["trousers", "#6a5aa8"],
  armorBoots: ["walking-boot", "#a85f2c"],
  closeRangeWeapon: ["bowie-knife", "#5f7486"],
  weapon: ["pistol-gun", "#4e5a66"],
  ammunition: ["bullets", "#c28a12"],
  firstAid: ["first-aid-kit", "#d3384a"],
  clothes: ["top-hat", "#3a3f55"],
  jewelry: ["diamond-ring", "#c2417d"],
  furniture: ["armchair", "#b0413e"],
  materials: ["planks", "#8a5a34"],
  other: ["cardboard-box", "#b08a4a"],
};

/**
 * What cities research; the local game has their pictures under "/img/evolutions/".
 * @type {typeof things}
 */
export const technologies = {
  abacus: ["abacus", "#a85f2c"],
  atom: ["atom", "#20774a"],
  crane: ["cargo-crane", "#c28a12"],
  library: ["book-pile", "#b0413e"],
  light: ["light-bulb", "#c28a12"],
  microscope: ["microscope", "#3f6f8f"],
  mill: ["water-mill", "#3f7f9f"],
  railway: ["steam-locomotive", "#4e5a66"],
  robot: ["factory-arm", "#c06a22"],
  satellite: ["satellite", "#4d7fa8"],
  steam: ["gears", "#5f7486"],
  telescope: ["telescope", "#7a4fc0"],
};

/**
 * The gangs of the city; the local game has their pictures under "/img/bands/".
 * @type {Record<string, [symbol: string, colour: string]>}
 */
export const gangs = {
  cats: ["cat", ink.orange],
  rats: ["rat", ink.teal],
  night: ["barn-owl", ink.violet],
  granite: ["metal-hand", ink.slate],
};

const [bronze, silver, gold] = ["#d99a66", "#cfdae6", "#ffd84f"];

/**
 * What the city honours its people for; the local game has them under "/img/medals/".
 * @type {Record<string, [symbol: string, colour: string]>}
 */
export const medals = {
  award: ["podium-winner", gold],
  chat: ["megaphone", bronze],
  energy: ["power-lightning", gold],
  fight: ["crossed-swords", silver],
  meal: ["knife-fork", bronze],
  training: ["weight-lifting-up", silver],
  wages: ["two-coins", bronze],
  work: ["gear-hammer", gold],
};

/**
 * The pennants of cities that hold a record, by what it is for; the local game has them under "/img/titles/".
 * @type {typeof medals}
 */
export const titles = {
  champion: ["crossed-swords", ink.red],
  companies: ["gear-hammer", ink.blue],
  prestige: ["polar-star", ink.violet],
  savings: ["two-coins", ink.green],
};

/**
 * The cups of cities, under "/img/cups/".
 * @type {typeof medals}
 */
export const cups = {
  companies: ["gear-hammer", gold],
  damage: ["crossed-swords", silver],
  levels: ["graduate-cap", gold],
  savings: ["two-coins", bronze],
};

/**
 * The logos of the first corporations; the local game has them under "/attachments/corporations/".
 * @type {Record<string, [symbol: string, place: keyof typeof inks]>}
 */
export const logos = {
  first: ["modern-city", "companies"],
  granite: ["mountains", "military"],
  harbour: ["lighthouse", "port"],
  hearth: ["fireplace", "home"],
  lights: ["polar-star", "airport"],
};

/**
 * The emblems of the cities by their ids; the local game has them under "/img/cities/".
 * @type {Record<string, [symbol: string, place: keyof typeof inks]>}
 */
export const emblems = {
  1: ["castle", "home"],
  2: ["lighthouse", "port"],
  3: ["mountains", "city-hall"],
};

/**
 * The logos of the first parties, under "/attachments/partylogo/".
 * @type {typeof logos}
 */
export const partyLogos = {
  harbour: ["harbor-dock", "port"],
  plates: ["hot-meal", "home"],
  sea: ["shooner-sailboat", "market"],
  stones: ["stone-stack", "companies"],
  workshop: ["gear-hammer", "work"],
};

/**
 * Insignia without a ground, from the lowest rank up.
 * @type {[symbol: string, colour: string][]}
 */
export const ranks = [
  ["rank-1", bronze],
  ["rank-2", bronze],
  ["rank-3", bronze],
  ["rank-1", silver],
  ["rank-2", silver],
  ["rank-3", silver],
  ["rank-1", gold],
  ["rank-2", gold],
  ["rank-3", gold],
  ["allied-star", gold],
];

/** The portraits that look over the edge of the sign-in's first card. */
export const newcomers = [4, 12, 2, 19, 9];

/** Portraits that players choose from, by their heads in the DiceBear style "Open Peeps". */
export const players = [
  ...["short4", "medium1", "flatTop", "bun", "pomp", "longCurly", "shaved2", "bangs"],
  ...["hatBeanie", "mediumStraight", "twists", "buns", "noHair2", "afro", "short1", "long"],
  ...["dreads1", "hijab", "mohawk", "grayBun", "turban", "medium3", "grayShort", "bangs2"],
];

/** She gives the first quest, and guides newcomers there. */
export const secretary = {
  head: "bun",
  face: "smile",
  accessories: "glasses2",
  colour: "ffcf77",
};

/**
 * The people of the city who give quests, in the same style.
 * @type {Record<string, { head: string, face: string, colour: string } & Record<string, string>>}
 */
export const questGivers = {
  secretary,
  mayor: { head: "grayMedium", face: "calm", facialHair: "moustache4", colour: "8fa7df" },
  foreman: { head: "hatHip", face: "driven", facialHair: "full2", colour: "e78276" },
  doctor: { head: "grayBun", face: "smile", accessories: "glasses", colour: "9ddadb" },
  trainer: { head: "flatTop", face: "cheeky", colour: "78e185" },
  journalist: { head: "mediumBangs2", face: "awe", accessories: "glasses3", colour: "e279c7" },
  banker: { head: "pomp", face: "cheeky", facialHair: "moustache6", colour: "fdea6b" },
  officer: { head: "noHair2", face: "serious", facialHair: "full4", colour: "9ddadb" },
  sailor: { head: "hatBeanie", face: "old", facialHair: "full", colour: "8fa7df" },
  professor: { head: "grayShort", face: "explaining", accessories: "glasses4", colour: "ffcf77" },
};
