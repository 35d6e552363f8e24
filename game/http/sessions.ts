import { randomBytes } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";

const cookie = (value: string) => `session=${value}; Path=/; HttpOnly; SameSite=Lax`;

const keyIn = ({ headers }: IncomingMessage) =>
  /(?:^|; )session=([^;]*)/.exec(headers.cookie ?? "")?.[1] ?? "";

/** Who is signed in, by a cookie. A player is in one place at a time. */
export class Sessions {
  readonly #players = new Map<string, Player>();
  readonly #latest = new Map<Player, string>();

  /** The language of whoever sends a request, as far as that is known. */
  localeOf(request: IncomingMessage): string | undefined {
    return this.#players.get(keyIn(request))?.locale;
  }

  playerOf(request: IncomingMessage): Player {
    const key = keyIn(request);
    const player = this.#players.get(key);
    if (!player) throw new Refusal("Sign in first", 403);
    if (player.isBanned) throw new Refusal("User banned", 403);
    if (this.#latest.get(player) !== key) throw new Refusal("not_last_session", 403);
    return player;
  }

  begin(player: Player, request: IncomingMessage, response: ServerResponse): void {
    // Signing in anew on one device takes the game over from nobody.
    this.#players.delete(keyIn(request));
    const key = randomBytes(18).toString("base64url");
    this.#players.set(key, player);
    this.#latest.set(player, key);
    response.setHeader("Set-Cookie", cookie(key));
  }

  end(request: IncomingMessage, response: ServerResponse): void {
    this.#players.delete(keyIn(request));
    response.setHeader("Set-Cookie", `${cookie("")}; Max-Age=0`);
  }

  endAll(): void {
    this.#players.clear();
  }
}
