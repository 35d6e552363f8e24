import { type Said, said } from "../words/said";
import { problemOfEmail, problemOfName, problemOfPassword } from "./account-rules";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Refusal } from "./refusal";

const free: Price = { currency: "zg", amount: 0 };
const laterChange: Price = { currency: "zg", amount: 10 };
const mailTakes = 30_000;

/** The languages of the game's texts, each in its own words. */
export const languages: Readonly<Record<string, string>> = {
  eng: "English",
  deu: "Deutsch",
  fr: "Français",
  pol: "Polski",
  ro: "Română",
  rus: "Русский",
  tur: "Türkçe",
  ua: "Українська",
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

  /** What the game has made up for a guest, who may choose something better. */
  readonly madeUp = new Set<"name" | "password">();
  /** From this level on a guest must say who they are. */
  #lockedFrom = 2;

  readonly #player: Player;

  constructor(player: Player) {
    this.#player = player;
  }

  /** Whoever can come back from any device has said enough. */
  get isLocked(): boolean {
    const { level, networks } = this.#player;
    return this.madeUp.size > 0 && networks.size === 0 && level >= this.#lockedFrom;
  }

  /** The guest plays on for another level. */
  putOffLock(): void {
    this.#lockedFrom = this.#player.level + 1;
  }

  rename(typed: string): void {
    const name = typed.trim();
    refuse(problemOfName(name, this.#player.world, this.#player));
    this.#player.pay(this.namePrice);
    this.#player.name = name;
    this.madeUp.delete("name");
    this.namePrice = laterChange;
  }

  wearFace(avatar: string): void {
    this.#player.pay(this.avatarPrice);
    this.#player.avatar = avatar;
    this.avatarPrice = laterChange;
  }

  changePassword(old: string, password: string, repeated: string): void {
    // Nobody has told guests theirs.
    const isKnown = !this.madeUp.has("password");
    if (isKnown && old !== this.#player.password) refuse(said("This is not your password"));
    refuse(problemOfPassword(password));
    if (password !== repeated) refuse(said("USERS_PASSWORD_MATCH_ERROR"));
    this.#player.password = password;
    this.madeUp.delete("password");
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
    if (!Object.hasOwn(languages, locale)) refuse(said("Choose language"));
    this.#player.locale = locale;
  }
}

function refuse(problem: Said | undefined): void {
  if (problem) throw new Refusal(problem);
}
