import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { icon } from "../parts/icon";
import type { LevelGate } from "../parts/level-gate";
import type { Link } from "../parts/links";
import { screenFooter } from "../parts/screen-layout";

interface Way {
  /** What still keeps the player from it. */
  readonly gate: LevelGate | undefined;
  /** A text key. */
  readonly text: string;
  readonly link: Link;
}

/** Below a list of what the player owns: how there comes to be more. */
export const wayToFound = ({ gate, text, link }: Way) =>
  screenFooter(
    gate
      ? button({
          hook: "",
          text: html`
            ${icon("lock")} ${tr("It will be available from")} ${gate.from} ${tr("level")}
          `,
          kind: "secondary",
          disabled: true,
        })
      : button({ hook: "js-goto-dialog", text: tr(text), isBig: true, data: link }),
  );
