import { posix } from "node:path";

/** The client's own code, by paths from this folder. */
export const sources: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(
    import.meta.glob<string>(["./**/*.ts", "!./**/*.test.ts"], {
      query: "?raw",
      import: "default",
      eager: true,
    }),
  ).map(([path, code]) => [posix.normalize(path), code]),
);

/** Types may come from anywhere: they are gone when the client runs. */
const staticImport = /^(?:import|export) (?!type )[^;]*?"(\.[^"]+)";/gm;

const imports = new Map(
  Object.entries(sources).map(([file, code]) => [
    file,
    [...code.matchAll(staticImport)]
      .map(([, imported = ""]) => posix.join(posix.dirname(file), imported))
      .flatMap((imported) => [`${imported}.ts`, `${imported}/index.ts`])
      .filter((imported) => imported in sources),
  ]),
);

/** The files that one needs to run, as its first lines name them. */
export const importsOf = (file: string): readonly string[] => imports.get(file) ?? [];

/** A file with all that it leads to. */
export function reach(from: string, next = importsOf): ReadonlySet<string> {
  const found = new Set([from]);
  for (const file of found) for (const one of next(file)) found.add(one);
  return found;
}
