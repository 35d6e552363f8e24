/*
 * Shows a bill with its comments and passes the player's votes and new comments to the server. The
 * loaded bill, the role data and the unsent comment in `#comment` meet in `template`. Changing the
 * bill or a comment is left to dialogs, which get the ids they need from here.
 */
import { initiative } from "../../templates/maria/initiative";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { Draft } from "../components/draft";
import { governs, roleData } from "./city-hall-tab";

interface Options {
  readonly billId: number;
}

/** A bill with what citizens say of it; while it is an initiative, they can also change that. */
export default class InitiativeView extends QMItemView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly writesOn = true;
  override readonly data = load({
    ...roleData,
    bill: { pointer: "cityHall.initiative", billId: this.options.billId },
  });
  override get events(): EventMap {
    return {
      "click js-edit-bill": this.editBill,
      "click js-vote-initiative-for": this.voteForInitiative,
      "click js-vote-initiative-against": this.voteAgainstInitiative,
      "submit js-comment-form": this.sendComment,
      "click js-edit": this.editComment,
    };
  }

  /**
   * `sent` is a function because the bill is not loaded yet when this field is set; the comments
   * can be read only later.
   */
  readonly #comment = new Draft(this, { sent: () => this.loaded.bill.BillComment });

  protected template() {
    const { bill, userStatus } = this.loaded;
    // The bill's fields are spread first, so `governs` and `text` from this view win over fields
    // of the same name.
    return initiative({ ...bill, governs: governs(userStatus), text: this.#comment.text });
  }

  editBill() {
    this.app.screens.dialog("maria/edit-bill", this.#id);
  }

  voteForInitiative() {
    return this.#vote("cityHall.voteForInitiative");
  }

  voteAgainstInitiative() {
    return this.#vote("cityHall.voteAgainstInitiative");
  }

  async sendComment() {
    const body = this.#comment.text;
    // An empty comment stops here with a message, and no request is sent.
    if (body === "") return this.showMessage(tr("Comment cannot be empty"));
    await this.#comment.sendAndShow("cityHall.initiative.addComment", { ...this.#id, body });
  }

  editComment({ element }: Tap) {
    // Data attributes are strings, so the id is turned into a number before the dialog gets it.
    const commentId = Number(element.dataset.commentId);
    this.app.screens.dialog("maria/edit-comment", { ...this.#id, commentId });
  }

  get #id() {
    return { billId: this.options.billId };
  }

  /** One that fails can just be tapped again. */
  #vote(pointer: "cityHall.voteForInitiative" | "cityHall.voteAgainstInitiative") {
    return this.outcomeOf(pointer, this.#id, { shownBy: this });
  }
}
