/*
 * Checks that translated and English names lead to the same trade.
 */
import { expect, it, vi } from "vitest";
import { translations } from "../texts";
import { tradeNamed } from "./trades";

it("knows what is made by its name in the player's language, and in English", () => {
  const texts: Readonly<Record<string, string>> = { Bakery: "Пекарня", Fisher: "Рибалка" };
  // A key without a text comes back unchanged, which is how "Fishery" still matches while "Цирк"
  // finds nothing.
  vi.spyOn(translations, "tr").mockImplementation((key) => texts[key] ?? key);
  expect(["Пекарня", "Рибалка", "Fishery", "Цирк"].map(tradeNamed)).toEqual([
    "bakery",
    "fishery",
    "fishery",
    undefined,
  ]);
});
