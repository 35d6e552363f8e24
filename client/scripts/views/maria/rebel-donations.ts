/*
 * Keeps the sums typed for each uprising and sends them as a donation. A screen passes its input
 * taps to `type` and its button taps to `give`, and reads the sums back through `typed` when it
 * draws. `give` checks the sums, sends them by one of two requests, and forgets them once a reply
 * has come.
 */
import { isNoSum, sumIn } from "../../models/amount";
import { rebelStatus } from "../../models/rebel-status";
import type { TypedSums } from "../../templates/maria/rebel-donation";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import type { QMItemView } from "../base/item-view";
import type { Tap } from "../base/taps";

const nothingTyped: TypedSums = { zd: "", zg: "" };

/** The text key of why this can't be given; nothing where it can. An empty field is nothing. */
function problemWith({ zd, zg }: TypedSums): string | undefined {
  // Each amount is checked alone before they are added; otherwise -5 and 10 would pass as 5.
  for (const amount of [zd, zg]) {
    if (isNoSum(amount)) return "The amount can only consist of digits";
    if (sumIn(amount) < 0) return "The amount must be greater than zero";
  }
  // One filled field is enough: "" and "3" add up to 3, while two empty ones ask for a sum.
  return sumIn(zd) + sumIn(zg) > 0 ? undefined : "Specify the sum";
}

/** What the player gives to uprisings, on any screen that shows the `rebelDonation`. */
export class RebelDonations {
  readonly #screen: QMItemView;
  /** By war. */
  readonly #typed = new Map<number, TypedSums>();

  constructor(screen: QMItemView) {
    this.#screen = screen;
  }

  typed(warId: number): TypedSums {
    return this.#typed.get(warId) ?? nothingTyped;
  }

  type(tap: Tap): void {
    const { rebelWarId, currency } = tap.element.dataset;
    const war = Number(rebelWarId);
    // Builds a new object instead of changing the old one, which may be `nothingTyped`, shared by
    // all wars without an entry.
    this.#typed.set(war, {
      ...this.typed(war),
      [currency === "zg" ? "zg" : "zd"]: fieldValue(tap),
    });
    this.#screen.render();
  }

  async give({ element }: Tap): Promise<void> {
    const screen = this.#screen;
    const rebelWarId = Number(element.dataset.rebelWarId);
    const typed = this.typed(rebelWarId);
    const problem = problemWith(typed);
    if (problem) return screen.showMessage(tr(problem));
    // The button carries the status of the war, which decides between the agitation request and
    // the plain one.
    const isAgitating = Number(element.dataset.status) === rebelStatus.AGITATION;
    // Without a reply the typed sums stay, so the player can try again.
    if (!(await this.#send(rebelWarId, typed, isAgitating))) return;
    this.#typed.delete(rebelWarId);
    screen.render();
  }

  /** A popup tells what has come of it. */
  async #send(rebelWarId: number, { zd, zg }: TypedSums, isAgitating: boolean) {
    const screen = this.#screen;
    const how = { shownBy: screen };
    const { screens } = screen.app;
    const given = { zdAmount: sumIn(zd), zgAmount: sumIn(zg) };
    const sums = { rebelWarId, ...given };
    if (isAgitating) {
      const reply = await screen.send("military.rebelWar.agitation_donate", sums, how);
      // The given sums are spread last, so they win over reply fields of the same name.
      if (reply) screens.modal("maria/rebel_wars/agitation-popup", { ...reply, ...given });
      return reply;
    }
    const reply = await screen.send("military.rebelWar.donate", sums, how);
    if (reply) screens.modal("maria/rebel_wars/donate-popup", { ...reply, ...given });
    return reply;
  }
}
