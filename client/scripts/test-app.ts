import { onTestFinished, vi } from "vitest";
import startPage from "../index.html?raw";
import { App } from "./app";
import { TestSocket } from "./chat/test-socket";
import { type Script, settled, startServer } from "./controllers/test-server";

/** What the player has before them. */
export const shown = (selector: string) => [
  ...document.querySelectorAll<HTMLElement>(`.js-current-screen ${selector}`),
];

/** What the player reads in each of these places. */
export const texts = (selector: string) =>
  shown(selector).map(({ textContent }) => textContent?.replace(/\s+/g, " ").trim());

/** Taps like a finger that does not stop at the first time. */
export async function tap(selector: string): Promise<void> {
  const [element] = shown(selector);
  element?.click();
  // What another screen covers is out of reach.
  if (!element?.closest("[inert]")) element?.click();
  await everythingOpened();
}

/** Types a text into a field, and leaves it. */
export async function type(selector: string, text: string): Promise<void> {
  const [field] = shown(selector) as HTMLInputElement[];
  if (!field) throw new Error(`There is no ${selector}`);
  field.value = text;
  for (const event of ["input", "change"]) field.dispatchEvent(new Event(event, { bubbles: true }));
  await everythingOpened();
}

/** What stands in a field. */
export const valueIn = (selector: string) => (shown(selector) as HTMLInputElement[])[0]?.value;

/** Lets requests be answered and screens open. */
export async function everythingOpened(): Promise<void> {
  await settled();
  await vi.dynamicImportSettled();
  await settled();
}

/**
 * The whole client in a start page of its own, at the sign-in. The game server says what the test
 * wants; see `startServer`.
 */
export async function startApp(script?: Script) {
  const { sent, actions } = startServer(script);
  TestSocket.replaceReal();
  document.body.innerHTML = /<body[^>]*>(.*)<\/body>/s.exec(startPage)?.[1] ?? "";
  const listening = vi.spyOn(window, "addEventListener");
  const app = new App();
  const listeners = [...listening.mock.calls];
  listening.mockRestore();
  // Nothing may ask the game server of the next test, hear its keys or be remembered there.
  onTestFinished(() => {
    app.session.leave();
    for (const listener of listeners) removeEventListener(...listener);
    for (const { view } of app.screens.stack) view.destroy();
    localStorage.clear();
  });
  // Whoever was signed in in an earlier test would be again.
  app.session.forgetPlayer();
  app.screens.main("login");
  await everythingOpened();
  // A screen that a test has opened last may come when the next one runs: there it asks for nothing.
  onTestFinished(() => {
    app.server.call = () => ({ key: "" });
  });
  /** The screens on the stack, from the bottom up. */
  const open = () => app.screens.stack.map(({ id }) => id);
  return { app, sent, actions, open };
}
