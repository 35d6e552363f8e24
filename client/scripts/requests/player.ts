import type { RequestDescription } from "./contract";

export const player = {
  "user.payments_count": { url: "/users/payments_count.json", cache: false },
  "user.startPushNotifications": {
    url: "/users/start_push_notifications.json",
    method: "POST",
    data: {
      "data[User][device_platform]": "device_platform",
      "data[User][device_token]": "device_token",
    },
  },
  "user.saveUtcOffset": {
    url: "/users/save_utcOffset.json",
    method: "POST",
    data: { "data[User][utc_offset]": "utcOffset" },
  },
  "user.info": { url: "/users/infos[/{userId!}].json", cache: false },
  "user.getMedals": { url: "/users/getUserMedals/{userId}.json", cache: false },
  "user.info.short": { url: "/users/short_infos.json", cacheValidityInMs: 5000 },
  "user.notification_badges": { url: "/users/notification_badges.json", cache: false },
  "user.menu.planks": { url: "/users/menu_planks.json" },
  "user.profile": {
    url: "/profile/profile_info.json?userId={userId}&token=base+wear+profession+skill+wealth&locale={locale}",
    required: ["userId", "locale"],
  },
  "user.profile.equippedItems": { url: "/user_items/equipped/{userId}.json", required: ["userId"] },
  "user.info.profession": { url: "/users/profession.json" },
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
  },
  "user.take_tutorial": { url: "/users/take_tutorial.json", cache: false },
} as const satisfies Record<string, RequestDescription>;
