/*
 * Builds the text for a market list without any offers.
 */
import { tr } from "../../texts";
import { emptyText } from "../parts/empty-text";

export const nothingOnSale = () =>
  emptyText(tr("Nobody sells this now"), tr("Look again later, or sell it yourself"));
