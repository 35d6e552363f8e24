import { execFileSync } from "node:child_process";
import { mkdirSync, mkdtempSync } from "node:fs";

/** Builds into a folder of its own, so that runs don't meet, and gives that folder. */
export function build(mode: "play" | "production", settings: Record<string, string> = {}): string {
  mkdirSync("dist", { recursive: true });
  const folder = mkdtempSync("dist/test-");
  const { NODE_ENV: _, ...environment } = process.env;
  const how = ["--mode", mode, "--logLevel", "warn", "--bypass-lock"];
  execFileSync("npx", ["vite", "build", ...how], {
    env: { ...environment, ...settings, OUT: folder },
    stdio: "inherit",
  });
  return folder;
}
