/*
 * Checks from which level an action opens, with the reply of the game server replaced by a stub.
 */
import { afterEach, expect, it, vi } from "vitest";
import { LevelAccessConfig } from "./level-access-config";

afterEach(() => vi.unstubAllGlobals());

it("opens an action from its level on, and at once when no level is known", async () => {
  const gates = [{ id: 1, action: "UserFishing", level: 5 }];
  // The null entry must be dropped, or the search through the gates would fail on it.
  vi.stubGlobal("fetch", async () => Response.json([null, ...gates]));
  const access = new LevelAccessConfig();
  expect(access.isAvailable(1, "UserFishing")).toBe(true);

  await access.fetch();
  expect([4, 5, 6].map((level) => access.isAvailable(level, "UserFishing"))).toEqual([
    false,
    true,
    true,
  ]);
  // An action that is not listed opens from level 0.
  expect([access.availableFrom("UserFishing"), access.availableFrom("UserMayor")]).toEqual([5, 0]);
});

it("leaves everything open when the list can't be had", async () => {
  // An object is no list, so reading it fails and the gates stay empty.
  vi.stubGlobal("fetch", async () => Response.json({ error: 1 }));
  const access = new LevelAccessConfig();
  await access.fetch();
  expect(access.isAvailable(1, "UserFishing")).toBe(true);
});
