import { html, type TemplateResult } from "lit-html";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

interface Tappable {
  /** The hook classes of its taps; with one, the whole block is a button. */
  readonly hook?: string | undefined;
  readonly data?: Data | undefined;
}

/** Holds what belongs together: panels and rows, with a line between any two. */
export const card = (content: Content) => html`<section class="c-card">${content}</section>`;

/** A part of a card. */
export function panel(content: Content, { hook, data: values }: Tappable = {}): TemplateResult {
  return hook
    ? html`<button type="button" class="c-panel ${hook}" ${data(values)}>${content}</button>`
    : html`<div class="c-panel" ${data(values)}>${content}</div>`;
}
