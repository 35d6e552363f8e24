import { html } from "lit-html";
import { type NetworkName, socialProviders } from "../../models/social-networks";
import { picture } from "./picture";

/** One button for each social network that the build knows. */
export const networkButtons = (hook: string, known: readonly NetworkName[]) =>
  known.map(
    (type) => html`
      <button type="button" class="c-network ${hook}" data-type=${type}>
        ${picture({
          src: `./images/library/icons/icon-social-${type}-logo.png`,
          alt: socialProviders[type],
        })}
      </button>
    `,
  );
