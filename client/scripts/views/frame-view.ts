import { isRefused } from "../server/call";
import type { DataMap, Loaded } from "./data-map";
import { QMItemView } from "./item-view";

/**
 * The base of the side menu and the status header. They stand before their data is in, and where a
 * request fails they go on showing what it brought last.
 */
export abstract class FrameView<Map extends DataMap> extends QMItemView {
  abstract override readonly data: Map;
  override readonly showsRefusals = true;

  /** The latest accepted reply to each request, with what has changed since. */
  protected shown: Partial<Loaded<Map>> = {};

  override get isLoaded(): boolean {
    return true;
  }

  protected override onDataLoaded(): void {
    const accepted = Object.entries(this.loaded).filter(([, reply]) => !isRefused(reply));
    this.shown = { ...this.shown, ...Object.fromEntries(accepted) };
    super.onDataLoaded();
  }
}
