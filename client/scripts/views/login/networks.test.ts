/*
 * Checks signing in through a social network, from the tap on the sign-in screen to play, a link
 * with an existing account, or a new account. startAtNetwork replaces the provider with a scripted
 * one and taps its button, so a test begins after the first exchange has been set going. The
 * helpers link and signUp build on it, using a NO_USER answer to reach the screens for newcomers.
 * The game server's answers come from scripts, the network's from the list of outcomes.
 */
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { ServerController } from "../../controllers/server";
import { fine, refusal, type Said, type Script } from "../../controllers/test-server";
import { registrationHash } from "../../models/registration-hash";
import { options } from "../../options";
import type { SocialUser } from "../../services/social/network";
import { SocialProvider } from "../../services/social/provider";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

const lena: SocialUser = {
  user_id: "501",
  email: "lena.sommer@a-quarter-of-the-town.example",
  first_name: "Lena",
  last_name: "Sommer",
  full_name: "Lena Sommer",
  birth_date: null,
  sex: "female",
};
const known = { status: "success", user: lena } as const;
const unknown = { status: "error", error: { code: "FATAL_ERROR", msg: "Fatal error" } } as const;

type Outcome = typeof known | typeof unknown;

const refused = (error_code: string, more: object = {}): Said => ({
  body: { error: 1, error_code, ...more },
});
/**
 * NO_USER leads to the newcomer's screen, and the name in its data is suggested in place of the
 * network's full name.
 */
const newcomer = refused("NO_USER", { data: { username: "Lena S" } });
/**
 * quick_reg_lock is true here on purpose: LoginWithSocialView turns it off after linking, and
 * tests that enter the game by another way override it.
 */
const signedIn = { userId: 4, level: 1, cityName: "Lindholm", locale: "eng", quick_reg_lock: true };

/** The client of somebody who is at the sign-in and whom a network knows, or not. */
async function startAtNetwork(
  script: Script,
  outcomes: readonly (Outcome | Promise<Outcome>)[] = [known],
) {
  const client = await startApp(script);
  const { app } = client;
  const close = vi.fn();
  const forgetToken = vi.fn();
  // Renewal gives the last outcome and auth the first. A single entry serves both, while [known,
  // unknown] signs in and then fails to renew.
  const reauth = vi.fn(async () => outcomes.at(-1) ?? unknown);
  // Each call makes a new provider, but forgetToken, reauth and close are shared, so their counts
  // cover the whole test.
  vi.spyOn(app.socialService, "getProvider").mockImplementation(async () =>
    Object.assign(Object.create(SocialProvider.prototype), {
      getType: () => "fb",
      isAuthenticated: () => false,
      getCurrentUserId: () => "501",
      // The token changes as soon as reauth has been called, which lets a test tell from a request
      // whether the old or the new one was sent.
      getCurrentToken: () => (reauth.mock.calls.length > 0 ? "renewed" : "secret"),
      getCurrentUserData: async () => known,
      auth: async () => outcomes[0],
      forgetToken,
      reauth,
      close,
    }),
  );
  await tap('.js-login-external[data-type="fb"]');
  return { ...client, close, forgetToken, reauth };
}

describe("signing in by a network", () => {
  it("goes on with a new token where the game server doesn't take the first", async () => {
    // The spy sits on the prototype because the exchange already runs inside startAtNetwork,
    // before the test has an app to spy on. It is restored afterwards so that other tests don't
    // share it.
    const ask = vi.spyOn(ServerController.prototype, "ask");
    onTestFinished(() => ask.mockRestore());
    const { app, open } = await startAtNetwork({
      ...opened,
      "social.auth": [refused("INVALID_TOKEN"), { body: { token: "theirs" } }],
      auth_token: [{ body: { ...signedIn, quick_reg_lock: false } }],
    });
    const exchanged = ask.mock.calls.filter(([pointer]) => pointer === "social.auth");
    expect(exchanged.map(([, sent]) => sent)).toMatchObject([
      { token: "secret" },
      { token: "renewed" },
    ]);
    expect([app.credentials.get("auth_token"), open()]).toEqual(["theirs", ["quests"]]);
  });

  // The last column counts tokens that the game server calls invalid. The two in "the token stays
  // bad" are the first token and its renewal, after which the view gives up.
  it.each([
    ["the network doesn't", {}, [unknown], 0],
    ["the game server gives no token", { "social.auth": [fine] }, [known], 0],
    ["the game server says no", { "social.auth": [refused("BANNED")] }, [known], 0],
    ["the token stays bad", { "social.auth": [refused("INVALID_TOKEN")] }, [known], 2],
    [
      "the network gives no other token",
      { "social.auth": [refused("INVALID_TOKEN")] },
      [known, unknown],
      1,
    ],
  ] as const)("fails and leaves a way on when %s", async (_, script, outcomes, badTokens) => {
    const { close, forgetToken, reauth, app } = await startAtNetwork(script, outcomes);
    expect(texts(".js-msg")).toEqual(["Authentication failed"]);
    expect(forgetToken).toHaveBeenCalledTimes(badTokens);
    // However many tokens were bad, the network is asked for a new one at most once: 2 gives 1,
    // and 0 gives 0.
    expect(reauth).toHaveBeenCalledTimes(Math.min(badTokens, 1));
    expect(close).toHaveBeenCalledOnce();
    await tap(".js-ok");
    // The lock set by the tap has to be gone, or the player could not try another way in.
    expect([app.screens.current?.id, app.screens.current?.lockedUI]).toEqual(["login", false]);
  });
});

it.each([known, unknown])(
  "leaves alone whoever has signed in otherwise while the network's window stood open: $status",
  async (outcome) => {
    // The placeholder is replaced at once, since a promise runs its executor synchronously.
    let answer: (outcome: Outcome) => void = () => {};
    const asking = new Promise<Outcome>((resolve) => {
      answer = resolve;
    });
    const auth = [{ body: { ...signedIn, quick_reg_lock: false } }];
    const { open, close, actions } = await startAtNetwork({ ...opened, auth }, [asking]);
    // Possible because LoginView unlocks the page while the network's window is open, except in
    // the phone shell.
    await tap(".login-form [type=submit]");
    answer(outcome);
    await everythingOpened();
    expect(open()).toEqual(["quests"]);
    // The destroyed sign-in screen drops the network's success before exchanging its token, yet
    // still closes the provider.
    expect(actions()).not.toContain("social.auth");
    expect(close).toHaveBeenCalledOnce();
  },
);

/**
 * What a client asks for on entering the game. Tests above may use it inside their bodies, but not
 * in an it.each table, which is evaluated before this line.
 */
const opened: Script = {
  quests: [fine],
  "user.registrationBonus": [fine],
  "user.notification_badges": [fine],
};

describe("somebody whom only the network knows", () => {
  // Goes from the newcomer's screen to the form for an existing account, and signs in there with
  // "anna" as both login and password.
  async function link(script: Script) {
    const client = await startAtNetwork({ ...opened, "social.auth": [newcomer], ...script });
    await tap("#js-show-form-btn");
    for (const name of ["login", "password"])
      (shown(`[name=${name}]`)[0] as HTMLInputElement).value = "anna";
    await tap("#js-login-btn");
    return client;
  }

  // The sign-in says player 4 and the link says 9. onLinked lets the link win, so 9 plays, and the
  // bonus it brings opens on top of the quests.
  it("plays on with an account of the game, by what the link tells last", async () => {
    const { app, open } = await link({
      auth: [{ body: signedIn }],
      "social.linkAccount": [{ body: { user_id: 9, userId: 9, registration_bonus: true } }],
    });
    expect(app.userId).toBe(9);
    expect(open()).toEqual(["quests", "common/registration-bonus"]);
    expect(app.credentials.get("auth")).toEqual({ login: "anna", password: "anna" });
  });

  // The server's words are shown for the two known codes, and any other code gets the general
  // message. The sign-in itself was accepted, so its credentials stay even though the link failed.
  it.each([
    ["ACCOUNT_LINKED", "It is Marek's"],
    ["USER_EXISTS", "It is Marek's"],
    ["ANYTHING", "Authentication failed"],
  ])("hears why the account can't be linked: %s", async (code, said) => {
    const { app } = await link({
      auth: [{ body: signedIn }],
      "social.linkAccount": [refused(code, { error_message: "It is Marek's" })],
    });
    expect(texts(".js-msg")).toEqual([said]);
    expect(app.credentials.get("auth")?.login).toBe("anna");
  });

  it("is not linked with a wrong password, which is not kept", async () => {
    const { app, actions } = await link({ auth: [refusal("Wrong")] });
    expect([texts(".js-msg"), app.credentials.get("auth")]).toEqual([["Wrong"], undefined]);
    // Linking needs an accepted sign-in first, so a wrong password ends the attempt before that
    // request.
    expect(actions()).not.toContain("social.linkAccount");
  });
});

describe("a new account for somebody whom a network knows", () => {
  const portrait = (id: number) => ({ id, img: "", avatar_data: String(id), sex: "male" });
  // The cities are out of order on purpose: sorted by id, 3 comes before 14. The portraits have
  // gaps, so a step from 4 leads to 6.
  const choices = {
    cities: [
      { id: 14, title: "Lindholm", localization: "on english" },
      { id: 3, title: "Greystone", localization: "on russian" },
    ],
    avatars: { 1: portrait(1), 4: portrait(4), 6: portrait(6) },
  };

  async function signUp(...answers: readonly Said<"social.register">[]) {
    const client = await startAtNetwork({
      ...opened,
      "social.auth": [newcomer],
      "user.registrationInfo": [{ body: choices }],
      "social.register": answers,
      auth_token: [{ body: { ...signedIn, quick_reg_lock: false } }],
    });
    // Set after the network's exchange, so it records what is asked from the newcomer's screen
    // onwards.
    const ask = vi.spyOn(client.app.server, "ask");
    await tap("#js-register-btn");
    shown('.js-select-city[data-step="1"]')[0]?.click();
    // A female newcomer starts with portrait 4, and this step moves the choice to 6.
    shown('.js-select-avatar[data-step="1"]')[0]?.click();
    await tap(".js-submit");
    return { ...client, ask };
  }

  it("is made of what the network tells, and plays at once in place of the one before", async () => {
    const { app, ask, open } = await signUp({ body: { status: "success", token: "theirs" } });
    const [, sent] = ask.mock.calls.find(([pointer]) => pointer === "social.register") ?? [];
    // Nobody types a password here: the hash is made with the network's type followed by its
    // token, "fb" and "secret".
    const account = { username: "Lena S", email: lena.email ?? "", passwd: "fbsecret" };
    expect(sent).toMatchObject({
      hash: registrationHash(account, options.regSalt),
      provider: "fb",
      token: "secret",
      user: { username: "Lena S", fio: "Lena Sommer", city_id: "3", avatar: 6, agreement: 1 },
      socialUser: { ...lena, username: "Lena S", avatar_id: 4, avatar: 6, city_id: "3" },
    });
    // An account made this way is remembered by its token, with no login and password saved.
    expect([app.credentials.get("auth"), app.credentials.get("auth_token")]).toEqual([
      undefined,
      "theirs",
    ]);
    expect(open()).toEqual(["quests"]);
  });

  // The suggested portrait 4 is missing from the choices, so the first one on offer, 6, is sent.
  it("has a face that is on offer", async () => {
    const { app } = await startApp({
      "user.registrationInfo": [{ body: { ...choices, avatars: { 6: portrait(6) } } }],
      "social.register": [refusal("Not today")],
    });
    const ask = vi.spyOn(app.server, "ask");
    const user = { ...lena, username: null, avatar_id: 4 };
    app.screens.dialog("login/sign-up-social", { user, provider: "fb", token: "secret" });
    await everythingOpened();
    await tap(".js-submit");
    expect(ask.mock.calls[0]?.[1]).toMatchObject({ user: { avatar: 6 } });
  });

  // After the answer come the screen that stays open, the messages in a popup and the errors at
  // fields. Several errors of one field are joined by a space, and an error whose field is not in
  // the form goes to the popup.
  it.each([
    [
      "a field",
      refused("INVALID_FIELDS", { error_message: { username: ["Taken", "Too long"] } }),
      "login/sign-up-social",
      [],
      ["Taken Too long"],
    ],
    [
      "no field of the form",
      refused("INVALID_FIELDS", { error_message: { avatar: "Not this face" } }),
      "login/sign-up-social",
      ["Not this face"],
      [],
    ],
    [
      "somebody else",
      refused("USER_EXISTS", { error_message: "You play already" }),
      "login",
      ["You play already"],
      [],
    ],
    [
      "the server",
      { body: { status: "error" } },
      "login/sign-up-social",
      ["Registration failed"],
      [],
    ],
    [
      "the server, in its own words",
      { body: { status: "error", error_message: "The city is full" } },
      "login/sign-up-social",
      ["The city is full"],
      [],
    ],
  ] as const)("says what is wrong with it: %s", async (_, answer, screen, said, errors) => {
    const { app } = await signUp(answer);
    expect([texts(".js-msg"), texts(".js-field-error")]).toEqual([said, errors]);
    if (said.length > 0) await tap(".js-ok");
    expect([app.screens.current?.id, app.screens.current?.lockedUI]).toEqual([screen, false]);
  });

  // The second refusal names no field, so the error left at username by the first has to
  // disappear.
  it("is refused for what is wrong with it this time", async () => {
    const refusals = [refused("INVALID_FIELDS", { error_message: { username: "Taken" } })];
    await signUp(...refusals, refusal("Not today"));
    await tap(".js-submit");
    expect([texts(".js-msg"), texts(".js-field-error")]).toEqual([["Not today"], []]);
  });
});
