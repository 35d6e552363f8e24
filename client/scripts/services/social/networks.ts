/*
 * Describes three networks as data for one common provider: where to sign in, what to ask, and how
 * to turn each reply into the game's own shapes. The provider sends a question's fields with the
 * token, deals with errors, and passes the parsed reply to read. There a reply of no use becomes
 * undefined, which the provider reports as a failure, while an empty list is a good answer.
 * Permission names that come back are matched against scopeNames, the same table that builds the
 * request.
 */
import { list, number, optional, partsOf, record, text } from "../../requests/read";
import type { Network, SocialUser } from "./network";

/**
 * The common ground between the networks' replies and SocialUser. A full name is given where the
 * network has one of its own.
 */
interface Person {
  readonly id: string;
  readonly email?: string | undefined;
  readonly first?: string | undefined;
  readonly last?: string | undefined;
  readonly full?: string;
  readonly isFemale: boolean;
}

/**
 * An empty email becomes null, but an empty name stays "", since ?? replaces just null and
 * undefined. Without a full name the parts are joined and trimmed: "Ann" and "" give "Ann ", then
 * "Ann". Whoever is not marked female counts as male.
 */
const userOf = ({ id, email, first, last, full, isFemale }: Person): SocialUser => ({
  user_id: id,
  email: email || null,
  first_name: first ?? null,
  last_name: last ?? null,
  full_name: (full ?? `${first ?? ""} ${last ?? ""}`).trim(),
  birth_date: null,
  sex: isFemale ? "female" : "male",
});

/**
 * Asked before the readers below, so that a reply without parts counts as no answer instead of
 * being read as a record.
 */
const isEmpty = (reply: unknown) => Object.keys(partsOf(reply)).length === 0;

/**
 * Text that is missing reads as "", and a numeric id such as 5 as "5".
 */
const facebookUser = record({
  id: text,
  email: text,
  first_name: text,
  last_name: text,
  gender: text,
});
const facebookPermissions = record({ data: list(record({ permission: text, status: text })) });
const facebookFriends = record({
  summary: record({ total_count: number }),
  data: list(record({ id: text })),
});

/**
 * One network name may serve several scopes: granting public_profile allows five of them at once.
 * With no delimiter given, the provider joins names with commas.
 */
const fb: Network = {
  storageKey: "social_data_fb",
  signPath: "/dialog/oauth",
  apiPath: "/v2.4/",
  scopeNames: {
    SCOPE_ID: "public_profile",
    SCOPE_NAME: "public_profile",
    SCOPE_EMAIL: "email",
    SCOPE_GENDER: "public_profile",
    SCOPE_FRIENDS: "user_friends",
    SCOPE_WALL: "public_profile",
    SCOPE_MESSAGES: "public_profile",
  },
  forceTokenData: { auth_type: "rerequest" },
  user: {
    method: "me",
    fields: () => ({ fields: "first_name,email,last_name,gender,id" }),
    read(reply) {
      if (isEmpty(reply)) return undefined;
      const { id, email, first_name: first, last_name: last, gender } = facebookUser(reply);
      return userOf({ id, email, first, last, isFemale: gender === "female" });
    },
  },
  permissions: {
    method: "me/permissions",
    // Declined permissions are listed too, so the status decides, not the presence of a name.
    read: (reply) =>
      isEmpty(reply)
        ? undefined
        : facebookPermissions(reply)
            .data.filter(({ status }) => status === "granted")
            .map(({ permission }) => permission),
  },
  friends: {
    method: "me/friends",
    read(reply) {
      if (isEmpty(reply)) return undefined;
      const { summary, data } = facebookFriends(reply);
      // A total of 0 gives an empty list, which is a success, unlike undefined.
      return summary.total_count > 0 ? data.map(({ id }) => id) : [];
    },
  },
  sharePath: "/dialog/feed",
  // Empty values are left out altogether, because the provider would write them as empty
  // parameters.
  shareFields: ({ url, title, image, description }, { appId, redirect }) => ({
    app_id: appId,
    display: "popup",
    redirect_uri: redirect,
    ...(url && { link: url }),
    ...(title && { caption: title }),
    ...(image && { picture: image }),
    ...(description && { description }),
  }),
};

const vkUsers = record({
  response: list(record({ id: text, email: text, first_name: text, last_name: text, sex: number })),
});
/**
 * The mark is optional so that its absence can be told from a value; the friends filter rests on
 * that.
 */
const vkFriends = record({
  response: list(record({ user_id: text, deactivated: optional(text) })),
});

/** The network answers with a mask of its own. */
const vkBits = [
  [4_194_304, "email"],
  [2, "friends"],
  [8192, "wall"],
  [4096, "messages"],
  [65_536, "offline"],
] as const;

/**
 * The scopes for id, name and gender have no name here, so they are neither asked for nor counted
 * as allowed. Replies come wrapped, and the provider takes the wrapping off before read sees them.
 */
const vk: Network = {
  storageKey: "social_data_vk",
  signPath: "/authorize",
  apiPath: "/method/",
  scopeNames: {
    SCOPE_EMAIL: "email",
    SCOPE_FRIENDS: "friends",
    SCOPE_WALL: "wall",
    SCOPE_MESSAGES: "messages",
    SCOPE_OFFLINE: "offline",
  },
  forceTokenData: { revoke: "1" },
  isWrapped: true,
  user: {
    method: "users.get",
    fields: ({ user_id }) => ({ user_ids: user_id, fields: "sex,bdate,city,country,contacts" }),
    read(reply, session) {
      // An empty list means that the user was not found, and the sign-in fails.
      const [one] = vkUsers(reply).response;
      if (!one) return undefined;
      // What the reply lacks is taken from the session, where the sign-in page left it. Missing
      // text reads as "", hence || and not ??.
      return userOf({
        id: one.id || String(session.user_id ?? ""),
        email: one.email || session.email || "",
        first: one.first_name,
        last: one.last_name,
        isFemale: one.sex === 1,
      });
    },
  },
  permissions: {
    method: "account.getAppPermissions",
    fields: ({ user_id }) => ({ user_id }),
    read(reply) {
      const { response } = partsOf(reply);
      // A mask of 0 is an answer, too: nothing is allowed. Just a missing response counts as none.
      if (response === undefined) return undefined;
      // For 4259843, which is 4194304 + 65536 + 2 + 1, this gives email, friends and offline; the
      // 1 has no entry and drops out.
      return vkBits.flatMap(([bit, name]) => (Number(response) & bit ? name : []));
    },
  },
  friends: {
    method: "friends.get",
    fields: ({ user_id }) => ({ user_id, fields: "nickname,sex,country" }),
    read: (reply) =>
      isEmpty(reply)
        ? undefined
        : vkFriends(reply)
            .response.filter(({ deactivated }) => deactivated === undefined)
            .map(({ user_id }) => user_id),
  },
  sharePath: "/share.php",
  shareFields: ({ title, description, url, image }) => ({ title, description, url, image }),
};

/**
 * Both parts of the name are optional, so a missing one ends as null in the user and not as "".
 */
const googleUser = record({
  id: text,
  emails: list(record({ value: text })),
  name: record({ givenName: optional(text), familyName: optional(text) }),
  displayName: text,
  gender: text,
});
const googleFriends = record({ totalItems: number, items: list(record({ id: text })) });
/** The network names permissions by addresses, also where a stand-in answers. */
const googleScope = (name: string) => `https://www.googleapis.com/auth/${name}`;

/**
 * Scopes are separated by spaces here, both in the request and in the reply. The id and gender
 * scopes share plus.login, so granting it allows both. tokenData goes with each sign-in, and
 * forceTokenData is added to it when a dialog is wanted.
 */
const google: Network = {
  storageKey: "social_data_google",
  signPath: "/o/oauth2/auth",
  apiPath: "/",
  scopeDelimiter: " ",
  scopeNames: {
    SCOPE_ID: googleScope("plus.login"),
    SCOPE_NAME: googleScope("plus.me"),
    SCOPE_EMAIL: googleScope("userinfo.email"),
    SCOPE_GENDER: googleScope("plus.login"),
    SCOPE_FRIENDS: googleScope("userinfo.profile"),
    SCOPE_WALL: googleScope("plus.stream.write"),
    SCOPE_MESSAGES: googleScope("plus.stream.write"),
  },
  tokenData: { include_granted_scopes: "true" },
  forceTokenData: { approval_prompt: "force" },
  user: {
    method: "plus/v1/people/me",
    read(reply) {
      if (isEmpty(reply)) return undefined;
      const { id, emails, name, displayName, gender } = googleUser(reply);
      // The first address is taken; an empty list gives undefined and so a null email. The display
      // name goes before the joined parts.
      return userOf({
        id,
        email: emails[0]?.value,
        first: name.givenName,
        last: name.familyName,
        full: displayName,
        isFemale: gender === "female",
      });
    },
  },
  permissions: {
    method: "oauth2/v1/tokeninfo",
    // Splitting "" gives one empty name, which the filter drops, so an empty scope means that
    // nothing is allowed.
    read: (reply) =>
      isEmpty(reply) ? undefined : text(partsOf(reply).scope).split(" ").filter(Boolean),
  },
  friends: {
    method: "plus/v1/people/me/people/visible",
    fields: () => ({ orderBy: "best", maxResults: 100 }),
    read(reply) {
      if (isEmpty(reply)) return undefined;
      const { totalItems, items } = googleFriends(reply);
      // The total decides: with 0 the result is empty even if items are listed.
      return totalItems > 0 ? items.map(({ id }) => id) : [];
    },
  },
  sharePath: "/share",
  shareFields: ({ url }) => ({ url }),
};

/**
 * The keys must equal the names used in the build's configuration, since a provider's network is
 * looked up by that name.
 */
export const networks = { fb, vk, google };
