/*
 * Pins how raw replies come out of `readReply`, which handles what any reply may hold, and of
 * `readerOf`, which adds the reader of one request and is awaited because that reader may still
 * have to load.
 */
import { expect, it } from "vitest";
import { requests } from "./index";
import { readerOf, readReply } from "./reply";

it("reads messages and faults of a form in one shape, and nothing else of a refusal", async () => {
  const read = await readerOf(requests["work.current"]);
  // `error: 1` keeps the request's own reader from running, so no job fields join the result. The
  // keyed messages become a list, and the empty array becomes an empty record.
  const refusal = { error: 1, setFlash: { 0: { msg: "No" } }, validationErrors: [] };
  expect(read(refusal)).toEqual({ error: 1, setFlash: [{ msg: "No" }], validationErrors: {} });
});

// The reply's own `error` counts while it is on; otherwise a mark within `setFlash` takes its
// place, so "0" beside a mark of 1 gives 1.
it.each<[string, object, number | undefined]>([
  ["a number", { error: 1 }, 1],
  ["a text", { error: "1" }, 1],
  ["a flag", { error: true }, 1],
  ["a code of its own", { error: "LOCK_ERROR" }, 1],
  ["a mark beside the message of a success", { error: "0", setFlash: { error: 1 } }, 1],
  ["a mark beside the message", { setFlash: { 0: { msg: "No" }, error: "1" } }, 1],
  ["a lost session", { error: "403" }, 403],
  ["0", { error: 0 }, 0],
  ["0 as a text", { error: "0" }, 0],
  ["an empty text", { error: "" }, 0],
  ["an unset flag", { error: false }, 0],
  ["null", { error: null }, undefined],
])("knows from %s whether something was refused", (_, sent, error) => {
  expect(readReply(sent).error).toBe(error);
});

it("takes neither a mark of a refusal for a message nor an empty text", () => {
  const setFlash = { 0: { msg: " " }, 1: { msg: "No" }, error: 1 };
  expect(readReply({ setFlash })).toEqual({ error: 1, setFlash: [{ msg: "No" }] });
});

it("gives each item its type, which may come beside the items", async () => {
  const read = await readerOf(requests.inventory);
  // The axe has only `item_type_id` and must find its type under key 7, while the hat brings its
  // own. Keys 0 and 3 close up into a list without a gap.
  const [axe, hat] = [
    { UserItem: { id: "1", item_type_id: "7" } },
    { UserItem: { id: "2", item_type_id: 8 }, ItemType: { id: "8", name: "Hat" } },
  ];
  const itemTypes = { 7: { id: "7", name: "Axe" } };
  expect(read({ storage: { itemsArray: { 0: axe, 3: hat }, itemTypes } })).toMatchObject({
    storage: { itemsArray: [{ ItemType: { id: 7, name: "Axe" } }, { ItemType: { name: "Hat" } }] },
  });
});
