import { onServer } from "../../models/server-address";
import type { Bridge, OpenedPage } from "../../platform/bridge";
import { partsOf, text } from "../../requests/read";
import { tr } from "../../texts";
import { LightBox } from "./light-box";

/**
 * What is known once the payment page is left: it has told that all went well, it was left before it told
 * anything, or it was not to the end.
 */
export type PageReport = "success" | "semi-success" | "error";

function parsed(json: string): unknown {
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

/** A message is a record, or a text that holds one. */
const recordIn = (message: unknown) =>
  partsOf(typeof message === "string" ? partsOf(parsed(message)).data : message);

function payInBrowser(address: URL): Promise<PageReport> {
  const trusted = [address.origin, new URL(onServer("/")).origin];
  const box = new LightBox(tr("Close"));
  const listening = new AbortController();
  let report: PageReport = "error";
  return new Promise((resolve) => {
    box.onClose(() => {
      listening.abort();
      resolve(report);
    });
    addEventListener(
      "message",
      ({ origin, data }) => {
        // Any page may send messages here.
        if (!trusted.includes(origin)) return;
        const { paymentInfo, status } = recordIn(data);
        if (partsOf(paymentInfo).status === "done") report = "success";
        if (status !== "success") return;
        report = "success";
        box.close();
      },
      { signal: listening.signal },
    );
    box.show(address.href);
  });
}

/** The game server's page, where the payment ends, can tell a phone nothing: its word lies in its storage. */
async function wordOf(page: OpenedPage | undefined): Promise<unknown> {
  const results = await page?.run('localStorage.getItem("postMessage")').catch(() => undefined);
  const [stored] = Object.values(partsOf(results));
  return partsOf(parsed(text(stored))).status;
}

function payOnPhone(address: URL, openPage: Bridge["openPage"]): Promise<PageReport> {
  const { host: gameServer } = new URL(onServer("/"));
  let lastHost = "";
  return new Promise((resolve) => {
    const page = openPage(address.href, {
      async loaded(at) {
        // The payment page asks for this list, which some phones' pages lack.
        void page?.run("navigator.mimeTypes || (navigator.mimeTypes = [])").catch(() => {});
        const shown = new URL(at);
        lastHost = shown.host;
        // The payment page of the local game lies on the game server, too.
        if (lastHost !== gameServer || shown.pathname === address.pathname) return;
        if ((await wordOf(page)) === "success") resolve("success");
        page?.close();
      },
      exit: () => resolve([gameServer, address.host].includes(lastHost) ? "semi-success" : "error"),
    });
    if (!page) resolve("error");
  });
}

/** Shows the payment page until the player leaves it. */
export const pay = (
  address: URL,
  { isPhoneShell, openPage }: Pick<Bridge, "isPhoneShell" | "openPage">,
) => (isPhoneShell ? payOnPhone(address, openPage) : payInBrowser(address));
