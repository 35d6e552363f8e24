/*
 * Runs a server controller against queued answers and checks when a reply is taken again, when a
 * request goes out anew, and when a key has no fresh answer left. `sent` lists the requests that
 * left, `events` what the callers and the host heard, in order. Reuse and freshness are separate
 * questions: a reply may still hold although nobody else may take it. Tests with faked timers
 * restore the real ones when they finish.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import type { ServerController } from "../controllers/server";
import { fine, later, refusal, type Said, settled, startServer } from "../controllers/test-server";
import { requests } from "../requests";
import type { Lazy } from "../requests/read";

it("gives a fresh reply again at once, and asks anew when it has aged", async () => {
  const { server, events, sent, heard } = startServer();
  server.call("user.status", {});
  await settled();
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { key } = server.call("user.status", {}, heard());
  expect(events).toEqual([]);
  // The timers are faked by now, so a reply at hand has to arrive through promise turns alone.
  for (let turn = 0; turn < 10; turn += 1) await Promise.resolve();
  expect(events).toEqual(["call success"]);
  expect(server.freshAnswer(key)).toBeDefined();

  // Freshness ends at the limit itself: `Date.now() < #freshUntil` is false once the full 60,000
  // ms have passed.
  vi.advanceTimersByTime(60_000);
  expect(server.freshAnswer(key)).toBeUndefined();
  server.call("user.status", {});
  expect(sent).toHaveLength(2);
});

it.each<[string, (server: ServerController) => { key: string }, Said]>([
  ["a request with required options", (server) => server.call("quests.info", { questId: 1 }), fine],
  ["a request that is never kept", (server) => server.call("quests", {}), fine],
  ["an action", (server) => server.call("user.levelUp", {}), fine],
  ["a refused request", (server) => server.call("user.status", {}), refusal("Not yet")],
])("sends %s again, though its reply still holds", async (_, call, said) => {
  const { server, sent } = startServer({
    "quests.info": [fine],
    quests: [fine],
    "user.levelUp": [fine],
    "user.status": [said],
  });
  call(server);
  await settled();
  const { key } = call(server);
  await settled();
  expect(sent).toHaveLength(2);
  // `keep` clears the promise of a reply that is not for others, but still sets the time until
  // which it is fresh, so the key has an answer number.
  expect(server.freshAnswer(key)).toBeDefined();
});

it("shares a request that is under way, but sends every action and every poll", async () => {
  const { server, events, sent, heard } = startServer();
  for (const name of ["first", "second"]) {
    server.call("quests", {}, heard(name));
    server.call("friends.add_request", { friendId: 8 }, heard(name));
    server.call("user.node.longpoll", {}, heard(name));
  }
  // Six calls make five requests: the second `quests` gets the promise of the first, while
  // `Replies.get` hands out a shared one only for a GET that may be grouped.
  expect(sent).toEqual([
    "quests",
    "friends.add_request",
    "user.node.longpoll",
    "friends.add_request",
    "user.node.longpoll",
  ]);
  await settled();
  expect(events.filter((event) => event.endsWith("success"))).toHaveLength(6);
});

it("knows every address whose reply an action has made out of date", async () => {
  const { server } = startServer();
  const quests = [1, 2].map((questId) => server.call("quests.info", { questId }).key);
  const { key: status } = server.call("user.status", {});
  await settled();
  server.call("quests.takeQuest", { questId: 1 });
  await settled();
  // The action names quest 1, yet quest 2 is dropped too: entries are dropped by pointer, whatever
  // options their keys hold.
  expect(quests.map((key) => server.freshAnswer(key))).toEqual([undefined, undefined]);
  expect(server.freshAnswer(status)).toBeDefined();
});

it("does not keep a reply that was out of date before it came", async () => {
  const { server, sent } = startServer();
  server.call("user.info.profession", {});
  server.invalidateCache("user.info.profession");
  const { key } = server.call("user.info.profession", {});
  // Both requests are still on their way. With its entry gone, the first could not serve the
  // second call, and both late answers fill entries that the map no longer holds.
  server.invalidateEntry(key);
  await settled();
  expect(server.freshAnswer(key)).toBeUndefined();
  expect(sent).toHaveLength(2);
});

const connectionError = "call connection error 0 Server connection error";
const unknown = "call connection error 0 Nobody knows whether this took place";

it("gives up a read that is never answered, so that the next one is sent", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const { server, events, heard } = startServer({ "user.status": [later().said, fine] });
  server.call("user.status", {}, heard());
  // A read gets 20,000 ms. Its failure also deletes the entry; otherwise the next call would be
  // handed the same failed answer.
  vi.advanceTimersByTime(20_000);
  await settled();
  server.call("user.status", {}, heard());
  await settled();
  expect(events).toEqual([connectionError, "call success"]);
});

it.each([
  ["hospital.service", connectionError],
  ["user.redeem_code", unknown],
] as const)(
  "gives up the reply to %s when the script that reads it stalls",
  async (pointer, told) => {
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    onTestFinished(() => void vi.useRealTimers());
    const reader: Lazy = requests[pointer].reply;
    const script = vi.spyOn(reader, "load").mockReturnValue(new Promise(() => {}));
    onTestFinished(() => script.mockRestore());
    const { server, events, heard } = startServer();
    server.call(pointer, { code: "GIFT" }, { ...heard(), skipAfter: true });
    // The response has arrived, so a limit on the fetch alone would not help: the wait for the
    // reader has to end as well.
    await vi.advanceTimersByTimeAsync(20_000);
    await settled();
    // The status was noted before the reader was awaited, so the failure carries 200 instead of 0.
    expect(events.slice(-1)).toEqual([told.replace("0", "200")]);
  },
);

it.each([
  ["is never answered", later().said],
  ["loses its connection", undefined],
])("takes nothing for fresh that an action may have changed which %s", async (_, answer) => {
  // `Date` stays real, so the 60,000 ms below do not age the two replies: only doubt about the
  // action can make them stale.
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const { server, events, heard } = startServer({
    "user.info.profession": [fine],
    "work.work": [answer],
  });
  const keys = (["user.info.profession", "user.info.short"] as const).map(
    (pointer) => server.call(pointer, {}).key,
  );
  await settled();
  server.call("work.work", { energy: 50, companyId: 7 }, heard());
  vi.advanceTimersByTime(60_000);
  await settled();
  // `doubtAll` runs before the answer is passed on, so the reload comes ahead of the error.
  expect(events).toEqual(["reload false", unknown, "menu quiet", "header quiet"]);
  expect(keys.map((key) => server.freshAnswer(key))).toEqual([undefined, undefined]);
});

it("knows that an action without any connection did not take place", async () => {
  // `send` reads `onLine` before it fetches. When that is false, a failed action counts as a plain
  // connection error, and no reload out of doubt follows.
  vi.stubGlobal("navigator", { onLine: false });
  const { server, events, heard } = startServer({ "friends.add_request": [undefined] });
  server.call("friends.add_request", { friendId: 8 }, heard());
  await settled();
  expect(events).toEqual([connectionError]);
});
