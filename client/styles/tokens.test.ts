import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, it } from "vitest";

const client = join(import.meta.dirname, "..");
const read = (files: RegExp) =>
  readdirSync(client, { recursive: true, encoding: "utf8" })
    .filter((file) => files.test(file))
    .map((file) => readFileSync(join(client, file), "utf8"))
    .join("\n");
const styles = read(/\.css$/);
const scripts = read(/(?<!\.test)\.ts$/);

const namesIn = (code: string, pattern: RegExp) => [
  ...new Set([...code.matchAll(pattern)].map(([, name = ""]) => name)),
];

it("names no colour or size that nothing defines", () => {
  const code = styles + scripts;
  const defined = namesIn(code, /(--[\w-]+)["']?[:,]/g);
  const used = namesIn(code, /var\((--[\w-]+)\)/g);
  expect(used.filter((name) => !defined.includes(name))).toEqual([]);
});

/** By these the tutorial, screens and scripts from the game server find what has no look of its own. */
const hooks = ["c-ban-confirm-btn", "c-header__menu-button", "c-input"];

it("gives things no class that no style sheet draws", () => {
  const drawn = [...namesIn(styles, /\.(c-[\w-]+)/g), ...hooks];
  const withoutIds = scripts.replaceAll(/(?:\bid="|#)c-[\w-]+/g, "");
  const used = namesIn(withoutIds, /(?<![\w./-])(c-[a-z][\w-]*(?:\$\{)?)/g);
  // The template puts in the rest of a name: `c-network--${type}`.
  const isDrawn = (name: string) =>
    name.endsWith("${")
      ? drawn.some((one) => one.startsWith(name.slice(0, -2)))
      : drawn.includes(name);
  expect(used.filter((name) => !isDrawn(name))).toEqual([]);
});
