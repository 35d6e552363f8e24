import { card, panel } from "../scripts/templates/parts/card";
import type { Content } from "../scripts/templates/parts/content";
import {
  addTile,
  emptyTile,
  type Item,
  itemGrid,
  itemTile,
} from "../scripts/templates/parts/item-tile";
import { statLines } from "../scripts/templates/parts/stat-lines";

const item = (name: string, more: Partial<Item> = {}) =>
  itemTile({ src: `./images/icons/action/${name}.png`, name, hook: "js-a", ...more });

const items = () =>
  card(
    panel(
      itemGrid(
        [
          item("drink", { count: 9 }),
          item("health", { state: "chosen" }),
          item("experience", { state: "worn" }),
          item("energy", { state: "broken" }),
          item("drink", { state: "warning", count: 999 }),
          item("experience", { state: "locked" }),
          emptyTile(),
          addTile({ hook: "js-a", label: "Add" }),
          itemTile({ src: "./images/nowhere.png", name: "A picture that could not be had" }),
        ],
        14,
      ),
    ),
  );

const stats = () =>
  card(
    panel(
      statLines([
        { icon: "injury", value: "12 - 18", label: "Damage" },
        { icon: "health", value: "+5", label: "to health" },
        { icon: "energy", value: "+25%", label: "to restore energy" },
        { value: "+3%", label: "Wiederherstellungsgeschwindigkeit der Energie" },
        { icon: "clock", value: "01:30", before: "Duration" },
      ]),
    ),
  );

/** Things, their figures and their prices. */
export const things: Readonly<Record<string, () => Content>> = {
  "Things on their tiles": items,
  "What a thing can do": stats,
};
