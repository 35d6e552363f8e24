import { html } from "lit-html";
import { tr } from "../../texts";
import type { attributes } from "./attributes";
import { button } from "./button";
import type { Content } from "./content";
import { textBox } from "./text-box";

export interface Writing {
  /** What can be written here; it stands in the text box until the player types. */
  readonly label: string;
  /** What the player is writing. */
  readonly text: string;
  /** The hook classes of the text box and of "Send", and what else tells these two. */
  readonly hook?: string;
  readonly input?: Parameters<typeof attributes>[0];
  readonly send: {
    readonly id?: string;
    readonly hook: string;
  };
}

/** A text box that grows with what is written in it, and "Send" beside it. */
export const writing = ({ label, text, hook = "", input, send }: Writing) => html`
  ${textBox({ text, hook, input: { placeholder: label, "aria-label": label, ...input } })}
  ${button({ ...send, type: "submit", text: tr("Send") })}
`;

interface WritingFooter extends Writing {
  /** The hook classes of the form. */
  readonly form?: string;
  /** Stands before the text box. */
  readonly face?: Content;
}

/** The same at the foot of a screen, above the phone's keyboard; a `Draft` keeps the text. */
export const writingFooter = ({ form = "", face, ...box }: WritingFooter) => html`
  <form class="c-footer c-write ${form}">${face} ${writing(box)}</form>
`;
