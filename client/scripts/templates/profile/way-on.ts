import { tr } from "../../texts";
import { button } from "../parts/button";
import { emptyText } from "../parts/empty-text";
import type { Link } from "../parts/links";

/** Stands for what the player does not have yet, and leads to where it is to be had. */
export const wayOn = (title: string, place: string, to: Link) =>
  emptyText(tr(title), undefined, button({ hook: "js-goto-dialog", text: tr(place), data: to }));
