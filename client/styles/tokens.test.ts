import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, it } from "vitest";

const client = join(import.meta.dirname, "..");
const code = readdirSync(client, { recursive: true, encoding: "utf8" })
  .filter((file) => /(?<!\.test)\.(css|ts)$/.test(file))
  .map((file) => readFileSync(join(client, file), "utf8"))
  .join("\n");

const names = (pattern: RegExp) => [
  ...new Set([...code.matchAll(pattern)].map(([, name]) => name)),
];

it("names no colour or size that nothing defines", () => {
  const defined = names(/(--[\w-]+)["']?[:,]/g);
  expect(names(/var\((--[\w-]+)\)/g).filter((name) => !defined.includes(name))).toEqual([]);
});
