import { local } from "../../client/configurations";
import { filterUsername } from "../../client/scripts/formats/names";
import { registrationHash } from "../../client/scripts/models/registration-hash";
import type { Portrait } from "../../client/scripts/requests/sign-in";
import { Refusal } from "../world/refusal";
import type { World } from "../world/world";
import { type OpenAnswers, text } from "./answer";

/** Those that ship with the client, by turns a man's and a woman's. */
const portraits: readonly Portrait[] = Array.from({ length: 24 }, (_, index) => ({
  id: index + 1,
  img: `avatars/${index + 1}_avatar.png`,
  avatar_data: String(index + 1),
  sex: index % 2 ? "female" : "male",
}));

export const registration: OpenAnswers = {
  "user.registrationInfo": (_, { world }) => ({
    cities: Object.values(world.cities).map(({ id, name, language }) => ({
      id,
      title: name,
      localization: language,
    })),
    avatars: Object.fromEntries(portraits.map((portrait) => [portrait.id, portrait])),
  }),

  "user.registration"({ hash, username, email, passwd, passwd_confirm, ...chosen }, { world }) {
    const account = { username: text(username), email: text(email), passwd: text(passwd) };
    const portrait = portraits.find(({ avatar_data }) => avatar_data === text(chosen.avatar));
    if (text(hash) !== registrationHash(account, local.regSalt) || !portrait)
      throw new Refusal("Something went wrong");

    const name = account.username.trim();
    const city = Object.values(world.cities).find(({ id }) => String(id) === text(chosen.city_id));
    const problems = {
      city_id: city ? undefined : "Choose a city to live in, please",
      username: problemOfName(name, world),
      email: problemOfEmail(account.email, world),
      passwd: account.passwd.length < 6 ? "At least 6 characters, please" : undefined,
      passwd_confirm:
        account.passwd === text(passwd_confirm) ? undefined : "The passwords are not the same",
    };
    const found = Object.entries(problems).flatMap(([field, problem]) =>
      problem ? [[field, [problem]] as const] : [],
    );
    if (!city || found.length > 0) return { error: 1, validationErrors: Object.fromEntries(found) };

    world.welcome({
      name,
      email: account.email,
      password: account.passwd,
      avatar: portrait.avatar_data,
      city,
    });
    return {};
  },
};

function problemOfName(name: string, world: World): string | undefined {
  if (name.length < 3) return "At least 3 characters, please";
  if (name.length > 20) return "At most 20 characters, please";
  if (filterUsername(name) !== name) return "Only letters, digits, dots and spaces, please";
  return world.playerNamed(name) && "This name is taken";
}

function problemOfEmail(email: string, world: World): string | undefined {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return "A valid e-mail address, please";
  return world.playerNamed(email) && "Somebody plays with this address already";
}
