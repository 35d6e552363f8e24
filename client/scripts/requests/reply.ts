import { partPatience } from "../platform/late-part";
import { inTime } from "../platform/time-limit";
import type { Reply, RequestDescription } from "./contract";
import { byKey, flag, list, partsOf, type Read, record, text } from "./read";

const flash = list(record({ msg: text }));

/** What says nothing is no message. */
const messages: typeof flash = (sent) => flash(sent).filter(({ msg }) => msg.trim());
const errorsOfFields = byKey(list(text));

/** 0 where nothing was refused, 403 where the session is lost, and 1 for any other code. */
const errorCode: Read<number> = (sent) => {
  if (!flag(sent)) return 0;
  return Number(sent) === 403 ? 403 : 1;
};

/** Reads what any reply may hold. */
export function readReply(sent: unknown): Reply {
  const { setFlash, validationErrors, error, ...reply } = partsOf(sent);
  // Some refusals are marked only beside their message.
  const { error: mark, ...told } = partsOf(setFlash);
  const code = flag(error) ? error : (mark ?? error);
  return {
    ...reply,
    ...(code != null && { error: errorCode(code) }),
    ...(setFlash !== undefined && { setFlash: messages(told) }),
    ...(validationErrors !== undefined && { validationErrors: errorsOfFields(validationErrors) }),
  };
}

/** A reply that tells nothing, in the shape of all replies to a request. */
export const emptyReply = async (description: RequestDescription): Promise<Reply> =>
  (await readerOf(description))({});

/** Gives what reads the replies to a request; a refusal holds nothing else. */
export async function readerOf({ reply: reader }: RequestDescription) {
  const read = typeof reader === "object" ? await inTime(partPatience, reader.load) : reader;
  return (sent: unknown): Reply => {
    const reply = readReply(sent);
    return read && !reply.error ? read(reply) : reply;
  };
}
