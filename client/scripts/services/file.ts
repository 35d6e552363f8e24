import { onServer } from "../models/server-address";
import { type Bridge, bridge, type FileRecord, type PickedPicture } from "../platform/bridge";
import type { Reply } from "../requests/contract";
import { json } from "../requests/read";
import { readReply } from "../requests/reply";
import { type CallOutcome, connectionError } from "../server/call";

const extensionToMime = new Map([
  ["jpg", "image/jpeg"],
  ["jpeg", "image/jpeg"],
  ["pjpeg", "image/pjpeg"],
  ["png", "image/png"],
  ["gif", "image/gif"],
]);

const imageMimes = new Set<string | null>(extensionToMime.values());

/** Phones may give an extension in place of the type, or nothing but the file's address. */
export function mimeTypeOf({ name, type }: FileRecord, path: string): string | null {
  if (type?.includes("/")) return type.toLowerCase();
  const extension = name && type ? type.replace(".", "") : path.slice(path.lastIndexOf(".") + 1);
  return extensionToMime.get(extension) ?? null;
}

/** A picture that the player picked. Whoever asked for it destroys it when done. */
export class FileWrapper {
  readonly picture: PickedPicture;
  readonly #mimeType: string | null;
  readonly #url: string;

  constructor(picture: PickedPicture, contents: ArrayBuffer) {
    this.picture = picture;
    this.#mimeType = mimeTypeOf(picture.file, picture.path);
    this.#url = URL.createObjectURL(new Blob([contents], { type: this.#mimeType ?? "" }));
  }

  isImage(): boolean {
    return imageMimes.has(this.#mimeType);
  }

  getMimeType(): string | null {
    return this.#mimeType;
  }

  /** In bytes. */
  getSize(): number {
    return this.picture.file.size;
  }

  /** Shows the picture in the page. */
  getUrl(): string {
    return this.#url;
  }

  destroy(): void {
    URL.revokeObjectURL(this.#url);
  }
}

interface UploadOptions {
  /** The name of the form's part that holds the picture. */
  readonly fileName?: string;
  readonly fields?: Readonly<Record<string, string>>;
}

/** Lets the player pick a picture and sends it to the game server. */
export class FileService {
  readonly #bridge: Pick<Bridge, "pickPicture">;
  #choices = 0;

  constructor(device: Pick<Bridge, "pickPicture">) {
    this.#bridge = device;
  }

  /** Gives nothing when the player picks none, or picks anew before this choice has ended. */
  async selectFile(): Promise<FileWrapper | undefined> {
    this.#choices += 1;
    const choice = this.#choices;
    try {
      const picture = await this.#bridge.pickPicture();
      const contents = await picture?.file.arrayBuffer();
      if (picture && contents && choice === this.#choices)
        return new FileWrapper(picture, contents);
    } catch {
      // A picture that cannot be read is none.
    }
    return undefined;
  }

  /** Ends in the server's reply or, with the server's words if it said any, in an error. */
  async upload(
    file: FileWrapper,
    path: string,
    { fileName = "file", fields = {} }: UploadOptions = {},
  ): Promise<CallOutcome<Reply>> {
    const form = { part: fileName, mimeType: file.getMimeType(), fields };
    try {
      const { status, text } = await file.picture.send(onServer(path), form);
      const sent = json(text);
      const reply = readReply(sent);
      if (status === 200 && sent instanceof Object && Number(reply.error) !== 1) return { reply };
      return { error: { ...reply, error: reply.error || 1 } };
    } catch {
      return { error: connectionError() };
    }
  }
}

export const fileService = new FileService(bridge);
