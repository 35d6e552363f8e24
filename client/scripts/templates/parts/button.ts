import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { icon } from "./icon";
import { onceDone, whileBusy } from "./while-busy";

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
  /** True: it works though it was not tapped. */
  readonly isBusy?: boolean;
  /** What it says while it works. */
  readonly busyText?: Content;
  readonly disabled?: boolean;
  /** True: it looks disabled, and its tap tells why. */
  readonly isOff?: boolean;
  readonly data?: Data;
}

const doneSign = html`<span class="c-btn__done">${icon("check-green")}</span>`;

/** A button; it shows by itself that its tap is being answered, and then that it has had its effect. */
export function button({ id, hook, text, kind = "primary", ...state }: Button) {
  const busy = (value: unknown, otherwise?: unknown) =>
    state.isBusy ? value : whileBusy(value, otherwise);
  const looks = [
    `c-btn c-btn--${kind}`,
    state.isBig && "c-btn--big",
    state.isWaiting && "c-btn--waiting",
    state.isOff && "c-btn--off",
  ];
  return html`
    <button
      id=${id ?? nothing}
      type=${state.type ?? "button"}
      class="${looks.filter(Boolean).join(" ")} ${hook}${busy(" c-btn--loading", "")}"
      ?disabled=${state.disabled}
      aria-label=${state.label ?? nothing}
      aria-busy=${busy("true")}
      ${data(state.data)}
    >
      <span class="c-btn__text">${text}</span>
      ${busy(html`<span class="c-btn__loader">${state.busyText ?? tr("Loading")}</span>`)}
      ${onceDone(doneSign)}
    </button>
  `;
}
