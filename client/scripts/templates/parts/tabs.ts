import { html } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import type { Link } from "./links";

interface Choice {
  readonly text: Content;
  readonly isCurrent: boolean;
  /** The hook classes of its taps; the current one needs none. */
  readonly hook: string;
  readonly data?: Data;
}

/** Tabs that change what their own screen shows; the strip scrolls where they don't fit. */
export const tabStrip = (choices: readonly Choice[]) => html`
  <nav class="c-tabs">
    ${choices.map(
      ({ text, isCurrent, hook, data: values }) => html`
        <button
          type="button"
          class="c-tabs__tab ${isCurrent ? "" : hook}"
          aria-current=${isCurrent ? "page" : "false"}
          ${data(values)}
        >
          ${text}
        </button>
      `,
    )}
  </nav>
`;

export interface Tab {
  /** A text key. */
  readonly text: string;
  readonly to: Link;
  readonly hook?: string;
  /** The hook that leads there, where that takes more than to open the screen. */
  readonly opener?: string;
  /** Stands behind the text, such as a count of what is new there. */
  readonly sign?: Content;
}

/** Leads from one screen of a group to the others. */
export const screenTabs = (current: string, all: readonly Tab[]) =>
  tabStrip(
    all.map(({ text, to, hook = "", opener = "js-goto-tab", sign }) => ({
      text: sign ? html`${tr(text)} ${sign}` : tr(text),
      isCurrent: to["screen-id"] === current,
      hook: `${opener} ${hook}`,
      data: to,
    })),
  );
