import { screenLayout } from "../templates/parts/screen-layout";
import { QMItemView } from "./base/item-view";

/** An empty street, on which newcomers are welcomed. */
export default class TutorBlankStartView extends QMItemView {
  override title = "";

  protected template() {
    return this.scene();
  }

  /** There is nothing to do here yet but to look for the menu. */
  protected override layout() {
    return screenLayout({
      leadsToMenu: true,
      title: "",
      unread: undefined,
      content: this.template(),
    });
  }
}
