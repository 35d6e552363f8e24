import type { MenuView } from "../views/menu";
import { FrameController } from "./frame";

/** The side menu: a panel that moves the screens aside. */
export class MenuController extends FrameController<MenuView> {
  /** Ends with the closing; absent while the panel is closed. */
  #opened: AbortController | undefined;
  #focused: Element | null = null;

  get isOpen(): boolean {
    return this.#opened !== undefined;
  }

  init(): void {
    this.app.userEvents.startNodeConnect();
    this.show("menu", this.app.page.menu);
  }

  override remove(): void {
    this.close();
    super.remove();
  }

  open(): void {
    if (this.isOpen) return;
    const { canvas, menu } = this.app.page;
    this.#opened = new AbortController();
    const { signal } = this.#opened;
    // The first tap beside the panel only closes it.
    const closeInstead = (event: Event) => {
      event.stopPropagation();
      event.preventDefault();
      this.close();
    };
    canvas.addEventListener("click", closeInstead, { capture: true, signal });
    addEventListener("keydown", ({ key }) => key === "Escape" && this.close(), { signal });

    this.#focused = document.activeElement;
    document.body.classList.add("menu-opened");
    menu.inert = false;
    menu.focus({ preventScroll: true });
  }

  openGroup(name: string): void {
    this.view?.showGroup(name, true);
  }

  closeGroup(name: string): void {
    this.view?.showGroup(name, false);
  }

  close(): void {
    const { menu } = this.app.page;
    const hadFocus = menu.contains(document.activeElement);
    this.#opened?.abort();
    this.#opened = undefined;
    document.body.classList.remove("menu-opened");
    // Out of sight, and so out of reach of the keyboard.
    menu.inert = true;
    if (hadFocus && this.#focused instanceof HTMLElement)
      this.#focused.focus({ preventScroll: true });
  }
}
