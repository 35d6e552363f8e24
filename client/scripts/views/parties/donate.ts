import { type Donation, DonationView } from "../business/donation-view";

interface Options {
  readonly partyId: number;
}

/** Puts the player's own money into the treasury of a party. */
export default class PartyDonateView extends DonationView<Options> {
  protected give(donation: Donation) {
    return this.send("party.treasure.donate", { ...donation, partyId: this.options.partyId });
  }
}
