import { expect, it } from "vitest";
import { requests } from "./index";
import { readerOf } from "./reply";

it("reads messages and faults of a form in one shape, and nothing else of a refusal", async () => {
  const read = await readerOf(requests["work.current"]);
  const refusal = { error: 1, setFlash: { 0: { msg: "No" } }, validationErrors: [] };
  expect(read(refusal)).toEqual({ error: 1, setFlash: [{ msg: "No" }], validationErrors: {} });
});

it("gives each item its type, which may come beside the items", async () => {
  const read = await readerOf(requests.inventory);
  const [axe, hat] = [
    { UserItem: { id: "1", item_type_id: "7" } },
    { UserItem: { id: "2", item_type_id: 8 }, ItemType: { id: "8", name: "Hat" } },
  ];
  const itemTypes = { 7: { id: "7", name: "Axe" } };
  expect(read({ storage: { itemsArray: { 0: axe, 3: hat }, itemTypes } })).toMatchObject({
    storage: { itemsArray: [{ ItemType: { id: 7, name: "Axe" } }, { ItemType: { name: "Hat" } }] },
  });
});
