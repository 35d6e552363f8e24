import { blockedWriter } from "../../templates/news/blocked-writer";
import { openNewspaper } from "../../templates/news/open-newspaper";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** Founds a newspaper. */
export default class OpenNewspaper extends QMItemView {
  override title = "New newspaper";
  override readonly data = load({ price: "news.getOpenPrice", blocks: "user.blocks" });
  override get events(): EventMap {
    return { "input js-name": this.changeName, "click js-open": this.open };
  }

  #name = "";

  protected template() {
    const { price, blocks } = this.loaded;
    const { newspapers } = blocks.UserBlocks;
    if (newspapers) return blockedWriter(newspapers.end_timestamp);
    return openNewspaper({
      name: this.#name,
      price: price.open_newspaper.dadizuro,
    });
  }

  changeName(tap: Tap) {
    this.#name = fieldValue(tap);
  }

  async open() {
    const newspaperName = this.#name;
    if (!newspaperName) return this.showMessage(tr("Specify the name"));
    const reply = await this.send("news.openNewspaper", { newspaperName });
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Newspaper has been opened");
  }
}
