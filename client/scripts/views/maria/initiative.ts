import { initiative } from "../../templates/maria/initiative";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { DiscussionView } from "../components/discussion-view";
import { governs, roleData } from "./city-hall-tab";

interface Options {
  readonly billId: number;
}

/** A bill with what citizens say of it; while it is an initiative, they can also change that. */
export default class InitiativeView extends DiscussionView<Options> {
  override title = "";
  override readonly hasLowScene = true;
  override readonly data = load({
    ...roleData,
    bill: { pointer: "cityHall.initiative", billId: this.options.billId },
  });
  override get events(): EventMap {
    return {
      "click js-edit-bill": this.editBill,
      "click js-vote-initiative-for": this.voteForInitiative,
      "click js-vote-initiative-against": this.voteAgainstInitiative,
    };
  }

  protected template() {
    const { bill, userStatus } = this.loaded;
    return initiative({ ...bill, governs: governs(userStatus), text: this.text });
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

  protected get comments() {
    return this.loaded.bill.BillComment;
  }

  protected addComment(body: string) {
    return this.sendText("cityHall.initiative.addComment", { ...this.#id, body });
  }

  protected openComment(commentId: number) {
    this.app.screens.dialog("maria/edit-comment", { ...this.#id, commentId });
  }

  get #id() {
    return { billId: this.options.billId };
  }

  /** One that fails can just be tapped again. */
  #vote(pointer: "cityHall.voteForInitiative" | "cityHall.voteAgainstInitiative") {
    return this.outcomeOf(pointer, this.#id, { reloads: true });
  }
}
