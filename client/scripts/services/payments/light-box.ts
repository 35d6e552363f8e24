/** Shows a page of another site over the whole client, with a cross to leave it. */
export class LightBox {
  readonly #container = document.createElement("dialog");
  readonly #frame = document.createElement("iframe");
  /**
   * Does nothing until onClose replaces it, so the box can also be closed without a handler.
   */
  #closed: () => void = () => {};

  constructor(closeText: string) {
    this.#container.className = "c-xsolla-lightbox";
    const top = document.createElement("div");
    top.className = "c-xsolla-lightbox__top";
    const cross = document.createElement("button");
    cross.type = "button";
    cross.className = "c-xsolla-lightbox__close";
    cross.ariaLabel = closeText;
    cross.addEventListener("click", () => this.close());
    const body = document.createElement("div");
    body.className = "c-xsolla-lightbox__body";
    this.#frame.id = "xsolla-iframe";
    this.#frame.name = "xsolla-iframe";
    top.append(cross);
    body.append(this.#frame);
    this.#container.append(top, body);
    // The player would lose what they have typed.
    this.#container.addEventListener("cancel", (event) => event.preventDefault());
  }

  show(address: string): void {
    this.#frame.src = address;
    // The dialog has to be in the document first, since showModal throws for one that is not
    // connected.
    document.body.append(this.#container);
    this.#container.showModal();
  }

  /**
   * There is room for one handler: a later call replaces the earlier one.
   */
  onClose(handler: () => void): void {
    this.#closed = handler;
  }

  close(): void {
    // A box that is not shown has nothing to close, so closing twice runs the handler once.
    if (!this.#container.isConnected) return;
    // Removed before the handler runs, so a handler that calls close again stops at the check
    // above.
    this.#container.remove();
    this.#closed();
  }
}
