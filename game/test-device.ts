import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { expect, onTestFinished } from "vitest";
import { local } from "../client/configurations";
import {
  descriptions,
  type OptionsOf,
  type Pointer,
  type ReplyOf,
} from "../client/scripts/requests";
import { urlOf } from "../client/scripts/requests/address";
import { isAction, outdatedBy } from "../client/scripts/requests/contract";
import { formOf } from "../client/scripts/requests/form";
import { readerOf } from "../client/scripts/requests/reply";
import { createGame, type Game } from "./index";
import type { Player } from "./world/player";

/** Lets a game listen on a free port of its own until the test has ended, and gives its address. */
export async function serve({ handle, upgrade }: Game): Promise<string> {
  const server = createServer(async (request, response) => {
    if (!(await handle(request, response))) response.writeHead(404).end();
  });
  server.on("upgrade", upgrade);
  await new Promise<void>((resolve) => server.listen(0, "localhost", resolve));
  onTestFinished(() => {
    server.close();
    server.closeAllConnections();
  });
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

/** A reply, and what the player has done since that doesn't name it as out of date. */
interface Shown {
  readonly pointer: Pointer;
  readonly reply: object;
  readonly time: number;
  readonly actions: Pointer[];
}

/**
 * A client without a screen: it sends what the real one sends and keeps the game's cookie. With the game's clock, it
 * fails a test where an action changes what it doesn't name, since screens would go on showing that.
 */
export class TestDevice {
  readonly #game: string;
  readonly #now: () => number;
  readonly #shown = new Map<string, Shown>();
  #cookie = "";

  constructor(game: string, now = () => Number.NaN) {
    this.#game = game;
    this.#now = now;
  }

  async fetch(path: string, init: RequestInit = {}): Promise<Response> {
    const response = await fetch(this.#game + path, { ...init, headers: { Cookie: this.#cookie } });
    const cookie = response.headers.get("Set-Cookie");
    if (cookie) this.#cookie = cookie.replace(/;.*/, "");
    return response;
  }

  async call<P extends Pointer>(
    pointer: P,
    options: OptionsOf<P>,
    clientToken = local.version.token,
  ): Promise<ReplyOf<P>> {
    const description = descriptions[pointer];
    const response = await this.fetch(urlOf(description, options), {
      method: description.method ?? "GET",
      body: formOf(description, options, { clientToken }) ?? null,
    });
    const read = await readerOf(description);
    const reply = read(await response.json()) as ReplyOf<P>;
    if (isAction(description)) this.#forget(pointer);
    else if (description.method !== "POST") this.#compare(pointer, options, reply);
    // Whoever signs in may be another player.
    else if (pointer === "auth") this.#shown.clear();
    return reply;
  }

  #forget(action: Pointer): void {
    const outdated = outdatedBy(descriptions[action]);
    for (const [key, { pointer, actions }] of this.#shown)
      if (outdated === "everything" || outdated.includes(pointer)) this.#shown.delete(key);
      else actions.push(action);
  }

  #compare(pointer: Pointer, options: object, reply: object): void {
    const key = JSON.stringify([pointer, options]);
    const time = this.#now();
    const shown = this.#shown.get(key);
    if (shown?.time === time && shown.actions.length > 0)
      expect(reply, `${pointer}, to be named by ${shown.actions}`).toEqual(shown.reply);
    this.#shown.set(key, { pointer, reply, time, actions: [] });
  }
}

/** A town at noon with its ready-made players, of whom one has signed in; tests move its clock. */
export async function openTown(login: "Anna" | "Irina" = "Anna") {
  const clock = { time: Date.UTC(2024, 4, 14, 12) };
  const game = createGame({ now: () => clock.time });
  const address = await serve(game);
  const [anna, marek, irina] = game.players as [Player, Player, Player];
  const phone = new TestDevice(address, () => clock.time);
  const { password } = login === "Anna" ? anna : irina;
  await phone.call("auth", { login, password });
  return { clock, address, phone, anna, marek, irina };
}

export type Town = Awaited<ReturnType<typeof openTown>>;
