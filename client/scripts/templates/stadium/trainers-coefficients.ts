/*
 * Draws a list of coefficients with the lowest price of each, under a search field and the
 * player's own coefficient if there is one. A row of the list carries its coefficient as data for
 * whoever handles the tap, while the own row has a button that takes the programme at once.
 */
import { html, nothing } from "lit-html";
import type { Coefficients } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { priceTag } from "../parts/price";
import { row } from "../parts/row";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";
import { chooseButton } from "./choose-button";

/**
 * Writes 1.5 as x1.5.
 */
const times = (coefficient: number) => html`x${coefficient}`;

/**
 * `result` is a list of lists, and the first entry of each stands for its whole group. `flatMap`
 * drops a group without entries: [[a, b], [], [c]] gives rows for a and c. Nothing is sorted here,
 * so the order within a group decides which price is shown.
 */
export const trainersCoefficients = ({ user_coefficient: own, result }: Coefficients) => html`
  ${card([
    panel(
      searchField({
        label: tr("Search for gamers-trainers"),
        hook: "js-name",
        needsThreeLetters: true,
      }),
    ),
    own
      ? row({
          picture: icon("strength"),
          title: times(own.CoachProgram.coefficient),
          text: tr("Your coefficient"),
          value: chooseButton(own.CoachProgram),
        })
      : nothing,
  ])}
  ${section(
    tr("Trainers coefficients"),
    card(
      result.length === 0
        ? standIn({ picture: "telescope", title: tr("No users found") })
        : result.flatMap(([first]) =>
            first
              ? row({
                  picture: icon("strength"),
                  title: times(first.coefficient),
                  text: [tr("from min"), " ", priceTag({ now: money(first.min, first.currency) })],
                  hook: "js-select-coef",
                  data: { coefficient: first.coefficient },
                })
              : [],
          ),
    ),
  )}
`;
