/*
 * Offers the cities and portraits for the form, and turns a filled one into a player. A form with
 * a wrong hash or an unknown portrait is refused outright; otherwise the problems of all fields
 * are collected and sent back together. Only a form without problems reaches `world.welcome`, so a
 * refused one changes nothing in the world.
 */
import { local } from "../../client/configurations";
import { registrationHash } from "../../client/scripts/models/registration-hash";
import type { Portrait } from "../../client/scripts/requests/sign-in";
import { said, translated } from "../words/said";
import { problemOfEmail, problemOfName, problemOfPassword } from "../world/account-rules";
import { Refusal } from "../world/refusal";
import { type OpenAnswers, text } from "./answer";

/** Those that ship with the client, by turns a man's and a woman's. */
export const portraits: readonly Portrait[] = Array.from({ length: 24 }, (_, index) => ({
  id: index + 1,
  img: `avatars/${index + 1}_avatar.png`,
  avatar_data: String(index + 1),
  sex: index % 2 ? "female" : "male",
}));

export const registration: OpenAnswers = {
  "user.registrationInfo": (_, { world }) => ({
    cities: Object.values(world.cities).map(({ id, name, locale }) => ({
      id,
      title: name,
      localization: locale,
    })),
    avatars: Object.fromEntries(portraits.map((portrait) => [portrait.id, portrait])),
  }),

  "user.registration"(
    { hash, username, email, passwd, passwd_confirm, ref_id, ...chosen },
    { world, locale },
  ) {
    // Keeps the texts as they were sent, because the hash is compared over them. The name is
    // trimmed only afterwards: " Jo " trimmed earlier could no longer match its hash.
    const account = { username: text(username), email: text(email), passwd: text(passwd) };
    const portrait = portraits.find(({ avatar_data }) => avatar_data === text(chosen.avatar));
    if (text(hash) !== registrationHash(account, local.regSalt) || !portrait) throw new Refusal();

    const name = account.username.trim();
    const city = Object.values(world.cities).find(({ id }) => String(id) === text(chosen.city_id));
    // An empty code means that nobody has invited the newcomer and is no problem, while a code
    // like "999" that fits no player is one.
    const code = text(ref_id).trim();
    const friend = world.players.find(({ id }) => String(id) === code);
    const problems = {
      city_id: city ? undefined : said("CITY_EMPTY_CITY_ERROR"),
      username: problemOfName(name, world),
      email: problemOfEmail(account.email, world),
      passwd: problemOfPassword(account.passwd),
      passwd_confirm:
        account.passwd === text(passwd_confirm) ? undefined : said("USERS_PASSWORD_MATCH_ERROR"),
      ref_id: code && !friend ? said("REFERRAL_INVALID") : undefined,
    };
    // Fields without a problem vanish. An empty name and address leave two entries, each with a
    // list of one translated message.
    const found = Object.entries(problems).flatMap(([field, problem]) =>
      problem ? [[field, [translated(problem, locale)]] as const] : [],
    );
    // A missing city is already among the problems; asking for it again lets the compiler know
    // that there is one below.
    if (!city || found.length > 0) return { error: 1, validationErrors: Object.fromEntries(found) };

    const player = world.welcome({
      name,
      email: account.email,
      password: account.passwd,
      avatar: portrait.avatar_data,
      city,
      locale,
    });
    // Stays undefined without a code. The list of referrals finds the newcomer by this field.
    player.invitedBy = friend;
    return {};
  },
};
