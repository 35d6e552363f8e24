import { problemOfEmail, problemOfName, problemOfPassword } from "./account-rules";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";

const free: Price = { currency: "zg", amount: 0 };
const laterChange: Price = { currency: "zg", amount: 10 };
const mailTakes = 30_000;

/** The languages in which somebody in the game speaks. */
export const languages: Readonly<Record<string, string>> = {
  eng: "English",
  fr: "Français",
  deu: "Deutsch",
};

/** What a player can change about their own account. */
export class AccountSettings {
  namePrice = free;
  avatarPrice = free;
  /** Notices that the player wants, by their kinds. */
  readonly notices = new Map([
    ["messages", true],
    ["energy", true],
    ["fights", false],
  ]);

  readonly #player: Player;

  constructor(player: Player) {
    this.#player = player;
  }

  rename(typed: string): void {
    const name = typed.trim();
    refuse(problemOfName(name, this.#player.world));
    this.#player.pay(this.namePrice);
    this.#player.name = name;
    this.namePrice = laterChange;
  }

  wearFace(avatar: string): void {
    this.#player.pay(this.avatarPrice);
    this.#player.avatar = avatar;
    this.avatarPrice = laterChange;
  }

  changePassword(old: string, password: string, repeated: string): void {
    if (old !== this.#player.password) refuse("This is not your password");
    refuse(problemOfPassword(password));
    if (password !== repeated) refuse("The passwords are not the same");
    this.#player.password = password;
  }

  /** Nobody reads mail here: the link in it follows itself after a while. */
  changeEmail(typed: string): void {
    const { world } = this.#player;
    const email = typed.trim();
    refuse(problemOfEmail(email, world));
    world.calendar.at(world.now() + mailTakes, () => {
      if (!problemOfEmail(email, world)) this.#player.email = email;
    });
  }

  speak(locale: string): void {
    if (!Object.hasOwn(languages, locale)) refuse("Nobody here speaks this language");
    this.#player.locale = locale;
  }
}

function refuse(problem: string | undefined): void {
  if (problem) throw new Refusal(problem);
}
