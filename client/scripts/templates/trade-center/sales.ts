/*
 * Lays out a sales screen as a list of three parts: the way to the city's orders, the lots, and a
 * footer with the button for a new lot. The lots arrive already drawn, so the only choice made
 * here is between them and a text for an empty list. Both ways out share one hook and differ in
 * the Link they carry as data.
 */
import { tr, withColon } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { emptyText } from "../parts/empty-text";
import type { Link } from "../parts/links";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

/**
 * An empty city is treated like a missing one: the heading then stands without colon and name.
 */
interface Sales {
  /** The city that buys at once. */
  readonly city?: string;
  /** Lead to what the city buys, and to a new lot. */
  readonly toOrders: Link;
  readonly toNewLot: Link;
  /**
   * Shown in the order given. The length decides on the empty text, so a caller must not pass
   * blank entries.
   */
  readonly lots: readonly Content[];
}

/** What somebody sells, and who buys at once. */
export const sales = ({ city = "", toOrders, toNewLot, lots }: Sales) => [
  section(
    city ? `${withColon(tr("Purchasing city hall"))} ${city}` : tr("Purchasing city hall"),
    card(
      row({
        picture: picture({ src: "./images/menu/menu-maria.png" }),
        title: tr("The list of public procurement"),
        hook: "js-goto-dialog",
        data: toOrders,
      }),
    ),
  ),
  section(
    tr("My lots"),
    card(
      lots.length > 0
        ? lots
        : emptyText(tr("You sell nothing now"), tr("Put up what you don't need")),
    ),
  ),
  screenFooter(
    button({
      hook: "js-goto-dialog js-new-lot",
      text: tr("New lot"),
      isBig: true,
      data: toNewLot,
    }),
  ),
];
