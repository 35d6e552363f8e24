import { html } from "lit-html";
import { textFor } from "../../formats/counts";
import type { Content } from "./content";

/** A text whose {placeholders} stand for more than text, such as an icon. */
export const filled = (values: Readonly<Record<string, Content>>, text: string): Content =>
  text.split(/(\{\{?\w+\}?\})/).map((piece) => values[piece] ?? piece);

/** A count in bold within its text, as `counted` gives it; a large one may be written shorter. */
export const boldCount = (count: number, key: string, written: Content = count): Content =>
  filled({ "{count}": html`<b>${written}</b>` }, textFor(count, key));
