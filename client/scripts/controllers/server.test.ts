/*
 * Runs calls through the server controller against scripted replies and checks what comes of them.
 * The replies are listed by pointer, the recorded events show in order what the host, the game
 * states and the callbacks were told, and the sent list shows which requests went out. Answers
 * arrive asynchronously, so a test waits for things to settle before it reads the events. What
 * happens while a call is being made, such as building the request or reporting it, can be checked
 * at once.
 */
import { expect, it, vi } from "vitest";
import { analytics } from "../platform/analytics";
import { refusal, type Said, settled, startServer } from "./test-server";

const shift = { energy: 50, companyId: 7 };

// A GET carries its options in the query, a POST in its body, while os and v stand in the query of
// both. The ampersand in the name must become %26, or it would start another parameter.
it("sends what the game server understands", () => {
  const { server } = startServer();
  const fetch = vi.spyOn(globalThis, "fetch");
  const logo = new FormData();
  server.call("user.search", { page: 2, name: "Ann & Bob" });
  server.call("work.work", shift);
  server.call("blueprints.logo.create", { logo });
  const credentials = "include";
  const cache = "no-store";
  const signal = expect.any(AbortSignal);
  const headers = { "Content-type": "application/x-www-form-urlencoded" };
  const body = new URLSearchParams("data[User][energy]=50&data[Company][id]=7");
  expect(fetch.mock.calls).toEqual([
    [
      "https://game.test/users/search.json?page=2&name=Ann%20%26%20Bob&os=unknown&v=3.90",
      { method: "GET", credentials, cache, headers, signal },
    ],
    [
      "https://game.test/users/begin_work.json?os=unknown&v=3.90",
      { method: "POST", credentials, cache, headers, body, signal },
    ],
    // The browser itself tells where the parts of such a form end.
    [expect.any(String), { method: "POST", credentials, cache, headers: {}, body: logo, signal }],
  ]);
});

// The page is the pointer for work.work, but for completeQuest it is a path holding the quest's
// number, 5. The status request is made too and must leave no entry. Reporting happens inside the
// call, so nothing is awaited.
it("counts what players do, each action under its page", () => {
  const { server } = startServer();
  const ga = vi.spyOn(analytics, "ga");
  server.call("work.work", shift);
  server.call("quests.completeQuest", { questId: 5 });
  server.call("user.status", {});
  expect(ga.mock.calls.map(([, , view]) => view)).toEqual([
    { page: "/api/work.work", title: "" },
    { page: "/api/quests/quests/complete/5", title: "" },
  ]);
});

// The request is built before the call is counted or run, so a bad option throws straight to the
// caller and no callback hears of it.
it("sends nothing that a screen has left out or misread", () => {
  const { server, sent } = startServer();
  // Gives back a function, because toThrow has to make the call itself to catch what it throws.
  const train = (skillId: string, energy: number) => () =>
    server.call("stadium.train", { skillId, energy });
  expect(train("", 10)).toThrow("options.skillId should be specified");
  expect(train("3", Number.NaN)).toThrow('options.energy is "NaN"');
  expect(() => server.call("news.add_like", { postId: "" })).toThrow('options.postId is ""');
  expect(sent).toEqual([]);
});

it("tells in order what an accepted action has changed", async () => {
  const { server, host, events, heard } = startServer();
  const job = server.call("user.info.profession", {});
  const header = server.call("user.info.short", {});
  await settled();
  // Looks at the cache at the very moment of the reload: both earlier answers must be out of date
  // by then, or screens that load again could be given the old ones.
  host.reloadOutdated = () => {
    const isEarly = Boolean(server.freshAnswer(job.key) || server.freshAnswer(header.key));
    events.push(isEarly ? "reload too early" : "reload");
  };
  server.call("work.work", shift, heard());
  expect(events).toEqual([]);
  await settled();
  expect(events).toEqual(["reload", "menu quiet", "energy -50", "header quiet", "call success"]);
});

// A refusal is an answer with status 200, so both the error and the success callback run, in that
// order. With skipAfter the menu and header are left alone, but the callbacks still come.
it.each([
  [{}, ["reload false", "call error 200 Too tired", "menu quiet", "header quiet", "call success"]],
  [
    { skipAfter: true, doesNotReload: true },
    ["reload false", "call error 200 Too tired", "call success"],
  ],
])("tells a refusal first and then goes on as after any reply, with %j", async (how, outcome) => {
  const { server, events, heard } = startServer({ "work.work": [refusal("Too tired")] });
  server.call("work.work", shift, { ...heard(), ...how });
  await settled();
  expect(events).toEqual(outcome);
});

// Without an error callback, each message of the refusal goes to the host as a popup of its own,
// in the order given.
it("shows the messages of a failure that nobody listens for", async () => {
  const { server, events } = startServer({ logout: [refusal("Not now", "Try later")] });
  server.call("logout", {});
  await settled();
  expect(events).toEqual(["popup Not now", "popup Try later"]);
});

const connectionError = "Server connection error";
const elsewhere = { status: 403, raw: { setFlash: { 0: { msg: "not_last_session" } } } };
const guest = refusal("quick_reg_lock");

// Each row holds a name, what the server says (undefined for no connection) and the events
// expected. A state of the game takes the place of the error callback. Success depends on whether
// there is a reply: the guest's refusal with status 200 raises the state and still ends in
// success, while the same one with status 500 raises the state alone.
it.each<[string, Said | undefined, string[]]>([
  ["no connection", undefined, [`call connection error 0 ${connectionError}`]],
  ["a page", { raw: "<p>Hotel Wi-Fi" }, [`call connection error 200 ${connectionError}`]],
  ["an error with a reason", { ...refusal("Full"), status: 500 }, ["call error 500 Full"]],
  ["an error without one", { status: 404, body: {} }, ["call error 404"]],
  ["a closed game", { status: 503, raw: "<p>Closed" }, ["app:locked"]],
  ["an unpaid game", { status: 402, body: {} }, ["app:locked"]],
  ["a game out of reach", { status: 521, body: {} }, ["app:locked"]],
  ["a sign-in elsewhere", elsewhere, ["app:need_reauth"]],
  ["a guest's time is up", { ...guest, status: 500 }, ["app:quick_reg_lock"]],
  ["a refusal since a guest's time is up", guest, ["app:quick_reg_lock", "call success"]],
  [
    "a refusal with a text for its number",
    { raw: { error: "1" } },
    ["call error 200", "call success"],
  ],
])("ends a call as it must after %s", async (_, said, outcome) => {
  const { server, events, heard, sent } = startServer({ "user.status": [said] });
  server.call("user.status", {}, heard());
  await settled();
  expect(events).toEqual(outcome);
  // None of these failures is sent a second time, not even the 403 of a sign-in elsewhere.
  expect(sent).toHaveLength(1);
});

// Broken JSON counts as a connection error although the status is 200, while an empty text passes
// as a reply without an error.
it.each(["{", ""])("takes the JSON text '%s' for what it is", async (text) => {
  const { server, events, heard } = startServer();
  const headers = { "Content-Type": "application/json" };
  vi.stubGlobal("fetch", async () => new Response(text, { headers }));
  server.call("user.status", {}, heard());
  await settled();
  expect(events).toEqual([text ? `call connection error 200 ${connectionError}` : "call success"]);
});

// For any other request a 503 raises app:locked. A failed poll returns before the state is looked
// up, and with no reply there is no success either.
it("keeps quiet about a poll that fails", async () => {
  const { server, events, heard } = startServer({
    "user.node.longpoll": [{ status: 503, body: {} }],
  });
  server.call("user.node.longpoll", {}, heard());
  await settled();
  expect(events).toEqual([]);
});

it("goes on when the game fails to show what has changed", async () => {
  const { server, host, events, heard } = startServer();
  const fault = new Error("no such element");
  const fail = () => {
    throw fault;
  };
  // Three separate steps fail with the same error. Each must be caught by itself, so that the
  // header still loads and the success callback still runs.
  Object.assign(host, { reloadOutdated: fail, forgetQuests: fail, reloadMenu: fail });
  const errors = vi.spyOn(console, "error").mockImplementation(() => {});
  server.call("quests.completeQuest", { questId: 5 }, heard());
  await settled();
  expect(events).toEqual(["header busy", "call success"]);
  expect(errors.mock.calls.map(([, error]) => error)).toEqual([fault, fault, fault]);
  errors.mockRestore();
});

it.each([
  ["war", []],
  ["personal", ["menu busy"]],
])("loads the menu anew after %s news only as needed", async (group, changes) => {
  const { server, events } = startServer();
  server.call("groupFeed", { group });
  await expect.poll(() => events).toEqual(changes);
});
