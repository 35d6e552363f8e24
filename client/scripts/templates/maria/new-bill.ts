/*
 * Builds the form for a new bill: a card with the chosen project and the fields of the bill, then
 * a footer with the button that submits it. The project may still be undefined, so whatever is
 * read from it has a fallback until the player selects one.
 */
import { measured } from "../../formats/punctuation";
import type { Project } from "../../requests/replies/city-bills";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { type BillForm, billFields } from "./edit-bill";

interface Shown extends BillForm {
  /** What is to change, once the player has said so. */
  readonly project: Project | undefined;
  /**
   * Decided by the caller; newBill() measures nothing and only turns this into the error text for
   * the fields.
   */
  readonly isTooLong: boolean;
}

/**
 * The || also passes over an empty description, not just a missing one, and takes description_en
 * then.
 */
export const titleOf = ({ CityValueType: { description, description_en } }: Project) =>
  description || description_en;

export function newBill({ project, isTooLong, ...form }: Shown) {
  const now = project
    ? measured(project.CityValue.value, ` ${project.CityValueType.measure}`)
    : "0";
  const error = isTooLong ? tr("Description length can not be more than 50 symbols") : undefined;
  return [
    card([
      row({
        picture: icon("gear"),
        text: tr("The project"),
        title: project ? titleOf(project) : tr("Not selected"),
        hook: "js-select",
        data: { id: project?.CityValueType.id ?? 0 },
      }),
      billFields({ ...form, now, error }),
    ]),
    screenFooter(
      button({
        hook: "js-create-bill",
        text: tr("To introduce a bill"),
        busyText: tr("Creating"),
        isBig: true,
      }),
    ),
  ];
}
