import type {
  Bridge,
  FileRecord,
  OpenedPage,
  PageSignals,
  PickedPicture,
  SecretStore,
} from "./bridge";
import { log } from "./log";
import type { PhoneServices } from "./phone-services";
import { inTime } from "./time-limit";

interface FileTransfer {
  readonly address: string;
  /** Where the phone keeps the file. */
  readonly file: string;
  readonly fileName: string;
  readonly mimeType: string;
  readonly part: string;
  readonly fields: Readonly<Record<string, string>>;
  readonly headers: Readonly<Record<string, string>>;
  readonly chunkedMode: boolean;
}

/**
 * What the script `phone-shell.js` of a phone's build provides, before the client starts, as the
 * page-wide `phoneShell`.
 */
export interface PhoneShell extends PhoneServices {
  /** Settles once everything else here can be called. */
  readonly ready: Promise<void>;
  readonly secrets?: SecretStore;
  /** Lets the player pick from the photo library and gives the address of the picture's file. */
  pickPicture?(options: { readonly quality: number }): Promise<string | null | undefined>;
  openFile(address: string): Promise<FileRecord>;
  /** Posts a file as a form; gives every answer of the server and fails when there is none. */
  transfer(file: FileTransfer): Promise<{ status: number; text: string }>;
  openOutside(address: string): void;
  openPage(address: string, signals: PageSignals): OpenedPage | undefined;
  copy?(text: string): Promise<boolean>;
}

declare global {
  var phoneShell: PhoneShell | undefined;
}

async function pickPicture(shell: PhoneShell): Promise<PickedPicture | undefined> {
  const path = await shell.pickPicture?.({ quality: 50 });
  if (!path) return undefined;
  return {
    path,
    file: await shell.openFile(path),
    send(address, { part, mimeType, fields }, sent) {
      // A phone doesn't tell how far it has come.
      sent();
      return shell.transfer({
        address,
        file: path,
        fileName: path.slice(path.lastIndexOf("/") + 1),
        mimeType: mimeType ?? "image/jpeg",
        part,
        fields: Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== "")),
        headers: { Connection: "close" },
        chunkedMode: false,
      });
    },
  };
}

export const phoneBridge = (shell: PhoneShell): Bridge => ({
  isPhoneShell: true,
  ready: inTime(15_000, () => shell.ready).catch((error) =>
    log.warn("The phone isn't ready", error),
  ),
  phone: shell,
  get secrets() {
    return shell.secrets;
  },
  pickPicture: () => pickPicture(shell),
  openOutside: (address) => shell.openOutside(address),
  openPage: (address, signals) => shell.openPage(address, signals),
  copy: async (text) => (await shell.copy?.(text)) ?? false,
});
