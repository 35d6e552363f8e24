import { html, nothing } from "lit-html";
import { picture } from "./picture";

interface Honour {
  /** The address of its picture. */
  readonly src: string;
  readonly width: number;
  readonly height: number;
  /** True: its place is still a hollow. */
  readonly isMissing: boolean;
  /** How many there are, where it can be won more than once. */
  readonly count?: number;
}

/** A medal, a cup or a title, or the place that waits for it. */
export const honour = ({ src, width, height, isMissing, count = 0 }: Honour) => html`
  <span class="c-honour ${isMissing ? "c-honour--missing" : ""}">
    ${picture({ src, size: width, height })}
    ${count > 0 ? html`<span class="c-item__count">x${count}</span>` : nothing}
  </span>
`;
