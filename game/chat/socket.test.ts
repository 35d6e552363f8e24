/*
 * Runs a whole game behind a real server and talks to its chat as clients do, through WebSockets.
 * Each guest notes every frame from the moment it connects, and the tests wait for news of a type
 * instead of for a fixed time. The server answers the frames of one connection in order, so an
 * answer to a later request shows that the earlier ones have been dealt with.
 */
import { once } from "node:events";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { WebSocket } from "ws";
import type { ChatNews, ChatRequest, NewsType } from "../../client/scripts/chat/frames";
import { createGame, type Game } from "../index";
import { serve, TestDevice } from "../test-device";

type NewsOfType<Type> = Extract<ChatNews, { readonly type: Type }>;

let game: Game;
let address: string;
let guests: Guest[];

beforeEach(async () => {
  game = createGame();
  address = await serve(game);
  guests = [];
});

afterEach(() => {
  for (const guest of guests) guest.leave();
});

/** A player's connection, without a window. */
class Guest {
  readonly socket = new WebSocket(`${address.replace("http", "ws")}/ws`);
  readonly heard: ChatNews[] = [];

  constructor() {
    // Guests sign themselves up here, so that their sockets are closed after a test even when it
    // fails halfway.
    guests.push(this);
    this.socket.on("message", (frame) => this.heard.push(JSON.parse(String(frame))));
  }

  send(...requests: readonly ChatRequest[]): void {
    for (const request of requests) this.socket.send(JSON.stringify(request));
  }

  all<Type extends NewsType>(type: Type) {
    return this.heard.filter((news): news is NewsOfType<Type> => news.type === type);
  }

  /** The latest news of a type, once there is any. */
  hear<Type extends NewsType>(type: Type): Promise<NewsOfType<Type>> {
    // Tries again as long as the callback throws, for ten seconds at most. News that has come
    // before the call counts as well, so this may return at once.
    return vi.waitFor(() => {
      const latest = this.all(type).at(-1);
      if (!latest) throw new Error(`Nobody has told ${type}`);
      return latest;
    }, 10_000);
  }

  leave(): void {
    this.socket.terminate();
  }
}

async function enter(login: string, password?: string): Promise<Guest> {
  const guest = new Guest();
  await once(guest.socket, "open");
  // Without a password the login is sent alone, and the server takes it for a token. The request
  // for info tells the test when the login has been handled, since an open socket is not yet a
  // visit.
  guest.send({ type: "login", login, ...(password && { password }) }, { type: "info" });
  return guest;
}

it("carries a message to everybody in the room, and to those who come later", async () => {
  const [anna, marek] = [await enter("Anna", "sunrise"), await enter("Marek", "harbour")];
  const { id } = await marek.hear("info");
  // Both must be in the room before anything is said, or the message could miss one of them.
  await anna.hear("info");
  // The tags show that the text travels unchanged. They also keep it from matching the
  // townspeople's pattern for "good morning", so nobody replies.
  anna.send({ type: "message", text: "Good <b>morning</b>" });
  const message = {
    from: { id: 1, username: "Anna", avatar: "4" },
    text: "Good <b>morning</b>",
  };
  expect(await marek.hear("message")).toMatchObject({ ...message, to: { id } });
  expect(await anna.hear("message")).toMatchObject({ ...message, to: { id: 1 } });
  expect(game.players[0]?.deeds.chatted).toBe(1);

  const irina = await enter("Irina", "granite");
  irina.send({ type: "history" }, { type: "users" });
  // The history was asked for first, so all of it has arrived once the users are here.
  const { users } = await irina.hear("users");
  expect(users.map(({ username }) => username)).toEqual(
    expect.arrayContaining(["Anna", "Marek", "Irina"]),
  );
  const ids = irina.all("message").map(({ id }) => id);
  expect(irina.all("message").at(-1)).toMatchObject(message);
  expect(ids).toEqual(ids.toSorted((one, other) => one - other));
});

it.each([
  '{"type":"login","login":"Anna","password":"sunset"}',
  '{"type":"login","login":{"toString":1},"password":"x"}',
])("closes on %s, and hears nothing from those who have not signed in", async (signIn) => {
  const stranger = new Guest();
  await once(stranger.socket, "open");
  stranger.send({ type: "history" }, { type: "message", text: "Boo" });
  // Sent as it stands, because it is JSON already. The second login is an object whose `toString`
  // cannot be called; turning it into a string would throw, so it must be dropped while the frame
  // is read.
  stranger.socket.send(signIn);
  await once(stranger.socket, "close");
  expect(stranger.heard).toEqual([]);
});

it("lets players in by the key that the game has given them", async () => {
  const phone = new TestDevice(address);
  await phone.call("auth", { login: "Anna", password: "sunrise" });
  const { users } = await phone.call("chat.session", {});
  const anna = await enter(users?.session ?? "");
  expect(await anna.hear("info")).toMatchObject({ username: "Anna" });
});

it("lets its keeper, and nobody else, ban somebody for an hour", async () => {
  const [anna, irina] = [await enter("Anna", "sunrise"), await enter("Irina", "granite")];
  expect((await anna.hear("info")).is_admin).toBe(false);
  const { id, is_admin } = await irina.hear("info");
  expect(is_admin).toBe(true);

  anna.send({ type: "ban", userId: String(id), banSeconds: 3600 });
  anna.send({ type: "message", text: "Hello" });
  // Anna's ban came before this message on the same connection, so by now it has been passed over.
  await irina.hear("message");
  irina.send({ type: "ban", userId: "1", banSeconds: 3600 });
  const { ban_time } = await anna.hear("banned");
  // A precision of -4 allows a difference of up to 5 seconds.
  expect(Number(ban_time) - Date.now()).toBeCloseTo(3_600_000, -4);
  expect(await irina.hear("service")).toMatchObject({
    user_id: 1,
    username: "Anna",
    operator_name: "Irina",
  });

  anna.send({ type: "message", text: "But why?" }, { type: "info" });
  // The first info is from entering. The second comes after the refused message, so the count of
  // messages below is final.
  await expect.poll(() => anna.all("info")).toHaveLength(2);
  expect(anna.all("info").at(-1)).toMatchObject({ is_banned: true, banned_until: ban_time });
  expect(anna.all("message")).toHaveLength(1);
});
