/*
 * Gives such screens their layout without the frame, and a tap that leads to signing in again.
 */
import { QMItemView } from "./base/item-view";
import type { EventMap } from "./base/taps";

/** The base of the full screens that stop the game. */
export abstract class StoppedView extends QMItemView {
  override readonly className: string = "l-gap sign-in-layout";
  override hidesFrame = true;
  override readonly popups = "none";
  override get events(): EventMap {
    return { "click js-reauth": this.reauth };
  }
  /**
   * Taken once, so rendering again does not move it.
   */
  protected readonly time = new Date();

  override initialize() {
    super.initialize();
    this.app.page.hideCover();
  }

  reauth() {
    this.app.screens.main("auto_login");
  }
}
