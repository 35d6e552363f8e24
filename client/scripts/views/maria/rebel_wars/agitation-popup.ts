import type { Agitation } from "../../../requests/replies/rebel-war";
import { agitationPopup } from "../../../templates/maria/rebel_wars/agitation-popup";
import { QMItemView } from "../../base/item-view";

/** Tells who has joined an uprising for the player's money. */
export default class AgitationPopup extends QMItemView<Agitation> {
  protected template() {
    return agitationPopup(this.options);
  }
}
