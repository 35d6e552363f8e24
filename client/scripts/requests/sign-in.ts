import type { RequestDescription } from "./contract";

export const signIn = {
  auth: {
    url: "/users/app_auth.json",
    method: "POST",
    data: {
      "data[User][username]": "login",
      "data[User][password]": "password",
      token: { setting: "clientToken" },
    },
  },
  auth_token: {
    url: "/users/app_auth.json",
    method: "POST",
    data: { auth_token: "auth_token", token: { setting: "clientToken" } },
  },
  quickStart: {
    url: "/users/quick_reg.json",
    method: "POST",
    data: { "data[device_uuid]": "device_uuid" },
  },
  quick_reg_unlock: {
    url: "/users/quick_reg_unlock.json",
    cache: false,
    after: { menu: "busy", header: "busy" },
  },
  reauth: {
    url: "/users/app_auth.json",
    method: "POST",
    data: {
      "data[User][username]": "login",
      "data[User][password]": "password",
      token: { setting: "clientToken" },
    },
  },
  logout: { url: "/users/logout.json", method: "POST" },
  setAttribution: {
    url: "/users/setAttribution.json",
    method: "POST",
    data: { "data[attribution]": "attribution" },
  },
  "user.registrationInfo": { url: "/users/register_info.json", cacheValidityInMs: 6_000_000 },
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
