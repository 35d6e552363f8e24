import { execFile } from "node:child_process";
import { mkdir, mkdtemp, rm } from "node:fs/promises";
import { resolve } from "node:path";
import { promisify } from "node:util";
import { chromium } from "playwright-core";
import type { TestProject } from "vitest/node";
import { findChromium } from "../tools/chromium.mjs";

declare module "vitest" {
  interface ProvidedContext {
    /** Where the one browser of all tests listens. */
    browser: string;
    /** The built game, a file to run. */
    game: string;
  }
}

/** Builds as `npm start` does, into a folder of this run, so that runs don't meet. */
async function build(): Promise<string> {
  await mkdir("dist", { recursive: true });
  const folder = await mkdtemp("dist/test-");
  const { NODE_ENV: _, ...environment } = process.env;
  await promisify(execFile)("npx", ["vite", "build", "--mode", "play"], {
    env: { ...environment, OUT: folder },
  });
  return folder;
}

export default async function setup({ provide }: TestProject) {
  const [folder, browser] = await Promise.all([
    build(),
    chromium.launchServer({ executablePath: findChromium() }),
  ]);
  provide("game", resolve(folder, "game/main.js"));
  provide("browser", browser.wsEndpoint());
  return async () => {
    await browser.close();
    await rm(folder, { recursive: true });
  };
}
