import { onTestFinished, vi } from "vitest";
import { credentials } from "../platform/credentials";
import type { Callbacks } from "../server/call";
import type { Host } from "../server/host";
import { ServerController } from "./server";

/** An answer of the game server; a text is a page. None at all is a lost connection. */
export interface Said {
  readonly status?: number;
  readonly body: object | string;
}

export type Answer = Said | undefined | Promise<Said | undefined>;

/** The answers by path, in turn; the last one stays. Paths without any are answered with `{}`. */
export type Script = Readonly<Record<string, readonly Answer[]>>;

/** An answer that comes when the test says it. */
export function later() {
  let say: (said: Said | undefined) => void = () => {};
  const said = new Promise<Said | undefined>((resolve) => {
    say = resolve;
  });
  return { said, say };
}

export const refusal = (...messages: string[]): Said => ({
  body: { error: 1, setFlash: messages.map((msg) => ({ msg })) },
});

const responseOf = ({ status = 200, body }: Said) => {
  const isPage = typeof body === "string";
  const headers = { "Content-Type": isPage ? "text/html" : "application/json; charset=utf-8" };
  return new Response(isPage ? body : JSON.stringify(body), { status, headers });
};

/** A server client that speaks with a game server of the test's own. */
export function startServer(script: Script = {}) {
  /** What the client has sent, as "POST /path". */
  const sent: string[] = [];
  /** What has come of it, in order. */
  const events: string[] = [];
  const happens =
    (name: string) =>
    (...details: readonly unknown[]) =>
      void events.push([name, ...details].join(" "));

  vi.stubGlobal("fetch", async (address: string, { method }: RequestInit) => {
    const path = new URL(address).pathname.replace(/\.json$/, "");
    const line = `${method} ${path}`;
    const turn = sent.filter((earlier) => earlier === line).length;
    sent.push(line);
    const answers = script[path] ?? [{ body: {} }];
    const said = await answers[Math.min(turn, answers.length - 1)];
    if (!said) throw new TypeError("Failed to fetch");
    return responseOf(said);
  });
  credentials.set("auth", { login: "mayor", password: "secret" });
  onTestFinished(() => {
    vi.unstubAllGlobals();
    credentials.remove("auth");
    credentials.remove("auth_token");
  });

  const host: Host = {
    reloadMenu: happens("menu"),
    reloadHeader: happens("header"),
    changeEnergy: happens("energy"),
    forgetQuests: happens("forget quests"),
    recheck: happens("recheck"),
    showMessage: happens("popup"),
    holdPage: () => {
      happens("hold")();
      return happens("release");
    },
    useLocale: happens("locale"),
    signedInAgain: happens("signed in again"),
    sessionLost: happens("session lost"),
    signedOut: happens("signed out"),
  };
  const server = new ServerController(host);
  for (const state of ["app:locked", "app:need_reauth", "app:quick_reg_lock", "app:ban"] as const)
    server.on(state, () => happens(state)());

  /** Callbacks that write down what they hear. */
  const heard = (name = "call"): Callbacks<unknown> => ({
    success: () => happens(`${name} success`)(),
    error: ({ isConnectionError, setFlash = [] }, { status }) => {
      const kind = isConnectionError ? "connection error" : "error";
      happens(`${name} ${kind}`)(status, ...Object.values(setFlash).map(({ msg }) => msg));
    },
  });
  return { server, host, events, sent, heard };
}

/** Lets everything happen that waits for no timer. */
export const settled = () => new Promise(setImmediate);
