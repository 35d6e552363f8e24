/*
 * Proposes to appoint or dismiss a manager of a corporation. Tapping hire or fire merely marks a
 * shareholder; the proposal goes out on saving, when the marked person is looked up in the loaded
 * list. That person's status there decides which of the two requests is sent.
 */
import { changeManagers } from "../../templates/business/change-managers";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { ProposalView } from "./proposal-view";

export default class InitiativeManagerView extends ProposalView {
  override title = "Change manager";
  override readonly data = load({
    shareHolders: { pointer: "business.shareHolders", corporationId: this.options.corporationId },
  });
  override get events(): EventMap {
    // Both taps share a handler because the direction isn't taken from the button but worked out
    // on saving.
    return { "click js-hire": this.onSelect, "click js-fire": this.onSelect };
  }

  /** The one who is to become a manager, or to be one no longer. */
  #chosen = 0;

  protected template() {
    const { listStockholders: holders } = this.loaded.shareHolders;
    return changeManagers({ holders, chosen: this.#chosen });
  }

  onSelect({ element }: Tap) {
    this.#chosen = Number(element.dataset.userId);
    this.render();
  }

  protected saveProposal() {
    const { listStockholders: holders } = this.loaded.shareHolders;
    const chosen = holders.find(({ id }) => id === this.#chosen);
    if (!chosen)
      return this.showMessage(
        tr("Select manager you want to fire or shareholder you want to hire as new manager"),
      );
    // A holder with the status "manager" leads to business.proposeChangeManagerDown, any other
    // status to business.proposeChangeManagerUp.
    const way = chosen.status === "manager" ? "Down" : "Up";
    const { corporationId } = this.options;
    return this.propose(`business.proposeChangeManager${way}`, {
      userId: chosen.id,
      corporationId,
    });
  }
}
