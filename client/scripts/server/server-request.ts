import { onServer } from "../models/server-address";
import { options as build } from "../options";
import { analytics } from "../platform/analytics";
import { getDeviceOs } from "../platform/device";
import { descriptions, type Pointer } from "../requests";
import { addressOf, urlOf } from "../requests/address";
import type { RequestDescription, RequestValues } from "../requests/contract";
import { formOf } from "../requests/form";

/** A request of the table with the options of one call, ready to be sent. */
export interface ServerRequest {
  readonly pointer: Pointer;
  readonly description: RequestDescription;
  readonly options: RequestValues;
  readonly method: "GET" | "POST";
  readonly url: string;
  readonly body: URLSearchParams | FormData | undefined;
  /** Requests with the same key ask for the same. */
  readonly key: string;
}

function required(options: RequestValues, names: readonly string[] = []): void {
  for (const name of names)
    if (options[name] == null || options[name] === "")
      throw new Error(`options.${name} should be specified`);
}

/** What a screen has misread, such as an id under a wrong name, must not reach the game server. */
function refuseMisread(options: RequestValues, { url }: RequestDescription): void {
  for (const [name, value] of Object.entries(options)) {
    const isId = /(^i|I)d$/.test(name) && !String(url).includes(`{${name}!}`);
    if ((isId && value === "") || Number.isNaN(value))
      throw new Error(`options.${name} is "${value}"`);
  }
}

export function requestFor(pointer: Pointer, options: RequestValues): ServerRequest {
  const description = descriptions[pointer];
  required(options, description.required);
  refuseMisread(options, description);
  const { method = "GET" } = description;
  const { value: version, token: clientToken } = build.version;
  const path = urlOf(description, options);
  const url = onServer(`${path}${path.includes("?") ? "&" : "?"}os=${getDeviceOs()}&v=${version}`);
  const body = formOf(description, options, { clientToken });
  return { pointer, description, options, method, url, body, key: `${method} ${url}` };
}

/** What players do is counted like the pages they see. */
export function reportCall({ pointer, description, options, method }: ServerRequest): void {
  const { googleAnalyticsIgnore, vpageUrl = `/api/${pointer}` } = description;
  if (method === "GET" || googleAnalyticsIgnore) return;
  analytics.ga("send", "pageview", { page: addressOf(vpageUrl, options), title: "" });
}
