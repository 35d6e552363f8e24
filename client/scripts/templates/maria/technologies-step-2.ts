/*
 * Lists the technologies that a city does not know yet, in one section for each field of research.
 * The groups give the fields and their order, the tree gives the technologies by the id of the
 * group, and technology() draws a card for each one that is left.
 */
import { formatCurrency } from "../../formats/money";
import type { Technology, Tree } from "../../requests/replies/research";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { lockedButton } from "../parts/price";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { technologyTile } from "./technologies";

/** What research costs a city. */
export const researchPoints = (points: number) => [icon("star"), " ", formatCurrency(points)];

/**
 * The way on opens only when parentActive is set. Otherwise the card names the parent that is
 * required and shows a locked button; ParentEvolution is read in that case alone.
 */
const technology = ({ parentActive, Evolution, ParentEvolution }: Technology) => {
  const { id, name, description, image, evolution_points: points } = Evolution;
  return card([
    row({
      picture: technologyTile(image),
      title: name,
      text: description,
    }),
    row({
      title: researchPoints(points),
      text: parentActive ? undefined : `${withColon(tr("Requires"))} ${ParentEvolution.name}`,
      value: parentActive
        ? button({ hook: "js-evolution-info", text: tr("Read more"), data: { "evolution-id": id } })
        : lockedButton(),
    }),
  ]);
};

/** What there is to find out, by its fields. */
export const technologyTree = ({ groups, tree }: Tree) =>
  Object.values(groups)
    .toSorted((one, other) => one.sort - other.sort)
    .map(({ id, name }) => {
      const all = tree[id] ?? [];
      // Only these get cards, while the number on the section counts the known ones too: with 8
      // technologies, 5 of them active, 3 cards stand under an 8.
      const unknown = all.filter(({ active }) => !active);
      return section(
        name,
        unknown.length > 0
          ? unknown.map(technology)
          : card(panel(tr("Your city knows all of this"))),
        all.length,
      );
    });
