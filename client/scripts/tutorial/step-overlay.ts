import { html, nothing } from "lit-html";
import { markupWithWiki } from "../formats/markup";
import { picture } from "../templates/parts/picture";
import { tr } from "../texts";
import type { Stand } from "./stand";
import type { Step, StepId } from "./step";
import type { Area } from "./targets";

/** A step as it stands before the player. */
export interface Scene {
  readonly id: StepId;
  readonly step: Step;
  /** Where the targets are. */
  readonly areas: readonly Area[];
  /** How far down the status header reaches, which is seen as it is. */
  readonly header: number;
  /** Where the screen has its own way out of the tutorial. */
  readonly wayOut: Area | undefined;
}

interface Shown extends Scene {
  /** Where the guide stands, once that is known. */
  readonly stand: Stand | undefined;
}

const placed = ({ left, top, width, height }: Area) =>
  `left: ${left}px; top: ${top}px; width: ${width}px; height: ${height}px`;

/** A tap near the button is meant for it. */
const around = ({ left, top, width, height }: Area): Area => ({
  left: left - width / 2,
  top: top - height / 2,
  width: 2 * width,
  height: 2 * height,
});

/** As in the style sheet. */
const corner = 12;

/** Everything below the status header but what can be tapped. */
function shade({ areas, header, wayOut }: Scene): string {
  const holes = [...areas, wayOut ?? []].flat().map(({ left, top, width, height }) => {
    const r = Math.min(corner, width / 2, height / 2);
    const turn = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x * r} ${y * r}`;
    const [across, down] = [width - 2 * r, height - 2 * r];
    return `M${left + r} ${top}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}z`;
  });
  return `padding-top: ${header}px; clip-path: path(evenodd, "M0 0h9999v9999h-9999z${holes.join("")}")`;
}

const girl = picture({ src: "./images/quests/secretary-standing.png", size: 86, height: 174 });

function words({ says = "", adds, at, hasMarkup, offersEnd }: Step) {
  const more = adds ?? (at ? undefined : "Tap anywhere to continue");
  return html`
    <div class="c-tutor__words" role="status">
      <p>${hasMarkup ? markupWithWiki(tr(says)) : tr(says)}</p>
      ${more ? html`<small>${tr(more)}</small>` : nothing}
      ${
        offersEnd
          ? html`<button type="button" class="c-skip-tutor js-skip-tutor">${tr("skip tutorial")}</button>`
          : nothing
      }
    </div>
  `;
}

const room = (stand: Stand | undefined) =>
  stand ? `--room: ${stand.room}px; --spare: ${stand.spare}px` : "";

export function stepOverlay({ stand, ...scene }: Shown) {
  const { id, step, areas, wayOut } = scene;
  return html`
    <div id=${id} class="o-click-area" tabindex="-1">
      <div class="c-tutor__shade" style=${shade(scene)}></div>
      ${areas.map(
        (area, nth) =>
          html`<div class="js-next-screen c-pulsate" data-nth=${nth} style=${placed(area)} ?hidden=${nth > 0 && area.height === 0}></div>`,
      )}
      ${wayOut ? html`<div class="js-skip-tutor" style=${placed(around(wayOut))}></div>` : nothing}
      ${
        step.says
          ? html`
            <div class="c-tutor ${stand?.isHigh ? "c-tutor--high" : ""}" style=${room(stand)}>
              <div class="c-tutor__girl">${girl}</div>
              ${words(step)}
            </div>
          `
          : nothing
      }
    </div>
  `;
}
