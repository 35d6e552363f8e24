import { onServer } from "../../models/server-address";
import { timeLimit } from "../../platform/time-limit";
import { list, partsOf, text } from "../../requests/read";
import { type Failure, failure, packageReader, type ZgoldPackage } from "./provider";

interface Question {
  readonly query?: Readonly<Record<string, string | undefined>>;
  readonly form?: Readonly<Record<string, string>>;
  /** On a phone the page comes from another origin than the game server, and its cookies only by request. */
  readonly credentials?: RequestCredentials;
  readonly signal?: AbortSignal;
}

type Reply = Readonly<Record<string, unknown>>;

/**
 * Asks the game server about a payment. Nothing means that no answer came, so that nobody knows whether
 * it has heard.
 */
export async function ask(path: string, question: Question = {}): Promise<Reply | undefined> {
  const { query = {}, form, credentials = "include" } = question;
  const url = new URL(onServer(`/payments/${path}`));
  for (const [name, value] of Object.entries(query))
    if (value !== undefined) url.searchParams.set(name, value);
  try {
    const response = await fetch(url.href, {
      // What the browser remembers could be another payment's token, or what was true before it was paid.
      cache: "no-store",
      credentials,
      signal: question.signal ?? timeLimit(form ? 60_000 : 20_000),
      ...(form && { method: "POST", body: new URLSearchParams(form) }),
    });
    const reply = partsOf(JSON.parse((await response.text()) || "{}"));
    return response.ok || refusalIn(reply) ? reply : undefined;
  } catch {
    return undefined;
  }
}

/** The game server's word on the payment itself; that a session is over, say, has another form. */
export function refusalIn({ error }: Reply): Failure | undefined {
  const { code, message } = partsOf(error);
  return code || message ? failure(text(code), text(message)) : undefined;
}

/**
 * Asks what can be asked twice, with cookies and then without, and tells which of them got the answer: where a
 * server lets every page in, browsers keep its answers to requests with cookies from all of them.
 */
async function askEitherWay(path: string, query: Question["query"] = {}) {
  const signal = timeLimit(20_000);
  for (const credentials of ["include", "omit"] as const) {
    const reply = await ask(path, { query, credentials, signal });
    if (reply) return { reply, credentials };
  }
  return undefined;
}

/** What the game server says of a payment on the payment page. */
export const statusOf = async (payment_id: string): Promise<Reply | undefined> =>
  (await askEitherWay("xsolla/paymentStatus", { payment_id }))?.reply;

const askForPackages = (provider: string) => askEitherWay(`${provider}/getVirtualCurrencyList`);

/** Nothing when the list could not be had. */
export async function packagesOf(provider: string): Promise<readonly ZgoldPackage[] | undefined> {
  const items = (await askForPackages(provider))?.reply.items;
  return items ? list(packageReader)(items) : undefined;
}

/** Whether what may be asked only once goes with cookies. Nothing while the game server can't be reached. */
export async function credentialsFor(provider: string): Promise<RequestCredentials | undefined> {
  const heard = await askForPackages(provider);
  // The answer with cookies may only have got lost. Now there is a connection, and the next one tells.
  return (heard?.credentials === "omit" ? await askForPackages(provider) : heard)?.credentials;
}
