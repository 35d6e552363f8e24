// @ts-check
// Finds the Chromium that the tests run in; started by itself, it also installs a missing one.
import { spawnSync } from "node:child_process";
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";

/** The first is a Chromium without windows: the tests take two thirds of the time there. */
const names = [
  "chromium-headless-shell",
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
];

/** @param {string} file */
function canRun(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** The path of the browser, if there is one. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders = process.env.PATH?.split(delimiter) ?? [];
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(canRun);
}

/** What must stand before a command so that it may install; nothing for root. */
function rightToInstall() {
  if (process.getuid?.() === 0) return "";
  return spawnSync("sudo", ["-n", "true"]).status === 0 ? "sudo -n " : undefined;
}

function install() {
  const asRoot = rightToInstall();
  if (asRoot === undefined || spawnSync("apt-get", ["--version"]).status !== 0) return;
  console.log("Installing Chromium");
  const what = `--no-install-recommends ${names[0]} fonts-liberation`;
  spawnSync(`${asRoot}apt-get update -q && ${asRoot}apt-get install -qy ${what}`, {
    shell: true,
    stdio: "inherit",
    env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
  });
}

if (process.argv[1] === import.meta.filename) {
  if (!findChromium()) install();
  const chromium = findChromium();
  if (!chromium || !canRun(chromium)) {
    console.error(
      `${chromium ? `CHROMIUM names ${chromium}, which cannot be run.` : "The tests need Chromium."}
Install it (on Debian or Ubuntu: sudo apt-get install chromium), or name one that you have:
CHROMIUM=/path/to/chromium npm test`,
    );
    process.exit(1);
  }
}
