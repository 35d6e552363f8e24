/*
 * Checks the screen that stops a guest until they link an account or are let on. `openLock` starts
 * the app, fakes the social network's answer and triggers the lock as the server's refusal would;
 * the tests then tap a network or the unlock button and look at the open screens, the messages and
 * the requests sent.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../controllers/test-server";
import { SocialProvider } from "../services/social/provider";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

const user = {
  user_id: "501",
  email: null,
  first_name: "Lena",
  last_name: "Sommer",
  full_name: "Lena Sommer",
  birth_date: null,
  sex: "female",
} as const;

/** A guest who has to say who they are, and a network that knows them. */
async function openLock(script: Script = {}) {
  // The network's sign-in succeeds at once, so the outcome of a test depends on the server's
  // scripted answers.
  vi.spyOn(SocialProvider.prototype, "reauth").mockResolvedValue({ status: "success", user });
  const client = await startApp({
    "user.info.short": [{ body: { user: { User: { username: "Newcomer4" } } } }],
    quests: [fine],
    ...script,
  });
  client.app.server.trigger("app:quick_reg_lock");
  await everythingOpened();
  return client;
}

// The spy sits on the shared prototype and would otherwise carry over into the next test.
beforeEach(() => void vi.restoreAllMocks());

// The completion has to follow the attempt to take the quest whichever way that went, and the
// player sees just the message about the password.
it.each([
  ["taken", fine],
  ["refused", refusal("Not on offer")],
])("completes the passport's quest after a link, also where it is %s", async (_, answer) => {
  const { open, sent } = await openLock({
    "social.linkAccount": [{ body: { user_id: 4 } }],
    "quests.takeQuest": [answer],
    "quests.completeQuest": [fine],
  });
  await tap('[data-type="fb"]');
  expect(open()).toEqual(["quests", "common/info-popup"]);
  expect(texts(".js-msg")).toEqual(["You get password"]);
  expect(sent.filter((pointer) => pointer.startsWith("quests."))).toEqual([
    "quests.takeQuest",
    "quests.completeQuest",
  ]);
});

// An error gives the server's own words; a reply without `user_id` counts as failed, too.
it.each([
  [
    "the account is another player's",
    { error: 1, error_code: "ACCOUNT_LINKED", error_message: "Taken" },
    "Taken",
  ],
  ["the server names nobody", {}, "Authentication failed"],
])("stays and tells why where %s", async (_, body, said) => {
  const { open } = await openLock({ "social.linkAccount": [{ body }] });
  await tap('[data-type="fb"]');
  expect([open(), texts(".js-msg")]).toEqual([["quick_reg_lock", "common/info-popup"], [said]]);
});

it("lets the guest play on, or tells why not and can be asked again", async () => {
  // The two answers are used in turn: the first tap is refused, the second let through.
  const { open } = await openLock({ quick_reg_unlock: [refusal("Not yet"), fine] });
  await tap(".js-quick-reg-unlock");
  expect(texts(".js-msg")).toEqual(["Not yet"]);
  await tap(".js-ok");
  await tap(".js-quick-reg-unlock");
  expect(open()).toEqual(["quests"]);
});

it("leaves a guest the ways out where the server refuses all else, a new level too", async () => {
  // The same refusal meets the level-up and the player's data, so the lock has to open from the
  // first and draw its three networks without the second.
  const locked = refusal("quick_reg_lock");
  const { app, open } = await startApp({
    "user.levelUp": [locked],
    "user.info.short": [locked],
    quick_reg_unlock: [fine],
    quests: [fine],
  });
  app.screens.modal("common/level-up-first-popup");
  await everythingOpened();
  expect([open(), shown(".js-provider").length]).toEqual([["quick_reg_lock"], 3]);
  await tap(".js-quick-reg-unlock");
  expect(open()).toEqual(["quests"]);
});
