/*
 * Builds a game and answers its HTTP requests. A request goes through `handle` into `respond`,
 * which first tries uploads, pictures and the pages of networks and payments, then reads the body
 * and looks for one of the game's own addresses. World, sessions, repeats and trouble maker belong
 * to one call of `createGame`, so two games share none of these objects. A false result leaves the
 * request to the caller, while a thrown failure becomes a reply here.
 */
import type { IncomingMessage, ServerResponse } from "node:http";
import type { Duplex } from "node:stream";
import { local } from "../client/configurations";
import { descriptions } from "../client/scripts/requests";
import { isAction } from "../client/scripts/requests/contract";
import { answer } from "./answers";
import type { Visitor } from "./answers/answer";
import { openChat } from "./chat";
import { bodyOf, formIn } from "./http/body";
import { listAt, localeIn } from "./http/lists";
import { longPoll } from "./http/long-poll";
import { match } from "./http/match";
import { playNetworks } from "./http/networks";
import { playPaymentPage } from "./http/payment-page";
import { answerPayment, paymentsAt } from "./http/payments";
import { sendPicture, sendUpload } from "./http/pictures";
import { Repeats } from "./http/repeats";
import { send, sendFailure } from "./http/reply";
import { Sessions } from "./http/sessions";
import { type Trouble, TroubleMaker } from "./http/trouble";
import { addLearners } from "./world/learners";
import { addReadyMadePlayers } from "./world/ready-made";
import { Refusal } from "./world/refusal";
import { World } from "./world/world";

/** All that happens in a week takes a second, in which nobody else gets an answer. */
const longestWait = 7 * 24 * 60 * 60_000;

interface GameOptions {
  readonly now?: () => number;
  readonly trouble?: Trouble;
  /** Of the one page elsewhere that may play with its player's cookies, as phones' pages do. */
  readonly pageOrigin?: string | undefined;
}

/**
 * Whatever `match` throws turns into a `Refusal` with 400; an address that merely matches nothing
 * gives a falsy result, which `respond` handles itself.
 */
function requestBehind(method = "GET", address: URL, form: URLSearchParams) {
  try {
    return match(method, address, form);
  } catch {
    // A malformed escape in the address.
    throw new Refusal(undefined, 400);
  }
}

/** A small world in memory, in the place of the game server. */
export function createGame({ now = Date.now, trouble = {}, pageOrigin }: GameOptions = {}) {
  // An unset variable counts as on; only the exact word "off" leaves the learners out.
  const hasTutorial = process.env.TUTORIAL !== "off";
  /** Milliseconds that have passed at once. */
  let skipped = 0;
  // The clock is a function over `skipped`, so a later change of that number moves the time for
  // everything that asks the world: at 1000 with 60000 skipped it gives 61000.
  const world = new World(() => now() + skipped);
  world.teachesNewcomers = hasTutorial;
  const players = addReadyMadePlayers(world);
  if (hasTutorial) addLearners(world);
  const sessions = new Sessions();
  const repeats = new Repeats(world.now);
  const troubleMaker = new TroubleMaker(world, sessions);
  troubleMaker.make(trouble);
  const chat = openChat(world);

  const visitorOf = (
    request: IncomingMessage,
    response: ServerResponse,
    form: URLSearchParams,
  ): Visitor => ({
    world,
    // Looked up whenever an answer reads it, whereas `locale` is fixed when the visitor is built.
    get player() {
      return sessions.playerOf(request);
    },
    locale: sessions.localeOf(request),
    isUpToDate: form.get("token") === local.version.token,
    signIn(player) {
      player.lastSeen = world.now();
      sessions.begin(player, request, response);
    },
    signOut: () => sessions.end(request, response),
  });

  function allowPage({ headers: { origin } }: IncomingMessage, response: ServerResponse): void {
    // The first test matters when both are undefined: they would be equal, and there would be no
    // origin to put into the header.
    if (!origin || origin !== pageOrigin) return;
    response.setHeader("Access-Control-Allow-Origin", origin);
    // Browsers refuse a wildcard origin together with cookies, which is why the exact origin is
    // sent above.
    response.setHeader("Access-Control-Allow-Credentials", "true");
  }

  /** False when the address is none of the game's. */
  async function respond(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    // `request.url` holds only path and query, but `URL` needs a host; the one here serves parsing
    // alone.
    const address = new URL(`http://game${request.url}`);
    const { pathname: path } = address;
    if (sendUpload(path, world.uploads, response)) return true;
    if (await sendPicture(path, response)) return true;
    if (playNetworks(address, response)) return true;
    if (playPaymentPage(address, response, world)) return true;

    // A request's stream can be read only once, so these bytes serve the special addresses, the
    // form and the check for repeats.
    const body = await bodyOf(request);
    if (path === "/__trouble") {
      troubleMaker.make(JSON.parse(String(body)));
      send(response, {});
      return true;
    }

    if (path === "/__wait") {
      const wait = Number(body);
      // Written as a negation so that NaN is refused too: the body "abc" fails both comparisons.
      // An empty one counts as 0 and passes.
      if (!(wait >= 0 && wait <= longestWait)) throw new Refusal(undefined, 400);
      // Must grow before the calendar catches up, or the calendar would still see the old time.
      skipped += wait;
      world.calendar.catchUp();
      send(response, {});
      return true;
    }

    const form = await formIn(body, request, world.uploads);
    const list = listAt(path);
    const locale = localeIn(path);
    if (locale) sessions.keepLocale(locale, response);
    const payment = paymentsAt(path);
    const received = requestBehind(request.method, address, form);
    // A long poll is the one address known by its path alone, and it falls through to the last
    // branch below. Foreign addresses leave here, before trouble or the calendar is touched.
    if (path !== "/longpoll" && !list && !payment && !received) return false;
    if (await troubleMaker.stops(response)) return true;
    world.calendar.catchUp();

    const respondWith = async (isAction: boolean, act: () => Promise<object>) => {
      const reply = isAction ? await repeats.once({ request, body, response }, act) : await act();
      // Asked after `act`, so what an action has changed stays changed even when its reply is
      // lost.
      if (!troubleMaker.loses(isAction, response)) send(response, reply);
    };
    if (list) send(response, list);
    else if (payment) {
      // Fields of the address come first, and `get` returns the first of a name: `?id=1` with
      // `id=2` in the form gives 1.
      const fields = new URLSearchParams([...address.searchParams, ...form]);
      const player = sessions.playerOf(request);
      await respondWith(payment.isAction, async () =>
        answerPayment(payment, { payments: world.payments, player, fields }),
      );
    } else if (received)
      await respondWith(isAction(descriptions[received.pointer]), () =>
        answer(received, visitorOf(request, response, form)),
      );
    else longPoll(sessions.playerOf(request), response);
    // The request is taken care of, though perhaps not finished: nothing waits for the long poll.
    return true;
  }

  return {
    /** To sign in with. */
    players,

    async handle(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
      allowPage(request, response);
      try {
        // Without `await` a rejection would escape this `try`, and no failure would be sent.
        return await respond(request, response);
      } catch (failure) {
        sendFailure(response, failure, sessions.localeOf(request));
        return true;
      }
    },

    /** Takes a socket over, or leaves it to others. */
    upgrade: (request: IncomingMessage, socket: Duplex, head: Buffer): boolean =>
      chat.upgrade(request, socket, head),
  };
}

/**
 * `serve` takes `handle` and `upgrade` out of the object, so neither may rely on `this`.
 */
export type Game = ReturnType<typeof createGame>;
