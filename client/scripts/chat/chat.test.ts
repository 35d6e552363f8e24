/*
 * Plays both neighbours of a real Chat: mocked host functions stand for the game, and TestSocket
 * takes the place of the browser's socket. A test lets the latest socket open, bring frames or
 * break, then reads what the chat sent or handed back. Each one starts after connect() but before
 * the socket has opened, so nothing can be sent until opens() is called.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { log } from "../platform/log";
import { Chat } from "./chat";
import { TestSocket } from "./test-socket";

const login = { type: "login", login: "Anna", password: "sunrise" } as const;

const host = {
  savedSignIn: vi.fn<() => { login: string; password: string } | undefined>(),
  keyToChat: vi.fn<() => Promise<string | undefined>>(),
};

let chat: Chat;

beforeEach(() => {
  TestSocket.replaceReal();
  host.savedSignIn.mockReturnValue({ login: "Anna", password: "sunrise" });
  host.keyToChat.mockResolvedValue(undefined);
  chat = new Chat(host);
  chat.connect();
});

afterEach(() => {
  chat.leave();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const sentTypes = () => TestSocket.latest.sent.map(({ type }) => type);

describe("signing in", () => {
  it("comes first on every connection, and what was missed after it when the window is open", async () => {
    TestSocket.latest.opens();
    expect(TestSocket.latest.sent).toEqual([login, { type: "info" }]);

    chat.open();
    // Polled, because the history is asked for only after the host's promise for a key has
    // resolved.
    await expect.poll(() => sentTypes()).toContain("history");
    // This makes a new socket with its own list of sent frames. The window still counts as open,
    // so signing in again also fetches the history, without another open().
    chat.connect();
    TestSocket.latest.opens();
    await expect.poll(() => sentTypes()).toEqual(["login", "info", "history", "info"]);
    expect(TestSocket.latest.sent[0]).toEqual(login);
  });

  it("takes the game server's key where there is no password", async () => {
    host.savedSignIn.mockReturnValue(undefined);
    host.keyToChat.mockResolvedValue("a key");
    TestSocket.latest.opens();
    chat.open();
    // Without a password nothing is sent on opening; all three frames come from open(), the key
    // first.
    await expect.poll(() => sentTypes()).toEqual(["login", "history", "info"]);
    expect(TestSocket.latest.sent[0]).toEqual({ type: "login", login: "a key" });
  });

  it("leaves no trace in the log, whatever happens to the connection", () => {
    const written = (["info", "warn", "error"] as const).map((level) =>
      vi.spyOn(log, level).mockImplementation(() => {}),
    );
    TestSocket.latest.opens();
    TestSocket.latest.brings("no JSON");
    TestSocket.latest.breaks();
    const text = JSON.stringify(written.map(({ mock }) => mock.calls));
    // Proves that the spies caught the warning about the broken frame; otherwise finding no
    // password would mean nothing.
    expect(text).toContain("no JSON");
    expect(text).not.toContain("sunrise");
  });
});

describe("saying something", () => {
  it.each([
    ["a text of the longest length whole", 1000, 1000],
    ["the beginning of a longer one", 1001, 999],
  ])("sends %s", (_, length, sent) => {
    TestSocket.latest.opens();
    expect(chat.say("x".repeat(length))).toBe(true);
    expect(TestSocket.latest.sent.at(-1)).toEqual({ type: "message", text: "x".repeat(sent) });
  });

  it("leaves the text to the player while it can't be sent", () => {
    expect(chat.say("Hello?")).toBe(false);
    TestSocket.latest.opens();
    TestSocket.latest.brings({ type: "banned", ban_time: "tomorrow" });
    // The socket is open now, so it is the ban that refuses: an info request goes out instead of
    // the message.
    expect(chat.say("Hello?")).toBe(false);
    expect(sentTypes()).not.toContain("message");
    expect(chat.room.messages.at(-1)?.text).toBe("You are banned untill tomorrow");
  });
});

it("gives back what was sent into a dead connection, and nothing that was heard", () => {
  TestSocket.latest.opens();
  chat.say("Arrived");
  chat.say("Lost");
  const anna = { id: 1, username: "Anna", avatar: null };
  TestSocket.latest.brings({ type: "message", id: 1, from: anna, to: anna, text: "Arrived" });
  // "Lost" is still waiting for its echo here; only the break moves it to what can be taken back.
  expect(chat.takeBack()).toBe("");
  TestSocket.latest.breaks();
  expect(chat.takeBack()).toBe("Lost");
  expect(chat.takeBack()).toBe("");
});

it("refuses nothing once a ban is over", () => {
  TestSocket.latest.opens();
  TestSocket.latest.brings({ type: "banned", ban_time: Date.now() + 60_000 });
  expect(chat.say("Hello?")).toBe(false);
  TestSocket.latest.brings({ type: "banned", ban_time: Date.now() - 1 });
  expect(chat.say("Hello?")).toBe(true);
});

it("tells the headers of the screens when there is something unread, and when it was seen", () => {
  const told = vi.fn();
  chat.on("badge", told);
  const from = { id: 2, username: "Marek", avatar: null };
  const message = { type: "message", from, to: { id: 1 }, text: "Hello" } as const;
  TestSocket.latest.brings({ ...message, id: 1 });
  TestSocket.latest.brings({ ...message, id: 2 });
  // The badge event marks a change between nothing unread and something unread, so the second
  // message adds none.
  expect(told).toHaveBeenCalledTimes(1);
  chat.open();
  expect(told).toHaveBeenCalledTimes(2);
  chat.showPeople();
  TestSocket.latest.brings({ ...message, id: 3 });
  expect(told).toHaveBeenCalledTimes(2);
});
