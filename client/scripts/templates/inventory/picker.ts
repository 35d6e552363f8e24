/*
 * Turns a record of names into a popup with a list to choose from; integer-like ids come first in
 * ascending order, whatever order they were added in.
 */
import { tr } from "../../texts";
import { selectList } from "../common/select-list";
import { button } from "../parts/button";
import { popup } from "../parts/popup";

export const picker = (heading: string, names: Readonly<Record<string, string>>) =>
  popup({
    title: tr(heading),
    content: selectList(
      "js-select",
      Object.entries(names).map(([id, title]) => ({ id, title })),
    ),
    actions: button({ hook: "js-back", text: tr("Back"), kind: "secondary" }),
  });
