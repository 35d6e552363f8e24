import type { DataEntry, DataMap } from "./data-map";
import { typedName } from "./forms";
import { QMItemView } from "./item-view";
import type { PagedList } from "./paged-list";
import type { EventMap, Tap } from "./taps";

/** A page that has just failed is not asked for again by the same movement of the finger. */
const retryAfter = 500;

/**
 * The base of screens with a list that the server sends page by page. A screen declares its `list`
 * and shows it with the shared `pagedList`; further pages come as the player nears the end.
 */
export abstract class ListView<Extra extends object = object> extends QMItemView<Extra> {
  override readonly hasLowScene = true;
  override readonly data: DataMap = {};
  protected abstract readonly list: Pick<
    PagedList<DataEntry, unknown>,
    "start" | "reload" | "more" | "isOutdated" | "isStale" | "failure"
  >;
  /** How the names begin that the player looks for; empty for all. */
  protected name = "";

  #nearEnd: IntersectionObserver | undefined;

  override get events(): EventMap {
    return { "click js-list-load-more": () => this.list.more() };
  }

  override loadData(showLoader = true): void {
    super.loadData(showLoader);
    this.list.reload();
  }

  override reloadOutdated(showLoader = true): void {
    super.reloadOutdated(showLoader);
    if (this.list.isOutdated) this.list.reload();
  }

  override checkDataCacheAndReload(showLoader = true): void {
    super.checkDataCacheAndReload(showLoader);
    if (this.list.isStale) this.list.reload();
  }

  override render(): void {
    super.render();
    if (!this.isDestroyed) this.#watchEnd();
  }

  override destroy(): void {
    this.#nearEnd?.disconnect();
    this.#nearEnd = undefined;
    super.destroy();
  }

  protected filterByName(tap: Tap): void {
    const name = typedName(tap);
    if (name === undefined) return;
    this.name = name;
    this.list.start();
  }

  /** Asks for the next page while the player still has some of this one to see. */
  #watchEnd(): void {
    const control = this.element.querySelector(".js-list-load-more");
    const root = this.element.querySelector(".c-content-wrapper");
    this.#nearEnd?.disconnect();
    if (!control || !root) return;
    this.#nearEnd ??= new IntersectionObserver(
      ([end]) => {
        if (end?.isIntersecting) this.list.more();
      },
      { root, rootMargin: "0px 0px 90%" },
    );
    const watch = () => this.#nearEnd?.observe(control);
    if (!this.list.failure) watch();
    else root.addEventListener("scroll", () => setTimeout(watch, retryAfter), { once: true });
  }
}
