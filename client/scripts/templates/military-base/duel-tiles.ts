import { html } from "lit-html";
import type { FoughtItem } from "../../models/duel";
import { onServer } from "../../models/server-address";
import type { DuelItem } from "../../requests/replies/duels";
import { type Data, data } from "../parts/attributes";
import { icon } from "../parts/icon";
import { emptyTile, itemTile } from "../parts/item-tile";

/** Something that was fought with, or the place where it would be. */
export const gearTile = (item: DuelItem | FoughtItem | undefined) =>
  item
    ? itemTile({
        src: onServer(item.image),
        name: item.name,
        state: "isBroken" in item && item.isBroken ? "broken" : undefined,
      })
    : emptyTile();

interface WayTile {
  readonly label: string;
  readonly hook: string;
  /** Where it points. */
  readonly direction: "left" | "right";
  readonly data?: Data;
}

/** Leads on from among the things. */
export const wayTile = ({ label, hook, direction, data: values }: WayTile) => html`
  <button type="button" class="c-way c-way--${direction} ${hook}" aria-label=${label} title=${label} ${data(values)}>
    ${icon("right-arrow")}
  </button>
`;
