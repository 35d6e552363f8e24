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
  protected hasFailed = false;

  override get isLoaded(): boolean {
    return true;
  }

  /** What has failed it loads anew by itself. */
  override get isBehind(): boolean {
    return false;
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
    if (this.hasFailed) await this.loadEnds();
    if (this.hasFailed) this.reload(false);
  }

  /** Shows at once what is there: a request that fails or takes long costs only its own part. */
  protected override onReply(name: string, reply: unknown): void {
    if (isRefused(reply)) return;
    this.shown = { ...this.shown, [name]: reply };
    this.render();
  }

  protected override onDataLoaded(): void {
    this.hasFailed = false;
    super.onDataLoaded();
  }

  protected override onDataLoadError(_error: CallError): void {
    this.hasFailed = true;
  }
}
