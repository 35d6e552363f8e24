/*
 * Signs newcomers up through the phone and checks what is let in, what is refused and what an
 * invitation brings. `signUp` sends a valid form with a few differences, so each case shows the
 * effect of just these.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { local } from "../../client/configurations";
import { registrationHash } from "../../client/scripts/models/registration-hash";
import { createGame, type Game } from "../index";
import { serve, TestDevice } from "../test-device";
import type { Player } from "../world/player";

let phone: TestDevice;
let game: Game;

// A new game for each test: a name or address taken in one is free again in the next.
beforeEach(async () => {
  game = createGame();
  phone = new TestDevice(await serve(game));
});

const jonas = {
  username: "Jonas",
  email: "jonas@town.example",
  passwd: "Lantern7",
  passwd_confirm: "Lantern7",
  avatar: "5",
  sex: "male",
  city_id: 2,
  ref_id: "",
};

/**
 * The hash is made from the changed form, so that a wrong field is refused for itself and not for
 * its hash. The form is spread last, which lets a `hash` among the differences replace the right
 * one.
 */
const signUp = (differences: Partial<typeof jonas & { hash: string }> = {}) => {
  const form = { ...jonas, ...differences };
  return phone.call("user.registration", { hash: registrationHash(form, local.regSalt), ...form });
};

describe("signing up", () => {
  it.each(["Jonas", "JONAS@town.example"])("lets a newcomer in as %s", async (login) => {
    expect(await signUp()).toEqual({});
    expect(await phone.call("auth", { login, password: "Lantern7" })).toMatchObject({
      cityName: "Port Avera",
      level: 1,
      registration_bonus: true,
    });
    const { newQuests } = await phone.call("quests", {});
    expect(newQuests).not.toHaveLength(0);
  });

  it("goes on in the language in which the newcomer has read the form", async () => {
    // Must come before signing up, since the language of this request is the one that the new
    // account keeps.
    await phone.fetch("/translations/get/tur.json");
    await signUp();
    const { username: login, passwd: password } = jonas;
    expect(await phone.call("auth", { login, password })).toMatchObject({ locale: "tur" });
  });

  // Each row has the differences and the fields that must be complained of, in this order. The
  // last one has a wrong hash, which is refused without naming a field.
  it.each([
    [{ username: " Jo " }, ["username"]],
    [{ username: "anna" }, ["username"]],
    [{ username: "<b>Jonas</b>" }, ["username"]],
    [{ username: "J".repeat(21) }, ["username"]],
    [{ email: "jonas@town" }, ["email"]],
    [{ passwd: "short", passwd_confirm: "short" }, ["passwd"]],
    [{ passwd_confirm: "lantern7" }, ["passwd_confirm"]],
    [{ city_id: 9 }, ["city_id"]],
    [{ ref_id: "999" }, ["ref_id"]],
    [{ username: "", email: "" }, ["username", "email"]],
    [{ hash: "0".repeat(32) }, []],
  ])("refuses %j", async (differences, fields) => {
    const reply = await signUp(differences);
    expect(reply.error).toBe(1);
    expect(Object.keys(reply.validationErrors ?? {})).toEqual(fields);
    // The unchanged form still gets through, so the refused attempt has left no name or address
    // taken.
    expect(await signUp()).toEqual({});
  });

  it("thanks whoever has invited the newcomer, at each level that this one reaches", async () => {
    const [anna] = game.players as [Player];
    await phone.call("auth", { login: anna.name, password: anna.password });
    const { code } = await phone.call("user.get_referrals_share_data", {});
    await signUp({ ref_id: code });
    const { users } = await phone.call("user.get_referrals", {});
    expect(users.map(({ username }) => username)).toEqual(["Jonas"]);
    // Read after the sign-up, so that the 40 can come only from the experience gained next.
    const { zd } = anna.purse;
    anna.world.playerNamed("Jonas")?.gainExperience(100);
    expect(anna.purse.zd).toBe(zd + 40);
  });

  it("takes each address once", async () => {
    await signUp();
    // The name is new and the address differs only in its capitals, so the address alone is
    // refused.
    const { validationErrors } = await signUp({
      username: "Jonathan",
      email: "Jonas@Town.example",
    });
    expect(Object.keys(validationErrors ?? {})).toEqual(["email"]);
  });
});
