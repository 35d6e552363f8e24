/*
 * Describes the requests about a player's own account as plain data: the address, the form fields,
 * the cached replies to drop and the reader of the answer. Reading and changing the notification
 * settings share one address and differ in the method, so they are two entries. The prices of a
 * new name or avatar are requests of their own, which the matching change lists under invalidate.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * The import is dynamic, so loading this table does not wait for the readers of its replies.
 */
const replies = lazy(() => import("./replies/account"));
const invited = lazy(() => import("./replies/referrals"));

/**
 * In data, the left side is the field as the server gets it and the right side the name of the
 * caller's option, so the two can be renamed apart. The names under invalidate reach beyond this
 * table: user.info is not described here. "as const" keeps names and addresses as literal types,
 * while "satisfies" still checks each entry.
 */
export const account = {
  "user.notificationSettings": {
    url: "/users/notification_settings.json",
    cache: false,
    reply: replies("notificationSettings"),
  },
  "user.setNotificationSettings": {
    url: "/users/notification_settings.json",
    method: "POST",
    data: { "data[settings]": "settings" },
  },
  "user.email": { url: "/users/get_email.json", cache: false, reply: replies("email") },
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
  "user.usernameChangeInfo": {
    url: "/users/get_username_change_info.json",
    cache: false,
    reply: replies("usernamePrice"),
  },
  "user.changeUsername": {
    url: "/users/change_nickname.json",
    method: "POST",
    data: { "data[User][username]": "username" },
    invalidate: ["user.info", "user.usernameChangeInfo"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "user.changeAvatarPrice": {
    url: "/users/get_avatar_change_price.json",
    cache: false,
    reply: replies("avatarPrice"),
  },
  "user.changeAvatar": {
    url: "/users/change_avatar.json",
    method: "POST",
    data: { "data[User][avatar]": "avatar", "data[User][sex]": "sex" },
    invalidate: ["user.info", "user.changeAvatarPrice"],
    after: { menu: "quiet", header: "quiet" },
    showLoader: false,
  },
  "user.languages": { url: "/users/get_localeList.json", reply: replies("languages") },
  "user.setLanguage": {
    url: "/users/change_user_localization.json",
    method: "POST",
    data: { "data[User][localization]": "localization" },
    // What the server tells in words is in the other language now.
    invalidate: "everything",
    after: { menu: "quiet", header: "quiet" },
  },
  "user.get_referrals": {
    url: "/users/get_referrals.json",
    cacheValidityInMs: 300_000,
    reply: invited("referrals"),
  },
  "user.get_referrals_share_data": {
    url: "/users/get_referrals_share_data.json",
    reply: invited("shareData"),
  },
} as const satisfies Record<string, RequestDescription>;
