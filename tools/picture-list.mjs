// @ts-check
// Every picture that the client ships, by its place. `node tools/pictures.mjs` draws them.

/** Colours of the signs: each part of the city has its own. */
const ground = {
  orange: "#c4641f",
  blue: "#2f74bd",
  teal: "#1f8a86",
  red: "#b8423a",
  green: "#2f8a52",
  violet: "#7a55b0",
  gold: "#b9810f",
  slate: "#52677f",
};

/**
 * Enamel signs: a symbol of the game-icons set (or of another one, named in front) on a colour. Those
 * that stand large in popups have a width of their own.
 * @type {Record<string, [symbol: string, colour: string, width?: number]>}
 */
export const signs = {
  "images/menu/menu-quests": ["scroll-quill", ground.orange],
  "images/menu/menu-help": ["life-buoy", ground.orange],

  "images/menu/menu-information": ["radio-tower", ground.blue],
  "images/menu/menu-feed": ["ringing-bell", ground.blue],
  "images/menu/menu-suggestions": ["light-bulb", ground.blue],
  "images/menu/menu-ratings": ["podium-winner", ground.blue],
  "images/menu/menu-vk": ["fa6-brands:vk", "#0a6fe0"],
  "images/menu/menu-fb": ["fa6-brands:facebook-f", "#1670dd"],

  "images/menu/menu-communication": ["shaking-hands", ground.teal],
  "images/menu/menu-news": ["newspaper", ground.teal],
  "images/menu/menu-friends": ["ph:users-three-fill", ground.teal],
  "images/menu/menu-messages": ["envelope", ground.teal],
  "images/menu/menu-referrals": ["present", ground.teal],
  "scripts/chat/icons/chat": ["ph:chat-teardrop-dots-fill", ground.teal],
  "scripts/chat/icons/users": ["ph:users-fill", ground.teal],
  "scripts/chat/icons/msg": ["ph:chats-fill", ground.teal],

  "images/menu/menu-military": ["crossed-swords", ground.red],
  "images/menu/menu-military-base": ["military-fort", ground.red],
  "images/menu/menu-hospital": ["hospital-cross", ground.red],
  "images/menu/menu-stadium": ["weight-lifting-up", ground.red],

  "images/menu/menu-economics": ["two-coins", ground.green],
  "images/menu/menu-job": ["gear-hammer", ground.green],
  "images/menu/menu-business": ["briefcase", ground.green],
  "images/menu/menu-trade-center": ["trade", ground.green],
  "images/menu/menu-laboratory": ["bubbling-flask", ground.green],

  "images/menu/menu-politics": ["public-speaker", ground.violet],
  "images/menu/menu-parties": ["flying-flag", ground.violet],
  "images/menu/menu-maria": ["congress", ground.violet],

  "images/menu/menu-shop-2": ["shopping-bag", ground.gold],

  "images/menu/menu-other": ["modern-city", ground.slate],
  "images/menu/menu-port": ["anchor", ground.slate],
  "images/menu/menu-airport": ["commercial-airplane", ground.slate],
  "images/menu/menu-flat": ["family-house", ground.slate],
  "images/menu/menu-settings-2": ["cog", ground.slate],

  // What a day asks for: training, work, a fight, a meal.
  "images/quests/icon-1": ["weight-lifting-up", ground.red],
  "images/quests/icon-2": ["gear-hammer", ground.green],
  "images/quests/icon-3": ["punch-blast", ground.orange],
  "images/quests/icon-4": ["knife-fork", ground.teal],

  "images/icons/action/energy": ["power-lightning", ground.blue],
  "images/icons/action/health": ["health-normal", ground.red],
  "images/icons/action/money": ["coins-pile", ground.green, 256],
  "images/icons/action/zgold": ["gold-stack", ground.gold],
  "images/icons/action/drink": ["soda-can", ground.teal],
  "images/icons/action/experience": ["ph:star-fill", ground.violet],
  "images/icons/icon-plus-2": ["ph:plus-bold", ground.slate],

  "images/icons/combat_skill_type_1": ["fist", ground.red],
  "images/icons/combat_skill_type_2": ["shield", ground.blue],
  "images/icons/combat_skill_type_3": ["dodge", ground.teal],
  "images/icons/combat_skill_type_4": ["bullseye", ground.orange],
  "images/icons/combat_skill_type_5": ["armor-vest", ground.slate],
  "images/icons/combat_skill_type_6": ["muscle-up", ground.violet],

  "images/business/icon-person-2": ["ph:user-gear-fill", ground.slate],
  "images/business/icon-person-clean": ["ph:hard-hat-fill", ground.slate],
  "images/military-base/rank-icon": ["medal", ground.gold],
  "images/military-base/pvp/gang-logo-3": ["bandit", ground.red],
  "images/img-card-ship": ["sailboat", ground.blue],

  "images/library/icons/icon-social-vk-logo": ["fa6-brands:vk", "#0a6fe0"],
  "images/library/icons/icon-social-fb-logo": ["fa6-brands:facebook-f", "#1670dd"],
  "images/library/icons/icon-social-google-logo": ["fa6-brands:google", "#c93b2e"],
  "images/library/icons/no-picture": ["ph:image-fill", "#22364d"],
  "images/library/icons/coming-soon": ["crane", ground.orange, 256],

  "images/events/user": ["ph:user-fill", ground.slate],
  "images/menu/avatar": ["laurels-trophy", ground.gold, 256],
  "images/avatars/0": ["ph:user-fill", ground.slate],
  "images/avatars/0_min": ["ph:user-fill", ground.slate],
};

const [bronze, silver, gold] = ["#d99a66", "#cfdae6", "#ffd84f"];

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

/** Portraits that players choose from, by their heads in the DiceBear style "Open Peeps". */
export const players = [
  ...["short4", "medium1", "flatTop", "bun", "pomp", "longCurly", "shaved2", "bangs"],
  ...["hatBeanie", "mediumStraight", "twists", "buns", "noHair2", "afro", "short1", "long"],
  ...["dreads1", "hijab", "mohawk", "grayBun", "turban", "medium3", "grayShort", "bangs2"],
];

/**
 * The people of the city who give quests, in the same style.
 * @type {Record<string, { head: string, face: string, colour: string } & Record<string, string>>}
 */
export const questGivers = {
  secretary: { head: "bun", face: "smile", accessories: "glasses2", colour: "ffcf77" },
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
