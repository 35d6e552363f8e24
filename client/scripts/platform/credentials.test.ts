/*
 * Writes secrets through one Credentials and reads them with a second one, as a restart of the
 * client would, over an in-memory IndexedDB. Changes reach the database in the background, one
 * after the other, so a test waits for the record it queued last before it opens the next instance
 * or looks into the database.
 */
import "fake-indexeddb/auto";
import { clear, createStore, entries, get, set } from "idb-keyval";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { Credentials } from "./credentials";
import { EncryptedStore } from "./encrypted-store";

/**
 * The same names as in EncryptedStore, so the tests see and alter the very records that it writes.
 */
const database = createStore("credentials", "records");
const player = { login: "mayor", password: "hunter2" };

const open = async (secrets = new EncryptedStore()) => {
  const credentials = new Credentials({ secrets });
  await credentials.open();
  return credentials;
};

const whenStored = (name: string, isStored = true) =>
  expect.poll(async () => (await get(name, database)) !== undefined).toBe(isStored);

beforeEach(() => clear(database));

it("gives the next start what the last one kept, and keeps it unreadable", async () => {
  const first = await open();
  first.set("auth", player);
  expect(first.get("auth")).toEqual(player);
  await whenStored("auth");

  const next = await open();
  expect(next.get("auth")).toEqual(player);
  expect(next.get("device")).toBe(first.get("device"));
  // JSON would show an ArrayBuffer as {} and hide its content; with one character per byte, an
  // unencrypted password would be found.
  const stored = JSON.stringify(await entries(database), (_, value) =>
    ArrayBuffer.isView(value) || value instanceof ArrayBuffer
      ? Buffer.from(value as ArrayBuffer).toString("latin1")
      : value,
  );
  expect(stored).not.toContain("hunter2");
});

it("starts without the secrets of a store that doesn't answer in time, and leaves them there", async () => {
  const kept = (await open()).get("device");
  await whenStored("device");
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const mute = new EncryptedStore();
  // The reads never settle, so open goes on only when its limit of 10,000 ms runs out.
  mute.get = () => new Promise(() => {});
  const opening = open(mute);
  await vi.advanceTimersByTimeAsync(10_000);
  const credentials = await opening;
  expect(credentials.get("device")).toMatch(/./);
  vi.useRealTimers();
  credentials.set("auth", player);
  // The queue runs in order: had open queued its makeshift device id, that would have replaced the
  // kept one before auth arrives.
  await whenStored("auth");
  expect((await open()).get("device")).toBe(kept);
});

it("saves changes in the order they were made", async () => {
  const credentials = await open();
  credentials.set("auth_token", "first");
  credentials.set("auth", player);
  credentials.set("auth_token", "second");
  credentials.remove("auth");
  credentials.set("social_data_vk", {
    token: "t",
    refresh_token: null,
    expires: 1,
    user_id: 5,
    email: null,
  });
  // Queued last, so the four changes before it have been carried out.
  await whenStored("social_data_vk");

  const next = await open();
  expect(next.get("auth")).toBeUndefined();
  expect(next.get("auth_token")).toBe("second");
});

it("takes a record that was tampered with or moved as absent", async () => {
  const credentials = await open();
  credentials.set("auth", player);
  credentials.set("auth_token", "token");
  await whenStored("auth_token");
  const { iv, data } = (await get("auth", database)) as { iv: Uint8Array; data: ArrayBuffer };
  // The name is authenticated along with the data, so a copy under another name fails to decrypt.
  await set("social_data_fb", { iv, data }, database);
  const bytes = new Uint8Array(data.slice(0));
  // One flipped bit fails the AES-GCM check, which Credentials turns into undefined for this
  // record alone.
  bytes[0] = (bytes[0] ?? 0) ^ 1;
  await set("auth", { iv, data: bytes.buffer }, database);

  const next = await open();
  expect(next.get("auth")).toBeUndefined();
  expect(next.get("social_data_fb")).toBeUndefined();
  expect(next.get("auth_token")).toBe("token");
});

it.each([
  ["there is no protected store", undefined],
  [
    "the store refuses",
    {
      get: () => Promise.reject(new Error("private mode")),
      set: () => Promise.reject(new Error("private mode")),
      remove: () => Promise.reject(new Error("private mode")),
    },
  ],
])("works from memory when %s", async (_, secrets) => {
  const credentials = new Credentials({ secrets });
  // Failed reads count as absent and failed writes are only logged, so nothing here rejects.
  await credentials.open();
  credentials.set("auth", player);
  expect(credentials.get("auth")).toEqual(player);
  expect(credentials.get("device")).toMatch(/^[0-9a-f]{32}$/);
  credentials.remove("auth");
  expect(credentials.get("auth")).toBeUndefined();
});
