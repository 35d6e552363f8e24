/*
 * Holds the steps of the tutorial against the client's own source code and the English dictionary,
 * without rendering a view. Sources are read as text when the module loads, and `all` lists each
 * step along with the `steps` of its group, since `next` may name only steps of that group.
 * `viewOf` finds the view a step belongs to, and `sourceOf` gathers its code for the search.
 */
import { posix } from "node:path";
import { expect, it } from "vitest";
import type { Dictionary } from "../models/translation";
import { families } from "./families";
import { fishing } from "./fishing";
import type { Step, Steps } from "./step";

const code = import.meta.glob<string>(["../**/*.ts", "!../**/*.test.ts"], {
  query: "?raw",
  import: "default",
  eager: true,
});
const [english = ""] = Object.values(
  import.meta.glob<string>("../translations/eng.json", {
    query: "?raw",
    import: "default",
    eager: true,
  }),
);

const groups: readonly (readonly [name: string, steps: Steps])[] = [
  ...families.map(({ id, steps }) => [id, steps] as const),
  ["fishing", fishing],
];
const all = groups.flatMap(([name, steps]) =>
  Object.entries(steps).map(([id, step]) => ({ id, name, step, steps })),
);

/** The source of a module and of all that it imports. */
function sourceOf(file: string, seen = new Set<string>()): string {
  // Both `x.ts` and `x/index.ts` are tried for an import, and the one that does not exist adds
  // nothing. `seen` is shared by the whole walk, so circular imports end and a module counts once.
  const source = code[file];
  if (!source || seen.has(file)) return "";
  seen.add(file);
  // Takes relative paths only and skips imports of types, which bring no markup. `[^;]*?` lets an
  // import run over several lines.
  const imported = [...source.matchAll(/^(?:import|export) (?!type )[^;]*?"(\.[^"]+)";/gm)];
  return imported.reduce((sum, [, path = ""]) => {
    const place = posix.join(posix.dirname(file), path);
    return sum + sourceOf(`${place}.ts`, seen) + sourceOf(`${place}/index.ts`, seen);
  }, source);
}

/**
 * `in` wins over `on`, and a step with neither is looked for on the quests screen, as
 * "tutor/entrance/entrance-2" is.
 */
function viewOf({ on, in: place }: Step): string {
  if (place) return place === "menu" ? "../views/menu.ts" : "../views/short-info.ts";
  return `../views/${on ?? "quests"}.ts`;
}

it.each(all.filter(({ step }) => step.at))("$id points at something that is there", ({ step }) => {
  const source = sourceOf(viewOf(step));
  // Picks the class names out of the selectors: ".js-tutor-quest" gives "js-tutor-quest". An id
  // such as "#menu-group-military" gives no hook.
  const hooks = [step.at ?? []].flat().flatMap((at) => at.match(/\b(js|c)-[\w-]+/g) ?? []);
  // Some hooks end with the name of what they stand on.
  const isThere = (hook: string) =>
    source.includes(hook) ||
    (hook.startsWith("js-tutor-") && /js-tutor-\$\{(name|key)\}/.test(source));
  // A view that is not found has an empty source; a step without hooks would then pass unnoticed.
  expect(source).not.toBe("");
  expect(hooks.filter((hook) => !isThere(hook))).toEqual([]);
});

it.each(all)("$id leads on and has words", ({ id, step, steps }) => {
  expect([step.next ?? []].flat().filter((next) => !(next in steps))).toEqual([]);
  const { translations }: Dictionary = JSON.parse(english);
  const known = new Set(translations.map(({ variable }) => variable));
  // A key with a space in it is the English sentence itself and needs no entry; "tutor_2" does
  // need one.
  const codes = [step.says, step.adds].filter((key) => key && !key.includes(" "));
  expect(codes.filter((key) => !known.has(key ?? ""))).toEqual([]);
  // What points at nothing has something to say.
  expect(step.at ?? step.says, id).toBeDefined();
});

it.each(families)("$id begins and goes on with steps of its own", (family) => {
  const places = [family.start, family.award, ...Object.values(family.resume)];
  // Places are pairs of screen and step. Others, such as "ask" or an absent award, name no step to
  // look up.
  const missing = places.filter((place) => Array.isArray(place) && !(place[1] in family.steps));
  expect(missing).toEqual([]);
  // Every saved step has a place to go on.
  const saved = Object.values(family.steps).flatMap(({ saves, savesAtOnce }) => [
    saves ?? [],
    savesAtOnce ?? [],
  ]);
  const lost = saved.flat().filter((step) => !(step in family.resume));
  // The last step of "initial" saves 7 and ends the family, so there is nowhere to go on from.
  expect(lost).toEqual(family.id === "initial" ? [7] : []);
});
