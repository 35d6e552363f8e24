import { tr } from "../../texts";
import { button } from "../parts/button";
import type { Link } from "../parts/links";
import { type StandIn, standIn } from "../parts/stand-in";

/** Stands for what the player does not have yet, and leads to where it is to be had. */
export const wayOn = (picture: StandIn["picture"], title: string, place: string, to: Link) =>
  standIn({
    picture,
    title: tr(title),
    action: button({ hook: "js-goto-dialog", text: tr(place), data: to }),
  });
