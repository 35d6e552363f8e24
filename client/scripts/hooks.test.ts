import { distance } from "fastest-levenshtein";
import { expect, it } from "vitest";
import { importsOf, reach, sources } from "./test-sources";

const views = Object.keys(sources).filter((file) => file.startsWith("views/"));

const heardHook = /"(?:click|submit|input|change|keydown|pointerup) ([\w-]+)"/g;
const hooksIn = (code = "") => [...code.matchAll(heardHook)].map(([, hook = ""]) => hook);

/**
 * All that a screen may draw, and those that are derived from it: names of hooks and data stand in its
 * templates, or in what it hands to them.
 */
function drawnBy(view: string): string {
  const screens = reach(view, (file) => views.filter((other) => importsOf(other).includes(file)));
  const files = new Set([...screens].flatMap((screen) => [...reach(screen)]));
  return [...files]
    .filter((file) => /^(views|templates)\//.test(file))
    .map((file) => sources[file]?.replaceAll(heardHook, "").replaceAll(/\bdataset\b.*/g, ""))
    .join("\n");
}

/** Names from the code of a screen that nothing draws for it. */
const undrawn = (namesIn: (code: string) => string[], pattern: (name: string) => string) =>
  views.flatMap((view) => {
    const names = namesIn(sources[view] ?? "");
    const drawn = names.length > 0 ? drawnBy(view) : "";
    return names
      .filter((name) => !new RegExp(pattern(name), "i").test(drawn))
      .map((name) => `${view}: ${name}`);
  });

it("lets screens hear only hooks that something draws", () => {
  // Part of a name may be put in by the template: `sign--${colour}`.
  const pattern = (hook: string) =>
    `(?<![\\w-])(${hook}(?![\\w-])|${hook.replace(/(--\w+)?$/, "--\\$\\{")})`;
  // Screens that come from the game server may open popups by it.
  expect(undrawn(hooksIn, pattern)).toEqual(["views/base/base-hooks.ts: js-goto-modal"]);
});

it("lets nothing draw a hook that is a misspelt one of those that every screen knows", () => {
  const known = hooksIn(sources["views/base/base-hooks.ts"]);
  const heard = new Set(Object.values(sources).flatMap(hooksIn));
  const misspelt = Object.entries(sources).flatMap(([file, code]) =>
    [...code.matchAll(/(?<![\w-])js-[\w-]+/g)]
      .filter(([hook]) => !heard.has(hook) && known.some((one) => distance(one, hook) <= 2))
      .map(([hook]) => `${file}: ${hook}`),
  );
  expect(misspelt).toEqual([]);
});

it("lets screens read only data that something draws", () => {
  const namesIn = (code: string) => [
    ...[...code.matchAll(/\bdataset\.(\w+)/g)].map(([, name = ""]) => name),
    ...[...code.matchAll(/\{([^{}]*)\} = (?:\w+\.)*dataset\b|\bdataset: \{([^{}]*)\}/g)]
      .flatMap(([, before, within = before]) => within?.split(",") ?? [])
      .flatMap((field) => /\w+/.exec(field)?.[0] ?? []),
  ];
  const pattern = (name: string) => {
    const attribute = name.replaceAll(/[A-Z]/g, (letter) => `-${letter}`);
    return `data-${attribute}(?![\\w-])|(?<![\\w-])${attribute}"?(:|,| \\})`;
  };
  expect(undrawn(namesIn, pattern)).toEqual([]);
});
