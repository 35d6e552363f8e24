import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "./button";

/** Shows under a list while its next page is on the way. */
export const listLoader = () => html`
  <div class="js-list-loader c-list-end" role="status" aria-label=${tr("Loading")}>
    <span class="c-loader"></span>
  </div>
`;

export const loadMore = (busy?: string) => html`
  <div class="c-list-end">
    ${button({ hook: "js-list-load-more", text: tr("Load More"), kind: "secondary", busy })}
  </div>
`;
