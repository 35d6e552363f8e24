import { firstScreen } from "./first-screen";
import { options } from "./options";
import { bridge } from "./platform/bridge";
import { credentials } from "./platform/credentials";
import { loadFirstTexts, textsShown } from "./texts";

/** The built script waits neither for the styles nor for the end of the page. */
const pageParsed = new Promise<unknown>((resolve) => {
  if (document.readyState === "loading") document.addEventListener("DOMContentLoaded", resolve);
  else resolve(undefined);
});

/** The client is the largest part of the start: the first texts load beside it, not after it. */
async function start() {
  const client = import("./app");
  await bridge.ready;
  await credentials.open();
  const first = firstScreen();
  const texts = loadFirstTexts();
  const [{ App }] = await Promise.all([client, pageParsed]);
  const app = new App();
  // Whoever tries the client in the browser's console, or by a script, finds it here.
  if (options.debug) Object.assign(globalThis, { qa: app });
  app.start();
  // A returning player is let in while the game server tells what is new in the texts.
  await (first.id === "login" ? texts : textsShown);
  app.screens.main(first.id, first.options);
  return app;
}

const started = start();
credentials.watch(async (isChanged) => (await started).session.follow(isChanged));
