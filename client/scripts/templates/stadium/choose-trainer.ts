/*
 * Draws the list of coaches to choose from, under a card with a search by name and a choice of
 * order. The list comes in pages, and `pagedList` draws each trainer through `programme`. Neither
 * searching nor sorting happens here: the fields show the current values, and the list is drawn as
 * it comes.
 */
import { html } from "lit-html";
import { withLevel } from "../../formats/punctuation";
import type { Trainer } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { selectField } from "../parts/field";
import { money } from "../parts/money";
import { type Pages, pagedList } from "../parts/paged-list";
import { personRow } from "../parts/person";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { statLines } from "../parts/stat-lines";
import { chooseButton } from "./choose-button";

interface Shown {
  readonly list: Pages<Trainer>;
  /** Whom the player has looked for before. */
  readonly name: string | undefined;
  /**
   * Must be "price-asc" or "price-desc" to match one of the choices below.
   */
  readonly sort: string;
}

/**
 * Gives two pieces for each trainer: a row with the person and the price, then a panel with the
 * numbers. `chooseButton` writes the whole programme into the button's data, from which
 * `programOf` reads it back after a tap. A coefficient of 1.5 is shown as x1.5.
 */
const programme = ({ User, UserLicense, CoachProgram: program }: Trainer) => [
  personRow({
    id: User.id,
    name: User.username,
    text: html`
      ${withLevel(tr("Trainer"), UserLicense.licence_level)}<br />
      <strong>${money(program.price, program.currency)}</strong> / ${tr("train")}
    `,
    avatar: User.avatar,
    buttons: chooseButton(program),
  }),
  panel(
    statLines([
      { icon: "strength", value: `x${program.coefficient}`, label: tr("Bonus experience") },
      { icon: "energy", value: `x${User.energy}`, label: tr("Energy") },
    ]),
  ),
];

/**
 * The search field starts with the former name, so a new drawing doesn't lose it.
 */
export const chooseTrainer = ({ list, name, sort }: Shown) => html`
  ${card([
    panel(
      searchField({
        label: tr("Search for gamers-trainers"),
        hook: "js-name",
        value: name,
        needsThreeLetters: true,
      }),
    ),
    panel(
      selectField({
        label: tr("Sort by"),
        hook: "js-sort-select",
        selected: sort,
        choices: [
          { value: "price-asc", text: tr("sort by price asc") },
          { value: "price-desc", text: tr("sort by price desc") },
        ],
      }),
    ),
  ])}
  ${section(
    tr("Select coach"),
    card(
      pagedList(list, {
        item: programme,
        none: standIn({ picture: "telescope", title: tr("No users found") }),
      }),
    ),
  )}
`;
