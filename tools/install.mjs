// @ts-check
// Installs the packages that the lock file names and that are missing here.
import { execSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

/** @type {(lockFile: string) => Record<string, { version: string, optional?: boolean }>} */
const packages = (lockFile) =>
  existsSync(lockFile) ? JSON.parse(readFileSync(lockFile, "utf8")).packages : {};

const installed = packages("node_modules/.package-lock.json");
const isMissing = Object.entries(packages("package-lock.json")).some(
  ([place, { version, optional }]) => place && !optional && installed[place]?.version !== version,
);

if (isMissing) {
  console.log("Installing packages");
  execSync("npm install --include=dev --no-save --no-audit --no-fund", { stdio: "inherit" });
}
