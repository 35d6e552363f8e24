import { tr } from "../../texts";
import { button } from "../parts/button";
import { standIn } from "../parts/stand-in";

/** No name begins as the player has typed. */
export const nothingFound = () =>
  standIn({
    picture: "telescope",
    title: tr("Nothing found"),
    action: button({ hook: "js-show-all", text: tr("Show all"), isBig: true }),
  });
