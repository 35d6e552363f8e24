import type { Categories } from "../../requests/replies/trade-center";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";

/** Pictures of categories by their keys; those that nobody has drawn yet share one. */
const pictures: Readonly<Record<string, string | undefined>> = Object.fromEntries([
  ["stocks", "shares"],
  ...[
    ...["currencies", "shares", "food", "drinks", "clothes", "jewelry", "furniture", "materials"],
    ...["armorHead", "armorBody", "armorLegs", "armorBoots"],
    ...["closeRangeWeapon", "weapon", "ammunition", "firstAid"],
  ].map((key) => [key, key]),
]);

interface List extends Categories {
  /** A tap finds which category in `data-category`. */
  readonly hook: string;
}

/** Everything that is traded, under the titles of its groups. */
export const categoryList = ({ categories, hook }: List) =>
  Object.entries(categories).map(([title, group]) =>
    section(
      tr(title),
      card(
        Object.entries(group).map(([key, name]) =>
          row({
            picture: picture({ src: `./images/market/${pictures[key] ?? "other"}.png` }),
            title: tr(name),
            hook: `${hook} js-tutor-${key} ${key === "armorHead" ? "js-tutor-armor-head" : ""}`,
            data: { category: key },
          }),
        ),
      ),
    ),
  );
