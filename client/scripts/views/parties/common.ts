/*
 * Shows one party and carries out what the player can do about it. Joining, leaving, disbanding
 * and buying seats end in `#act`, which sends the request and, if it succeeds, goes back and shows
 * the reply. Joining is sent at once, while the other three ask the player first. Managing the
 * party and choosing friends just open further dialogs.
 */
import { replace } from "../../formats/strings";
import type { OptionsOf, Pointer } from "../../requests";
import { partyOverview } from "../../templates/parties/common";
import { to } from "../../templates/parts/links";
import { tr } from "../../texts";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { gateTo } from "../components/gate";
import { PartyTab, requestsCount } from "./party-tab";

/** Any party: what it wants, who leads it, and how to join or to leave. */
export default class PartyOverviewView extends PartyTab {
  override readonly remedy = { text: "Parties", to: to("parties") };
  override readonly data = load({
    info: { pointer: "party.info", partyId: this.options.screen_options },
    friends: dispensable({ pointer: "party.friends", partyId: this.options.screen_options }),
    ...requestsCount,
  });
  override get events(): EventMap {
    return {
      "click js-goto-party-level-up": () => this.withPassport(() => void this.offerPlaces()),
      "click js-goto-party-manage": () =>
        this.withPassport(() => this.app.screens.dialog("parties/manage")),
      "click js-disband-party": () => this.withPassport(() => this.disband()),
      "click js-leave-party": this.leave,
      "click js-join-to-party": this.join,
      "click js-friendly-select": this.chooseFriends,
    };
  }

  protected template() {
    const { info, friends } = this.loaded;
    return partyOverview({
      info,
      friends,
      gate: gateTo(this.app, "UserJoinParty", info.currentLevel),
    });
  }

  protected override get isMember() {
    // This can be read before the data has come, hence the `?.`. Until then, or if the info
    // doesn't say, the base class decides.
    return this.loaded?.info.is_member ?? super.isMember;
  }

  protected override loadedTitle() {
    return this.#party.name;
  }

  /**
   * Needs the loaded data: unlike `isMember`, it makes no allowance for `loaded` being undefined.
   */
  get #party() {
    return this.loaded.info.party.Party;
  }

  /**
   * Works in two requests: the first fetches the price for the question, and the second, which
   * buys the seats, goes out once the player has agreed.
   */
  async offerPlaces() {
    const partyId = this.#party.id;
    const reply = await this.send("party.level.up.price", { partyId });
    if (!reply) return;
    const { price, currency } = reply.price;
    const text = tr("Purchase +25 seats in the party for {price}?");
    // The price goes in after the translation, so each translation has to keep the `{price}` mark.
    // A price of 50 in "zg" fills it with "50 zg".
    const question = replace({ "{price}": `${price} ${currency}` }, text);
    const callback = () => this.#act("party.level.up", { partyId });
    this.leadOn(() => this.askFirst(question, callback));
  }

  disband() {
    this.askFirst(tr("Are you sure you want to disband the party?"), async () => {
      // Read before the request, because `#act` leaves this view on success and the name is still
      // needed for the event after that.
      const { name } = this.#party;
      if (await this.#act("party.disband", {}))
        this.app.ga("send", "event", "party", "dismiss", name);
    });
  }

  leave() {
    this.askFirst(
      tr(
        "Are you sure you want to leave the party? You will be excluded from the parliamentary list and lose the deputy chair.",
      ),
      () => this.#act("party.leave", {}),
    );
  }

  join() {
    return this.#act("party.join", { partyId: this.#party.id });
  }

  chooseFriends({ element }: Tap) {
    // Without an id this becomes 0, which the dialog takes as coming from no friend.
    const partyId = Number(element.dataset.partyId ?? 0);
    return this.withPassport(() => this.app.screens.dialog("parties/friendly-party", { partyId }));
  }

  /** Whatever was done, the party is another one now: the player goes back to where they came from. */
  async #act<P extends Pointer>(pointer: P, options: OptionsOf<P>) {
    const reply = await this.send(pointer, options);
    // The `false` tells `disband` that nothing was done, so it reports no event.
    if (!reply) return false;
    this.back();
    this.showSuccess(reply);
    return true;
  }
}
