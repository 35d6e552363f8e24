import { html } from "lit-html";
import { tr } from "../../texts";
import { rowBones } from "./skeleton";

/** Shows in the place of a list that is on its way, and small under one that loads anew. */
export const listLoader = (isFirst = false) => html`
  <div class="js-list-loader ${isFirst ? "" : "c-list-end"}" role="status" aria-busy="true" aria-label=${tr("Loading")}>
    ${isFirst ? rowBones(5, { picture: 48 }) : html`<span class="c-loader"></span>`}
  </div>
`;
