import { onServer } from "../../models/server-address";
import { timeLimit } from "../../platform/time-limit";
import { list, partsOf, text } from "../../requests/read";
import { type Failure, failure, packageReader, type ZgoldPackage } from "./provider";

interface Question {
  readonly query?: Readonly<Record<string, string | undefined>>;
  readonly form?: Readonly<Record<string, string>>;
}

type Reply = Readonly<Record<string, unknown>>;

/**
 * Asks the game server about a payment. Nothing means that no answer came, so that nobody knows whether
 * it has heard.
 */
export async function ask(path: string, question: Question = {}): Promise<Reply | undefined> {
  const { query = {}, form } = question;
  const url = new URL(onServer(`/payments/${path}`));
  for (const [name, value] of Object.entries(query))
    if (value !== undefined) url.searchParams.set(name, value);
  try {
    const response = await fetch(url.href, {
      // What the browser remembers could be another payment's token, or what was true before it was paid.
      cache: "no-store",
      // On a phone the page comes from another origin than the game server.
      credentials: "include",
      signal: timeLimit(form ? 60_000 : 20_000),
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

/** Nothing when the list could not be had. */
export async function packagesOf(provider: string): Promise<readonly ZgoldPackage[] | undefined> {
  const reply = await ask(`${provider}/getVirtualCurrencyList`);
  return reply?.items ? list(packageReader)(reply.items) : undefined;
}
