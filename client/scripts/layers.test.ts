import { expect, it } from "vitest";
import { importsOf, sources } from "./test-sources";

/** A file imports from its own layer and from those above it in this list, which lie lower. */
const layers = [
  ["platform/", "options.ts", "models/", "texts.ts", "formats/", "formulas/"],
  ["requests/"],
  ["server/"],
  ["controllers/screen", "templates/parts/", "views/base/"],
  ["controllers/", "services/", "chat/"],
  ["views/", "templates/"],
  ["tutorial/"],
];

function layerOf(file: string): number {
  const layer = layers.findIndex((places) => places.some((place) => file.startsWith(place)));
  return layer < 0 ? layers.length : layer;
}

it("builds each layer on lower ones only", () => {
  const importsFromAbove = Object.keys(sources).flatMap((file) =>
    importsOf(file)
      .filter((imported) => layerOf(imported) > layerOf(file))
      .map((imported) => `${file} imports ${imported}`),
  );
  expect(importsFromAbove).toEqual([]);
});
