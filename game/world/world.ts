import { randomBytes } from "node:crypto";
import { cities } from "./city";
import type { Clock } from "./gauge";
import { forNewcomers } from "./gifts";
import { type Account, Player } from "./player";

/** The players and what they share. */
export class World {
  readonly now: Clock;
  readonly players: Player[] = [];
  /** Guests by the id of the phone that they play on. */
  readonly #guests = new Map<string, Player>();

  constructor(now: Clock) {
    this.now = now;
  }

  join(account: Account): Player {
    const player = new Player(this, this.players.length + 1, account);
    this.players.push(player);
    return player;
  }

  /** Lets somebody new in, with presents. */
  welcome(account: Account): Player {
    const player = this.join(account);
    player.welcomeGifts = forNewcomers;
    return player;
  }

  /** By name or e-mail address. */
  playerNamed(name: string): Player | undefined {
    const wanted = name.trim().toLowerCase();
    return this.players.find((player) =>
      [player.name, player.email].some((own) => own?.toLowerCase() === wanted),
    );
  }

  /** A phone always gets the same guest. */
  guestOn(deviceId: string): Player {
    const guest = this.#guests.get(deviceId) ?? this.#newGuest();
    this.#guests.set(deviceId, guest);
    return guest;
  }

  #newGuest(): Player {
    const number = this.players.length + 1;
    return this.welcome({
      name: `Newcomer${number}`,
      password: randomBytes(9).toString("base64url"),
      avatar: String((number % 6) + 1),
      city: cities.lindholm,
    });
  }
}
