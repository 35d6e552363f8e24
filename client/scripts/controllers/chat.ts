import type { App } from "../app";
import type { Chat } from "../chat/chat";
import { getDeviceOs } from "../platform/device";
import { log } from "../platform/log";
import type { QMItemView } from "../views/base/item-view";
import { chatHost } from "./chat-host";

/** The window keeps this distance from Android's keyboard. */
const aboveKeyboard = 30;

/** The player's place in the chat. All but this class loads once somebody has signed in. */
export class ChatController {
  readonly #app: App;
  #chat: Chat | undefined;
  /** Whose chat it is. */
  #userId = 0;
  #window: QMItemView | undefined;

  constructor(app: App) {
    this.#app = app;
  }

  /** What has been written since the player last looked; an open window tells it itself. */
  get unread(): number {
    return this.isChatOpen ? 0 : (this.#chat?.room.unread ?? 0);
  }

  get isChatOpen(): boolean {
    return this.#window !== undefined;
  }

  /** Connects the player who has signed in, anew when there is a connection already. */
  start(): void {
    this.#connect().catch((error: unknown) => log.warn("The chat could not be loaded", error));
  }

  /** Nothing of the chat is left for the next player. */
  stop(): void {
    this.hide();
    this.#chat?.leave();
    this.#chat = undefined;
  }

  /** Another city has another chat. */
  reconnect(): void {
    this.stop();
    this.start();
  }

  async show(): Promise<void> {
    this.#app.showLoader();
    try {
      await this.#open();
    } catch (error) {
      log.warn("The chat could not be opened", error);
      this.#app.showConnectionError();
    }
    this.#app.hideLoader();
  }

  hide(): void {
    this.#window?.destroy();
    this.#window = undefined;
    this.#chat?.close();
  }

  /** Keeps the window above the phone's keyboard. */
  triggerKeyBoard(height: number): void {
    if (getDeviceOs() === "android") this.#lift(height + aboveKeyboard);
  }

  unTriggerKeyBoard(): void {
    this.#lift(0);
  }

  #lift(height: number): void {
    this.#window?.element.style.setProperty("--keyboard", `${height}px`);
  }

  async #connect(): Promise<void> {
    const { userId, screens } = this.#app;
    if (userId !== this.#userId) this.stop();
    this.#userId = userId;
    const [{ Chat }] = await Promise.all([import("../chat/chat"), screens.classOf("chat")]);
    // The player may have left meanwhile.
    if (userId !== this.#app.userId) return;
    if (!this.#chat) {
      this.#chat = new Chat(chatHost(this.#app));
      this.#chat.on("badge", () => this.#showBadge());
    }
    this.#chat.connect();
  }

  async #open(): Promise<void> {
    if (!this.#chat) await this.#connect();
    const View = await this.#app.screens.classOf("chat");
    const chat = this.#chat;
    if (!chat || this.#window) return;
    const options: object = { chat };
    this.#window = new View(this.#app, { id: "chat", type: "overlay" }, options);
    document.body.append(this.#window.element);
    this.#window.initialize();
  }

  /** The headers of all open screens tell whether something is unread. */
  #showBadge(): void {
    for (const { view } of this.#app.screens.stack) view.render();
  }
}
