import { expect, onTestFinished, vi } from "vitest";
import { credentials } from "../platform/credentials";
import { descriptions, type Pointer, type ReplyOf } from "../requests";
import { isAction, type Reply } from "../requests/contract";
import type { Callbacks } from "../server/call";
import type { Host } from "../server/host";
import * as transport from "../server/transport";
import { ServerController } from "./server";

/** Any part of a reply: its reader fills in the rest, as it does with what the game server leaves out. */
export type Part<R> = R extends readonly (infer One)[]
  ? readonly Part<One>[]
  : R extends object
    ? { readonly [Name in keyof R]?: Part<R[Name]> }
    : R;

/** An answer of the game server. */
export interface Said<P extends Pointer = never> {
  readonly status?: number;
  /** Any part of the request's reply; it may always be a refusal. */
  readonly body?: Part<ReplyOf<P>> | Reply;
  /** In place of a `body`, for odd shapes: it is sent as it stands, and as a text it is a page. */
  readonly raw?: object | string;
}

/** None at all is a lost connection. */
export type Answer<P extends Pointer = never> = Said<P> | undefined | Promise<Said<P> | undefined>;

/** The answers by request, in turn; the last one stays. */
export type Script = { readonly [P in Pointer]?: readonly Answer<P>[] };

/** Says yes and tells nothing. */
export const fine: Said = { body: {} };

/** What the client asks for by itself, and a test may leave out of its script. */
const standing: Script = {
  "user.info.short": [fine],
  "user.payments_count": [fine],
  "user.menu.planks": [fine],
  "events.bb.silent": [fine],
  "events.election.silent": [fine],
  "events.ot.silent": [fine],
  "military.at.areas": [fine],
  "military.at.areasArchive": [fine],
  "party.list": [fine],
};

/** An answer that comes when the test says it. */
export function later<P extends Pointer = never>() {
  let say: (said: Said<P> | undefined) => void = () => {};
  const said = new Promise<Said<P> | undefined>((resolve) => {
    say = resolve;
  });
  return { said, say };
}

export const refusal = (...messages: string[]): Said => ({
  body: { error: 1, setFlash: messages.map((msg) => ({ msg })) },
});

const responseOf = ({ status = 200, body = {}, raw = body }: Said<Pointer>) => {
  const isPage = typeof raw === "string";
  const headers = { "Content-Type": isPage ? "text/html" : "application/json; charset=utf-8" };
  return new Response(isPage ? raw : JSON.stringify(raw), { status, headers });
};

const { send } = transport;

/**
 * A server client that speaks with a game server of the test's own. A request that its script does
 * not know fails the test; without a script every request is answered, by an empty record.
 */
export function startServer(script?: Script) {
  /** What the client has sent. */
  const sent: Pointer[] = [];
  /** What has come of it, in order. */
  const events: string[] = [];
  const happens =
    (name: string) =>
    (...details: readonly unknown[]) =>
      void events.push([name, ...details].join(" "));

  const answers = script && { ...standing, ...script };
  const unknown: Pointer[] = [];
  let asked: Pointer | undefined;
  const sending = vi.spyOn(transport, "send").mockImplementation((request) => {
    asked = request.pointer;
    return send(request);
  });
  vi.stubGlobal("fetch", async (_address: string, { signal }: RequestInit = {}) => {
    const pointer = asked;
    asked = undefined;
    // What is no request of the table, such as the live channel, finds no connection.
    if (!pointer) throw new TypeError("Failed to fetch");
    const turn = sent.filter((earlier) => earlier === pointer).length;
    sent.push(pointer);
    const turns: readonly Answer<Pointer>[] | undefined = answers ? answers[pointer] : [fine];
    if (!turns) unknown.push(pointer);
    const ended = new Promise<undefined>((resolve) => {
      signal?.addEventListener("abort", () => resolve(undefined));
    });
    const said = await Promise.race([turns?.[Math.min(turn, turns.length - 1)], ended]);
    if (!said) throw new TypeError("Failed to fetch");
    return responseOf(said);
  });
  credentials.set("auth", { login: "mayor", password: "secret" });
  onTestFinished(() => {
    sending.mockRestore();
    vi.unstubAllGlobals();
    credentials.remove("auth");
    credentials.remove("auth_token");
    expect(unknown, "requests that the script does not answer").toEqual([]);
  });

  const host: Host = {
    reloadMenu: happens("menu"),
    reloadHeader: happens("header"),
    changeEnergy: happens("energy"),
    forgetQuests: happens("forget quests"),
    learnTrades: () => {},
    reloadOutdated: happens("reload"),
    wantsRepeated: async (former) => {
      happens("asked again")(former);
      return false;
    },
    showMessage: happens("popup"),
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
  /** What the client has sent to change something. */
  const actions = () => sent.filter((pointer) => isAction(descriptions[pointer]));
  return { server, host, events, sent, actions, heard };
}

/** Lets everything happen that waits for no timer. */
export const settled = () => new Promise(setImmediate);
