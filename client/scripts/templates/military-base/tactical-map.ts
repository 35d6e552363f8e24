/*
 * Draws the map of a takeover and, below it, how the two cities stand. Posts sit on a grid of
 * cells, and their coordinates place buttons, roads and scouting numbers alike, so all of these
 * rely on the same cell size. A post is known by its position in the map's list, which the fight
 * and the scouting refer to, while roads find their ends by coordinates. The functions hold no
 * state and draw everything anew from what they get.
 */
import { html, nothing, svg } from "lit-html";
import { minutesLeft } from "../../formats/durations";
import type {
  Connection,
  TacticalMap as MapRecord,
  Post,
  Scouting,
  Side,
} from "../../requests/replies/takeovers";
import { tr, withColon } from "../../texts";
import { countdownTo } from "../parts/countdown";
import { tallyBar } from "../parts/vote";
import { postSign } from "./post-sign";

/** The clones that the player's latest scouting has found at a post. */
export interface ScoutNumbers extends Scouting {
  /**
   * A position in the map's list of posts, so it fits only that list in that order.
   */
  readonly postIndex: number;
}

interface Shown {
  readonly map: MapRecord;
  readonly cities: Readonly<Record<string, string>>;
  /** When the clones of this round fight, in Unix seconds; none once they do. */
  readonly fightAt: number | undefined;
  readonly isFighting: boolean;
  /** The post that is being fought for. */
  readonly fightingPost: number | undefined;
  readonly scouted: ScoutNumbers | undefined;
}

/** In pixels. */
const cell = 48.5;
/**
 * Maps are measured in tiles but posts in cells: a map 2 tiles wide has 8 columns and is 388
 * pixels across.
 */
const cellsPerTile = 4;

/** "A" to "Z", then "AA" and so on. */
const columnName = (index: number): string =>
  (index < 26 ? "" : columnName(Math.floor(index / 26) - 1)) +
  String.fromCharCode("A".charCodeAt(0) + (index % 26));

/** Where on the map something is that is so many cells from its corner. */
const at = (x: number, y: number) => `translate: ${cell * x}px ${cell * y}px`;

/**
 * A post that nobody holds may come without a side.
 */
const sideOf = ({ side = "neutral" }: Post) => side;

const sideTexts = { assailants: "Attacks", defenders: "Defends", neutral: "Neutral" } as const;

const post = (one: Post, index: number, isFoughtFor: boolean) => {
  const side = sideOf(one);
  // Rows count from 0 in the data and from 1 on the map: x 2 and y 4 read as C5.
  const name = `${withColon(`${tr("The post")} ${columnName(one.x)}${one.y + 1}`)} ${tr(sideTexts[side])}`;
  return html`
    <button
      type="button"
      class="c-map__post js-post"
      style=${at(one.x, one.y)}
      aria-label=${isFoughtFor ? `${name}, ${tr("round battle")}` : name}
      data-index=${index}
      data-side=${side}
    >
      ${postSign(isFoughtFor && side === "neutral" ? "fight" : side)}
    </button>
  `;
};

/** Between two posts that nobody or both sides hold there is no supply. */
function isSupplied([one, other]: readonly [Side | "neutral", Side | "neutral"]): boolean {
  // Two posts of the same side are joined; two neutral ones are not.
  if (one === other) return one !== "neutral";
  // A held post also reaches a neutral one next to it, whereas defenders and assailants cut each
  // other off.
  return one === "neutral" || other === "neutral";
}

/** A road between two posts, each half in the colour of its end. */
function road({ x1, y1, x2, y2 }: Connection, posts: readonly Post[]) {
  const [one, other] = [
    posts.find(({ x, y }) => x === x1 && y === y1),
    posts.find(({ x, y }) => x === x2 && y === y2),
  ];
  // A connection with no post at one of its ends is left out instead of being drawn into nowhere.
  if (!one || !other || !isSupplied([sideOf(one), sideOf(other)])) return nothing;
  // Half a cell is added to reach the middle of a post, as its coordinates give the corner: place
  // 2 becomes 48.5 × 2.5, which is 121.25 pixels.
  const [fromX, fromY, toX, toY] = [x1, y1, x2, y2].map((place) => cell * (place + 0.5)) as [
    number,
    number,
    number,
    number,
  ];
  // The colours meet here: each end's path stops at or starts from this point, over a plain road
  // that runs the whole way.
  const [middleX, middleY] = [(fromX + toX) / 2, (fromY + toY) / 2];
  return svg`
    <g data-x1=${x1} data-y1=${y1} data-x2=${x2} data-y2=${y2}>
      <path class="c-map__road" d="M${fromX} ${fromY}L${toX} ${toY}" />
      <path class="c-map__road--${sideOf(one)}" d="M${fromX} ${fromY}L${middleX} ${middleY}" />
      <path class="c-map__road--${sideOf(other)}" d="M${middleX} ${middleY}L${toX} ${toY}" />
    </g>
  `;
}

const scoutNumbers = ({ posts }: MapRecord, scouted: ScoutNumbers) => {
  const place = posts[scouted.postIndex];
  // Numbers whose post is not on this map are dropped.
  if (!place) return nothing;
  // The defenders' number starts a quarter of a cell above the post's corner, the assailants' a
  // full cell below it, so that the post stays between them.
  const { x, y } = place;
  return html`
    <b class="c-map__scouted" style=${at(x, y - 0.25)}>
      ${scouted.defendersClonesNumber}
    </b>
    <b class="c-map__scouted c-map__scouted--assailants" style=${at(x, y + 1)}>
      ${scouted.assailantsClonesNumber}
    </b>
  `;
};

const ruler = (kind: "letters" | "numbers", names: readonly (string | number)[]) =>
  html`
    <div class="c-map__${kind}" aria-hidden="true">${names.map((name) => html`<span>${name}</span>`)}</div>
  `;

/**
 * Counts the cells along an edge from 0: one tile gives 0 to 3, which the rulers turn into A to D
 * and 1 to 4.
 */
const upTo = (tiles: number) => Array.from({ length: tiles * cellsPerTile }, (_, index) => index);

const ground = ({ map, fightingPost, scouted }: Shown) => {
  const { widthInTiles: across, heightInTiles: down, posts, connections } = map;
  // The drawing and the ground share this size, which keeps the roads, drawn in pixels, in line
  // with the posts.
  const [width, height] = [across * cellsPerTile * cell, down * cellsPerTile * cell];
  return html`
    <div class="c-map__sheet" style="width: ${width}px">
      ${ruler("letters", upTo(across).map(columnName))}
      ${ruler(
        "numbers",
        upTo(down).map((row) => row + 1),
      )}
      <div class="c-map__ground" style="height: ${height}px">
        <svg class="c-map__roads" width=${width} height=${height} aria-hidden="true">
          ${connections.map((connection) => road(connection, posts))}
        </svg>
        ${posts.map((one, index) => post(one, index, index === fightingPost))}
        ${scouted ? scoutNumbers(map, scouted) : nothing}
      </div>
    </div>
  `;
};

/**
 * Counts down only while a time is set and the fight has not begun; in any other case the round is
 * said to be in battle.
 */
const status = ({ fightAt, isFighting }: Shown) =>
  fightAt && !isFighting ? countdownTo({ until: fightAt, form: minutesLeft }) : tr("round battle");

/**
 * The round's index starts at 0, so 1 is added for the player. The bar compares the posts held by
 * each side, defenders first, in the order of the cities above it.
 */
const front = (shown: Shown) => {
  const { map, cities } = shown;
  return html`
    <footer class="c-front">
      <div class="c-front__sides">
        <p>${tr("Defends")} <strong>${cities[map.defendersCityId]}</strong></p>
        <p class="c-front__round" role="status">
          ${tr("Round")} ${map.roundIndex + 1} <strong>${status(shown)}</strong>
        </p>
        <p>${tr("Attacks")} <strong>${cities[map.assailantsCityId]}</strong></p>
      </div>
      ${tallyBar(map.defendersPostsNumber, map.assailantsPostsNumber)}
    </footer>
  `;
};

export const tacticalMap = (shown: Shown) => html`
  <div class="c-map js-map">${ground(shown)}</div>
  ${front(shown)}
`;

/** Until the map is here. */
export const mapBones = () => html`
  <div class="c-map c-map--awaited"><span class="c-loader"></span></div>
`;
