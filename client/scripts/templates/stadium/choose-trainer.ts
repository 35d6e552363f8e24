import { html } from "lit-html";
import type { Trainer } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { field, selectField } from "../parts/field";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { type Pages, pagedList } from "../parts/paged-list";
import { personRow } from "../parts/person";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { chooseButton } from "./choose-button";

interface Shown {
  readonly list: Pages<Trainer>;
  /** Whom the player has looked for before. */
  readonly name: string | undefined;
  readonly sort: string;
}

const programme = ({ User, UserLicense, CoachProgram: program }: Trainer) => [
  personRow({
    id: User.id,
    name: User.username,
    text: `${tr("Trainer")} (${tr("Level")} ${UserLicense.licence_level})`,
    avatar: User.avatar,
    buttons: chooseButton(program),
  }),
  row({
    title: html`${icon("strength")} x${program.coefficient} ${tr("Bonus experience")}`,
    text: html`${icon("energy")} x${User.energy} ${tr("Energy")}`,
    value: priceTag({
      now: money(program.price, program.currency, 2),
      unit: `/ ${tr("train")}.`,
    }),
  }),
];

export const chooseTrainer = ({ list, name, sort }: Shown) => html`
  ${card([
    panel(
      field({
        label: tr("Search for gamers-trainers"),
        hook: "js-name",
        input: { type: "search", placeholder: tr("name"), value: name },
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
    card(pagedList(list, { item: programme, none: tr("No users found") })),
  )}
`;
