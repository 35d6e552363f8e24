import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";

/** Where pictures lie by the beginning of their address: the client has most of them, too. */
const folders = [
  ["/img/items/", "game/images/items/"],
  ["/img/medals/", "game/images/medals/"],
  ["/img_origin/", "client/images/"],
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
  const picture = kind && (await readFile(folder + file).catch(() => undefined));
  if (picture) response.setHeader("Content-Type", kind === "png" ? "image/png" : "image/jpeg");
  response.writeHead(picture ? 200 : 404).end(picture);
  return true;
}
