import { type CallError, isRefused } from "../../server/call";
import type { DataMap, Loaded } from "./data-map";
import { QMItemView } from "./item-view";

/**
 * The base of the side menu and the status header. They stand before their data is in, and where a
 * request fails they go on showing what it brought last.
 */
export abstract class FrameView<Map extends DataMap> extends QMItemView {
  abstract override readonly data: Map;
  override showsRefusals = true;

  /** The latest accepted reply to each request, with what has changed since. */
  protected shown: Partial<Loaded<Map>> = {};
  #hasFailed = false;

  override get isLoaded(): boolean {
    return true;
  }

  override initialize(): void {
    super.initialize();
    const { signal } = this;
    const { screens, vent } = this.app;
    const makeUp = () => this.#makeUp();
    vent.on("popup:connection_error:close", makeUp, { signal });
    screens.on("view:loaded", makeUp, { signal });
  }

  /** A load under way may still fail for an earlier want of connection, so its end is waited for. */
  async #makeUp(): Promise<void> {
    if (this.#hasFailed) await this.loadEnds();
    if (this.#hasFailed) this.reload(false);
  }

  protected override onDataLoaded(): void {
    this.#hasFailed = false;
    const accepted = Object.entries(this.loaded).filter(([, reply]) => !isRefused(reply));
    this.shown = { ...this.shown, ...Object.fromEntries(accepted) };
    super.onDataLoaded();
  }

  /** The player is told once; further attempts are the client's own. */
  protected override onDataLoadError(error: CallError): void {
    if (this.#hasFailed || !error.isConnectionError) this.app.hideLoader();
    else super.onDataLoadError(error);
    this.#hasFailed = true;
  }
}
