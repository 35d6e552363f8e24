import { html } from "lit-html";
import { live } from "lit-html/directives/live.js";
import { attributes } from "./attributes";

interface TextBox {
  /** What stands in it: the screen keeps it as it was typed. */
  readonly text: string;
  readonly hook: string;
  /** Attributes of the text box: name, placeholder and their like. */
  readonly input: Parameters<typeof attributes>[0];
}

/** Screens need not draw anew at every letter. */
function copy({ target, currentTarget }: Event): void {
  if (target instanceof HTMLTextAreaElement && currentTarget instanceof HTMLElement)
    currentTarget.dataset.text = target.value;
}

/** A box for several lines that is as high as its text, of which it shows a copy to the styles. */
export const textBox = ({ text, hook, input }: TextBox) => html`
  <span class="c-text-box" data-text=${live(text)} @input=${copy}>
    <textarea class="c-field__input ${hook}" .value=${live(text)} ${attributes(input)}></textarea>
  </span>
`;
