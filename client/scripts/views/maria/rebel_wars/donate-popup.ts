/*
 * Loads nothing: its options are the reply to a donation joined with the sums given, and go
 * straight to the template.
 */
import type { Donation } from "../../../requests/replies/rebel-war";
import { donatePopup } from "../../../templates/maria/rebel_wars/donate-popup";
import { QMItemView } from "../../base/item-view";

/** Tells what an uprising can spend now. */
export default class DonateToUprisingPopup extends QMItemView<Donation> {
  protected template() {
    return donatePopup(this.options);
  }
}
