import { expect, it } from "vitest";
import { importsOf, sources } from "./test-sources";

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

function floorOf(file: string): number {
  const floor = floors.findIndex((places) => places.some((place) => file.startsWith(place)));
  return floor < 0 ? floors.length : floor;
}

it("builds each floor on lower ones only", () => {
  const importsFromAbove = Object.keys(sources).flatMap((file) =>
    importsOf(file)
      .filter((imported) => floorOf(imported) > floorOf(file))
      .map((imported) => `${file} imports ${imported}`),
  );
  expect(importsFromAbove).toEqual([]);
});
