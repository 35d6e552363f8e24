/*
 * Draws the fields that founding and managing a party have in common: name, motto and logo. Both
 * screens extend `PartyForm` with what is theirs and pass the rest on with a hint of their own.
 * The name and the motto share one hook, so a handler has to tell them apart by their field names.
 */
import { tr } from "../../texts";
import { panel } from "../parts/card";
import { areaField, field } from "../parts/field";
import { icon } from "../parts/icon";
import { emptyTile } from "../parts/item-tile";
import { row } from "../parts/row";
import { whileBusy } from "../parts/while-busy";
import { partyLogo } from "./party-logo";

/**
 * A new field here becomes required on both screens, since each extends this type.
 */
export interface PartyForm {
  readonly name: string;
  readonly motto: string;
  /** The file of its picture. */
  readonly logo: string | undefined;
}

interface Shown extends PartyForm {
  /** A text key that tells how long the motto can be. */
  readonly hint: string;
}

/** How a party presents itself. */
export const partyForm = ({ name, motto, logo, hint }: Shown) => [
  panel([
    field({
      label: tr("Name"),
      hook: "js-party-text",
      input: { name: "name", placeholder: tr("Party name"), autocomplete: "off" },
      value: name,
    }),
    areaField({
      label: tr("Motto"),
      name: "motto",
      hook: "js-party-text",
      value: motto,
      hint: tr(hint),
    }),
  ]),
  row({
    picture: logo ? partyLogo(logo, 64) : emptyTile(icon("add-amount")),
    title: tr("Logo (no larger than 1MB)"),
    text: whileBusy(tr("Loading"), tr("Choose")),
    hook: "js-select-image",
  }),
];
