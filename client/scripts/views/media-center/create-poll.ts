import { createPoll } from "../../templates/media-center/create-poll";
import { QMItemView } from "../base/item-view";

export default class CreatePollView extends QMItemView {
  override title = "New poll";

  protected template() {
    return createPoll();
  }
}
