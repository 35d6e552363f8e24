/*
 * Drives a whole game over HTTP, as a client would, and looks into its world where replies do not
 * tell enough. Each test gets a new game, a server address and a device that has not signed in;
 * the groups that need a player sign Anna in first. The clock is the variable `time`, which stands
 * still unless a test raises it. The tests go from signing in and playing to failures made on
 * demand, and end with requests that the game must survive.
 */
import { beforeEach, describe, expect, it } from "vitest";
import type { LiveEvent } from "../client/scripts/requests/live-events";
import { createGame, type Game } from "./index";
import { serve, TestDevice } from "./test-device";
import { itemTypes } from "./world/item-types";

const minute = 60_000;

let time: number;
let game: Game;
let address: string;
let phone: TestDevice;

beforeEach(async () => {
  time = Date.now();
  // Reads the variable at each call, so `time += minute` is enough to let a minute pass.
  game = createGame({ now: () => time });
  address = await serve(game);
  phone = new TestDevice(address);
});

const anna = { login: "Anna", password: "sunrise" };

/**
 * The whole reply to a refused request. Compared with `toEqual`, it also proves that nothing else
 * was told.
 */
const refusal = (msg: string) => ({ error: 1, setFlash: [{ msg }] });

describe("signing in", () => {
  it("needs the right password", async () => {
    const wrong = await phone.call("auth", { ...anna, password: "sunset" });
    expect(wrong).toEqual(refusal("Incorrect login or password"));
    expect((await phone.fetch("/users/short_infos.json")).status).toBe(403);

    expect(await phone.call("auth", anna)).toMatchObject({ userId: 1, locale: "eng" });
    const { user } = await phone.call("user.info.short", {});
    expect(user.User.username).toBe("Anna");
  });

  it("is refused in the language whose texts the client has loaded", async () => {
    // Loading the texts leaves a language cookie on the device. Nobody is signed in yet, so the
    // refusal takes its language from there.
    await phone.fetch("/translations/get/deu.json");
    const wrong = await phone.call("auth", { ...anna, password: "sunset" });
    expect(wrong).toEqual(refusal("Name oder Passwort ist falsch."));
  });

  it("takes a token in place of a password", async () => {
    const [player] = game.players;
    expect(await phone.call("auth_token", { auth_token: player?.token })).toMatchObject({
      userId: 1,
    });
    expect(await phone.call("auth_token", { auth_token: "" })).toEqual(refusal("Session expired"));
  });

  it("is refused to a client of another version", async () => {
    const reply = await phone.call("auth", anna, "ANOTHER");
    expect(reply).toEqual(refusal("INCORRECT_CLIENT_VERSION"));
  });

  it("takes the game over from the device where the player was", async () => {
    await phone.call("auth", anna);
    const tablet = new TestDevice(address);
    await tablet.call("auth", anna);
    // The phone's cookie still leads to Anna, but the tablet's key is now her latest. Hence the
    // refusal speaks of the session and not of a missing sign-in.
    const takenOver = await phone.fetch("/users/short_infos.json");
    expect(takenOver.status).toBe(403);
    expect(await takenOver.json()).toEqual(refusal("not_last_session"));
    expect((await tablet.fetch("/users/short_infos.json")).status).toBe(200);

    await tablet.call("logout", {});
    expect((await tablet.fetch("/users/short_infos.json")).status).toBe(403);
  });

  it("gives a phone the same guest each time, and each guest one welcome", async () => {
    const account = await phone.call("quickStart", { device_uuid: "a phone" });
    expect(await phone.call("quickStart", { device_uuid: "a phone" })).toEqual(account);
    expect(await phone.call("quickStart", { device_uuid: "another" })).not.toEqual(account);

    const { user_login: login, user_pass: password } = account;
    const signIn = () => phone.call("auth", { login, password });
    // The bonus is offered at sign-in until it is taken, so the same call gives false at the end.
    expect((await signIn()).registration_bonus).toBe(true);
    await phone.call("user.addRegistrationBonus", {});
    expect(await phone.call("user.addRegistrationBonus", {})).toMatchObject({ error: 1 });
    const { user } = await phone.call("user.info.short", {});
    expect(user.User).toMatchObject({ zd_balance: 600, zg_balance: 5 });
    expect((await signIn()).registration_bonus).toBe(false);
  });
});

describe("a player who has signed in", () => {
  // Looks the player up at each call, because `game` is replaced before every test.
  const player = () => {
    const [first] = game.players;
    if (!first) throw new Error("Nobody lives here");
    return first;
  };
  const energy = async () => (await phone.call("user.info.short", {})).user.User.energy;

  // Runs after the outer `beforeEach`, which makes the phone. Returning the promise lets the test
  // wait for the sign-in.
  beforeEach(() => phone.call("auth", anna));

  it.each([
    "user.menu.planks",
    "user.notification_badges",
    "user.info.short",
    "events.bb.silent",
    "events.election.silent",
    "events.ot.silent",
    "military.at.areas",
    "military.at.areasArchive",
    "party.list",
    "inventory.getEnergyDrink",
  ] as const)("gets %s for the frame of the client", async (pointer) => {
    expect(await phone.call(pointer, {})).not.toHaveProperty("error");
  });

  it("gets energy back with time, and from drinks while there are any", async () => {
    // Energy falls from 100 to 20. A minute brings 10 back, which makes 30, and the drink adds 50,
    // which makes 80.
    player().energy.change(-80);
    player().belongings.add(itemTypes.energyDrink);
    expect(await energy()).toBe(20);
    time += minute;
    expect(await energy()).toBe(30);

    const { energy_drink: owned } = await phone.call("inventory.getEnergyDrink", {});
    const drink = { itemId: Number(owned?.item_id), itemTypeId: 1, count: 1 };
    await phone.call("inventory.useEnergyDrink", drink);
    expect(await energy()).toBe(80);
    expect(await phone.call("inventory.useEnergyDrink", drink)).toMatchObject({ error: 1 });
    // `toEqual` treats an undefined member like a missing one, so this holds for a reply without
    // the drink.
    expect(await phone.call("inventory.getEnergyDrink", {})).toEqual({ energy_drink: undefined });
    time += 60 * minute;
    // An hour would bring far more than the 20 that are lacking: energy stops at 100.
    expect(await energy()).toBe(100);
  });

  it("may choose one award for a new level", async () => {
    // The first level takes 100 of the 130 points, which leaves the 30 that are checked at the
    // end.
    player().gainExperience(130);
    const { level, additionBonuses } = await phone.call("user.levelUp", {});
    expect(level).toBe(2);
    const money = Object.values(additionBonuses).find(({ type }) => type === "zd");
    // Read after the level-up and before the award, so that the difference below is the award
    // alone.
    const { zd } = player().purse;

    const award = { bonusId: money?.id ?? 0 };
    expect(await phone.call("user.levelUp.getAdditionBonuses", award)).not.toHaveProperty("error");
    // The second request for the same award must fail and add no money, which the next line
    // confirms.
    expect(await phone.call("user.levelUp.getAdditionBonuses", award)).toMatchObject({ error: 1 });
    expect(player().purse.zd - zd).toBe(Number(money?.text));
    const { user } = await phone.call("user.info.short", {});
    expect(user.UserLevel).toEqual({ level: 2, xp: 30, nextLevelExperience: 200 });
  });

  it("is asked again at the next sign-in who has left without an award for the new level", async () => {
    // Empties the mailbox and counts the level-up news in it. `hear` signs up again after each
    // event, so that it gets all that are waiting; `leave` then takes it out, or it would catch
    // later events.
    const levelUps = () => {
      const news: string[] = [];
      const hear = ({ type }: LiveEvent) => {
        news.push(type);
        player().mailbox.listen(hear);
      };
      player().mailbox.listen(hear);
      player().mailbox.leave(hear);
      return news.filter((type) => type === "levelup_notify").length;
    };
    player().gainExperience(130);
    expect(levelUps()).toBe(1);
    await phone.call("auth", anna);
    // The count before has emptied the mailbox, so this one piece of news comes from signing in
    // again.
    expect(levelUps()).toBe(1);
    await phone.call("user.levelUp.getAdditionBonuses", { bonusId: 1 });
    await phone.call("auth", anna);
    expect(levelUps()).toBe(0);
  });

  it("hears of live events at once, and later of those that came meanwhile", async () => {
    const poll = async () => (await phone.fetch("/longpoll?startTime=0")).json();
    // Not awaited: the request has to stay open while the events are sent.
    const waiting = poll();
    // A full round trip gives the poll, which was sent first, time to reach the game.
    await phone.call("user.info.short", {});
    player().notify({ type: "bb_notify" });
    player().notify({ type: "ot_notify" });
    // The first event answers the open poll and ends it. The second finds nobody listening and is
    // kept for the next poll.
    expect(await waiting).toEqual({ data: { type: "bb_notify" } });
    expect(await poll()).toEqual({ data: { type: "ot_notify" } });
  });

  it("is told in words what the game does not have yet", async () => {
    const reply = await phone.call("user.checkEvents", {});
    const answered = "the game has this now: ask for something else here";
    // The second argument of `expect` is the message shown if the check fails, here for whoever
    // has built the feature since.
    expect(reply, answered).toEqual(refusal("We are still building this. Come back soon!"));
  });
});

describe("trouble on demand", () => {
  const make = (trouble: object) =>
    phone.fetch("/__trouble", { method: "POST", body: JSON.stringify(trouble) });
  // Sends one request after the other, since `failEvery` counts them in order.
  const statuses = async (count: number) => {
    const seen: number[] = [];
    for (let sent = 0; sent < count; sent++)
      seen.push((await phone.fetch("/users/short_infos.json")).status);
    return seen;
  };

  beforeEach(() => phone.call("auth", anna));

  it.each([
    [{ failEvery: 3 }, [200, 200, 500, 200, 200, 500]],
    [{ status: 503 }, [503, 503]],
    [{ expireSessions: true }, [403]],
    [{ ban: "Anna" }, [403]],
    [{ ban: "Marek" }, [200]],
  ])("%j is met by the next requests and can be ended", async (trouble, expected) => {
    // Setting trouble puts the count of requests back to 0, so with `failEvery: 3` the third and
    // the sixth fail.
    await make(trouble);
    expect(await statuses(expected.length)).toEqual(expected);
    await make({});
    // Needed after `expireSessions`: ending the trouble does not bring the sessions back.
    await phone.call("auth", anna);
    expect(await statuses(2)).toEqual([200, 200]);
  });

  describe("at a meal", () => {
    // Searched for anew each time, so the quantity is the present one; once the bread is gone,
    // `left` gives 0.
    const bread = () => game.players[0]?.stock.things.find(({ type }) => type === itemTypes.bread);
    const eat = () => phone.call("inventory.eat", { itemId: bread()?.id ?? 0 });
    const left = () => bread()?.quantity ?? 0;

    it("loses the answer to what has taken place", async () => {
      const before = left();
      await make({ loseActions: true });
      // Only the beginning of an answer arrives before the connection breaks, so reading it fails
      // although the bread is eaten.
      await expect(eat()).rejects.toThrow();
      expect(left()).toBe(before - 1);
    });

    // `Repeats` takes a request for a repetition within less than 1,000 milliseconds. A pause of
    // exactly 1,000 is therefore already a second meal.
    it.each([
      ["by itself at once", 0, 1],
      ["on purpose later", 1_000, 2],
    ])("breaks the connection, and what is sent again %s counts", async (_, pause, eaten) => {
      const before = left();
      await make({ breakAction: true });
      await expect(eat()).rejects.toThrow();
      time += pause;
      expect(await eat()).not.toHaveProperty("error");
      expect(before - left()).toBe(eaten);
    });

    it("answers a repetition only once", async () => {
      const before = left();
      await make({ breakAction: true });
      await expect(eat()).rejects.toThrow();
      await eat();
      await eat();
      // Three requests make two meals: the second gets the lost answer to the first, which is then
      // forgotten, and the third counts as new.
      expect(before - left()).toBe(2);
    });
  });

  it("breaks connections", async () => {
    await make({ offline: true });
    await expect(phone.fetch("/users/short_infos.json")).rejects.toThrow();
  });
});

it("lets time pass at once, with all that happens meanwhile", async () => {
  const { world } = game.players[0] ?? {};
  let rang = false;
  world?.calendar.at(time + 10 * minute, () => {
    rang = true;
  });
  await phone.fetch("/__wait", { method: "POST", body: String(10 * minute) });
  // The event lies exactly at the end of the wait and must have rung. `time` itself has not
  // changed, so the game adds the wait to its clock.
  expect([rang, world?.now()]).toEqual([true, time + 10 * minute]);
});

/**
 * `fetch` sends `FormData` as a multipart form, the way files travel, so this length is tested on
 * a second kind of body.
 */
const longText = new FormData();
longText.append("x", "x".repeat(100_000));

// `%E0` alone is not valid UTF-8, so decoding it throws. The slashes in the picture's path are
// written `%2f` because a plain `../` would be resolved before the request is sent.
it.each([
  ["a form that is too long", "/users/app_auth.json", "x=".padEnd(100_000, "x"), 413],
  ["a text as long as a picture", "/users/app_auth.json", longText, 413],
  ["a wait without end", "/__wait", "Infinity", 400],
  ["a wait into the past", "/__wait", "-1", 400],
  ["a path that cannot be decoded", "/parties/info/%E0.json", undefined, 400],
  ["a picture outside its folder", "/img/..%2f..%2fpackage.json", undefined, 404],
])("refuses %s and plays on", async (_, path, body, status) => {
  // `fetch` does not allow a body with GET, so the cases without one pass null.
  const method = body ? "POST" : "GET";
  expect((await phone.fetch(path, { method, body: body ?? null })).status).toBe(status);
  // Signing in afterwards shows that the refused request has not brought the server down.
  expect(await phone.call("auth", anna)).toHaveProperty("userId");
});
