/*
 * Checks both directions of the exchange at a price of 250, down to the smallest payment.
 */
import { expect, it } from "vitest";
import { exchangeFor } from "./money-lots";

// Of type 2, 1 costs 1 / 250 = 0.004, which is raised to a cent, and that buys 2.50.
it.each([
  [1, 500, "2", "500.00", "2.00"],
  [1, 500, "0.001", "0.25", "0.00"],
  [1, 500, "-3", "2.50", "0.01"],
  [1, 1.5, "99", "375.00", "1.50"],
  [2, 500, "100", "0.40", "100.00"],
  [2, 500, "1", "0.01", "2.50"],
  [2, 500, "", "0.01", "2.50"],
  [2, 1, "1", "0.01", "1.00"],
  [2, 1_854_354.9, "1854354.9", "7417.42", "1854354.90"],
])(
  "sells by lot type %s of %s, for %j typed, at %s",
  (currency_type, number, typed, payment, amount) => {
    expect(exchangeFor({ currency_type, number, price: 250 }, typed)).toEqual({ payment, amount });
  },
);

// At price 0 a cent would buy infinitely much, which is written as 0.00.
it("knows no endless sums", () => {
  expect(exchangeFor({ currency_type: 1, number: 5, price: 0 }, "2")).toEqual({
    payment: "0.01",
    amount: "0.00",
  });
});
