import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { type BrowserContext, type BrowserContextOptions, chromium } from "playwright-core";
import { onTestFinished } from "vitest";
import { chromiumSettings } from "./chromium";

/** A browser that is told to take the cookies of other sites than its page's, as a phone's app tells its web view. */
export async function openWebView(options: BrowserContextOptions): Promise<BrowserContext> {
  const folder = mkdtempSync(join(tmpdir(), "web-view-"));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, "Default"));
  const preferences = { profile: { cookie_controls_mode: 0 } };
  writeFileSync(join(folder, "Default/Preferences"), JSON.stringify(preferences));
  return chromium.launchPersistentContext(folder, {
    ...chromiumSettings,
    ...options,
    // No authority knows the tests' own certificate.
    ignoreHTTPSErrors: true,
  });
}
