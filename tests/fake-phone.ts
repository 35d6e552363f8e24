import type { Page } from "playwright-core";
import type { FileRecord, PageSignals } from "../client/scripts/platform/bridge";
import type { PhoneShell } from "../client/scripts/platform/phone";
import type { DeviceSignals } from "../client/scripts/platform/phone-services";
import { FakeStore, type StoreAnswer } from "./fake-store";

interface Device {
  readonly platform: string;
  readonly uuid?: string;
  /** As the phone names it: "pl-PL". */
  readonly locale: string;
  /** True: the plugins that the client asks at its start never answer. */
  readonly isMute?: boolean;
}

interface Picture {
  readonly name: string;
  readonly type: string;
  readonly base64: string;
}

/** What the test reaches in the page. */
interface Controls {
  signals: DeviceSignals | undefined;
  /** Ends the choice that the client waits for; without a picture the player has picked none. */
  pick: ((picture?: Picture) => void) | undefined;
  /** Of the page that is open over the client. */
  opened: PageSignals | undefined;
  readonly store: FakeStore;
}

declare global {
  var fakePhone: Controls;
  /** The page may be of another site: only the test can look into it. */
  var runInOpenedPage: (script: string) => Promise<unknown>;
}

/** Runs in the page, before the client: it can use nothing from outside itself. */
function install({ platform, uuid, locale, isMute }: Device, Store: typeof FakeStore): void {
  const files = new Map<string, File>();
  const secretKey = (name: string) => `phone's secret ${name}`;
  const fileAt = (address: string): File => {
    const file = files.get(address);
    if (!file) throw new Error(`The phone has no file ${address}`);
    return file;
  };

  const answer = <Value>(value: Value): Promise<Value> =>
    isMute ? new Promise(() => {}) : Promise.resolve(value);

  const store = new Store(localStorage);
  globalThis.fakePhone = {
    signals: undefined,
    pick: undefined,
    opened: undefined,
    store,
  };
  globalThis.phoneShell = {
    ready: answer(undefined),
    device: { platform, ...(uuid && { uuid }) },
    localeName: () => answer(locale),
    listen: (signals) => {
      fakePhone.signals = signals;
    },
    goHome: async () => {},
    // Like a phone's key store, it outlives the page.
    secrets: {
      get: (name) => answer(localStorage.getItem(secretKey(name))),
      set: async (name, text) => localStorage.setItem(secretKey(name), text),
      remove: async (name) => localStorage.removeItem(secretKey(name)),
    },
    pickPicture: () =>
      new Promise((resolve) => {
        fakePhone.pick = (picture) => {
          if (!picture) return resolve(undefined);
          const bytes = Uint8Array.from(atob(picture.base64), (c) => c.charCodeAt(0));
          const address = `file:///pictures/${picture.name}`;
          files.set(address, new File([bytes], picture.name, { type: picture.type }));
          resolve(address);
        };
      }),
    openFile: async (address): Promise<FileRecord> => fileAt(address),
    transfer: async ({ address, file, fileName, mimeType, part, fields }) => {
      const body = new FormData();
      body.append(part, new Blob([fileAt(file)], { type: mimeType }), fileName);
      for (const [name, value] of Object.entries(fields)) body.append(name, value);
      const reply = await fetch(address, { method: "POST", body, credentials: "include" });
      return { status: reply.status, text: await reply.text() };
    },
    openOutside: (address) => void window.open(address, "_blank", "noopener"),
    openPage(address, signals) {
      const page = window.open(address);
      if (!page) return undefined;
      fakePhone.opened = signals;
      return { run: async (script) => [await runInOpenedPage(script)], close: () => page.close() };
    },
    copy: async () => true,
    store,
  } satisfies PhoneShell;
}

/** A phone around the page under test, worked from the test. */
export class FakePhone {
  readonly #page: Page;

  private constructor(page: Page) {
    this.#page = page;
  }

  /** To be called before the page opens the client. */
  static async around(page: Page, device: Partial<Device> = {}): Promise<FakePhone> {
    const settings = JSON.stringify({ platform: "Android", locale: "en-US", ...device });
    await page.addInitScript({ content: `(${install})(${settings}, ${FakeStore})` });
    let opened: Page | undefined;
    await page.exposeFunction("runInOpenedPage", (script: string) => opened?.evaluate(script));
    page.on("popup", (popup) => {
      opened = popup;
      popup.on("load", () => page.evaluate((at) => fakePhone.opened?.loaded?.(at), popup.url()));
      popup.on("close", () => page.evaluate(() => fakePhone.opened?.exit()));
    });
    return new FakePhone(page);
  }

  pressBack(): Promise<void> {
    return this.#page.evaluate(() => fakePhone.signals?.back());
  }

  showKeyboard(height: number): Promise<void> {
    return this.#page.evaluate((shown) => fakePhone.signals?.keyboardShown(shown), height);
  }

  hideKeyboard(): Promise<void> {
    return this.#page.evaluate(() => fakePhone.signals?.keyboardHidden());
  }

  /** Answers the client's question for a picture, waiting for it if need be. */
  async pickPicture(picture?: Picture): Promise<void> {
    await this.#page.waitForFunction(() => fakePhone.pick);
    await this.#page.evaluate((picked) => {
      fakePhone.pick?.(picked);
      fakePhone.pick = undefined;
    }, picture);
  }

  /** Answers the store's purchase dialogue, waiting for it if need be. */
  async answerStore(answer: StoreAnswer): Promise<void> {
    await this.#page.waitForFunction(() => fakePhone.store.asked);
    await this.#page.evaluate((how) => fakePhone.store.answer(how), answer);
  }
}
