/*
 * Draws the blueprint designer: the choice of type and class, the running cost, the parameters,
 * and a fold of materials for each property. Everything is read from the workbench, which holds
 * the player's choices and the values computed from them, and from the config with its names and
 * categories. Rows that open a picker share one hook and tell it by their data what is being
 * chosen, so a new choice shows only when the screen is drawn again.
 */
import { html, nothing } from "lit-html";
import { hoursAndMinutes } from "../../formats/durations";
import { floor } from "../../formats/numbers";
import type { Workbench } from "../../models/blueprints/workbench";
import { onServer } from "../../models/server-address";
import type {
  Attribute,
  DesignerConfig,
  Material,
  Property,
} from "../../requests/replies/blueprints";
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { cost } from "./cost";
import { limitsText } from "./limits";
import { propertyIcons } from "./property-icons";

interface Shown {
  readonly bench: Workbench;
  readonly config: DesignerConfig;
  /** The properties whose materials are in view. */
  readonly openGroups: ReadonlySet<string>;
}

/** A line that opens a picker. */
const choice = (title: Content, value: Content, type: string) =>
  row({ title, value, hook: "js-roller-select", data: { type } });

/**
 * The class row waits for a type. Both rows use || so that an empty title also gives way to the
 * prompt.
 */
const categories = ({ bench: { userValues, productClass }, config }: Shown) =>
  section(
    tr("Category"),
    card([
      choice(tr("Type"), config.types[userValues.type] || tr("Select type"), "type"),
      userValues.type
        ? choice(tr("Class"), productClass.title || tr("Select class"), "class")
        : nothing,
    ]),
  );

/**
 * In seconds, the unit in which durations are read below.
 */
const day = 24 * 60 * 60;

/** A length of time has its days set apart: 1:01:00. */
function attributeValue({ type, value }: Attribute): string {
  // May be NaN for other types of attribute, which is harmless because their text is returned
  // untouched on the next step.
  const seconds = Number(value);
  if (type !== "duration") return value;
  // Only the rest after whole days goes to hoursAndMinutes. 90000 seconds leave 3600 for the time
  // and give 1 day in front, while anything under 86400 has no day part.
  const time = hoursAndMinutes(seconds % day);
  return seconds < day ? time : `${Math.floor(seconds / day)}:${time}`;
}

/**
 * The base parameters decide whether a row is shown, the player's choices what it says. The loose
 * comparison with null also catches undefined but lets 0 through, so a class with a base strength
 * of 0 still gets its row.
 */
function parameters({ productClass, userValues }: Workbench) {
  const { strength_val: strength, max_range: range } = productClass.base_parameters;
  const chosen = userValues.base_parameters;
  // A choice of 0 counts as none and falls back to the class's own range. The minimum shown is
  // half of this, rounded down but at least 1: 7 gives 3, and 1 gives 1.
  const distance = chosen.max_range || range;
  const attributes = Object.values(productClass.item_type_attributes);
  if (strength == null && range == null && attributes.length === 0) return nothing;
  return section(
    tr("Parameters"),
    card([
      strength == null
        ? nothing
        : choice(tr("Durability"), chosen.strength_val || strength, "strength_val"),
      range == null
        ? nothing
        : choice(
            tr("Distance (Max)"),
            distance
              ? `${distance} (${withColon(tr("Min"))} ${Math.max(1, Math.floor(distance / 2))})`
              : distance,
            "max_range",
          ),
      attributes.map((one) => row({ title: withColon(one.title), value: attributeValue(one) })),
    ]),
  );
}

/**
 * Properties with max_ in their name are told as a span from half the value up, so 20 reads "10 -
 * 20". A zero or missing value stays a plain 0.
 */
const valueText = (name: string, value = 0) =>
  name.includes("max_") && value ? `${floor(value / 2)} - ${value}` : value;

/**
 * A material that was never chosen has no entry, hence the fallback to 0. Its cost is asked for
 * only above 0, with the id as a string, and the row's data names both property and item because
 * the type alone would not tell which quantity to change.
 */
const materialRow = (bench: Workbench, property: string, { id, name, image }: Material) => {
  const quantity = bench.userValues.properties[property]?.[id] ?? 0;
  return row({
    ...(image && { picture: picture({ src: onServer(image), size: 48 }) }),
    title: name,
    text: quantity > 0 ? cost(bench.costOf(property, String(id))) : nothing,
    value: quantity,
    hook: "js-roller-select",
    data: { type: "property", property, item: id },
  });
};

/**
 * One property with its materials. Its own cost is asked for without a material id, unlike in
 * materialRow, and is hidden while the price is 0.
 */
function group({ bench, config, openGroups }: Shown, [name, property]: [string, Property]) {
  const sign = propertyIcons[name];
  const limits = limitsText(property, config.itemCategories);
  const own = bench.costOf(name);
  return fold({
    hook: "js-blueprint-group-toggle",
    data: { group: name },
    isOpen: openGroups.has(name),
    title: html`
      <span class="c-property">
        ${sign ? icon(sign) : nothing}
        <span>${property.title || name}</span>
        <strong>${valueText(name, bench.computedValues.properties[name])}</strong>
      </span>
      ${own.price > 0 ? html`<span class="c-row__text">${cost(own)}</span>` : nothing}
    `,
    // Passed as a function, so the rows, and the costs they ask for, are made only if fold calls
    // it.
    content: () => [
      panel(html`
        <p class="c-row__text">
          ${tr("Add materials to increase parameter")} ${limits ? `(${limits})` : nothing}
        </p>
      `),
      (bench.resources[name] ?? []).map((material) => materialRow(bench, name, material)),
    ],
  });
}

export const designer = (shown: Shown) => {
  const { bench } = shown;
  return [
    categories(shown),
    html`<div class="c-cost"><span>${tr("Cost")}</span> ${cost(bench.computedValues)}</div>`,
    parameters(bench),
    card(Object.entries(bench.productClass.properties).map((entry) => group(shown, entry))),
    screenFooter(button({ hook: "js-next", text: tr("Next"), isBig: true })),
  ];
};
