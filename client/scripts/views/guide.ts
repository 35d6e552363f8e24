/*
 * Shows the beginners' guide, in Russian or else in English, and opens the wiki outside the client
 * on a tap.
 */
import { wikiAddress } from "../formats/wiki";
import { options } from "../options";
import { guide } from "../templates/guide";
import { english } from "../templates/guide/english";
import { russian } from "../templates/guide/russian";
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";

/** Tells newcomers how the game is played. */
export default class GuideView extends QMItemView {
  override title = "Beginners guide";
  override get events(): EventMap {
    return { "click js-goto-url-wiki": this.openWikiUrl };
  }

  protected template() {
    const { language } = this.app.translations;
    // The template gets the plain address from the options; the tap opens what `wikiAddress` makes
    // of it.
    return guide({ guide: language === "ru" ? russian : english, wiki: options.wikiURL });
  }

  openWikiUrl() {
    const address = wikiAddress();
    // There may be no address, and the tap then does nothing.
    if (address) this.app.bridge.openOutside(address);
  }
}
