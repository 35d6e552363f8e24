/*
 * Builds the small pages that the local game shows; `sendPage` inserts title and body as they are,
 * so callers pass foreign text through `escaped` first.
 */
import type { ServerResponse } from "node:http";

/**
 * `<` becomes `&#60;`. Single quotes stay, so attributes need double ones.
 */
export const escaped = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Shows a page of somebody whom the local game plays. */
export const sendPage = (response: ServerResponse, title: string, body: string) =>
  response.writeHead(200, { "Content-Type": "text/html; charset=utf-8" }).end(
    `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title><link rel="icon" href="data:,">
      <style>body{font:20px/1.5 system-ui;max-width:22em;margin:2em auto;padding:0 1em}
      a{display:block;margin:.6em 0;padding:.8em 1em;border-radius:12px;background:#e7ecf5;color:#123}</style>${body}`,
  );
