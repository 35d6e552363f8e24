/*
 * Checks how fetching a screen's class ahead bears on asking for it later, with one screen, a
 * loader the test controls and no patches. A finished fetch leaves the class at hand; a failed one
 * must not spoil the next request.
 */
import { expect, it, vi } from "vitest";
import { ScreenClasses } from "./screen-classes";

const module = { default: class {} };
const lost = () => Promise.reject(new Error("There was no way"));

const classesFrom = (load: () => Promise<typeof module>) =>
  new ScreenClasses({ job: load }, { hasPatch: () => false });

it("has the class of a screen at hand that was fetched ahead", async () => {
  const classes = classesFrom(async () => module);
  await classes.fetchAhead("job");
  // No `await`: a class at hand is returned itself, not in a promise.
  expect(classes.get("job")).toBe(module.default);
});

it.each([
  ["has failed", true],
  ["is about to fail", false],
])("asks anew for a screen when fetching it ahead %s", async (_, isOver) => {
  // Only the first call fails, and fetching ahead uses it up.
  const load = vi.fn(async () => module).mockImplementationOnce(lost);
  const classes = classesFrom(load);
  const fetched = classes.fetchAhead("job");
  if (isOver) await fetched;
  expect(await classes.get("job")).toBe(module.default);
});
