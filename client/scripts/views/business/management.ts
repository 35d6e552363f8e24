/*
 * Shows the votes of a corporation's shareholders and sends the player's answers to them. The
 * votes are loaded next to the data that the corporation's tabs share. Four tap handlers, for and
 * against a proposal or a buyout of shares, differ only in the request they name and pass through
 * one private method. Another tap opens the dialog for new proposals.
 */
import type { Pointer } from "../../requests";
import type { CorporationOffice, Votes } from "../../requests/replies/corporations";
import { management } from "../../templates/business/management";
import { load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { CorporationTabView, officeData } from "./corporation-tab-view";

interface Data {
  readonly corporationInfo: CorporationOffice;
  readonly corporationVotes: Votes;
}

/**
 * Narrows the known pointers to those that answer a vote or a buyout, so a mistyped or unrelated
 * one fails to compile.
 */
type Answer = Extract<Pointer, `business.proposeVote${string}` | `business.stocksBuyout${string}`>;

/** What the shareholders of a corporation are asked, and what they have decided. */
export default class ManagementView extends CorporationTabView<Data> {
  override readonly data = load({
    ...officeData(this.options),
    corporationVotes: {
      pointer: "business.corporationVotes",
      corporationId: this.options.corporationId,
    },
  });
  override get events(): EventMap {
    return {
      "click js-proposals": this.gotoProposals,
      "click js-vote-positive": this.votePositive,
      "click js-vote-negative": this.voteNegative,
      "click js-buyout-accept": this.buyoutStocksAccept,
      "click js-buyout-reject": this.buyoutStocksReject,
    };
  }

  protected template() {
    return management(this.loaded.corporationVotes);
  }

  gotoProposals() {
    this.app.screens.dialog("business/initiative", {
      corporationId: this.options.corporationId,
    });
  }

  votePositive(tap: Tap) {
    // The promise is returned here and in the other three handlers, so whoever calls them can wait
    // for the answer to be dealt with.
    return this.#answer(tap, "business.proposeVotePositive");
  }

  voteNegative(tap: Tap) {
    return this.#answer(tap, "business.proposeVoteNegative");
  }

  buyoutStocksAccept(tap: Tap) {
    return this.#answer(tap, "business.stocksBuyoutAccept");
  }

  buyoutStocksReject(tap: Tap) {
    return this.#answer(tap, "business.stocksBuyoutReject");
  }

  /** It ends once the screen shows what has come of it. */
  #answer({ element: { dataset } }: Tap, pointer: Answer) {
    // The tapped element has to carry the id in its data-solution-id attribute; dataset values are
    // strings, hence the conversion.
    const solutionId = Number(dataset.solutionId);
    const { corporationId } = this.options;
    return this.send(pointer, { solutionId, corporationId }, { shownBy: this });
  }
}
