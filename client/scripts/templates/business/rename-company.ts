/*
 * Shows a single text field with the company's name and, below the card, the button that applies
 * it. The name goes back into the field as typed, so a redraw keeps unfinished input.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

interface Shown {
  /** As it was typed. */
  readonly name: string;
}

export const renameCompany = ({ name }: Shown) => [
  card(
    panel(
      field({
        label: tr("The name of the company"),
        hook: "name",
        input: { name: "name", type: "text", autocomplete: "off", spellcheck: "false" },
        value: name,
      }),
    ),
  ),
  screenFooter(button({ hook: "js-apply", text: tr("Save changes"), isBig: true })),
];
