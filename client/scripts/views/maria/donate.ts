/*
 * Sends the gift together with the city's id, reports it to the analytics only if a reply came,
 * and hands that reply back to the base class either way.
 */
import { type Donation, DonationView } from "../business/donation-view";

interface Options {
  readonly cityId: number;
}

/** Gives the player's money to the city. */
export default class CityHallDonateView extends DonationView<Options> {
  protected async give(donation: Donation) {
    const { cityId } = this.options;
    const reply = await this.send("cityHall.donate", { ...donation, cityId });
    const { amount, currency } = donation;
    if (reply) this.app.ga("send", "event", "city hall", "donation", currency, Number(amount));
    return reply;
  }
}
