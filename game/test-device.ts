import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { onTestFinished } from "vitest";
import { local } from "../client/configurations";
import {
  descriptions,
  type OptionsOf,
  type Pointer,
  type ReplyOf,
} from "../client/scripts/requests";
import { urlOf } from "../client/scripts/requests/address";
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

/** A client without a screen: it sends what the real one sends and keeps the game's cookie. */
export class TestDevice {
  readonly #game: string;
  #cookie = "";

  constructor(game: string) {
    this.#game = game;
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
    return read(await response.json()) as ReplyOf<P>;
  }
}

/** A town at noon with its ready-made players, of whom one has signed in; tests move its clock. */
export async function openTown(login: "Anna" | "Irina" = "Anna") {
  const clock = { time: Date.UTC(2024, 4, 14, 12) };
  const game = createGame({ now: () => clock.time });
  const address = await serve(game);
  const [anna, marek, irina] = game.players as [Player, Player, Player];
  const phone = new TestDevice(address);
  const { password } = login === "Anna" ? anna : irina;
  await phone.call("auth", { login, password });
  return { clock, address, phone, anna, marek, irina };
}

export type Town = Awaited<ReturnType<typeof openTown>>;
