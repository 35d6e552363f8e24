import { rmSync } from "node:fs";
import { resolve } from "node:path";
import { chromium } from "playwright-core";
import type { TestProject } from "vitest/node";
import { build } from "./build";
import { chromiumSettings } from "./chromium";

declare module "vitest" {
  interface ProvidedContext {
    /** Where the one browser of all tests listens. */
    browser: string;
    /** The built game, a file to run. */
    game: string;
  }
}

export default async function setup({ provide }: TestProject) {
  // As `npm start` does.
  const folder = build("play");
  process.on("exit", () => rmSync(folder, { recursive: true }));
  const browser = await chromium.launchServer(chromiumSettings);
  provide("game", resolve(folder, "game/main.js"));
  provide("browser", browser.wsEndpoint());
  return () => browser.close();
}
