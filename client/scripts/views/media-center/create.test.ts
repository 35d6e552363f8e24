/*
 * Checks both forms of the media center by typing 25 into their two fields and drawing them again:
 * the values must come from the view, and not from the replaced default of 10.
 */
import { expect, it } from "vitest";
import { everythingOpened, startApp, type, valueIn } from "../../test-app";

it.each([
  ["media-center/create-ad", "text", "budget"],
  ["media-center/create-poll", "question", "limit"],
] as const)("keeps what was typed on %s, whenever it is drawn anew", async (screen, ...fields) => {
  const { app } = await startApp();
  app.screens.dialog(screen);
  await everythingOpened();
  for (const field of fields) await type(`[name=${field}]`, "25");
  app.screens.current?.render();
  expect(fields.map((field) => valueIn(`[name=${field}]`))).toEqual(["25", "25"]);
});
