import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

let clock: Town["clock"];
let phone: Town["phone"];
let anna: Town["anna"];

beforeEach(async () => {
  ({ clock, phone, anna } = await openTown());
});

it("lets a player be called otherwise once for nothing, and then for gold", async () => {
  const rename = (username: string) => phone.call("user.changeUsername", { username });
  expect(await rename("Marek")).toMatchObject({ error: 1 });
  expect(await rename("Annette")).toEqual({});
  expect(await rename("Anneliese")).toMatchObject({ error: 1 });
  anna.receive({ kind: "zg", amount: 10 });
  expect(await rename("Anneliese")).toEqual({});
  expect([anna.name, anna.purse.zg]).toEqual(["Anneliese", 0]);
});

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

it("knows a new address only after the mail has been answered", async () => {
  await phone.call("user.changeEmail", { email: "anna@town.example" });
  expect(await phone.call("user.email", {})).toEqual({ email: "" });
  clock.time += 60_000;
  expect(await phone.call("user.email", {})).toEqual({ email: "anna@town.example" });
});
