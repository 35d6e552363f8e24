import { html } from "lit-html";
import type { Place } from "../../controllers/screen-places";

/** Cities whose ids follow one another lie in different ones. */
const lights: readonly Place[] = [
  "market",
  "home",
  "port",
  "city-hall",
  "stadium",
  "parties",
  "shop",
  "hospital",
];

/** The skyline of a city in a light of its own, above its initial. */
export const cityEmblem = (id: number, name: string) => html`
  <span
    class="c-emblem"
    style="--part: ${id * 37}%"
    data-place=${lights[id % lights.length] ?? "home"}
    data-initial=${[...name][0] ?? ""}
  ></span>
`;
