/*
 * Feeds each reader a sample and compares the outcome with the expected shape, empty and missing
 * input included.
 */
import { expect, it } from "vitest";
import { byKey, flag, list, maybe, number, optional, record, text } from "./read";

// In the first row `id` turns from "12" into 12, while `name`, which the record has no field for,
// stays as sent. Among the flags, "0" needs a check of its own in `flag`, since JavaScript takes
// any text that isn't empty for true.
it.each([
  ["a record", record({ id: number }), { id: "12", name: "Vega" }, { id: 12, name: "Vega" }],
  ["an empty record", record({ id: number, name: text }), [], { id: 0, name: "" }],
  ["a record that may be missing", maybe(record({ id: number })), [], undefined],
  ["a record without the part that counts", maybe(record({}), "User"), { User: [] }, undefined],
  ["a list", list(number), { 0: "7", 2: 9 }, [7, 9]],
  ["a list that is missing", list(number), undefined, []],
  ["a map", byKey(text), ["Miner", "Smith"], { 0: "Miner", 1: "Smith" }],
  ["an empty map", byKey(text), [], {}],
  [
    "flags",
    list(flag),
    [true, 1, "1", false, 0, "0", "", null],
    [true, true, true, ...Array(5).fill(false)],
  ],
  ["what may be missing", list(optional(number)), ["0", 3, "", null], [0, 3, undefined, undefined]],
])("reads %s in one shape", (_, read, sent, shape) => {
  expect(read(sent)).toEqual(shape);
});
