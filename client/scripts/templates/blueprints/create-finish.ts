/*
 * Draws the last step of making a blueprint, where the player picks a logo, types a title and
 * description, and sees the resulting properties and costs. The finishing function splits one set
 * of values over the cards and closes with the reset and create buttons. Nothing is kept here:
 * what was typed has to come back in through title and description at the next drawing.
 */
import { html } from "lit-html";
import type { ComputedValues } from "../../models/blueprints/values";
import { currencyByNumber } from "../../models/currency-by-number";
import { onServer } from "../../models/server-address";
import type { Logotype } from "../../requests/replies/blueprints";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { areaField, field } from "../parts/field";
import { icon } from "../parts/icon";
import { emptyTile, itemTile } from "../parts/item-tile";
import { priced } from "../parts/money";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { inFull, pointsToMake } from "./cost";
import { propertyIcons } from "./property-icons";

export interface Finishing {
  readonly computedValues: ComputedValues;
  /** The titles of the product's properties, by their names. */
  readonly properties: Readonly<Record<string, string>>;
}

interface Shown extends Finishing {
  /**
   * Undefined until a logo is chosen; the row then shows an empty tile with an add sign.
   */
  readonly logo: Logotype | undefined;
  /** What the logotype costs this player. */
  readonly logoPrice: number;
  readonly title: string;
  readonly description: string;
}

const names = ({ logo, title, description }: Shown) =>
  card([
    row({
      picture: logo
        ? itemTile({ src: onServer(logo.image), name: "" })
        : emptyTile(icon("add-amount")),
      title: tr("Item Logo"),
      text: tr("Select item logo from image shop"),
      hook: "js-select-logo",
    }),
    panel(
      field({
        label: tr("Item title"),
        hook: "js-item-title",
        input: { name: "title", autocomplete: "off" },
        value: title,
      }),
    ),
    panel(
      areaField({
        label: tr("Item description"),
        name: "description",
        hook: "js-item-description",
        value: description,
      }),
    ),
  ]);

/**
 * The logo's price comes from logoPrice and only its currency from the logo, so without a logo
 * currencyByNumber is given undefined. A price of 0 stays a bare 0 through inFull.
 */
const costs = ({ computedValues, logo, logoPrice }: Shown) =>
  card([
    row({
      title: tr("Production Points"),
      value: pointsToMake(computedValues),
    }),
    row({
      title: tr("Logo Price"),
      value: priced(inFull(logoPrice), currencyByNumber(logo?.currency)),
    }),
    row({ title: tr("Blueprint Price"), value: priced(inFull(computedValues.price), "zd") }),
    panel(html`<p>${tr("You will found created blueprint in your inventory")}</p>`),
  ]);

export const finishing = (shown: Shown) => {
  const { computedValues, properties } = shown;
  // The computed values decide which lines appear and in what order; the titles are only looked
  // up, and a property without one shows its raw name.
  const values = Object.entries(computedValues.properties).map(([name, value]) => {
    const sign = propertyIcons[name];
    // Spreading an undefined sign adds no icon key at all: max_damage gets the sword, while a name
    // that propertyIcons lacks gets just its value and label.
    return { ...(sign && { icon: sign }), value, label: properties[name] ?? name };
  });
  return [
    names(shown),
    section(tr("Item properties"), card(panel(statLines(values)))),
    section(tr("Blueprint cost"), costs(shown)),
    screenFooter([
      button({ hook: "js-reset", text: tr("Reset"), kind: "secondary" }),
      button({ hook: "js-create", text: tr("Create") }),
    ]),
  ];
};
