import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "./button";
import { icon } from "./icon";
import { type LevelGate, opensFrom } from "./level-gate";
import type { Link } from "./links";
import { screenFooter } from "./screen-layout";

interface Way {
  /** What still keeps the player from it. */
  readonly gate?: LevelGate | undefined;
  /** A text key. */
  readonly text: string;
  /** By which others find the button. */
  readonly hook?: string;
  readonly link: Link;
}

/** Below a list: how the player adds to it. */
export const wayToMore = ({ gate, text, hook = "", link }: Way) =>
  screenFooter(
    gate
      ? button({
          hook: "",
          text: html`${icon("lock")} ${opensFrom(gate)}`,
          kind: "secondary",
          disabled: true,
        })
      : button({
          hook: `js-goto-dialog ${hook}`,
          text: html`${icon("add-amount")} ${tr(text)}`,
          isBig: true,
          data: link,
        }),
  );
