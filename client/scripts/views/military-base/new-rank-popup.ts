/*
 * Shows the one rank that the opener hands over in the options, passing it unchanged to the
 * template.
 */
import { newRank } from "../../templates/military-base/new-rank-popup";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly rank: string;
  readonly fightType?: "pve" | "pvp";
}

/** Congratulates the player on a military rank. */
export default class NewRankPopupView extends QMItemView<Options> {
  protected template() {
    return newRank(this.options.rank);
  }
}
