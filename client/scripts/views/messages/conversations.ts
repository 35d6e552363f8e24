import { nothing } from "lit-html";
import type { CallError } from "../../server/call";
import { conversations } from "../../templates/messages/conversations";
import type { Content } from "../../templates/parts/content";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import { Draft } from "../components/draft";
import { sendByEnter } from "../components/enter-key";
import { openProfile } from "./open-profile";

interface Options {
  /** The other one's id. */
  readonly userId: number;
}

/** What the player and somebody else have written to each other, a page at a time. */
export default class ConversationMessageView extends QMItemView<Options> {
  override title = "Messages";
  override readonly className = "c-talk";
  override readonly writesOn = true;
  override readonly data = load({
    messages: {
      pointer: "messages.fromUser",
      userId: this.options.userId,
      page: () => this.#asked,
    },
    info: "user.info.short",
  });
  override get events(): EventMap {
    return {
      "click js-next-page": () => this.#show(this.#page + 1),
      "click js-prev-page": () => this.#show(this.#page - 1),
      "click js-goto-profile": openProfile(this),
      "submit js-send-message-form": this.sendMessage,
      "keydown js-message": (tap) => sendByEnter(tap, () => this.sendMessage()),
    };
  }

  readonly #message = new Draft(this, {
    sent: () => {
      const { messages } = this.loaded.messages;
      return messages.map(({ User, Body }) => ({ user_id: User.id, body: Body.body }));
    },
  });
  /** The latest messages are on the first page. */
  #page = 1;
  #asked = 1;
  /** When the messages were written that show. */
  #times = "";

  override initialize() {
    super.initialize();
    let known = 0;
    // Only a larger count may mean an answer: a smaller one comes of reading. Whoever reads old pages is left alone.
    const look = (unread: number) => {
      if (unread > known && this.#page === 1) this.invalidateCacheAndReload(false);
      known = unread;
    };
    this.app.vent.on("User.messages.UnreadCount.update", look, { signal: this.signal });
  }

  protected template() {
    const { messages, info } = this.loaded;
    return conversations({
      conversation: messages,
      avatar: info.user.User.avatar,
      userId: this.app.userId,
      text: this.#message.text,
    });
  }

  /** The room is for reading: of the city it has only the roofs below its title. */
  protected override scene(): Content {
    return nothing;
  }

  protected override loadedTitle() {
    return this.loaded.messages.receiver.User.username;
  }

  protected override sendGAView() {
    super.sendGAView(`${this.id}/${this.options.userId}`);
  }

  protected override onDataLoaded() {
    this.#page = this.#asked;
    super.onDataLoaded();
    this.#showLatest();
    // Nothing else tells the menu that these have been read.
    this.app.menu.view?.checkDataCacheAndReload(false);
  }

  /** Where nothing new has come, the player reads on in the same place. */
  #showLatest() {
    const times = this.loaded.messages.messages.map(({ Body }) => Body.created).join();
    if (times === this.#times) return;
    this.#times = times;
    const content = this.element.querySelector(".c-content-wrapper");
    content?.scrollTo({ top: content.scrollHeight });
  }

  protected override onDataLoadError(error: CallError) {
    this.#asked = this.#page;
    super.onDataLoadError(error);
  }

  async sendMessage() {
    const message = this.#message.text;
    if (message === "") return this.showMessage(tr("Message is empty"));
    // The phone's keyboard stays for the next one.
    this.element.querySelector("textarea")?.focus();
    const { userId } = this.options;
    if (await this.#message.send("messages.send", { userId, message })) this.#show(1, false);
  }

  #show(page: number, showLoader = true) {
    this.#asked = page;
    this.reload(showLoader);
  }
}
