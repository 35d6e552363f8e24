import { html } from "lit-html";
import { tr } from "../../texts";

/** Shows under a list while its next page is on the way. */
export const listLoader = () => html`
  <div class="js-list-loader c-list-end" role="status" aria-label=${tr("Loading")}>
    <span class="c-loader"></span>
  </div>
`;
