import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { resolve } from "node:path";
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
function build(): string {
  mkdirSync("dist", { recursive: true });
  const folder = mkdtempSync("dist/test-");
  process.on("exit", () => rmSync(folder, { recursive: true }));
  const { NODE_ENV: _, ...environment } = process.env;
  execFileSync("npx", ["vite", "build", "--mode", "play", "--logLevel", "warn"], {
    env: { ...environment, OUT: folder },
    stdio: "inherit",
  });
  return folder;
}

export default async function setup({ provide }: TestProject) {
  const folder = build();
  const browser = await chromium.launchServer({ executablePath: findChromium() });
  provide("game", resolve(folder, "game/main.js"));
  provide("browser", browser.wsEndpoint());
  return () => browser.close();
}
