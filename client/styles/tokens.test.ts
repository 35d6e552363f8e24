import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, it } from "vitest";

const client = join(import.meta.dirname, "..");
const read = (files: RegExp) =>
  readdirSync(client, { recursive: true, encoding: "utf8" })
    .filter((file) => files.test(file))
    .map((file) => ({ file, code: readFileSync(join(client, file), "utf8") }));
const styles = read(/\.css$/);
const scripts = read(/(?<!\.test)\.ts$/);

const namesIn = (files: typeof styles, pattern: RegExp) =>
  files.flatMap(({ file, code }) =>
    [...code.matchAll(pattern)].map(([, name = ""]) => ({ file, name })),
  );

it("names no colour or size that nothing defines", () => {
  const all = [...styles, ...scripts];
  const defined = new Set(namesIn(all, /(--[\w-]+)["']?[:,]/g).map(({ name }) => name));
  const used = namesIn(all, /var\((--[\w-]+)\)/g);
  expect(used.filter(({ name }) => !defined.has(name))).toEqual([]);
});

/** By these the tutorial, screens and scripts from the game server find what has no look of its own. */
const hooks = ["c-ban-confirm-btn", "c-header__menu-button", "c-input"];

it("gives things no class that no style sheet draws", () => {
  const drawn = new Set([...namesIn(styles, /\.(c-[\w-]+)/g).map(({ name }) => name), ...hooks]);
  // Ids look like classes.
  const used = namesIn(scripts, /(?<![\w./#-]|\bid=")(c-[a-z][\w-]*(?:\$\{)?)/g);
  // The template puts in the rest of a name: `c-network--${type}`.
  const isDrawn = (name: string) =>
    name.endsWith("${")
      ? [...drawn].some((one) => one.startsWith(name.slice(0, -2)))
      : drawn.has(name);
  expect(used.filter(({ name }) => !isDrawn(name))).toEqual([]);
});
