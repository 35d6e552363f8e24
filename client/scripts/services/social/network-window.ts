import { onServer } from "../../models/server-address";
import type { Bridge, OpenedPage, PageSignals } from "../../platform/bridge";
import { pause } from "../../platform/pause";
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

/** A network's pages over the client, which serve one sign-in from the beginning to the end. */
export class NetworkWindow {
  readonly #bridge: Pick<Bridge, "isPhoneShell" | "openPage">;
  #page: OpenedPage | undefined;
  #hasAnswered = false;

  /** In a browser the page is there already, and stands empty. */
  constructor(bridge: Pick<Bridge, "isPhoneShell" | "openPage">, page: OpenedPage | undefined) {
    this.#bridge = bridge;
    this.#page = page;
  }

  /** Shows an address and waits for what comes back; nothing when the player leaves before. */
  ask(address: string): Promise<HandedBack | undefined> {
    return this.#bridge.isPhoneShell ? this.#askOnPhone(address) : this.#askInBrowser(address);
  }

  close(): void {
    this.#page?.close();
  }

  #askInBrowser(address: string): Promise<HandedBack | undefined> {
    const { origin } = new URL(redirectPage());
    return new Promise((resolve) => {
      const signals: PageSignals = {
        said: (message, from) => {
          // The network's own pages speak here, too.
          if (from !== origin) return;
          this.#hasAnswered = true;
          resolve(handedBack(message));
        },
        exit: () => resolve(undefined),
      };
      if (this.#page?.goTo?.(address, signals)) return;
      // The last page of a sign-in may have closed itself; what the player closes stays closed.
      this.#page = this.#hasAnswered ? this.#bridge.openPage(address, signals) : undefined;
      if (!this.#page) resolve(undefined);
    });
  }

  /**
   * What an earlier sign-in has left on the game server's page must not count for this one. Only a page of
   * that server can forget it: the way to the network leads over there.
   */
  #askOnPhone(address: string): Promise<HandedBack | undefined> {
    const begin = `${redirectPage()}?begin`;
    const { host } = new URL(begin);
    const asking = new URL(address, begin);
    return new Promise((resolve) => {
      let first: string | undefined;
      const read = async () => resolve(handedBack(await leftWord(page)));
      const page = this.#bridge.openPage(begin, {
        async loaded(at) {
          first ??= at;
          if (at === first) {
            void leftWord(page);
            void page?.run(`location.replace(${JSON.stringify(asking.href)})`).catch(() => {});
            return;
          }
          const shown = new URL(at);
          // A stand-in of the network may lie on the game server, too.
          if (shown.host !== host || shown.pathname === asking.pathname) return;
          await read();
          page?.close();
        },
        async exit() {
          // Some phones let no script run in a closed page, and never say so.
          if (first) await Promise.race([read(), pause(1000)]);
          resolve(undefined);
        },
      });
      if (!page) resolve(undefined);
    });
  }
}
