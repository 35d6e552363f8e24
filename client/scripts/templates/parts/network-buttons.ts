import { html } from "lit-html";
import { type NetworkName, networkTitle } from "../../models/social-networks";
import { icon } from "./icon";

/** One button for each social network that the build knows. */
export const networkButtons = (hook: string, known: readonly NetworkName[]) =>
  known.map(
    (type) => html`
      <button
        type="button"
        class="c-network c-network--${type} ${hook}"
        data-type=${type}
        aria-label=${networkTitle(type)}
      >
        ${icon(type)}
      </button>
    `,
  );
