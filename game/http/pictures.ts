import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";
import { join } from "node:path";
import { projectFolder } from "../project-folder";
import type { Uploads } from "../world/uploads";

/** Where pictures lie by the beginning of their address: the client has most of them, too. */
const folders = [
  ["/img/items/", "game/images/items/"],
  ["/img/evolutions/", "game/images/evolutions/"],
  ["/img/bands/", "game/images/bands/"],
  ["/img/medals/", "game/images/medals/"],
  ["/img/titles/", "game/images/titles/"],
  ["/img/cups/", "game/images/cups/"],
  ["/img/cities/", "game/images/cities/"],
  ["/attachments/corporations/", "game/images/corporations/"],
  ["/attachments/prestigewars/", "game/images/items/"],
  ["/attachments/partylogo/", "game/images/parties/"],
  ["/img_origin/", "client/images/"],
  ["/img/effects/", "client/images/icons/action/"],
  ["/img/level_access/", "client/images/menu/"],
  ["/img/", "client/images/"],
] as const;

const fileName = /^(?:[\w-]+\/)*[\w-]+\.(png|jpg)$/;

/** Sends one of the game's pictures; false when the path is none of theirs. */
export async function sendPicture(path: string, response: ServerResponse): Promise<boolean> {
  const [address, folder] = folders.find(([beginning]) => path.startsWith(beginning)) ?? [];
  if (!folder) return false;
  const file = path.slice(address.length);
  const [, kind] = fileName.exec(file) ?? [];
  const picture =
    kind && (await readFile(join(projectFolder, folder, file)).catch(() => undefined));
  if (picture) response.setHeader("Content-Type", kind === "png" ? "image/png" : "image/jpeg");
  response.writeHead(picture ? 200 : 404).end(picture);
  return true;
}

/** Sends a file that a player has uploaded: "/attachments/corporations/7" is the one named "7". */
export function sendUpload(path: string, uploads: Uploads, response: ServerResponse): boolean {
  const [, name] = /^\/attachments\/[\w-]+\/(\w+)$/.exec(path) ?? [];
  if (!name) return false;
  const { type = "", bytes } = uploads.file(name) ?? {};
  // Whatever else a player calls a picture must not run as a page of the game.
  if (/^image\/(png|jpeg|gif)$/.test(type)) response.setHeader("Content-Type", type);
  response.setHeader("X-Content-Type-Options", "nosniff");
  response.writeHead(bytes ? 200 : 404).end(bytes);
  return true;
}
