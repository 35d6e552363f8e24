import { json, type RequestDescription } from "./contract";

/** The player who has signed in, and what waits for them. */
export interface SignedIn {
  readonly userId: number;
  readonly registration_source?: string;
  readonly level: number;
  readonly cityName: string;
  readonly locale: string;
  readonly trigger_tutorial?: boolean;
  readonly in_tutorial?: boolean;
  readonly ios_tutor?: boolean;
  readonly android_tutor?: boolean;
  readonly mobile_tutor?: boolean;
  readonly browser_tutor?: boolean;
  readonly registration_bonus?: boolean;
  /** The guest account must be linked to a network before the game goes on. */
  readonly quick_reg_lock?: boolean;
}

/** The credentials that the server has made up for a guest. */
export interface GuestAccount {
  readonly user_login: string;
  readonly user_pass: string;
}

/** Where a new player may live. */
export interface HomeCity {
  readonly id: number;
  readonly title: string;
  /** The text key of the language that most people speak there. */
  readonly localization: string;
}

export interface Portrait {
  readonly id: number;
  /** The path among the client's pictures. */
  readonly img: string;
  /** Names the portrait to the server. */
  readonly avatar_data: string;
  readonly sex: string;
}

/** What a new player chooses from; the portraits go by their ids. */
export interface RegistrationInfo {
  readonly cities: readonly HomeCity[];
  readonly avatars: Readonly<Record<string, Portrait>>;
}

const byPassword = {
  url: "/users/app_auth.json",
  method: "POST",
  isRepeatable: true,
  data: {
    "data[User][username]": "login",
    "data[User][password]": "password",
    token: { setting: "clientToken" },
  },
  reply: json<SignedIn>,
} as const;

export const signIn = {
  auth: byPassword,
  auth_token: {
    url: "/users/app_auth.json",
    method: "POST",
    isRepeatable: true,
    data: { auth_token: "auth_token", token: { setting: "clientToken" } },
    reply: json<SignedIn>,
  },
  quickStart: {
    url: "/users/quick_reg.json",
    method: "POST",
    data: { "data[device_uuid]": "device_uuid" },
    reply: json<GuestAccount>,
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
    reply: json<{ readonly users?: { readonly session: string } }>,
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
    reply: json<RegistrationInfo>,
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
