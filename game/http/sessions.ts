import { randomBytes } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";
import { said } from "../words/said";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";

type Cookie = "session" | "language";

/** No other site acts with a player's cookies, but for the phone's page where the game lets that in. */
function setCookie(response: ServerResponse, name: Cookie, value: string, more = ""): void {
  const isForOtherSite = response.hasHeader("Access-Control-Allow-Credentials");
  const site = isForOtherSite ? "SameSite=None; Secure" : "SameSite=Lax";
  response.setHeader("Set-Cookie", `${name}=${value}; Path=/; HttpOnly; ${site}${more}`);
}

const cookieIn = ({ headers }: IncomingMessage, name: Cookie) =>
  headers.cookie
    ?.split("; ")
    .find((one) => one.startsWith(`${name}=`))
    ?.slice(name.length + 1);

const keyIn = (request: IncomingMessage) => cookieIn(request, "session") ?? "";

/** Who is signed in, by a cookie. A player is in one place at a time. */
export class Sessions {
  readonly #players = new Map<string, Player>();
  readonly #latest = new Map<Player, string>();

  /** The language of whoever sends a request, as far as that is known. */
  localeOf(request: IncomingMessage): string | undefined {
    return this.#players.get(keyIn(request))?.locale ?? cookieIn(request, "language");
  }

  /** Whoever has not signed in reads the language whose texts they have asked for. */
  keepLocale(locale: string, response: ServerResponse): void {
    setCookie(response, "language", locale);
  }

  playerOf(request: IncomingMessage): Player {
    const key = keyIn(request);
    const player = this.#players.get(key);
    if (!player) throw new Refusal(said("COMMON_NOT_LOGGED_IN"), 403);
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
    setCookie(response, "session", key);
  }

  end(request: IncomingMessage, response: ServerResponse): void {
    this.#players.delete(keyIn(request));
    setCookie(response, "session", "", "; Max-Age=0");
  }

  endAll(): void {
    this.#players.clear();
  }
}
