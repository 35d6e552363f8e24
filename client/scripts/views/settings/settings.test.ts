/*
 * Plays the settings through a running app: nickname, password, address, avatar, notices, language
 * and linked networks. A script gives the server's answers in order, and undefined stands for one
 * that was lost. Answers made with later are held back until the test says them, which shows what
 * the screen does while it waits. Much of this is about what holds after a change: saved
 * credentials, the next price, the position of a switch, the language in use.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { fine, later, refusal, type Said, type Script } from "../../controllers/test-server";
import { SocialProvider } from "../../services/social/provider";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";
import { translations } from "../../texts";

// The tests that follow speak English.
afterEach(() => void translations.setLocaleAndFetch("eng"));

/**
 * Answers that the settings screens load from, for one player named Anna who wears face 1 and
 * reads English.
 */
const account: Script = {
  "user.info.short": [
    { body: { user: { User: { username: "Anna", avatar: "1", localization: "eng" } } } },
  ],
  "user.email": [{ body: { email: " anna@town.example " } }],
  "user.languages": [{ body: { languages: { eng: "English", fr: "Français" }, locale: "eng" } }],
  "social.getLinkedAccounts": [{ body: { accounts: [] } }],
  "user.usernameChangeInfo": [{ body: { new_username: { price: 0, currency: "zg" } } }],
  "user.changeAvatarPrice": [{ body: { avatar: { price: 10, currency: "zg" } } }],
  "user.registrationInfo": [
    {
      body: {
        cities: [],
        avatars: {
          1: { id: 1, avatar_data: "a", sex: "male" },
          2: { id: 2, avatar_data: "b", sex: "female" },
        },
      },
    },
  ],
  "user.notificationSettings": [
    { body: { types: [{ type: "fights", title: "Fights", isActive: false }] } },
  ],
};

/** Opens one of the settings over the others, and fills in what the player types. */
async function openSetting(
  id: "email" | "nickname" | "password" | "avatar" | "notifications",
  script: Script,
  typed: Readonly<Record<string, string>> = {},
) {
  // The test's script is spread last, so its answers replace those of the account.
  const client = await startApp({ ...account, ...script });
  client.app.screens.main("settings");
  await everythingOpened();
  client.app.screens.dialog(`settings/${id}`);
  await everythingOpened();
  // The fields exist only once the dialog has opened, so they are filled last.
  for (const [name, value] of Object.entries(typed))
    (shown(`[name=${name}]`)[0] as HTMLInputElement).value = value;
  return client;
}

/**
 * Serves as typed values and as the request alike, by the names of the form's fields.
 */
const passwords = { old_password: "old", passwd: "new", passwd_confirm: "new" };

// Spies on a prototype, such as that of SocialProvider, outlive an app and would reach the next
// test.
beforeEach(() => void vi.restoreAllMocks());

// A new nickname replaces a login that was a nickname, but not one that is an address. A new
// address replaces neither: a login with an @ falls back to the username, Anna, since the old
// address may stop working.
it.each([
  ["nickname", "mayor", { username: "Ann" }, { login: "Ann", password: "secret" }],
  [
    "nickname",
    "m@town.example",
    { username: "Ann" },
    { login: "m@town.example", password: "secret" },
  ],
  ["password", "mayor", passwords, { login: "mayor", password: "new" }],
  ["email", "m@town.example", { email: "n@town.example" }, { login: "Anna", password: "secret" }],
  ["email", "mayor", { email: "n@town.example" }, { login: "mayor", password: "secret" }],
] as const)("signs in later by the new %s of %s", async (id, login, typed, saved) => {
  const { app } = await openSetting(
    id,
    { "user.changeUsername": [fine], "user.changePassword": [fine], "user.changeEmail": [fine] },
    typed,
  );
  // Set just before the form is sent, so that the change starts from a known login.
  app.credentials.set("auth", { login, password: "secret" });
  await tap("[type=submit]");
  expect(app.credentials.get("auth")).toEqual(saved);
});

it("keeps what the player signs in by when a change is refused", async () => {
  const { app } = await openSetting(
    "password",
    { "user.changePassword": [refusal("Wrong")] },
    passwords,
  );
  const saved = app.credentials.get("auth");
  await tap("[type=submit]");
  // The server's own words are shown, and the credentials equal those held before.
  expect([texts(".js-msg"), app.credentials.get("auth")]).toEqual([["Wrong"], saved]);
});

it.each([
  ["password", "user.changePassword", "Changed password"],
  ["email", "user.changeEmail", "Activation request sent to new email"],
] as const)("tells over the settings that the %s was changed", async (id, request, said) => {
  const { open } = await openSetting(id, { [request]: [fine] });
  await tap("[type=submit]");
  // The form is gone, and the message lies directly over the settings.
  expect([open(), texts(".js-msg")]).toEqual([["settings", "common/info-popup"], [said]]);
});

it("wears the face that was tapped last", async () => {
  const { app } = await openSetting("avatar", { "user.changeAvatar": [fine] });
  // Before any tap, the marked face is the one that the player wears.
  expect(shown(".active").map(({ dataset }) => dataset.avatar)).toEqual(["1"]);
  await tap('[data-avatar="2"]');
  const ask = vi.spyOn(app.server, "ask");
  await tap(".js-buy-avatar");
  // Face 2 is sent by its avatar_data and sex, not by its id. Only the pointer and the parameters
  // are compared; what follows them is left out.
  expect(ask.mock.calls[0]?.slice(0, 2)).toEqual([
    "user.changeAvatar",
    { avatar: "b", sex: "female" },
  ]);
});

// Face 99 is not among the avatars, so no portrait is found. Face 1 is found, but is already worn.
// Either way nothing may be bought.
it.each([
  ["one that is not on offer", "99"],
  ["the one that is chosen", "1"],
])("asks for a face where the player wears %s", async (_, avatar) => {
  const { actions } = await openSetting("avatar", {
    "user.info.short": [{ body: { user: { User: { avatar } } } }],
  });
  await tap(".js-buy-avatar");
  // No action was sent, so the player pays nothing for this tap.
  expect([texts(".js-msg"), actions()]).toEqual([["Image is not chosen"], []]);
});

const firstName = { price: 0, currency: "zg" };
const nextName = { body: { new_username: { price: 10, currency: "zg" } } };

// If the next price comes, the form stays and offers it. If its answer is lost, the form closes,
// because it would otherwise go on showing the old price.
it.each([
  ["with its price", nextName, ["settings", "settings/nickname"], ["Change 10"]],
  ["once that is known", undefined, ["settings", "common/connection-error-popup"], []],
])("offers the next change only %s", async (_, answer, left, offered) => {
  const price = later<"user.usernameChangeInfo">();
  // The first price opens the form; the second is held back until after both taps.
  const { actions, open } = await openSetting("nickname", {
    "user.usernameChangeInfo": [{ body: { new_username: firstName } }, price.said],
    "user.changeUsername": [fine],
  });
  await tap(".js-buy-username");
  // This tap falls while the next price is unknown, and must not buy again.
  await tap(".js-buy-username");
  price.say(answer);
  await everythingOpened();
  expect(actions()).toEqual(["user.changeUsername"]);
  // With the form closed, there is no button left to find.
  expect([open(), texts(".js-buy-username")]).toEqual([left, offered]);
});

it.each([
  ["accepted", fine, "Notification settings updated", "true"],
  ["refused", refusal("Not now"), "Not now", "false"],
])("shows that a switch works, and turns it only where that is %s", async (_, said, told, isOn) => {
  // Held back, so that the busy sign can be seen before the answer.
  const answer = later();
  const { app } = await openSetting("notifications", {
    "user.setNotificationSettings": [answer.said],
  });
  await tap(".js-settings-toggle");
  expect(app.page.busy.hidden).toBe(false);
  answer.say(said);
  await everythingOpened();
  expect(texts(".js-msg")).toEqual([told]);
  // Closes the message before the switch beneath it is read.
  await tap(".js-ok");
  // It began as "false", so a refusal must leave it there.
  expect(shown(".js-settings-toggle")[0]?.getAttribute("aria-checked")).toBe(isOn);
});

/**
 * The header's answer for a player whose account has this language.
 */
const speaks = (localization: string): Said<"user.info.short"> => ({
  body: { user: { User: { username: "Anna", avatar: "1", localization } } },
});

// After the name come the answer to the choice, the language in the header loaded next, the one
// that must hold, and the messages. A header that lags with "eng" must not undo an accepted "fr".
// When the answer is lost, that same header decides.
it.each([
  ["accepted", fine, "fr", "fr", []],
  ["accepted, while the header lags behind", fine, "eng", "fr", []],
  ["refused", refusal("Not now"), "eng", "eng", ["Not now"]],
  [
    "accepted, though the answer is lost",
    undefined,
    "fr",
    "fr",
    ["Nobody knows whether this took place"],
  ],
])("changes the language once that is %s", async (_, answer, inHeader, locale, said) => {
  // The first header opens the screen, and the second is what it learns after the choice.
  const { app, open } = await startApp({
    ...account,
    "user.info.short": [speaks("eng"), speaks(inHeader)],
    "user.setLanguage": [answer],
  });
  await app.translations.setLocaleAndFetch("eng");
  app.screens.main("settings");
  await everythingOpened();
  await tap(".js-select-language");
  // The dialog numbers languages from 1 in the order of the reply, so 2 is French.
  await tap('.js-select[data-id="2"]');
  expect(app.translations.getLocale()).toBe(locale);
  // Only the lowest screen is compared, since a message may lie over it.
  expect([open()[0], texts(".js-msg")]).toEqual(["settings", said]);
});

it("goes on waiting until the texts of the new language are there", async () => {
  const { app, open } = await startApp({ ...account, "user.setLanguage": [fine] });
  await app.translations.setLocaleAndFetch("eng");
  app.screens.main("settings");
  await everythingOpened();
  let arrive = () => {};
  // Within this test the name hides the imported helper texts.
  const texts = new Promise<void>((resolve) => {
    // A promise runs its function at once, so arrive is the real one before anything calls it.
    arrive = resolve;
  });
  vi.spyOn(app.translations, "fetch").mockReturnValue(texts);
  await tap(".js-select-language");
  await tap('.js-select[data-id="2"]');
  // The server has agreed, but the dialog stays and the busy sign shows until the texts are there.
  expect([open(), app.page.busy.hidden]).toEqual([["settings", "common/select-dialog-cb"], false]);
  arrive();
  await everythingOpened();
  expect([open(), app.page.busy.hidden]).toEqual([["settings"], true]);
});

/**
 * What a network tells of its user after signing in; both tests of linking use it.
 */
const anna = {
  status: "success",
  user: {
    user_id: "501",
    email: null,
    first_name: null,
    last_name: null,
    full_name: "Anna S.",
    birth_date: null,
    sex: "female",
  },
} as const;

it("links nobody else's account with a network whose window stood open for long", async () => {
  const { app, actions } = await startApp({ ...account, "social.getLinkedAccounts": [fine] });
  app.session.setUserId(7);
  // The player changes from 7 to 8 while the network's window is open. Linking now would give
  // Anna's account to the wrong player.
  vi.spyOn(SocialProvider.prototype, "reauth").mockImplementation(async () => {
    app.session.setUserId(8);
    return anna;
  });
  app.screens.main("settings");
  await everythingOpened();
  await tap('[data-type="fb"]');
  expect(actions()).not.toContain("social.linkAccount");
});

// An answer and a lost answer must end alike, because the list of linked accounts is loaded again
// and shows what took place.
it.each([
  ["is answered", { body: { user_id: 1 } }, []],
  ["took place, though the answer is lost", undefined, ["Nobody knows whether this took place"]],
])("shows a network as linked once that %s", async (_, answer, told) => {
  const none = { body: { accounts: [] } };
  const nameless = { type: "vk", user_name: "" };
  const linked = { body: { accounts: [{ type: "fb", user_name: "Anna S." }, nameless] } };
  // The first list opens the screen with nothing linked, and the second is given after the
  // attempt.
  const { app, sent } = await startApp({
    ...account,
    "social.getLinkedAccounts": [none, linked],
    "social.linkAccount": [answer],
  });
  vi.spyOn(SocialProvider.prototype, "reauth").mockResolvedValue(anna);
  app.screens.main("settings");
  await everythingOpened();
  expect(texts("#js-social-fb-title")).toEqual(["Connect"]);
  await tap('[data-type="fb"]');
  expect(texts(".c-popup__message")).toEqual(told);
  // Where the answer was lost, a message still lies over the settings.
  app.screens.closeCurrentModals();
  expect(texts("#js-social-fb-title")).toEqual(["Anna S."]);
  expect(texts("#js-social-vk-title")).toEqual(["Connect"]);
  // The network is linked by now, so this tap must send nothing more.
  await tap('[data-type="fb"]');
  expect(sent.filter((pointer) => pointer === "social.linkAccount")).toHaveLength(1);
});
