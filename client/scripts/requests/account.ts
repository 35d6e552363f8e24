import type { RequestDescription } from "./contract";

export const account = {
  "user.notificationSettings": { url: "/users/notification_settings.json", cache: false },
  "user.setNotificationSettings": {
    url: "/users/notification_settings.json",
    method: "POST",
    data: { "data[settings]": "settings" },
  },
  "user.email": { url: "/users/get_email.json", cache: false },
  "user.changeEmail": {
    url: "/users/change_email.json",
    method: "POST",
    data: { "data[User][email]": "email" },
  },
  "user.changePassword": {
    url: "/users/change_password.json",
    method: "POST",
    data: {
      "data[User][passwd]": "passwd",
      "data[User][passwd_confirm]": "passwd_confirm",
      "data[User][old_password]": "old_password",
    },
  },
  "user.usernameChangeInfo": { url: "/users/get_username_change_info.json", cache: false },
  "user.changeUsername": {
    url: "/users/change_nickname.json",
    method: "POST",
    data: { "data[User][username]": "username" },
    invalidate: ["user.info"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "user.changeAvatarPrice": { url: "/users/get_avatar_change_price.json", cache: false },
  "user.changeAvatar": {
    url: "/users/change_avatar.json",
    method: "POST",
    data: { "data[User][avatar]": "avatar", "data[User][sex]": "sex" },
    invalidate: ["user.info"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "user.languages": { url: "/users/get_localeList.json" },
  "user.setLanguage": {
    url: "/users/change_user_localization.json",
    method: "POST",
    data: { "data[User][localization]": "localization" },
    invalidate: ["user.info", "user.info.short"],
  },
  "user.get_referrals": { url: "/users/get_referrals.json", cacheValidityInMs: 300_000 },
  "user.get_referrals_share_data": { url: "/users/get_referrals_share_data.json" },
} as const satisfies Record<string, RequestDescription>;
