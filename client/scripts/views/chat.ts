import type { Chat } from "../chat/chat";
import { keepReadingPlace } from "../chat/reading-place";
import { chat } from "../templates/chat";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";
import { isComposing, sendByEnter } from "./components/enter-key";

/** The chat window: it lies over the screens of a phone, and beside them where there is room. */
export default class ChatView extends QMItemView<{ readonly chat: Chat }> {
  override className = "c-chat-wrap";
  override get events(): EventMap {
    return {
      "click js-chat-close": this.leave,
      "click js-chat-list": this.switchList,
      "click js-add-name": this.addName,
      "click js-ban-selector": this.toggleBanSelector,
      "click js-ban": this.ban,
      "input js-chat-input": this.write,
      "keydown js-chat-input": (tap) => sendByEnter(tap, () => this.say()),
      "keydown c-chat": this.leaveByKey,
      "submit js-chat-form": this.say,
    };
  }

  #text = "";
  #choosing: number | undefined;
  #frame = 0;
  readonly #focused = document.activeElement;

  protected template() {
    const { room, unheard, isConnected } = this.options.chat;
    return chat({ room, unheard, isConnected, text: this.#text, choosing: this.#choosing });
  }

  override initialize() {
    // A drag in here must not move the side menu.
    const keep = (event: Event) => event.stopPropagation();
    this.element.addEventListener("pointerdown", keep, { signal: this.signal });
    this.options.chat.on("changed", () => this.#update(), { signal: this.signal });
    this.#takeBack();
    super.initialize();
    this.options.chat.open();
    this.#input?.focus();
  }

  override render() {
    const list = this.#messages;
    if (list) keepReadingPlace(list, () => super.render());
    else super.render();
  }

  /** It covers the screens of a phone, and no other way would lead out of it. */
  protected override onDrawError() {
    this.leave();
    this.showFailure({ error: 1 });
  }

  override destroy() {
    const hadFocus = this.element.contains(document.activeElement);
    cancelAnimationFrame(this.#frame);
    this.options.chat.keep(this.#text);
    super.destroy();
    if (hadFocus && this.#focused instanceof HTMLElement) this.#focused.focus();
  }

  leave() {
    this.app.chat.hide();
  }

  leaveByKey({ event }: Tap) {
    if (!(event instanceof KeyboardEvent) || event.key !== "Escape" || isComposing(event)) return;
    // What lies beside the window stays open.
    event.stopPropagation();
    this.leave();
  }

  switchList() {
    const { chat } = this.options;
    if (chat.room.shown === "people") chat.showMessages();
    else chat.showPeople();
  }

  addName({ element, event }: Tap) {
    // Double taps and drags mark words.
    const isSecondTap = event instanceof UIEvent && event.detail > 1;
    if (isSecondTap || getSelection()?.type === "Range") return;
    this.#text += `${element.dataset.name}, `;
    this.render();
    this.#input?.focus();
  }

  toggleBanSelector({ element }: Tap) {
    const userId = Number(element.dataset.userId);
    this.#choosing = this.#choosing === userId ? undefined : userId;
    this.render();
  }

  ban({ element }: Tap) {
    this.options.chat.ban(Number(element.dataset.userId));
  }

  write({ element }: Tap) {
    if (element instanceof HTMLTextAreaElement) this.#text = element.value;
  }

  say() {
    if (this.options.chat.say(this.#text)) this.#text = "";
    this.render();
    this.#messages?.scrollTo(0, 0);
    this.#input?.focus();
  }

  get #input() {
    return this.element.querySelector("textarea");
  }

  /** None while the window shows who is here. */
  get #messages() {
    return this.element.querySelector("#chat-screen");
  }

  #update() {
    this.#takeBack();
    this.#renderSoon();
  }

  /** What was lost on its way stands in the field again, before what has been written since. */
  #takeBack() {
    this.#text = [this.options.chat.takeBack(), this.#text].filter(Boolean).join("\n");
  }

  /** The past comes in many messages at once. */
  #renderSoon() {
    cancelAnimationFrame(this.#frame);
    this.#frame = requestAnimationFrame(() => this.render());
  }
}
