/*
 * Builds the form for a new ad as an array of parts, which lit-html renders in order: the texts,
 * the format, the image, the budget and the footer with the button. The ad's text and budget come
 * from the caller and go into the fields with hooks of their own, so a redraw can show again what
 * was typed. The other controls get fixed values here, such as the selected format `text`.
 */
import { tr } from "../../texts";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { buttonGroup } from "../parts/button-group";
import { card, panel } from "../parts/card";
import { currencyChoice } from "../parts/currency-choice";
import { areaField, field } from "../parts/field";
import { addTile, itemGrid } from "../parts/item-tile";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

/** As they were typed. */
interface Shown {
  readonly text: string;
  /**
   * A string and not a number, so that an unfinished entry such as `12.` can be shown again
   * unchanged.
   */
  readonly budget: string;
}

export const createAd = ({ text, budget }: Shown) => [
  card([
    panel([
      field({
        label: tr("Name"),
        input: { name: "name", value: tr("What is your ad called?") },
      }),
      field({
        label: tr("Link"),
        input: { name: "link", value: tr("Where does it lead?") },
      }),
      areaField({
        label: tr("Ads text"),
        name: "text",
        hook: "js-text",
        value: text,
        hint: tr("Up to 60 characters"),
      }),
    ]),
  ]),
  section(
    tr("Format"),
    card(
      panel(
        buttonGroup({
          label: tr("Format"),
          hook: "",
          selected: "text",
          choices: [
            { value: "text", text: tr("Image and text") },
            { value: "large", text: tr("Large image") },
          ],
        }),
      ),
    ),
  ),
  section(tr("Image"), card(panel(itemGrid([addTile({ label: tr("Image"), hook: "" })])))),
  card([
    panel([
      amountField({
        label: tr("Advertising budget"),
        name: "budget",
        hook: "js-budget",
        value: budget,
        step: 0.01,
        tapStep: 1,
      }),
      currencyChoice({ selected: "zd" }),
    ]),
    row({ title: tr("Estimated budget is"), value: `10 000 ${tr("views")}` }),
  ]),
  screenFooter(button({ hook: "", text: tr("Place an ad"), isBig: true })),
];
