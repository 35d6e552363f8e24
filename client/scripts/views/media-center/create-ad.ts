import { createAd } from "../../templates/media-center/create-ad";
import { QMItemView } from "../base/item-view";

export default class CreateAdView extends QMItemView {
  override title = "New ad";

  protected template() {
    return createAd();
  }
}
