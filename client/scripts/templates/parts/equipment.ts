import { html, nothing } from "lit-html";
import { avatar as largePicture } from "../../formats/pictures";
import type { Content } from "./content";
import { emptyTile } from "./item-tile";
import { picture } from "./picture";

const leftColumn = [
  "head_inventory",
  "torso_inventory",
  "pants_inventory",
  "boots_inventory",
  "first_ring_inventory",
];
const weapons = ["first_weapon_inventory", "second_weapon_inventory"];
const rightColumn = [
  "quick_inventory_3",
  "quick_inventory_2",
  "quick_inventory_1",
  "bracelet_inventory",
  "second_ring_inventory",
];

interface Equipment {
  readonly avatar: string;
  /** Unknown while it is on its way. */
  readonly name?: Content;
  readonly text?: Content;
  /** What can be seen of the player's body: injuries and food. */
  readonly signs?: Content;
  /** Tiles by the ids of their slots. */
  readonly worn: Readonly<Record<string, Content>>;
  /** Whoever has lost a fight steps back. */
  readonly isDimmed?: boolean;
}

/** What a player is, and where; each is a piece of its own where both don't fit in a line. */
export const officeAndCity = (office: string, city: string) =>
  html`<b>${office}</b><i> </i><b>${city}</b>`;

/** A player's portrait with all that the player wears round it. */
export function equipment({ avatar, name, text, signs, worn, isDimmed }: Equipment) {
  const tileIn = (slot: string) => worn[slot] ?? emptyTile();
  return html`
    <div class="c-equipment ${isDimmed ? "c-equipment--dimmed" : ""}">
      ${leftColumn.map(tileIn)}
      <div class="c-equipment__person">
        ${picture({ src: largePicture(avatar), size: 196, fallback: "./images/avatars/0.png" })}
        ${
          name
            ? html`
              <div class="c-equipment__name">
                <strong>${name}</strong>
                ${text ? html`<span>${text}</span>` : nothing}
              </div>
            `
            : nothing
        }
        <div class="c-equipment__signs">${signs}</div>
      </div>
      <div class="c-equipment__weapons">${weapons.map(tileIn)}</div>
      ${rightColumn.map(tileIn)}
    </div>
  `;
}
