/*
 * Checks what profiles tell: medals, skills, worn things and companies, of the player asking and
 * of others. Each test opens a new town in which the phone speaks for Anna until it signs in as
 * someone else. Deeds and languages are set directly on the players, and the replies are then
 * compared with them.
 */
import { beforeEach, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";

let phone: Town["phone"];
let anna: Town["anna"];
let irina: Town["irina"];

beforeEach(async () => {
  ({ phone, anna, irina } = await openTown());
});

it("honours deeds, and nothing else", async () => {
  const names = async () => {
    const { user_has, user_has_not } = (await phone.call("user.info", {})).medalsArray;
    return [user_has.map(({ name }) => name), user_has_not.length];
  };
  expect(await names()).toEqual([[], 8]);
  // One meal short of the medal: 19 bring nothing, and the single one added below makes 20 and
  // earns "Gourmet". Deeds add up over calls, and the two lists together stay at 8.
  anna.did({ worked: 1, ate: 19 });
  expect(await names()).toEqual([["First wages"], 7]);
  anna.did({ ate: 1 });
  expect(await names()).toEqual([["First wages", "Gourmet"], 6]);
});

it("tells the medals of others, too, but not of nobody", async () => {
  const { user } = await phone.call("user.getMedals", { userId: irina.id });
  expect(user.User).toMatchObject({ username: "Irina", level: 24 });
  expect(await phone.call("user.getMedals", { userId: 999 })).toMatchObject({ error: 1 });
});

it("tells readers in their own language what others can do", async () => {
  // Reader and subject get different languages, so a text in the subject's language would fail the
  // checks below.
  [anna.locale, irina.locale] = ["ua", "fr"];
  const { user, medalsArray } = await phone.call("user.info", { userId: irina.id });
  const [strength] = user.UserSportSkill;
  expect([strength?.title, strength?.effect_description]).toEqual(["Сила", "+0 шкоди"]);
  expect(medalsArray.user_has[0]?.name).toBe("Перша зарплата");
});

it("lets count in a fight what is worn", async () => {
  const fight = async () => {
    const { user, equippedItems } = await phone.call("user.info", {});
    return [user.User.dmg_absorb, equippedItems.map(({ ItemType }) => ItemType.name)];
  };
  // Measured before the vest is added, as the player may absorb some damage without it.
  const [before] = await fight();
  anna.belongings.add(itemTypes.vest);
  const vest = anna.belongings.things.find(({ type }) => type === itemTypes.vest);
  await phone.call("inventory.putOn", { itemId: vest?.id ?? 0, slotId: "torso_inventory" });
  const { dmg_absorb: absorbed = 0 } = itemTypes.vest.effects;
  // Fight values arrive as text, so the old one is made a number, raised by the vest's effect and
  // turned back into text.
  expect(await fight()).toEqual([String(Number(before) + absorbed), [itemTypes.vest.name]]);
});

it("knows whose companies are whose", async () => {
  const owned = async () => (await phone.call("business.companyListShort", {})).companies.length;
  expect(await owned()).toBe(0);
  // The same phone signs in as Irina, and from here on its calls are answered for her.
  await phone.call("auth", { login: "Irina", password: "granite" });
  expect(await owned()).toBe(2);
});
