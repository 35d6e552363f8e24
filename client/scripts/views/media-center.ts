import { mediaCenter } from "../templates/media-center";
import { mediaTabs } from "../templates/media-center/media-tabs";
import { QMItemView } from "./base/item-view";

/** What polls will look like: nobody can take part yet, and all that shows is an example. */
export default class MediaCenterView extends QMItemView {
  override title = "Media Center";
  override readonly tabs = mediaTabs;

  protected template() {
    return mediaCenter();
  }
}
