/*
 * Asks for the name of a new newspaper, shows the price and sends the request to found it. The
 * price and the player's blocks are loaded together, and a block on newspapers replaces the form
 * with a page that gets the time at which it ends. The typed name is kept by `#name` and read for
 * both the form and the request.
 */
import { blockedWriter } from "../../templates/news/blocked-writer";
import { openNewspaper } from "../../templates/news/open-newspaper";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Typed } from "../base/typed";

/** Founds a newspaper. */
export default class OpenNewspaper extends QMItemView {
  override title = "New newspaper";
  override readonly data = load({ price: "news.getOpenPrice", blocks: "user.blocks" });
  override get events(): EventMap {
    return { "input js-name": this.#name.type, "click js-open": this.open };
  }

  readonly #name = new Typed(this);

  protected template() {
    const { price, blocks } = this.loaded;
    const { newspapers } = blocks.UserBlocks;
    if (newspapers) return blockedWriter(newspapers.end_timestamp);
    return openNewspaper({ name: this.#name.text, price: price.open_newspaper.dadizuro });
  }

  async open() {
    const newspaperName = this.#name.text;
    if (!newspaperName) return this.showMessage(tr("Specify the name"));
    const reply = await this.send("news.openNewspaper", { newspaperName });
    // Without a reply the view stays open, and no success is shown.
    if (!reply) return;
    this.back();
    this.showSuccess(reply, "Newspaper has been opened");
  }
}
