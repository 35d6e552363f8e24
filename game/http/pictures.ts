import { readFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";

const address = /^\/(?:img|img_origin)\/((?:[\w-]+\/)*[\w-]+\.(png|jpg|webp))$/;

/** Sends one of the game's pictures; false when the path is none of theirs. */
export async function sendPicture(path: string, response: ServerResponse): Promise<boolean> {
  const [, file, kind] = address.exec(path) ?? [];
  if (!file) return false;
  const picture = await readFile(`game/images/${file}`).catch(() => undefined);
  if (picture) response.setHeader("Content-Type", `image/${kind === "jpg" ? "jpeg" : kind}`);
  response.writeHead(picture ? 200 : 404).end(picture);
  return true;
}
