import type { Bridge, OpenedPage, PageSignals, PickedPicture } from "./bridge";
import { EncryptedStore } from "./encrypted-store";

/** The start page's file input serves every choice. */
function chooseFile(): Promise<File | undefined> {
  const input = document.querySelector<HTMLInputElement>("#js-hidden-file-input");
  if (!input) return Promise.resolve(undefined);
  // Else choosing the same file again would change nothing, and nobody would be told.
  input.value = "";
  return new Promise((resolve) => {
    const settled = new AbortController();
    for (const outcome of ["change", "cancel"])
      input.addEventListener(
        outcome,
        () => {
          settled.abort();
          resolve(input.files?.[0]);
        },
        { signal: settled.signal },
      );
    input.click();
  });
}

/** Does what `fetch` does, and tells when all has left: only this older way of sending knows that. */
function post(address: string, body: FormData, sent: () => void) {
  const request = new XMLHttpRequest();
  request.open("POST", address);
  request.withCredentials = true;
  // Whoever listens needs the leave of a server at another origin, which may know no such question.
  if (new URL(address).origin === location.origin) request.upload.addEventListener("load", sent);
  else sent();
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    request.addEventListener("load", () =>
      resolve({ status: request.status, text: request.responseText }),
    );
    request.addEventListener("error", () => reject(new Error(`${address} has not answered`)));
    request.send(body);
  });
}

async function pickPicture(): Promise<PickedPicture | undefined> {
  const file = await chooseFile();
  if (!file) return undefined;
  return {
    path: file.name,
    file,
    send(address, { part, fields }, sent) {
      const body = new FormData();
      body.append(part, file);
      for (const [name, value] of Object.entries(fields)) body.append(name, value);
      return post(address, body, sent);
    },
  };
}

function openPage(address: string, asked: PageSignals): OpenedPage | undefined {
  const page = window.open(address, "_blank");
  if (!page) return undefined;
  let signals = asked;
  const hear = ({ source, origin, data }: MessageEvent) => {
    if (source === page) signals.said?.(data, origin);
  };
  const listening = new AbortController();
  addEventListener("message", hear, { signal: listening.signal });
  // A browser tells nobody that a page of another site was closed.
  const watch = setInterval(() => {
    if (!page.closed) return;
    clearInterval(watch);
    listening.abort();
    signals.exit();
  }, 1000);
  return {
    run: async () => undefined,
    goTo(address, asked) {
      if (page.closed) return false;
      signals = asked;
      page.location.href = address;
      return true;
    },
    close: () => page.close(),
  };
}

async function copy(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

export const browserBridge = (): Bridge => ({
  isPhoneShell: false,
  ready: Promise.resolve(),
  phone: {},
  // Pages from another host over plain http have no Web Crypto.
  secrets: globalThis.crypto?.subtle && new EncryptedStore(),
  pickPicture,
  openOutside: (address) => void window.open(address, "_blank", "noopener"),
  openPage,
  copy,
});
