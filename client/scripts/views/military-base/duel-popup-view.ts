import type { Side } from "../../models/duel";
import type { Duel } from "../../requests/replies/duels";
import { QMItemView } from "../base/item-view";

interface DuelOptions extends Duel {
  readonly fightType?: "pvp";
  /** Whose equipment the player has looked at last. */
  readonly to_show?: Side;
}

/** The popups about one fight against another player take each other's place, with all that they know. */
export abstract class DuelPopupView extends QMItemView<DuelOptions> {
  protected goto(
    id:
      | "military-base/fight-pvp-result-popup"
      | "military-base/fight-pvp-details-popup"
      | "military-base/fight-pvp-log-popup",
    to_show = this.options.to_show,
  ) {
    this.app.screens.tab(id, { ...this.options, ...(to_show && { to_show }) });
  }
}
