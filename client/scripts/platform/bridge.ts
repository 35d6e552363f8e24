import { browserBridge } from "./browser";
import { phoneBridge } from "./phone";
import type { PhoneServices } from "./phone-services";

/** What a file system tells of a file; a phone's may know neither its name nor its type. */
export interface FileRecord {
  readonly name?: string;
  readonly type?: string;
  readonly size: number;
  arrayBuffer(): Promise<ArrayBuffer>;
}

interface PictureForm {
  /** The name of the form's part that holds the picture. */
  readonly part: string;
  readonly mimeType: string | null;
  readonly fields: Readonly<Record<string, string>>;
}

export interface PickedPicture {
  /** Its file's name, or where the phone keeps it. */
  readonly path: string;
  readonly file: FileRecord;
  /** Posts the picture within a form. Once all of it may have left the device, `sent` runs. */
  send(
    address: string,
    form: PictureForm,
    sent: () => void,
  ): Promise<{ status: number; text: string }>;
}

/** A page of another site, opened over the client. */
export interface OpenedPage {
  /** Runs a script in the page and gives its result; a browser lets no one do that. */
  run(script: string): Promise<unknown>;
  /** Browsers only: leads the page elsewhere, for new signals; false where the player has closed it. */
  goTo?(address: string, signals: PageSignals): boolean;
  close(): void;
}

export interface PageSignals {
  /** Phones only: a page of this address has loaded. */
  loaded?(address: string): void;
  /** Browsers only: the opened window, and no other, has sent a message from a page of this origin. */
  said?(message: unknown, origin: string): void;
  exit(): void;
}

/** A protected place for secrets. */
export interface SecretStore {
  get(name: string): Promise<string | null | undefined>;
  set(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}

/** Everything that the client takes from the device it runs on. */
export interface Bridge {
  readonly isPhoneShell: boolean;
  /** Settles once the rest can be used. */
  readonly ready: Promise<void>;
  /** Empty in a browser. */
  readonly phone: PhoneServices;
  /** Absent where the device protects nothing. */
  readonly secrets: SecretStore | undefined;
  /** Gives nothing when the player picks none. */
  pickPicture(): Promise<PickedPicture | undefined>;
  /** Opens an address outside the client, in the system's browser. */
  openOutside(address: string): void;
  /** Gives nothing when the page may not open. */
  openPage(address: string, signals: PageSignals): OpenedPage | undefined;
  /** Puts a text on the clipboard and tells whether that worked. */
  copy(text: string): Promise<boolean>;
}

export const bridge: Bridge = globalThis.phoneShell
  ? phoneBridge(globalThis.phoneShell)
  : browserBridge();
