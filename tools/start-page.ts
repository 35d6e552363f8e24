import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";
import type { BuildOptions } from "../client/scripts/options";
import { isThisMachine } from "../client/scripts/platform/this-machine.ts";

/** Where the networks answer questions; a stand-in on the page's own server needs no mention. */
const networkServers = ({ social = {} }: BuildOptions): string[] =>
  Object.values(social).flatMap(({ hosts: { api } }) =>
    URL.canParse(api) ? new URL(api).origin : [],
  );

/** How a server may be spoken to: in the clear only within the machine, or where the page came so itself. */
function waysTo(host: string, { serverURLProtocol }: BuildOptions): string[] {
  const isHere = isThisMachine(new URL(`https://${host}`).hostname);
  const schemes = ["https", "wss", ...(isHere || !serverURLProtocol ? ["http", "ws"] : [])];
  return schemes.map((scheme) => `${scheme}://${host}`);
}

export function contentPolicy(options: BuildOptions): string {
  const { serverURL, webSocketUrl } = options;
  const chat = webSocketUrl && new URL(webSocketUrl, "wss://chat").host;
  const servers = [serverURL, chat].flatMap((host) => (host ? waysTo(host, options) : []));
  return [
    "default-src 'self'",
    // Scripts from the server run as blobs, once their signature is verified.
    "script-src 'self' blob:",
    // Widths of bars and places of drawn things are style attributes.
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: file: content: http: https:",
    // The payment page, and within it the page of any bank.
    "frame-src 'self' https:",
    ["connect-src 'self'", ...servers, ...networkServers(options)].join(" "),
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
  ].join("; ");
}

/** What the sign-in needs although no tag of the start page names it: the client, English and its letters. */
function neededEarly(bundle: Rolldown.OutputBundle = {}): HtmlTagDescriptor[] {
  const files = Object.values(bundle);
  const client = files.find((file) => file.type === "chunk" && file.name === "client");
  const scripts = client?.type === "chunk" ? [client.fileName, ...client.imports] : [];
  const named = (name: RegExp) =>
    files.map((file) => file.fileName).filter((file) => name.test(file));
  return [
    ...scripts.map((file) => ({ rel: "modulepreload", href: `./${file}` })),
    ...named(/\/eng-.*json$/).map((file) => ({ rel: "preload", as: "fetch", href: `./${file}` })),
    ...named(/-latin-wght-.*woff2$/).map((file) => ({
      rel: "preload",
      as: "font",
      href: `./${file}`,
    })),
  ].map((attrs) => ({ tag: "link", attrs: { ...attrs, crossorigin: true }, injectTo: "head" }));
}

/** Adds to the start page what depends on the build. */
export function startPage(options: BuildOptions, isPhone: boolean): Plugin {
  const policy: HtmlTagDescriptor = {
    tag: "meta",
    attrs: { "http-equiv": "Content-Security-Policy", content: contentPolicy(options) },
    injectTo: "head-prepend",
  };
  // The phone's package brings this script; a browser has none.
  const shell: HtmlTagDescriptor = { tag: "script", attrs: { src: "./phone-shell.js" } };
  return {
    name: "start-page",
    transformIndexHtml: {
      order: "post",
      handler: (html, { bundle }) => ({
        // Only the built client can do without the order: scripts for development come before it.
        html: bundle ? html.replace('<script type="module"', '<script async type="module"') : html,
        tags: [policy, ...(isPhone ? [shell] : neededEarly(bundle))],
      }),
    },
  };
}
