/*
 * These tests drive the account requests through a simulated phone and check both the replies and
 * the player in the world behind them. A fresh town is opened before each test, so changes to
 * Anna, her purse or the clock don't leak from one test to the next. Time moves here only where a
 * test adds milliseconds to the clock. The guest tests use a device of their own at the town's
 * address, because Anna's phone belongs to a player who is no guest.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, TestDevice, type Town } from "../test-device";
import { type Said, said, translated } from "../words/said";

let clock: Town["clock"];
let address: string;
let phone: Town["phone"];
let anna: Town["anna"];

beforeEach(async () => {
  ({ clock, address, phone, anna } = await openTown());
});

// Annette is the free change, so Anneliese is refused until there is gold to pay for it. A refused
// name must not use up the free change either: Marek is turned down first, and Annette still costs
// nothing.
it("lets a player be called otherwise once for nothing, and then for gold", async () => {
  const rename = (username: string) => phone.call("user.changeUsername", { username });
  expect(await rename("Marek")).toMatchObject({ error: 1 });
  expect(await rename("Annette")).toEqual({});
  expect(await rename("Anneliese")).toMatchObject({ error: 1 });
  anna.receive({ kind: "zg", amount: 10 });
  expect(await rename("Anneliese")).toEqual({});
  // Anna got 10 zg just before, and a balance of 0 shows that the second change was charged.
  expect([anna.name, anna.purse.zg]).toEqual(["Anneliese", 0]);
});

// Each row breaks one rule while the current password is "sunrise": a wrong old password, a new
// one that is too short, and a confirmation that differs only in the case of its first letter. The
// stored password is compared as well as the error, since a refusal must leave it untouched.
it.each([
  ["sunset", "Lantern7", "Lantern7"],
  ["sunrise", "short", "short"],
  ["sunrise", "Lantern7", "lantern7"],
])(
  "keeps the password where %s, %s and %s don't do",
  async (old_password, passwd, passwd_confirm) => {
    const reply = await phone.call("user.changePassword", { old_password, passwd, passwd_confirm });
    expect([reply.error, anna.password]).toEqual([1, "sunrise"]);
  },
);

// Right after the request the address still reads as empty. Only when the clock has gone on by a
// minute, time enough for the mail to be answered, does the new one show.
it("knows a new address only after the mail has been answered", async () => {
  await phone.call("user.changeEmail", { email: "anna@town.example" });
  expect(await phone.call("user.email", {})).toEqual({ email: "" });
  clock.time += 60_000;
  expect(await phone.call("user.email", {})).toEqual({ email: "anna@town.example" });
});

/** Signs in by quick start, as a phone does, and gives what it signs in with. */
async function startAsGuest(device: TestDevice) {
  // The device id is the same at each call, so a second call stands for the same phone starting
  // again, even with another TestDevice.
  const guest = await device.call("quickStart", { device_uuid: "phone-1" });
  const credentials = { login: guest.user_login, password: guest.user_pass };
  return { credentials, signedIn: await device.call("auth", credentials) };
}

/**
 * There is no request that asks this directly, so it tries to train and looks at the message that
 * comes back. A reply without a message gives false, and so does a refusal for any other reason,
 * such as too little energy.
 */
const isAskedWho = async (device: TestDevice) =>
  (await device.call("stadium.train", { energy: 10, skillId: 1 })).setFlash?.[0]?.msg ===
  "quick_reg_lock";

it("asks guests at each new level who they are, until they can come back from anywhere", async () => {
  const device = new TestDevice(address);
  const { credentials, signedIn } = await startAsGuest(device);
  const guest = anna.world.player(signedIn.userId);
  expect([signedIn.quick_reg_lock, await isAskedWho(device)]).toEqual([false, false]);

  // Gaining just what is missing brings the guest to the next level, which is what sets the lock.
  guest.gainExperience(guest.experienceToNextLevel);
  expect((await device.call("auth", credentials)).quick_reg_lock).toBe(true);
  expect(await isAskedWho(device)).toBe(true);
  // This only puts the question off: training works again at this level, but the next level brings
  // the lock back.
  await device.call("quick_reg_unlock", {});
  expect(await isAskedWho(device)).toBe(false);

  guest.gainExperience(guest.experienceToNextLevel);
  expect(await isAskedWho(device)).toBe(true);
  // A new name doesn't lift the lock, for it doesn't help the guest to sign in from another
  // device. A password of their own does.
  await device.call("user.changeUsername", { username: "Jonas" });
  expect(await isAskedWho(device)).toBe(true);
  // Nobody has told the guest the old one.
  const own = { old_password: "", passwd: "Lantern7", passwd_confirm: "Lantern7" };
  expect(await device.call("user.changePassword", own)).toEqual({});
  expect(await isAskedWho(device)).toBe(false);
  // The empty old password is accepted only until the guest has chosen one. The same request sent
  // again must therefore fail.
  expect(await device.call("user.changePassword", own)).toMatchObject({ error: 1 });
});

// Quick start hands out the same login and password again as long as the guest hasn't changed
// them. Once they have, the phone gets another login, so the chosen password never travels back in
// a reply.
it("tells no phone the password that its guest has chosen", async () => {
  const device = new TestDevice(address);
  const { credentials } = await startAsGuest(device);
  expect((await startAsGuest(device)).credentials).toEqual(credentials);
  const own = { old_password: "", passwd: "Lantern7", passwd_confirm: "Lantern7" };
  await device.call("user.changePassword", own);
  expect((await startAsGuest(device)).credentials.login).not.toBe(credentials.login);
});

// A linked network is the other way to come back from anywhere, so it lifts the lock without a
// password.
it("lets guests go on who have linked a network", async () => {
  const device = new TestDevice(address);
  const { signedIn } = await startAsGuest(device);
  const guest = anna.world.player(signedIn.userId);
  guest.gainExperience(guest.experienceToNextLevel);
  await device.call("social.linkAccount", { provider: "fb", token: "fb-501", socialUser: {} });
  expect(await isAskedWho(device)).toBe(false);
});

it("tells players in their own language what is refused, done, fought and new", async () => {
  anna.level = 3;
  await phone.call("user.setLanguage", { localization: "tur" });
  const { log } = await phone.call("military.pve.fight", { bandId: 1, complexity: 1, rank: 1 });
  // Takes away a full measure of energy, so that the training below, which needs 10, is refused.
  anna.energy.change(-anna.energy.max);
  const refused = await phone.call("stadium.train", { energy: 10, skillId: 1 });
  const done = await phone.call("friends.add_request", { friendId: 2 });
  anna.gainExperience(anna.experienceToNextLevel);
  const { events } = await phone.call("groupFeed", { group: "personal", subgroup: "" });

  // The expected words come from the same translations as the replies, so the test holds when a
  // translation is reworded.
  const inTurkish = (what: Said) => translated(what, "tur");
  expect([refused.setFlash, done.setFlash, events[0]?.event]).toEqual([
    [{ msg: inTurkish(said("Not enough energy")) }],
    [{ msg: inTurkish(said("FRIENDS_REQUEST_CREATED")) }],
    inTurkish(said("YOU_LEVELED_UP_TO_{{level}}", { level: 4 })),
  ]);
  expect(log.at(-1)?.message).not.toContain("damage");
});

// The level is gained once and read twice. The feed must keep news unworded and translate it at
// each reading, or the second round would still find Turkish.
it("tells old news in the language that their reader has changed to", async () => {
  anna.gainExperience(anna.experienceToNextLevel);
  for (const localization of ["tur", "pol"]) {
    await phone.call("user.setLanguage", { localization });
    const { events } = await phone.call("groupFeed", { group: "personal", subgroup: "" });
    const news = said("YOU_LEVELED_UP_TO_{{level}}", { level: anna.level });
    expect(events[0]?.event).toBe(translated(news, localization));
  }
});
