import { tr } from "../../texts";
import { button } from "../parts/button";
import { emptyText } from "../parts/empty-text";

/** No name begins as the player has typed. */
export const nothingFound = () =>
  emptyText(
    tr("Nothing found"),
    undefined,
    button({ hook: "js-show-all", text: tr("Show all"), isBig: true }),
  );
