import { loadPart } from "../platform/late-part";
import { timeLimit } from "../platform/time-limit";
import { isAction, type Reply, type RequestDescription } from "../requests/contract";
import { readerOf, readReply } from "../requests/reply";
import { type CallError, connectionError, unknownOutcome } from "./call";
import type { ServerRequest } from "./server-request";

/** What has come back: a reply, which may still refuse something, or the reason why there is none. */
export type Answer =
  | { readonly status: number; readonly reply: Reply; readonly error?: never }
  | { readonly status: number; readonly error: CallError; readonly reply?: never };

/** A picture on its way through a slow network needs its time. */
export const picturePatience = 300_000;

/** How long a request may take. */
function patienceFor({ description, body }: ServerRequest): number {
  if (body instanceof FormData) return picturePatience;
  return isAction(description) ? 60_000 : 20_000;
}

/** What reads a reply may have to load first. A new start would cut off what the player does. */
const readerFor = (description: RequestDescription) =>
  isAction(description)
    ? readerOf(description)
    : loadPart(description, () => readerOf(description));

/** Sends a request to the game server. Never fails: trouble of any kind is an answer too. */
export async function send(request: ServerRequest): Promise<Answer> {
  const { method, url, body, description } = request;
  const mayTakePlace = isAction(description) && navigator.onLine !== false;
  const failure = (status: number): Answer => ({
    status,
    error: mayTakePlace ? unknownOutcome() : connectionError(),
  });
  let status = 0;
  try {
    const arriving = fetch(url, {
      method,
      credentials: "include",
      // The client keeps replies itself, and in the browser's cache two equal questions wait for one another.
      cache: "no-store",
      // A multipart body names its own type, with what separates its parts.
      headers: body instanceof FormData ? {} : { "Content-type": formType },
      ...(method === "POST" && body && { body }),
      ...(!description.noRequestGrouping && { signal: timeLimit(patienceFor(request)) }),
    });
    const reading = readerFor(description);
    // The answer may fail first; without its reader it still has a status.
    reading.catch(() => {});
    const response = await arriving;
    status = response.status;
    if (!response.headers.get("Content-Type")?.includes("application/json")) return failure(status);
    const text = await response.text();
    const sent: unknown = text && JSON.parse(text);
    if (status === 200) return { status, reply: (await reading)(sent) };
    const refusal = readReply(sent);
    return { status, error: { setFlash: [], ...refusal, error: refusal.error || 1 } };
  } catch {
    return failure(status);
  }
}

const formType = "application/x-www-form-urlencoded";

/** Without a session the server answers so, in either of two ways. */
export const asksForSignIn = ({ status, reply }: Answer): boolean =>
  status === 403 || Number(reply?.error) === 403;

/** Takes an answer as a failure of the call alone: its words remain, its status means nothing. */
export const asFailure = ({ reply, error }: Answer): Answer => ({
  status: 0,
  error: { setFlash: [], ...(reply ?? error), error: 1 },
});

/** Where no sign-in helps, an answer that asks for one is a failure, whatever its status. */
export const lastWord = (answer: Answer): Answer =>
  answer.reply && asksForSignIn(answer) ? asFailure(answer) : answer;
