import { paged, type RequestDescription } from "./contract";
import { questGivers } from "./quests";
import { byKey, flag, lazy, list, maybe, number, optional, record, text, type Value } from "./read";

const user = record({
  username: text,
  avatar: text,
  health: number,
  max_health: number,
  energy: number,
  max_energy: number,
  zd_balance: number,
  zg_balance: number,
  /** Points that wait to be put into a combat skill. */
  fight_points: number,
  /** By how many seconds what the player has eaten shortens the recovery of energy. */
  delta_recovery_energy: number,
  city_id: number,
  city_name: text,
  /** "NO_PARTY" for none. */
  party_name: text,
  prestige: number,
  /** "CITIZEN" for an ordinary one; others have a title. */
  social_status: text,
  social_status_title: text,
  /** The code of the player's language. */
  localization: text,
});
export type User = Value<typeof user>;

/** How many injuries the player has, by weight; `height` counts the severe ones. */
const injuries = record({
  light: optional(number),
  medium: optional(number),
  height: optional(number),
});
export type Injuries = Value<typeof injuries>;

const foodEffect = record({
  /** The kind of food, as shown. */
  classField: text,
  item: list(record({ className: text, name: text, category_id: number })),
  /** In seconds since 1970. */
  end: number,
  /** Seconds taken off the recovery of energy. */
  bonus: number,
});
export type FoodEffect = Value<typeof foodEffect>;

/** The signed-in player at a glance: status header and side menu. */
const shortInfo = record({
  user: record({
    User: user,
    UserLevel: record({ level: number, xp: number, nextLevelExperience: number }),
    MilitaryRank: record({ image: text }),
  }),
  injured: injuries,
  /** By how many percent the injuries weaken the player. */
  traumasEffect: number,
  eatEffects: list(foodEffect),
  /** The names of all cities by their ids. */
  cities: byKey(text),
  currentLevel: number,
  userLevel: number,
});
export type ShortInfo = Value<typeof shortInfo>;

/** The counters of the side menu. */
const notificationBadges = record({
  completedQuests: record({
    completed: number,
    list: list(record({ id: number, name: text, npc_id: number })),
    npcs: questGivers,
  }),
  feedCount: optional(number),
  postsCount: optional(number),
  messagesCount: optional(number),
  friendshipRequestsCount: optional(number),
  latestPost: maybe(
    record({
      Newspaper: record({ name: text }),
      NewspaperPost: record({ title: optional(text) }),
    }),
  ),
});
export type NotificationBadges = Value<typeof notificationBadges>;

/** An announcement in the side menu that leads to a screen. */
const plank = record({ screen: text, style: text, title: text });
export type Plank = Value<typeof plank>;

const profession = record({
  type_id: number,
  level: number,
  experience: number,
  nextLevelExp: number,
});

const professionInfo = record({
  user: record({ User: record({ energy: number }), UserProfession: list(profession) }),
});
export type ProfessionInfo = Value<typeof professionInfo>;

/** A player as searches list them. */
const foundPlayer = record({
  User: record({ id: number, username: text, avatar: text, has_profile: flag, online: flag }),
  City: record({ name: text }),
});
export type FoundPlayer = Value<typeof foundPlayer>;

/** What the administration has closed to the player, with the end in seconds since 1970. */
const blocks = record({
  UserBlocks: record({ newspapers: maybe(record({ end_timestamp: number })) }),
});

/** What the player may do in the city hall: "MAYOR", "DEPUTY", or nothing for any other word. */
const cityRole = record({ userStatus: text });
export type CityRole = Value<typeof cityRole>;

const profile = lazy(() => import("./replies/profile"));
const publicProfile = lazy(() => import("./replies/public-profile"));
const stadium = lazy(() => import("./replies/stadium"));

export const player = {
  "user.payments_count": {
    url: "/users/payments_count.json",
    cache: false,
    reply: record({ payments_count: number }),
  },
  "user.startPushNotifications": {
    url: "/users/start_push_notifications.json",
    method: "POST",
    isRepeatable: true,
    data: {
      "data[User][device_platform]": "device_platform",
      "data[User][device_token]": "device_token",
    },
  },
  "user.saveUtcOffset": {
    url: "/users/save_utcOffset.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[User][utc_offset]": "utcOffset" },
  },
  "user.info": { url: "/users/infos[/{userId!}].json", cache: false, reply: profile("info") },
  "user.getMedals": {
    url: "/users/getUserMedals/{userId}.json",
    cache: false,
    reply: profile("medals"),
  },
  "user.info.short": {
    url: "/users/short_infos.json",
    cacheValidityInMs: 5000,
    reply: shortInfo,
  },
  "user.notification_badges": {
    url: "/users/notification_badges.json",
    cache: false,
    reply: notificationBadges,
  },
  "user.menu.planks": {
    url: "/users/menu_planks.json",
    reply: record({ planks: list(plank) }),
  },
  "user.profile": {
    url: "/profile/profile_info.json?userId={userId}&token=base+wear+profession+skill+wealth&locale={locale}",
    required: ["userId", "locale"],
    reply: publicProfile("publicProfile"),
  },
  "user.profile.equippedItems": { url: "/user_items/equipped/{userId}.json", required: ["userId"] },
  "user.info.profession": { url: "/users/profession.json", reply: professionInfo },
  "user.info.sport": { url: "/users/sport.json", cache: false, reply: stadium("sport") },
  "user.status": { url: "/users/get_user_social_status.json", reply: cityRole },
  "user.blocks": { url: "/users/blocks.json", reply: blocks },
  "user.updateEnergyTrigger": {
    url: "/users/updateEnergyTrigger.json",
    method: "POST",
    after: { menu: "busy", header: "busy" },
  },
  "user.checkEvents": { url: "/users/check.json", cache: false },
  "user.node.longpoll": {
    url: "/longpoll?lastTime=0",
    cache: false,
    noRequestGrouping: true,
    googleAnalyticsIgnore: true,
  },
  "user.search": {
    url: [
      "/users/search.json?page={page=1}&name={name=-}&online=1",
      "/users/search.json?page={page=1}&name={name=-}",
    ],
    choose: { onlineOnly: true },
    required: ["page"],
    reply: record({ ...paged, users: list(foundPlayer) }),
  },
  "user.take_tutorial": { url: "/users/take_tutorial.json", cache: false },
} as const satisfies Record<string, RequestDescription>;
