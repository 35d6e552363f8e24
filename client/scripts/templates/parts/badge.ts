import { html, nothing } from "lit-html";
import type { Content } from "./content";

/** A small mark beside what it is about: a count of new things, or a word such as "new". */
export const badge = (content: Content, kind: "new" | "danger" = "new") =>
  content ? html`<span class="c-badge c-badge--${kind}">${content}</span>` : nothing;
