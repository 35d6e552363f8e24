import { existsSync } from "node:fs";
import { dirname, join } from "node:path";

function above(folder: string): string {
  const parent = dirname(folder);
  return existsSync(join(folder, "package.json")) || parent === folder ? folder : above(parent);
}

/** Texts and pictures lie there. The built game has another place in it than its code, and starts from anywhere. */
export const projectFolder = above(import.meta.dirname);
