/*
 * Three payments of 0.1 must add up to exactly 0.3, and an overdraft, a negative amount and NaN
 * must each throw without moving anything.
 */
import { expect, it } from "vitest";
import { Purse } from "./purse";

it("moves money to the cent, and only money that is there", () => {
  // May go below zero, and ends at -0.3.
  const bank = new Purse({ mayOwe: true });
  const [anna, marek] = [new Purse(), new Purse()];
  for (let turn = 0; turn < 3; turn += 1) bank.pay(anna, { currency: "zd", amount: 0.1 });
  anna.pay(marek, { currency: "zd", amount: 0.3 });
  expect([bank.zd, anna.zd, marek.zd]).toEqual([-0.3, 0, 0.3]);
  for (const amount of [0.31, -1, Number.NaN])
    expect(() => marek.pay(anna, { currency: "zd", amount })).toThrow();
  expect([anna.zd, marek.zd]).toEqual([0, 0.3]);
});
