import type { Reply, RequestDescription } from "./contract";
import { byKey, list, partsOf, record, text } from "./read";

const messages = list(record({ msg: text }));
const errorsOfFields = byKey(list(text));

/** Reads what any reply may hold. */
export function readReply(sent: unknown): Reply {
  const { setFlash, validationErrors, error, ...reply } = partsOf(sent);
  // Some refusals are marked only beside their message.
  const refusal = error ?? partsOf(setFlash).error;
  return {
    ...reply,
    ...(refusal !== undefined && { error: refusal as number | string }),
    ...(setFlash !== undefined && { setFlash: messages(setFlash) }),
    ...(validationErrors !== undefined && { validationErrors: errorsOfFields(validationErrors) }),
  };
}

/** Gives what reads the replies to a request; a refusal holds nothing else. */
export async function readerOf({ reply: reader }: RequestDescription) {
  const read = typeof reader === "object" ? await reader.load() : reader;
  return (sent: unknown): Reply => {
    const reply = readReply(sent);
    return read && reply.error !== 1 ? read(reply) : reply;
  };
}
