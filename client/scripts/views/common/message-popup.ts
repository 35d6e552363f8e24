import type { Gain } from "../../templates/parts/gains";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  /** What the player has got: it flies to where they find it. */
  readonly gain?: Gain;
  /** Runs once the popup has gone. */
  readonly callback?: () => unknown;
  /** True: see the field of the same name. */
  readonly isNews?: boolean;
}

/** The base of popups that tell the player something and offer one button. */
export abstract class MessagePopupView<Message extends object> extends QMItemView<
  Options & Message
> {
  override isNews = this.options.isNews ?? false;
  override get events(): EventMap {
    return { "click js-ok": this.jsBack };
  }

  override initialize() {
    super.initialize();
    if (this.options.gain) this.app.shortInfo.receive(this);
  }

  /** The phone's back key says as much as the button. */
  override async jsBack() {
    const { callback, onBack } = this.options;
    this.back();
    await callback?.();
    await onBack?.();
  }
}
