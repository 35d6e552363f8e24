import { onServer } from "../models/server-address";
import { type Bridge, bridge, type FileRecord, type PickedPicture } from "../platform/bridge";
import { inTime } from "../platform/time-limit";
import { isAction, type RequestDescription } from "../requests/contract";
import { json } from "../requests/read";
import { readReply } from "../requests/reply";
import { connectionError, unknownOutcome } from "../server/call";
import { type Answer, picturePatience } from "../server/transport";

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
  return extensionToMime.get(extension.toLowerCase()) ?? null;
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
    request: RequestDescription & { readonly url: string },
    { fileName = "file", fields = {} }: UploadOptions = {},
  ): Promise<Answer> {
    const form = { part: fileName, mimeType: file.getMimeType(), fields };
    let noAnswer = connectionError;
    const noteSent = () => {
      if (isAction(request) && navigator.onLine !== false) noAnswer = unknownOutcome;
    };
    try {
      const { status, text } = await inTime(picturePatience, () =>
        file.picture.send(onServer(request.url), form, noteSent),
      );
      const said = json(text);
      // A page that stands in for the game server knows nothing of what took place.
      if (status >= 500 && !(said instanceof Object)) return { status, error: noAnswer() };
      const reply = readReply(said);
      if (status === 200 && said instanceof Object && reply.error !== 1) return { status, reply };
      return { status, error: { ...reply, error: reply.error || 1 } };
    } catch {
      return { status: 0, error: noAnswer() };
    }
  }
}

export const fileService = new FileService(bridge);
