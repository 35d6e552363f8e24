import type { App } from "../app";
import type { ViewClass } from "../screens";
import type { QMItemView } from "../views/base/item-view";

/** A part of the frame around the screens, made anew for every player who signs in. */
export abstract class FrameController<View extends QMItemView> {
  /** Absent while nobody is signed in. */
  view: View | undefined;

  protected readonly app: App;
  readonly #View: ViewClass<View>;

  constructor(app: App, View: ViewClass<View>) {
    this.app = app;
    this.#View = View;
  }

  abstract init(): void;

  remove(): void {
    this.view?.destroy();
    this.view = undefined;
  }

  protected show(id: "menu" | "short-info", area: HTMLElement): void {
    this.remove();
    const view = new this.#View(this.app, { id, type: id }, {});
    this.view = view;
    area.append(view.element);
    view.initialize();
  }
}
