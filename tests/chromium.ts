import { findChromium } from "../tools/chromium.mjs";

/** How the tests start their browser. */
export const chromiumSettings = {
  executablePath: findChromium(),
  // To the browser each name is a site of its own, and no more trusted than any other.
  args: ["--host-resolver-rules=MAP *.test localhost"],
};
