import { html } from "lit-html";
import type { ScreenId } from "../../screens";
import { type Data, data } from "./attributes";
import type { Content } from "./content";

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

interface Tab {
  readonly screen: ScreenId;
  readonly text: Content;
  readonly hook?: string;
  readonly data?: Data;
}

/** Leads from one screen of a group to the others. */
export const tabs = (current: string, all: readonly Tab[]) =>
  tabStrip(
    all.map(({ screen, text, hook = "", data: values }) => ({
      text,
      isCurrent: screen === current,
      hook: `js-goto-tab ${hook}`,
      data: { "screen-id": screen, ...values },
    })),
  );
