/*
 * Draws the tab for ads among the media center's tabs; the template takes no data, and the view
 * handles no taps itself.
 */
import { ads } from "../../templates/media-center/ad";
import { mediaTabs } from "../../templates/media-center/media-tabs";
import { QMItemView } from "../base/item-view";

export default class AdsView extends QMItemView {
  override title = "Media Center";
  override readonly tabs = mediaTabs;

  protected template() {
    return ads();
  }
}
