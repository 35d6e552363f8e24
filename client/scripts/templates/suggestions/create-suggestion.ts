/*
 * Draws the fields for a new suggestion, a title and a longer text, with a button in the footer to
 * send them.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { areaField, field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

interface Shown {
  /** As they were typed. */
  readonly title: string;
  readonly description: string;
}

/**
 * Both fields share the hook "js-text", so their names tell them apart. No form surrounds them,
 * and the button works through its own hook.
 */
export const createSuggestion = ({ title, description }: Shown) => [
  card(
    panel([
      field({
        label: tr("Title"),
        hook: "js-text",
        input: { name: "title", type: "text", autocomplete: "off" },
        value: title,
      }),
      areaField({
        label: tr("The text of the proposal"),
        name: "description",
        hook: "js-text",
        value: description,
        isLong: true,
      }),
    ]),
  ),
  screenFooter(
    button({ hook: "js-create-suggestion", text: tr("Make a suggestion"), isBig: true }),
  ),
];
