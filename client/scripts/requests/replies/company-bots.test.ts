/*
 * Checks that a bot reads alike as a record and as JSON text, and that unreadable text still
 * counts as a hired bot.
 */
import { expect, it } from "vitest";
import { companyBots } from "./company-bots";

/**
 * `sum` is 0 because neither input that expects this bot sends one.
 */
const bot = { level: 2, is_active: true, sum: 0, values: { 7: "30" } };

it.each([
  ["a record", { level: "2", is_active: "1", values: { 7: 30 } }, bot],
  ["JSON text", JSON.stringify({ level: 2, is_active: 1, values: { 7: "30" } }), bot],
  ["a bot without a minimum", { level: 1, is_active: 0, sum: "2500" }, { level: 1, sum: 2500 }],
  ["cut JSON text", '{"level":2,"is_act', { isUnreadable: true, is_active: false }],
  ["JSON text of nothing", "null", { isUnreadable: true }],
  ["no bot", null, undefined],
])("reads %s", (_, sent, shape) => {
  const { 2: read } = companyBots({ 2: sent });
  // A bot sent as null is dropped before reading, so its key is missing.
  if (shape) expect(read).toMatchObject(shape);
  else expect(read).toBeUndefined();
});

it("knows that no bots were hired", () => {
  expect(companyBots([])).toEqual({});
});
