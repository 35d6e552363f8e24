import { html } from "lit-html";
import { live } from "lit-html/directives/live.js";
import { tr } from "../../texts";
import { attributes } from "./attributes";
import { button } from "./button";
import type { Content } from "./content";

interface Writing {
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
  <textarea
    class="c-field__input c-write__text ${hook}"
    rows="1"
    placeholder=${label}
    aria-label=${label}
    .value=${live(text)}
    ${attributes(input)}
  ></textarea>
  ${button({ ...send, type: "submit", text: tr("Send") })}
`;

interface WritingFooter extends Writing {
  /** The hook classes of the form. */
  readonly form?: string;
  /** Stands before the text box. */
  readonly face?: Content;
}

/** The same at the foot of a screen, above the phone's keyboard; a `WritingView` keeps the text. */
export const writingFooter = ({ form = "", face, ...box }: WritingFooter) => html`
  <form class="c-footer c-write ${form}">${face} ${writing(box)}</form>
`;
