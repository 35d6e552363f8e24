import { said } from "../words/said";
import { Refusal } from "./refusal";

const mostBytes = 1024 * 1024;

interface Upload {
  /** As its sender names it: "image/png". */
  readonly type: string;
  readonly bytes: Buffer;
}

/** The files that players have sent to the game, by the names that it gives them. */
export class Uploads {
  readonly #files = new Map<string, Upload>();

  keep(file: Upload): string {
    const name = String(this.#files.size + 1);
    this.#files.set(name, file);
    return name;
  }

  file(name: string): Upload | undefined {
    return this.#files.get(name);
  }

  /** Refuses what players can't use as a logo. */
  demandPicture(name: string): void {
    const { type = "", bytes = [] } = this.file(name) ?? {};
    if (!type.startsWith("image/")) throw new Refusal(said("Select valid image for logotype"));
    if (bytes.length > mostBytes) throw new Refusal(said("Failed to upload image"));
  }
}
