import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

export interface Button {
  readonly id?: string;
  /** The hook classes of its taps. */
  readonly hook: string;
  readonly text: Content;
  /** What it does, for those who can't see its sign. */
  readonly label?: string;
  /** Green and yellow pay: see `payButton`. */
  readonly kind?: "primary" | "secondary" | "danger" | "quiet" | "green" | "yellow";
  /** True: it is what the screen is for. */
  readonly isBig?: boolean;
  /** True: something waits behind it. */
  readonly isWaiting?: boolean;
  readonly type?: "submit";
  /** Tells buttons with the same hook apart, such as those of a list. */
  readonly key?: string;
  /** The key of the button whose action is under way. */
  readonly busy?: string | undefined;
  /** What it says meanwhile. */
  readonly busyText?: Content;
  readonly disabled?: boolean;
  readonly data?: Data;
}

export function button({ id, hook, text, kind = "primary", key = hook, ...state }: Button) {
  const isBusy = state.busy === key;
  const looks = [
    `c-btn c-btn--${kind}`,
    state.isBig && "c-btn--big",
    state.isWaiting && "c-btn--waiting",
    isBusy && "c-btn--loading",
  ];
  return html`
    <button
      id=${id ?? nothing}
      type=${state.type ?? "button"}
      class="${looks.filter(Boolean).join(" ")} ${hook}"
      ?disabled=${state.disabled}
      aria-label=${state.label ?? nothing}
      aria-busy=${isBusy ? "true" : nothing}
      ${data(state.data)}
    >
      <span class="c-btn__text">${text}</span>
      ${isBusy ? html`<span class="c-btn__loader">${state.busyText ?? tr("Loading")}</span>` : nothing}
    </button>
  `;
}
