import type { IncomingMessage } from "node:http";
import { Refusal } from "../world/refusal";

const maxBytes = 64 * 1024;

/** Reads a form or a JSON text; of one that is too long nothing is kept. */
export async function bodyOf(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let bytes = 0;
  for await (const chunk of request) {
    bytes += chunk.length;
    if (bytes <= maxBytes) chunks.push(chunk);
  }
  if (bytes > maxBytes) throw new Refusal("This is too long", 413);
  return Buffer.concat(chunks).toString();
}
