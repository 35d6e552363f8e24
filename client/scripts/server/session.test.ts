/*
 * Checks how calls live through a lost session: a call that is answered with 403 waits for one
 * silent sign-in, then goes out again or ends with the reason why it cannot. Queued answers stand
 * for the server, and `later()` holds one back so that a test can choose what happens before it
 * comes. `events` shows what the player's side heard and `sent` what reached the server, so a
 * request missing from `sent` matters as much as one that is there. The later tests let a sign-in,
 * a sign-out or another tab come between a call and its answer.
 */
import { expect, it, vi } from "vitest";
import { fine, later, refusal, type Said, settled, startServer } from "../controllers/test-server";
import { credentials } from "../platform/credentials";
import { moot } from "./call";
import type { Answer } from "./transport";

/**
 * The status alone marks the session as lost. The reason matters too: `not_last_session` as the
 * first flash means that another device has the game.
 */
const forbidden = (reason = "Sign in first"): Said => ({ ...refusal(reason), status: 403 });
/**
 * A good answer to a sign-in: the id comes back in "signed in again 7", the language in "locale
 * pol".
 */
const player = { body: { userId: 7, locale: "pol" } };

it("signs in once for all calls that find the session lost, and sends them again", async () => {
  // This refusal comes when the renewal is already over. The call went out with 0 renewals ended
  // and now finds 1 begun, so it takes the finished renewal instead of starting a second.
  const slow = later();
  const { server, events, sent, heard } = startServer({
    reauth: [player],
    "user.status": [forbidden(), fine],
    "user.blocks": [{ raw: { error: "403" } }, fine],
    "user.menu.planks": [slow.said, fine],
  });
  const reauth = vi.fn();
  server.call("user.status", {}, { ...heard("status"), reauth });
  // Here the session is lost by the body, not the status: `asksForSignIn` turns the error into a
  // number, so the text "403" counts too.
  server.call("user.blocks", {}, heard("blocks"));
  server.call("user.menu.planks", {}, heard("planks"));
  await settled();
  // The server has seen this call before the new sign-in, too.
  slow.say(forbidden());
  await settled();
  expect(sent.filter((line) => line === "reauth")).toHaveLength(1);
  expect(reauth).toHaveBeenCalledOnce();
  expect(events).toEqual([
    "signed in again 7",
    "status success",
    "blocks success",
    "planks success",
  ]);
});

it("sends a picture once more after a new sign-in, and stops the game where that is of no use", async () => {
  const { server, events, sent } = startServer({ reauth: [player] });
  const over = { status: 403, error: { error: 1 } } as const;
  const taken: Answer = { status: 200, reply: {} };
  const upload = vi.fn<() => Promise<Answer>>().mockResolvedValueOnce(over);
  // The first upload uses up the 403 and the good answer; from then on 403 is the answer to any
  // further try.
  upload.mockResolvedValueOnce(taken).mockResolvedValue(over);
  expect(await server.inSession(upload)).toEqual({ reply: taken.reply });
  expect(await server.inSession(upload)).toEqual({ error: moot });
  // Two uploads make four tries and two sign-ins. The second 403 in a row is the last word, or the
  // picture would go round without end.
  expect([sent, upload.mock.calls.length]).toEqual([["reauth", "reauth"], 4]);
  expect(events).toEqual(["signed in again 7", "signed in again 7", "app:ban"]);
});

// The status decides what the player sees: 403 and 503 stop the game, while a refused sign-in
// becomes a failure with status 0, which ends only the call.
it.each<[string, Said | undefined, string[]]>([
  ["refused", refusal("Wrong password"), ["session lost", "call error 0 Wrong password"]],
  ["lost", undefined, ["call connection error 0 Server connection error"]],
  ["forbidden", forbidden(), ["app:ban"]],
  ["taken over by another device", forbidden("not_last_session"), ["app:need_reauth"]],
  ["stopped by a closed game", { ...fine, status: 503 }, ["app:locked"]],
])("sends nothing again when the new sign-in is %s", async (_, said, outcome) => {
  const { server, events, sent, heard } = startServer({
    reauth: [said],
    "work.work": [forbidden()],
  });
  server.call("work.work", { energy: 50, companyId: 7 }, heard());
  await settled();
  expect(events).toEqual(outcome);
  // `insist` returns the refusal of the renewal before it would call again, so the work is sent
  // once.
  expect(sent).toEqual(["work.work", "reauth"]);
});

// The second answer is final. A 403 status bans, but a 403 in the body goes through `asFailure`,
// which sets the status to 0 and leaves an ordinary error.
it.each<[string, Said, string]>([
  ["is banned", forbidden(), "app:ban"],
  ["may not do this", { ...refusal("Mayors only"), status: 200 }, "call error 200 Mayors only"],
  ["asks for a sign-in that does not help", { body: { error: 403 } }, "call error 0"],
])("tells a player who has signed in again and %s", async (_, said, outcome) => {
  const { server, events, heard } = startServer({
    reauth: [player],
    "user.blocks": [forbidden(), said],
  });
  server.call("user.blocks", {}, heard());
  await settled();
  expect(events.slice(0, 2)).toEqual(["signed in again 7", outcome]);
});

it("signs in again with the token of a social sign-in", async () => {
  const { server, events, heard } = startServer({
    auth_token: [player],
    "user.blocks": [forbidden(), fine],
  });
  // `savedSignIn` prefers `auth` to `auth_token`, so the token gets its turn only when the former
  // is gone.
  credentials.remove("auth");
  credentials.set("auth_token", "T0KEN");
  const fetch = vi.spyOn(globalThis, "fetch");
  server.call("user.blocks", {}, heard());
  await settled();
  // The first fetch is the refused `user.blocks`; the second is the sign-in.
  const [, signIn] = fetch.mock.calls;
  expect(String(signIn?.[1]?.body)).toMatch(/^auth_token=T0KEN&token=\w{32}$/);
  expect(events).toEqual(["signed in again 7", "call success"]);
});

it("asks once for a sign-in where nothing is saved", async () => {
  const { server, events, heard } = startServer({
    "user.blocks": [forbidden()],
    "user.menu.planks": [forbidden()],
  });
  credentials.remove("auth");
  server.call("user.blocks", {}, heard("blocks"));
  server.call("user.menu.planks", {}, heard("planks"));
  await settled();
  // With nothing to sign in with, no request is made and the host hears of the loss once. Both
  // calls share that renewal, and so the words of the answer that started it.
  expect(events).toEqual([
    "session lost",
    "blocks error 0 Sign in first",
    "planks error 0 Sign in first",
  ]);
});

it.each<[Said, string]>([
  [{ raw: { error: "403" } }, "call error 0"],
  [forbidden(), "app:ban"],
])("lets nobody in whose sign-in is answered with %j", async (said, outcome) => {
  const { server, events, sent, heard } = startServer({ auth: [said] });
  server.call("auth", { login: "ann", password: "hunter2" }, heard());
  await settled();
  expect(events).toEqual([outcome]);
  // A refused sign-in must not set off a silent one: `reauth` would show up here as a second
  // request.
  expect(sent).toHaveLength(1);
});

it("keeps a sign-in for the next time, and loads the texts of its player", async () => {
  const { server, events, heard } = startServer({ auth: [player] });
  server.call("auth", { login: "ann", password: "hunter2" }, heard());
  // The sign-in is saved as soon as it is called, before any answer.
  expect(credentials.get("auth")).toEqual({ login: "ann", password: "hunter2" });
  await settled();
  expect(events).toEqual(["locale pol", "call success"]);
});

it.each([fine, forbidden()])(
  "forgets who signs out, also when the server has: %j",
  async (said) => {
    const { server, events, sent, heard } = startServer({ logout: [said] });
    credentials.set("auth_token", "T0KEN");
    server.call("logout", {}, heard());
    // Both kinds of saved sign-in are gone before the server answers, so even a 403 to the
    // sign-out leaves nothing to sign in with again.
    expect([credentials.get("auth"), credentials.get("auth_token")]).toEqual([
      undefined,
      undefined,
    ]);
    await settled();
    expect(events).toEqual(["signed out", "call success"]);
    expect(sent).toEqual(["logout"]);
  },
);

it("never acts for the next player in the name of the last one", async () => {
  const [friendship, blocks] = [later(), later()];
  const { server, events, sent, heard } = startServer({
    logout: [fine],
    auth: [player],
    "friends.add_request": [friendship.said],
    "user.blocks": [blocks.said, fine],
  });
  server.call("friends.add_request", { friendId: 8 }, heard("friendship"));
  server.call("user.blocks", {}, heard("old blocks"));
  server.call("logout", {});
  server.call("auth", { login: "ann", password: "hunter2" });
  // The same address is still awaited for the last player, but that answer must not serve this
  // one: the request goes out a second time.
  server.call("user.blocks", {}, heard("new blocks"));
  await settled();
  // This 403 would normally lead to `reauth` and a second friend request. The session has ended,
  // so `insist` gives nothing and the caller hears nothing.
  friendship.say(forbidden());
  blocks.say(fine);
  await settled();
  server.call("user.blocks", {}, heard("new blocks"));
  await settled();
  // Nor does a late answer to the last one end or change anything.
  expect(events).toEqual(["locale pol", "new blocks success", "new blocks success"]);
  // The last `user.blocks` call succeeded without a request of its own: the late answer to the old
  // player did not push out the new one's reply.
  expect(sent).toEqual(["friends.add_request", "user.blocks", "logout", "auth", "user.blocks"]);
});

it("plays on after taking the game back, though an answer still says that another device has it", async () => {
  const [blocks, planks] = [later(), later()];
  const { server, events, heard } = startServer({
    auth: [player],
    reauth: [player],
    "user.status": [forbidden(), fine],
    "user.blocks": [blocks.said, fine],
    "user.menu.planks": [planks.said],
  });
  server.call("user.status", {}, heard("status"));
  server.call("user.blocks", {}, heard("blocks"));
  await settled();
  // On its own this reason would stop the game. The call went out before the renewal ended,
  // though, so it is simply sent again.
  blocks.say(forbidden("not_last_session"));
  await settled();
  server.call("user.menu.planks", {}, heard("planks"));
  server.call("auth", { login: "ann", password: "hunter2" });
  // The sign-in above has ended the session that this call belongs to, so its answer is dropped
  // without a word.
  planks.say(forbidden("not_last_session"));
  await settled();
  expect(events).toEqual(["signed in again 7", "status success", "blocks success", "locale pol"]);
});

it("plays on in the session that other tabs have begun, however often they do", async () => {
  const [first, second] = [later(), later()];
  const { server, events, sent, heard } = startServer({
    "user.blocks": [first.said, second.said, fine],
  });
  server.call("user.blocks", {}, heard());
  for (const { say } of [first, second]) {
    await settled();
    // Another tab signs in after the call went out. `#renew` compares this count with the one
    // noted before the call and lets it go again without a `reauth`; as that comes before the
    // check for a repeated try, it works the second time too.
    credentials.signInsElsewhere += 1;
    say(forbidden("not_last_session"));
  }
  await settled();
  expect(events).toEqual(["call success"]);
  expect(sent).toEqual(["user.blocks", "user.blocks", "user.blocks"]);
});

it("sends nothing again for a player who has left during the silent sign-in", async () => {
  const signIn = later<"reauth">();
  const { server, events, sent, heard } = startServer({
    reauth: [signIn.said],
    logout: [fine],
    "friends.add_request": [forbidden(), fine],
  });
  server.call("friends.add_request", { friendId: 8 }, heard());
  await settled();
  server.call("logout", {});
  // The sign-in succeeds, but the player has left: neither the host nor the waiting call may act
  // on it.
  signIn.say(player);
  await settled();
  expect(events).toEqual(["signed out"]);
  expect(sent).toEqual(["friends.add_request", "reauth", "logout"]);
});
