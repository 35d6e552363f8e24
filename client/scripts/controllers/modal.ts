import type { App } from "../app";
import type { ScreenId } from "../screens";
import type { QMItemView } from "../views/item-view";
import type { ScreensController } from "./screens";

/**
 * Shows one view at a time over the whole page. Its views are no screens: going back, closing and
 * opening main screens leave them alone.
 */
export class ModalController {
  modalView: QMItemView | undefined;

  readonly #app: App;
  readonly #layer: HTMLElement;
  readonly #screens: ScreensController;

  constructor(app: App, layer: HTMLElement, screens: ScreensController) {
    this.#app = app;
    this.#layer = layer;
    this.#screens = screens;
  }

  async screen(id: ScreenId, options: object = {}): Promise<void> {
    this.modalView?.destroy();
    const View = await this.#screens.classOf(id);
    // Of two calls under way the later one shows.
    this.modalView?.destroy();
    const view = new View(this.#app, { id, type: "overlay" }, options);
    this.modalView = view;
    this.#layer.append(view.element);
    view.initialize();
    this.show();
    this.#app.vent.trigger("modalDialog:show");
  }

  close(): void {
    this.modalView?.destroy();
    this.hide();
  }

  hide(): void {
    this.#layer.classList.add("is-hidden");
  }

  show(): void {
    this.#layer.classList.remove("is-hidden");
  }
}
