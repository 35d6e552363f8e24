/*
 * Builds the popup with the result of an agitation. The rows on money come from donated(), which
 * the donation popup uses as well, so the result has to carry the sums and balances of a donation
 * besides the counts of rebels.
 */
import type { Agitation } from "../../../requests/replies/rebel-war";
import { tr } from "../../../texts";
import { button } from "../../parts/button";
import { popup } from "../../parts/popup";
import { sum } from "../../parts/sum";
import { donated } from "./donate-popup";

export const agitationPopup = (result: Agitation) =>
  popup({
    title: tr("Agitation result"),
    content: [
      donated(result),
      sum(tr("Rebels agitated"), result.count),
      sum(tr("Rebels status"), `${result.rebelsCount} / ${result.maxRebelsCount}`),
    ],
    actions: button({ hook: "js-close", text: tr("Close") }),
  });
