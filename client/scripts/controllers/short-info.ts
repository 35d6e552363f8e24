import type { QMItemView } from "../views/base/item-view";
import type { Differences, ShortInfoView } from "../views/short-info";
import { FrameController } from "./frame";

/** The status header: the player's health, energy, money and level over every screen. */
export class ShortInfoController extends FrameController<ShortInfoView> {
  init(): void {
    this.show("short-info", this.app.page.header);
  }

  /** Loads the header anew, past what is remembered of it. */
  refresh(): void {
    this.view?.invalidateCacheAndReload();
  }

  /** Shows at once what an accepted action has changed; the next load brings the server's word. */
  changeUserParams(differences: Differences): void {
    this.view?.changeUserParams(differences);
  }

  /** Brings up what a screen tells that the player has won, and ends when it is there. */
  async receive({ element }: QMItemView): Promise<void> {
    await this.view?.receive(element);
  }

  changeEnergy(difference: number): void {
    this.changeUserParams({ energy: difference });
  }
}
