import type { IncomingMessage } from "node:http";
import { Refusal } from "../world/refusal";
import type { Uploads } from "../world/uploads";

const maxBytes = 64 * 1024;
const maxBytesWithFiles = 8 * 1024 * 1024;

const typeOf = ({ headers }: IncomingMessage) => headers["content-type"] ?? "";

const hasFiles = (request: IncomingMessage) => typeOf(request).startsWith("multipart/form-data");

const tooLong = () => new Refusal("This is too long", 413);

/** Of a body that is too long nothing is kept. */
export async function bodyOf(request: IncomingMessage): Promise<Buffer> {
  const most = hasFiles(request) ? maxBytesWithFiles : maxBytes;
  const chunks: Buffer[] = [];
  let bytes = 0;
  for await (const chunk of request) {
    bytes += chunk.length;
    if (bytes <= most) chunks.push(chunk);
  }
  if (bytes > most) throw tooLong();
  return Buffer.concat(chunks);
}

/** The fields of a form; in the place of a file stands the name under which it is kept, so files don't count towards the limit. */
export async function formIn(
  body: Buffer,
  request: IncomingMessage,
  uploads: Uploads,
): Promise<URLSearchParams> {
  if (!hasFiles(request)) return new URLSearchParams(String(body));
  const sent = new Response(new Uint8Array(body), { headers: { "Content-Type": typeOf(request) } });
  const form = new URLSearchParams();
  for (const [name, value] of await sent.formData()) {
    const text =
      typeof value === "string"
        ? value
        : uploads.keep({ type: value.type, bytes: Buffer.from(await value.arrayBuffer()) });
    form.append(name, text);
  }
  if (String(form).length > maxBytes) throw tooLong();
  return form;
}
