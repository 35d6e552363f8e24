import { whyNoSum } from "../../models/amount";
import type { OptionsOf, Pointer } from "../../requests";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";
import type { CorporationOptions } from "./corporation-tab-view";

/** The base of the forms that propose something to the shareholders of a corporation. */
export abstract class ProposalView<Extra extends object = object> extends QMItemView<
  CorporationOptions & Extra
> {
  override get events(): EventMap {
    return { "click js-propose": this.saveProposal };
  }

  /** Whether a text says how much; if not, the player is told. */
  protected isSum(typed: string): boolean {
    const problem = typed ? whyNoSum(typed) : "You haven't input anything";
    if (problem) this.showMessage(tr(problem));
    return !problem;
  }

  /** Proposes what the form says, or tells what it lacks. */
  protected abstract saveProposal(): unknown;

  protected async propose<P extends Pointer>(pointer: P, options: OptionsOf<P>): Promise<void> {
    const reply = await this.send(pointer, options);
    if (!reply) return;
    this.leave();
    this.showSuccess(reply, "Action was successful");
  }

  protected leave(): void {
    this.back();
  }
}
