import { html } from "lit-html";
import type { ScreenId } from "../../screens";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

interface Tab {
  readonly screen: ScreenId;
  readonly text: Content;
  readonly hook?: string;
  readonly data?: Data;
}

/** Leads from one screen of a group to the others; the strip scrolls where they don't fit. */
export const tabs = (current: ScreenId, all: readonly Tab[]) => html`
  <nav class="c-tabs">
    ${all.map(({ screen, text, hook = "", data: values }) => {
      const isCurrent = screen === current;
      return html`
        <button
          type="button"
          class="c-tabs__tab ${isCurrent ? "" : "js-goto-tab"} ${hook}"
          aria-current=${isCurrent ? "page" : "false"}
          data-screen-id=${screen}
          ${data(values)}
        >
          ${text}
        </button>
      `;
    })}
  </nav>
`;
