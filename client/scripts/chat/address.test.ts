/*
 * Checks that only an address on this machine may keep plain ws, while a host that merely begins
 * with localhost still gets wss.
 */
import { expect, it } from "vitest";
import { chatAddress } from "./address";

it.each([
  ["wss://chat.test/ws", "wss://chat.test/ws"],
  ["//chat.test/ws", "wss://chat.test/ws"],
  ["ws://chat.test:8000/ws", "wss://chat.test:8000/ws"],
  ["ws://localhost.chat.test/ws", "wss://localhost.chat.test/ws"],
  ["ws://localhost:8080/ws", "ws://localhost:8080/ws"],
  ["ws://127.0.0.1/ws", "ws://127.0.0.1/ws"],
])("reaches %s as %s, so that no password travels in the clear", (configured, address) => {
  expect(chatAddress(configured)).toBe(address);
});
