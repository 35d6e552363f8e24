/*
 * Shows the profile of one player and offers friendship, medals, a conversation and statistics
 * that fold open. The loaded data stays as it came; what changes here is whether friendship was
 * asked and which panels are open, and each change of these draws the view again.
 */
import { nothing } from "lit-html";
import { firstFlash } from "../../server/call";
import type { Content } from "../../templates/parts/content";
import { userProfile } from "../../templates/users/profile";
import type { Panel } from "../../templates/users/statistics";
import { translations } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { toggled } from "../base/toggled";

interface Options {
  readonly userId: number;
  /** True where the player has come from their friends. */
  readonly isFriend?: boolean;
}

/** Anybody's profile, as everybody may see it. */
export default class PrifileView extends QMItemView<Options> {
  override title = "User profile";
  override readonly data = load({
    info: {
      pointer: "user.profile",
      userId: this.options.userId,
      // Asked for as a function, so the language is not fixed when the view is made; without a
      // locale it is "eng".
      locale: () => translations.getLocale() ?? "eng",
    },
  });
  override get events(): EventMap {
    return {
      "click js-add-friend": this.addFriend,
      "click js-view-medals": this.viewMedals,
      "click js-goto-conversation": this.writeMessage,
      "click js-select-profstats": () => this.#choose("professions", "combat"),
      "click js-select-combatstats": () => this.#choose("combat", "professions"),
      "click dropdown__title": ({ element }) => this.#turn(element.dataset.panel as Panel),
    };
  }

  /**
   * The profile is not loaded again after asking, so the accepted request is remembered here to
   * let the template take it into account.
   */
  #hasAsked = false;
  #open: ReadonlySet<Panel> = new Set();

  protected template() {
    return userProfile({
      info: this.loaded.info,
      ownId: this.app.userId,
      isFriend: this.options.isFriend ?? false,
      hasAsked: this.#hasAsked,
      open: this.#open,
    });
  }

  protected override scene(): Content {
    return nothing;
  }

  /**
   * Without a reply nothing changes, and the player can ask again. With one, the view is drawn and
   * the rest of the program is told before any words of the server are shown.
   */
  async addFriend({ element }: Tap) {
    const id = Number(element.dataset.id);
    const reply = await this.send("friends.add_request", { friendId: id });
    if (!reply) return;
    this.#hasAsked = true;
    this.render();
    this.app.vent.trigger("friends:friendship_requested", { user: { User: { id } } });
    const words = firstFlash(reply);
    if (words) this.showMessage(words);
  }

  viewMedals({ element }: Tap) {
    this.app.screens.dialog("profile/user_awards", { userId: Number(element.dataset.id) });
  }

  writeMessage() {
    this.app.screens.dialog("messages/conversations", { userId: this.options.userId });
  }

  /**
   * Professions and combat are never left open together by these two taps. With combat open,
   * choosing professions first drops combat and then turns professions on; other open panels stay.
   */
  #choose(panel: Panel, other: Panel) {
    this.#open = new Set([...this.#open].filter((one) => one !== other));
    this.#turn(panel);
  }

  /**
   * The set is replaced and not altered. Titles of dropdowns come straight here, so they close no
   * other panel.
   */
  #turn(panel: Panel) {
    this.#open = toggled(this.#open, panel);
    this.render();
  }
}
