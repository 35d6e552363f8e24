/*
 * Describes how players sign in, register and link accounts through social networks. Each entry is
 * data only: `readerOf` takes its `reply` and gives what turns the server's answer into a typed
 * one. Linking an account makes the list of linked accounts stale.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * The linked accounts are read by the account module and the other replies by the social one, so
 * each part loads separately.
 */
const accounts = lazy(() => import("./replies/account"));
const replies = lazy(() => import("./replies/social"));

/**
 * `social.getLoginUrls` names no reader, so its fields pass through `readReply` as they were sent.
 * `social.auth` may be repeated although it is a POST; registering and linking carry no such mark.
 */
export const social = {
  "social.getLoginUrls": { url: "/social/api/getLoginUrl.json", cache: false },
  "social.getLinkedAccounts": {
    url: "/social/api/getLinkedAccounts.json",
    cache: false,
    reply: accounts("linkedAccounts"),
  },
  "social.register": {
    url: "/social/api/register.json",
    method: "POST",
    data: {
      "data[hash]": "hash",
      "data[User]": "user",
      "data[token]": "token",
      "data[socialUser]": "socialUser",
      "data[provider]": "provider",
    },
    reply: replies("registered"),
  },
  "social.auth": {
    url: "/social/api/auth.json",
    method: "POST",
    isRepeatable: true,
    data: { "data[token]": "token", "data[user_id]": "userId", "data[provider]": "provider" },
    reply: replies("exchanged"),
  },
  "social.linkAccount": {
    url: "/social/api/linkAccount.json",
    method: "POST",
    data: {
      "data[token]": "token",
      "data[socialUser]": "socialUser",
      "data[provider]": "provider",
    },
    invalidate: ["social.getLinkedAccounts"],
    showLoader: false,
    reply: replies("linked"),
  },
} as const satisfies Record<string, RequestDescription>;
