import { join } from "node:path";
import { build, type Rolldown } from "vite";
import type { Configuration } from "../client/scripts/options";

/** Builds a script that brings parts of the client into a page, where a test can reach them. */
export async function bundle(file: string, options: Partial<Configuration> = {}): Promise<string> {
  const [built] = (await build({
    configFile: false,
    logLevel: "warn",
    define: { __OPTIONS__: options },
    // Libraries as in the built client, not as for development.
    resolve: { conditions: ["module", "browser"] },
    build: {
      write: false,
      lib: { entry: join(import.meta.dirname, file), formats: ["iife"], name: "parts" },
    },
  })) as Rolldown.RolldownOutput[];
  if (!built) throw new Error(`${file} was not built`);
  return built.output[0].code;
}
