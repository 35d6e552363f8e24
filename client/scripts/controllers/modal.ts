import type { App } from "../app";
import type { ScreenId } from "../screens";
import type { QMItemView } from "../views/base/item-view";

/**
 * Shows one view at a time over the whole page. Its views are no screens: going back, closing and
 * opening main screens leave them alone.
 */
export class ModalController {
  modalView: QMItemView | undefined;

  readonly #app: App;
  /** Of several views that were asked for, only the latest shows. */
  #latest = 0;

  constructor(app: App) {
    this.#app = app;
  }

  async screen(id: ScreenId, options: object = {}): Promise<void> {
    this.modalView?.destroy();
    this.#latest += 1;
    const number = this.#latest;
    const View = await this.#app.screens.classOf(id);
    if (number !== this.#latest) return;
    const view = new View(this.#app, { id, type: "overlay" }, options);
    this.modalView = view;
    this.#app.page.modalLayer.append(view.element);
    view.initialize();
    this.show();
    this.#app.vent.trigger("modalDialog:show");
  }

  close(): void {
    this.#latest += 1;
    this.modalView?.destroy();
    this.hide();
  }

  hide(): void {
    this.#app.page.modalLayer.classList.add("is-hidden");
  }

  show(): void {
    this.#app.page.modalLayer.classList.remove("is-hidden");
  }
}
