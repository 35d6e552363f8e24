import { onServer } from "../../models/server-address";
import type { Bridge } from "../../platform/bridge";
import { json, partsOf } from "../../requests/read";
import { tr } from "../../texts";
import { leftWord } from "../left-word";
import { LightBox } from "./light-box";

/**
 * What is known once the payment page is left: it has told that all went well, it was left before it told
 * anything, or it was not to the end.
 */
export type PageReport = "success" | "semi-success" | "error";

/** A message is a record, or a text that holds one. */
const recordIn = (message: unknown) =>
  partsOf(typeof message === "string" ? partsOf(json(message)).data : message);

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
        if (partsOf(await leftWord(page)).status === "success") resolve("success");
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
