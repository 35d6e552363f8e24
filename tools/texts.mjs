// @ts-check
// Lists the client's texts for translators: all of them, or those of an area of the game.
//   npm run texts parties
import { join } from "node:path";
import { runnerImport } from "vite";

/** @type {{ module: typeof import("./texts/list.ts") }} */
const { module } = await runnerImport(join(import.meta.dirname, "texts/list.ts"));
console.log(module.list(process.argv[2]));
