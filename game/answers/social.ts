/*
 * Finds the person behind a network's token and leads to the player who has linked that person, or
 * makes a new player. Signing in and registering return the player's own token and do not sign the
 * visitor in. Linking adds a person to a player who is signed in already. All three look for the
 * owner first, so that one network account does not end up with two players.
 */
import { local } from "../../client/configurations";
import { registrationHash } from "../../client/scripts/models/registration-hash";
import { said, translated } from "../words/said";
import { problemOfEmail, problemOfName } from "../world/account-rules";
import { personBehind } from "../world/network-people";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { type Answers, type OpenAnswers, text } from "./answer";
import { portraits } from "./registration";

/** Signing in and up by an account at a network. */
export const social: OpenAnswers = {
  "social.auth"({ provider, token }, { world }) {
    const person = personBehind(text(token));
    if (!person) return badToken;
    const player = ownerOf(text(provider), person.id, world);
    if (player) return { token: player.token };
    const unknown = refused("NO_USER", "Nobody plays with this account");
    return { ...unknown, data: { username: person.first } };
  },

  "social.register"({ hash, provider, token, user = {} }, { world, locale }) {
    const person = personBehind(text(token));
    if (!person) return badToken;
    if (ownerOf(text(provider), person.id, world))
      return refused("USER_EXISTS", translated(said("SOCIAL ACCOUNT ALREADY REGISTERED"), locale));

    // Turns each field into text, since the hash and the comparisons with ids below work on text.
    const typed = Object.fromEntries(
      Object.entries(user).map(([name, value]) => [name, text(value)]),
    );
    const { username = "", email = "", city_id, avatar, ref_id: code } = typed;
    const passwd = text(provider) + text(token);
    // The hash covers the name as it was sent, so trimming has to wait until after this. Provider
    // and token stand in for a password: "fb" and "fb-501" give "fbfb-501".
    if (text(hash) !== registrationHash({ username, email, passwd }, local.regSalt))
      throw new Refusal();

    const city = Object.values(world.cities).find(({ id }) => String(id) === city_id);
    // An empty code finds no friend and is no problem either; only a code that leads to nobody is.
    const friend = world.players.find(({ id }) => String(id) === code);
    // Gathers the problems of all four fields at once. Fields without one drop out, so an unknown
    // city alone gives an object with just city_id.
    const problems = Object.entries({
      username: problemOfName(username.trim(), world),
      email: problemOfEmail(email, world),
      city_id: city ? undefined : said("CITY_EMPTY_CITY_ERROR"),
      ref_id: code && !friend ? said("REFERRAL_INVALID") : undefined,
    }).flatMap(([field, problem]) =>
      problem ? [[field, translated(problem, locale)] as const] : [],
    );
    // A missing city is among the problems already; testing it again tells the compiler that there
    // is one below.
    if (!city || problems.length > 0)
      return refused("INVALID_FIELDS", Object.fromEntries(problems));

    // The newcomer has typed no password, so a random one is set and marked as made up below. An
    // unknown portrait becomes "1".
    const player = world.welcome({
      name: username.trim(),
      email,
      password: crypto.randomUUID(),
      avatar: portraits.find(({ id }) => String(id) === avatar)?.avatar_data ?? "1",
      city,
      locale,
    });
    player.invitedBy = friend;
    // From here on the owner can be found by this network, which makes a second registration fail.
    player.networks.set(text(provider), person);
    player.settings.madeUp.add("password");
    return { status: "success", token: player.token };
  },
};

/** Linking accounts at networks to the player's own. */
export const linking: Answers = {
  "social.getLinkedAccounts": (_, { networks }) => ({
    accounts: [...networks].map(([type, { first, last }]) => ({
      type,
      user_name: `${first} ${last}`,
    })),
  }),

  "social.linkAccount"({ provider, token }, player) {
    const person = personBehind(text(token));
    if (!person) return badToken;
    const type = text(provider);
    const owner = ownerOf(type, person.id, player.world);
    // Linking one's own account again is fine and just stores it anew.
    if (owner && owner !== player)
      return refused(
        "ACCOUNT_LINKED",
        translated(said("USERS_SOCIAL_NET_ALREADY_CONNECTED"), player.locale),
      );
    // Kept by network, so another account at the same one replaces the earlier.
    player.networks.set(type, person);
    return {
      user_id: player.id,
      userId: player.id,
      provider: type,
      user_name: `${person.first} ${person.last}`,
      registration_bonus: player.welcomeGifts.length > 0,
    };
  },
};

/**
 * Returned and not thrown, so that a code and further data can go along.
 */
const refused = (error_code: string, error_message: unknown) => ({
  error: 1,
  error_code,
  error_message,
});

/**
 * Made while the module loads, so it has to stand below the function that it calls.
 */
const badToken = refused("INVALID_TOKEN", "This token is not good anymore");

/**
 * The id counts only together with its network. A player without that network gives undefined,
 * which matches no id.
 */
const ownerOf = (type: string, id: string, { players }: World): Player | undefined =>
  players.find(({ networks }) => networks.get(type)?.id === id);
