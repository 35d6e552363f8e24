import { posix } from "node:path";
import { expect, it } from "vitest";

/** A file imports from its own floor and from those above it in this list, which lie lower. */
const floors = [
  ["platform/", "options.ts", "models/", "texts.ts", "formats/", "formulas/"],
  ["requests/"],
  ["server/"],
  ["controllers/screen", "templates/parts/", "views/base/"],
  ["controllers/", "services/", "chat/"],
  ["views/", "templates/"],
  ["tutorial/"],
];

const files = import.meta.glob<string>(["./**/*.ts", "!./**/*.test.ts"], {
  query: "?raw",
  import: "default",
  eager: true,
});

/** Types may come from anywhere: they are gone when the client runs. */
const staticImport = /^(?:import|export) (?!type )[^;]*?"(\.[^"]+)";/gm;

function floorOf(file: string): number {
  const floor = floors.findIndex((places) => places.some((place) => file.startsWith(place)));
  return floor < 0 ? floors.length : floor;
}

it("builds each floor on lower ones only", () => {
  const importsFromAbove = Object.entries(files).flatMap(([path, code]) => {
    const file = posix.normalize(path);
    return [...code.matchAll(staticImport)]
      .map(([, imported = ""]) => posix.join(posix.dirname(file), imported))
      .flatMap((imported) => [`${imported}.ts`, `${imported}/index.ts`])
      .filter((imported) => `./${imported}` in files && floorOf(imported) > floorOf(file))
      .map((imported) => `${file} imports ${imported}`);
  });
  expect(importsFromAbove).toEqual([]);
});
