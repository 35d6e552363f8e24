import type { RequestDescription } from "./contract";
import {
  byKey,
  flag,
  list,
  maybe,
  number,
  optional,
  type Read,
  record,
  text,
  type Value,
} from "./read";

/** On when the server does not mention it. */
const unlessOff: Read<boolean | undefined> = (sent) => sent === undefined || flag(sent);

/** What a newcomer is led through. */
export const firstSteps = {
  trigger_tutorial: optional(flag),
  in_tutorial: optional(flag),
  ios_tutor: optional(flag),
  android_tutor: unlessOff,
  mobile_tutor: unlessOff,
  browser_tutor: unlessOff,
  registration_bonus: optional(flag),
};

/** The player who has signed in, and what waits for them. */
export const signedIn = record({
  userId: number,
  registration_source: optional(text),
  level: number,
  cityName: text,
  locale: text,
  ...firstSteps,
  /** The guest account must be linked to a network before the game goes on. */
  quick_reg_lock: optional(flag),
});

/** The credentials that the server has made up for a guest. */
const guestAccount = record({ user_login: text, user_pass: text });

/** Where a new player may live. */
const homeCity = record({
  id: number,
  title: text,
  /** The text key of the language that most people speak there. */
  localization: text,
});
export type HomeCity = Value<typeof homeCity>;

const portrait = record({
  id: number,
  /** The path among the client's pictures. */
  img: text,
  /** Names the portrait to the server. */
  avatar_data: text,
  sex: text,
});
export type Portrait = Value<typeof portrait>;

/** What a new player chooses from; the portraits go by their ids. */
const registrationInfo = record({ cities: list(homeCity), avatars: byKey(portrait) });

const byPassword = {
  url: "/users/app_auth.json",
  method: "POST",
  isRepeatable: true,
  data: {
    "data[User][username]": "login",
    "data[User][password]": "password",
    token: { setting: "clientToken" },
  },
  reply: signedIn,
} as const;

export const signIn = {
  auth: byPassword,
  auth_token: {
    url: "/users/app_auth.json",
    method: "POST",
    isRepeatable: true,
    data: { auth_token: "auth_token", token: { setting: "clientToken" } },
    reply: signedIn,
  },
  quickStart: {
    url: "/users/quick_reg.json",
    method: "POST",
    data: { "data[device_uuid]": "device_uuid" },
    reply: guestAccount,
  },
  quick_reg_unlock: {
    url: "/users/quick_reg_unlock.json",
    cache: false,
    after: { menu: "busy", header: "busy" },
  },
  /** Signs in again without a word: nothing that a sign-in brings about happens anew. */
  reauth: byPassword,
  /** Opens the chat to a player without a password. */
  "chat.session": {
    url: "/users/get_session.json",
    cache: false,
    reply: record({ users: maybe(record({ session: text })) }),
  },
  logout: { url: "/users/logout.json", method: "POST", isRepeatable: true },
  setAttribution: {
    url: "/users/setAttribution.json",
    method: "POST",
    data: { "data[attribution]": "attribution" },
  },
  "user.registrationInfo": {
    url: "/users/register_info.json",
    cacheValidityInMs: 6_000_000,
    reply: registrationInfo,
  },
  "user.registration": {
    url: "/users/register.json",
    method: "POST",
    data: {
      "data[hash]": "hash",
      "data[User][username]": "username",
      "data[User][email]": "email",
      "data[User][passwd]": "passwd",
      "data[User][passwd_confirm]": "passwd_confirm",
      "data[User][avatar]": "avatar",
      "data[User][sex]": "sex",
      "data[User][city_id]": "city_id",
      "data[User][ref_id]": "ref_id",
      "data[User][agreement]": { constant: "1" },
    },
  },
  "user.passwordRecovery": {
    url: "/users/forgot_password.json",
    method: "POST",
    data: { "data[User][email]": "email" },
  },
} as const satisfies Record<string, RequestDescription>;
