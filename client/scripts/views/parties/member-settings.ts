/*
 * Offers the actions on one member of the party in a popup. Three of them send the membership's id
 * through `#change`, which then reports the event, goes back and shows the reply. Taking someone
 * off the parliamentary list and excluding them send requests of their own, because their options
 * or their way of showing the outcome differ. Changing the rights moves on to another dialog.
 */
import { memberSettings } from "../../templates/parties/member-settings";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { PartyView } from "./party-view";

interface Options {
  /** The membership, not the player. */
  readonly memberId: number;
}

/**
 * Requests that need nothing but the membership's id, which is why `#change` can send them all
 * alike.
 */
type Change =
  | "party.member.set.master"
  | "party.rights.remove.all"
  | "party.member.parliament.add"
  | "party.member.remove";

/** What can be done about a member of the player's party. */
export default class MemberSettingsPopup extends PartyView<Options> {
  override readonly data = load({
    info: { pointer: "party.member", memberId: this.options.memberId },
  });
  override get events(): EventMap {
    return {
      "click js-set-master": this.appoint,
      "click js-remove-from-office": () => this.#change("party.rights.remove.all"),
      "click js-change-rights": this.changeRights,
      "click js-add-to-parliament-list": this.nominate,
      "click js-remove-from-parliament-list": this.takeOffList,
      "click js-remove-from-members": this.exclude,
    };
  }

  protected template() {
    return memberSettings(this.loaded.info);
  }

  /**
   * Returns the content as it is, in place of the layout that the base class would give it.
   */
  protected override layout(content: ReturnType<PartyView["template"]>) {
    return content;
  }

  appoint() {
    this.askFirst(tr("Are you sure you would like to set a new manager?"), () =>
      this.#change("party.member.set.master", "promote to leader"),
    );
  }

  changeRights() {
    const { memberId } = this.options;
    // The popup closes first, so that the dialog doesn't open on top of it.
    this.close();
    this.app.screens.dialog("parties/change-permissions", { memberId });
  }

  nominate() {
    this.askFirst(tr("Do you want to include this character in the parliamentary list?"), () =>
      this.#change("party.member.parliament.add", "delegate"),
    );
  }

  takeOffList() {
    // This request wants the id of the player, not of the membership that the popup was opened
    // with.
    const { user_id: userId } = this.loaded.info.member.PartyMember;
    this.askFirst(
      tr("Do you want to exclude this character from parliamentary list?"),
      async () => {
        const reply = await this.send("party.member.parliament.remove", { userId });
        if (reply) this.#end(reply);
      },
    );
  }

  exclude() {
    this.askFirst(tr("Do you want to exclude this character from the party?"), async () => {
      const { memberId } = this.options;
      // `back` takes the popup away after this, so the outcome is shown by the full-screen view
      // behind it.
      const how = { shownBy: this.app.screens.fullScreen };
      if (!(await this.send("party.member.remove", { memberId }, how))) return;
      // The report reads the username from this view's loaded data, so it is made before the view
      // is left.
      this.#report("kick");
      this.back();
    });
  }

  async #change(pointer: Change, action?: string) {
    const reply = await this.send(pointer, { memberId: this.options.memberId });
    if (!reply) return;
    // Removing all rights passes no action and so goes unreported.
    if (action) this.#report(action);
    this.#end(reply);
  }

  #report(action: string) {
    this.app.ga("send", "event", "party", action, this.loaded.info.member.User.username);
  }

  #end(reply: object) {
    this.back();
    this.showSuccess(reply);
  }
}
