import { json, type Numeric, type Paged, type RequestDescription } from "./contract";
import type { QuestGivers } from "./quests";

export interface User {
  readonly username: string;
  readonly avatar: string;
  readonly health: Numeric;
  readonly max_health: Numeric;
  readonly energy: Numeric;
  readonly max_energy: Numeric;
  readonly zd_balance: Numeric;
  readonly zg_balance: Numeric;
  /** Points that wait to be put into a combat skill. */
  readonly fight_points: number;
  /** By how many seconds what the player has eaten shortens the recovery of energy. */
  readonly delta_recovery_energy: number;
  readonly city_name: string;
  /** "NO_PARTY" for none. */
  readonly party_name: string;
  readonly prestige: Numeric;
  /** "CITIZEN" for an ordinary one; others have a title. */
  readonly social_status: string;
  readonly social_status_title: string;
}

export interface UserLevel {
  readonly level: number;
  readonly xp: number;
  readonly nextLevelExperience: number;
}

/** How many injuries the player has, by weight; `height` counts the severe ones. */
export type Injuries = Readonly<Partial<Record<"light" | "medium" | "height", number>>>;

export interface FoodEffect {
  /** The kind of food, as shown. */
  readonly classField: string;
  readonly item: readonly { readonly className: string; readonly name: string }[];
  /** In seconds since 1970. */
  readonly end: number;
  /** Seconds taken off the recovery of energy. */
  readonly bonus: number;
}

/** The signed-in player at a glance: status header and side menu. */
export interface ShortInfo {
  readonly user: {
    readonly User: User;
    readonly UserLevel: UserLevel;
    readonly MilitaryRank: { readonly image: string };
  };
  readonly injured: Injuries;
  /** By how many percent the injuries weaken the player. */
  readonly traumasEffect: number;
  readonly eatEffects: readonly FoodEffect[];
  readonly currentLevel: number;
  readonly userLevel: number;
}

export interface FinishedQuest {
  readonly id: number;
  readonly name: string;
  readonly npc_id: number;
}

/** The counters of the side menu. */
export interface NotificationBadges {
  readonly completedQuests: {
    readonly completed: number;
    readonly list: readonly FinishedQuest[];
    readonly npcs: QuestGivers;
  };
  readonly feedCount?: number;
  readonly postsCount?: number;
  readonly messagesCount?: number;
  readonly friendshipRequestsCount?: number;
  readonly latestPost?: {
    readonly Newspaper: { readonly name: string };
    readonly NewspaperPost: { readonly title?: string };
  };
}

/** An announcement in the side menu that leads to a screen. */
export interface Plank {
  readonly screen: string;
  readonly style: string;
  readonly title: string;
}

export interface Profession {
  readonly type_id: number;
  readonly level: number;
  readonly experience: number;
  readonly nextLevelExp: number;
}

export interface ProfessionInfo {
  readonly user: {
    readonly User: Pick<User, "energy">;
    readonly UserProfession: readonly Profession[];
  };
}

/** A player as searches list them. */
export interface FoundPlayer {
  readonly User: {
    readonly id: number;
    readonly username: string;
    readonly avatar: string;
    readonly online: boolean;
  };
  readonly City: { readonly name: string };
}

export const player = {
  "user.payments_count": {
    url: "/users/payments_count.json",
    cache: false,
    reply: json<{ readonly payments_count: number }>,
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
  "user.info": { url: "/users/infos[/{userId!}].json", cache: false },
  "user.getMedals": { url: "/users/getUserMedals/{userId}.json", cache: false },
  "user.info.short": {
    url: "/users/short_infos.json",
    cacheValidityInMs: 5000,
    reply: json<ShortInfo>,
  },
  "user.notification_badges": {
    url: "/users/notification_badges.json",
    cache: false,
    reply: json<NotificationBadges>,
  },
  "user.menu.planks": {
    url: "/users/menu_planks.json",
    reply: json<{ readonly planks: readonly Plank[] }>,
  },
  "user.profile": {
    url: "/profile/profile_info.json?userId={userId}&token=base+wear+profession+skill+wealth&locale={locale}",
    required: ["userId", "locale"],
  },
  "user.profile.equippedItems": { url: "/user_items/equipped/{userId}.json", required: ["userId"] },
  "user.info.profession": { url: "/users/profession.json", reply: json<ProfessionInfo> },
  "user.info.sport": { url: "/users/sport.json", cache: false },
  "user.status": { url: "/users/get_user_social_status.json" },
  "user.blocks": { url: "/users/blocks.json" },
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
    reply: json<Paged & { readonly users?: readonly FoundPlayer[] }>,
  },
  "user.take_tutorial": { url: "/users/take_tutorial.json", cache: false },
} as const satisfies Record<string, RequestDescription>;
