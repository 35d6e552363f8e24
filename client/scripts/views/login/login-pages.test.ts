/*
 * Checks the sign-in screen and those reached from it, by starting the client against scripted
 * answers, tapping through the page and comparing open screens, requests and saved credentials.
 * Each script lists the answers of a request in order, and undefined stands for one that gets
 * lost. Tests about timing hold an answer back with later(), act while it is pending, and then let
 * it go with say().
 */
import { expect, it } from "vitest";
import { fine, later, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";
import type LoginView from "../login";

it("signs in by itself whoever is still known", async () => {
  const { app, open } = await startApp({
    auth: [{ body: { userId: 4 } }],
    quests: [fine],
    "user.notification_badges": [fine],
  });
  // LoginView reads the saved sign-in while it initializes, so it has to be stored before the
  // screen is opened again.
  app.credentials.set("auth", { login: "anna", password: "sunrise" });
  app.screens.main("login");
  await everythingOpened();
  expect([app.userId, open()]).toEqual([4, ["quests"]]);
});

it.each([
  ["made", fine],
  ["refused", { body: { error: 1, validationErrors: { username: ["Taken"] } } }],
])(
  "lets nobody in or out by an account that is %s after the player has gone back",
  async (_, said) => {
    // Held back until the player has left the form, so that both outcomes arrive when nobody waits
    // for them.
    const answer = later<"user.registration">();
    const { app, actions, open } = await startApp({
      "user.registrationInfo": [fine],
      "user.registration": [answer.said],
    });
    app.screens.dialog("login/sign-up");
    await everythingOpened();
    await tap(".js-sign-up-submit");
    app.screens.back();
    // Stands for a sign-in saved after going back. The late answer must neither replace it nor
    // clear it.
    app.credentials.set("auth", { login: "anna", password: "sunrise" });
    answer.say(said);
    await everythingOpened();
    // No auth or logout follows the registration, so the late answer has started nothing.
    expect([actions(), open()]).toEqual([["user.registration"], ["login"]]);
    expect(app.credentials.get("auth")?.login).toBe("anna");
  },
);

it("keeps newcomers at their form from sending it until the answer", async () => {
  const answer = later<"user.registration">();
  const { open } = await startApp({
    "user.registrationInfo": [fine],
    "user.registration": [answer.said],
  });
  await tap("[data-screen-id='login/sign-up']");
  await tap(".js-sign-up-submit");
  // This tap has no effect while the answer is pending; the same tap below works once the refusal
  // has been read.
  await tap(".js-back");
  expect(open()).toEqual(["login", "login/sign-up"]);
  answer.say(refusal("Taken"));
  await everythingOpened();
  await tap(".js-ok");
  await tap(".js-back");
  expect(open()).toEqual(["login"]);
});

const signsIn: Script = {
  auth: [{ body: { userId: 4 } }],
  quests: [fine],
  "user.notification_badges": [fine],
};

it("keeps whoever has registered from going back before they are signed in", async () => {
  // Registration is answered at once and the sign-out after it is held, which puts the tap on back
  // between registering and signing in.
  const answer = later<"logout">();
  const { app } = await startApp({
    ...signsIn,
    "user.registrationInfo": [fine],
    "user.registration": [fine],
    logout: [answer.said],
  });
  await tap("[data-screen-id='login/sign-up']");
  await tap(".js-sign-up-submit");
  await tap(".js-back");
  answer.say(fine);
  await everythingOpened();
  expect(app.userId).toBe(4);
});

// The first registration gets no answer, so it may have taken place. When the second is told that
// the name is taken, the player confirms and is signed in with the account as their own.
it("lets newcomers in whose names are taken by their own lost registrations", async () => {
  const { app } = await startApp({
    ...signsIn,
    "user.registrationInfo": [fine],
    "user.registration": [undefined, refusal("Taken")],
    reauth: [refusal("Wrong password"), fine],
    logout: [fine],
  });
  await tap("[data-screen-id='login/sign-up']");
  await tap(".js-sign-up-submit");
  expect(text(".js-msg")).toBe("Nobody knows whether this took place");
  await tap(".js-ok");
  await tap(".js-sign-up-submit");
  await tap(".js-confirm");
  expect(app.userId).toBe(4);
});

// Both outcomes of LoginView.auth go through leadOn: the entry into the game and the message about
// a refusal. Once the sign-up form is open, neither may show, and a userId of 0 means that nobody
// plays.
it.each([
  ["accepted", { body: { userId: 4 } }],
  ["refused", refusal("Wrong password")],
])("leaves newcomers at their form though a sign-in from before is %s", async (_, said) => {
  const answer = later<"auth">();
  const { app, open } = await startApp({
    "user.registrationInfo": [fine],
    auth: [answer.said],
  });
  await tap("[type=submit]");
  await tap("[data-screen-id='login/sign-up']");
  answer.say(said);
  await everythingOpened();
  expect([app.userId, open()]).toEqual([0, ["login", "login/sign-up"]]);
});

it("makes no player of an empty answer to a quick start", async () => {
  const { app, open } = await startApp({ quickStart: [fine] });
  // Awaiting the method itself makes sure that the answer has been dealt with before the
  // expectations run.
  await (app.screens.current as LoginView).quickStart();
  expect([app.credentials.get("auth"), open()]).toEqual([undefined, ["login"]]);
});

/**
 * Tests above use this too, which works because their bodies run after the whole module has been
 * evaluated. It gives undefined where nothing matches.
 */
const text = (selector: string) => texts(selector)[0];

it.each([
  ["", [], "Email address cannot be empty"],
  ["ann", ["logout", "user.passwordRecovery"], "Password was sent to your e-mail."],
])("mails a new password to '%s'", async (email, requests, message) => {
  // A sign-out that fails must not keep a player from a new password.
  const { app, sent } = await startApp({
    logout: [undefined],
    "user.passwordRecovery": [fine],
  });
  app.screens.dialog("login/password-recovery");
  await everythingOpened();
  const [input] = shown(".js-user-email") as HTMLInputElement[];
  if (input) input.value = email;
  await tap(".js-sign-up-submit");
  expect(text(".js-msg")).toBe(message);
  expect(sent).toEqual(requests);
});

// English shows without a request. Polish and French take one answer each, and the refused French
// leaves the Polish tab and text in place.
it("shows the rules in each language that they can be had in, and asks for it once", async () => {
  const { app, sent } = await startApp({
    "translations.rules": [
      { body: { title: "Zasady", content: "<b>1.</b> Graj" } },
      refusal("This text is not translated yet"),
    ],
  });
  const shownTab = () => text("[aria-current=page]");
  app.screens.dialog("login/rules");
  await everythingOpened();
  expect(shownTab()).toBe("English");
  await tap("[data-language=pol]");
  expect([shownTab(), text(".c-card")]).toEqual(["Polski", "1. Graj"]);
  await tap("[data-language=fr]");
  await tap(".js-ok");
  expect([shownTab(), text(".c-card")]).toEqual(["Polski", "1. Graj"]);
  await tap("[data-language=eng]");
  await tap("[data-language=pol]");
  // One request for Polish and one for French: going back to Polish uses the text that was already
  // fetched.
  expect(sent).toHaveLength(2);
});

it("sets headings and lists apart in a text that only breaks its lines", async () => {
  // Holds one case of each kind: a numbered line and a bold one become headings, while the opening
  // line and the sub-numbered 1.1 do not. Lines with a dash become list items and lose the dash.
  const content =
    "Terms of use <br> 1. Playing <br> 1.1. Play fair. <br><b>Chat</b><br>Please no:<br>- spam;<br>- threats.";
  const { app } = await startApp({
    "translations.agreement": [{ body: { title: "Terms", content } }],
  });
  app.screens.dialog("login/policy");
  await everythingOpened();
  await tap("[data-language=pol]");
  expect(texts(".c-card h3")).toEqual(["1. Playing", "Chat"]);
  expect(texts(".c-card ul > li")).toEqual(["spam;", "threats."]);
});
