import { tr } from "../../texts";
import { button } from "./button";
import { card, panel } from "./card";
import { areaField } from "./field";
import { screenFooter } from "./screen-layout";

interface Shown {
  /** As it was typed. */
  readonly text: string;
}

/** Where players change or delete a comment of theirs. */
export const editComment = ({ text }: Shown) => [
  card(
    panel(areaField({ label: tr("Edit comment"), name: "body", hook: "js-comment", value: text })),
  ),
  screenFooter([
    button({ hook: "js-delete", text: tr("Delete"), label: tr("Delete comment"), kind: "danger" }),
    button({ hook: "js-save", text: tr("Save") }),
  ]),
];
