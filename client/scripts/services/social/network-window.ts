import { onServer } from "../../models/server-address";
import type { Bridge, OpenedPage } from "../../platform/bridge";
import { optional, record, text } from "../../requests/read";
import { leftWord } from "../left-word";

const handedBack = record({
  access_token: optional(text),
  refresh_token: optional(text),
  expires_in: optional(text),
  user_id: optional(text),
  email: optional(text),
  state: optional(text),
  error_code: optional(text),
  error_msg: optional(text),
});
/** What the game server's page hands back after a network has sent the player there. */
export type HandedBack = ReturnType<typeof handedBack>;

const redirectPath = "/social/api/clientCallback";
export const redirectPage = () => onServer(redirectPath);

/**
 * A network's pages over the client. Browsers open a window only within a tap: it stands empty until
 * its address is known, and serves one sign-in from the beginning to the end.
 */
export class NetworkWindow {
  readonly #bridge: Pick<Bridge, "isPhoneShell" | "openPage">;
  #page: OpenedPage | undefined;
  #onExit = () => {};

  constructor(bridge: Pick<Bridge, "isPhoneShell" | "openPage">) {
    this.#bridge = bridge;
    if (!bridge.isPhoneShell)
      this.#page = bridge.openPage("about:blank", { exit: () => this.#onExit() });
  }

  /** Shows an address and waits for what comes back; nothing when the player leaves before. */
  ask(address: string): Promise<HandedBack | undefined> {
    return this.#bridge.isPhoneShell ? this.#askOnPhone(address) : this.#askInBrowser(address);
  }

  close(): void {
    this.#page?.close();
  }

  #askInBrowser(address: string): Promise<HandedBack | undefined> {
    const page = this.#page;
    if (!page?.goTo?.(address)) return Promise.resolve(undefined);
    const { origin } = new URL(redirectPage());
    return new Promise((resolve) => {
      const settled = new AbortController();
      const settle = (result?: HandedBack) => {
        settled.abort();
        resolve(result);
      };
      this.#onExit = settle;
      addEventListener(
        "message",
        (event) => {
          // Any page may send messages here.
          if (event.origin === origin) settle(handedBack(event.data));
        },
        { signal: settled.signal },
      );
    });
  }

  #askOnPhone(address: string): Promise<HandedBack | undefined> {
    const { host } = new URL(redirectPage());
    const asking = new URL(address, redirectPage());
    return new Promise((resolve) => {
      let page: OpenedPage | undefined;
      const read = async () => {
        const word = await leftWord(page);
        return word === undefined ? undefined : handedBack(word);
      };
      page = this.#bridge.openPage(address, {
        async loaded(at) {
          const shown = new URL(at);
          // A stand-in of the network may lie on the game server, too.
          if (shown.host !== host || shown.pathname === asking.pathname) return;
          resolve((await read()) ?? handedBack({}));
          page?.close();
        },
        exit: async () => resolve(await read()),
      });
      if (!page) resolve(undefined);
    });
  }
}
