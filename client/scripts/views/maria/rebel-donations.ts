import { isNoNumber } from "../../models/amount";
import { rebelStatus } from "../../models/rebel-status";
import { donationKey, type Typed } from "../../templates/maria/rebel-donation";
import { tr } from "../../texts";
import { fieldValue } from "../base/forms";
import type { QMItemView } from "../base/item-view";
import type { Tap } from "../base/taps";

const nothing: Typed = { zd: "", zg: "" };

/** The text key of why this can't be given; nothing where it can. An empty field is nothing. */
function problemWith({ zd, zg }: Typed): string | undefined {
  for (const amount of [zd, zg]) {
    if (isNoNumber(amount)) return "The amount can only consist of digits";
    if (Number(amount) < 0) return "The amount must be greater than zero";
  }
  return Number(zd) + Number(zg) > 0 ? undefined : "Specify the sum";
}

/** What the player gives to uprisings, on any screen that shows the `rebelDonation`. */
export class RebelDonations {
  readonly #screen: QMItemView;
  /** By war. */
  readonly #typed = new Map<number, Typed>();

  constructor(screen: QMItemView) {
    this.#screen = screen;
  }

  typed(warId: number): Typed {
    return this.#typed.get(warId) ?? nothing;
  }

  type(tap: Tap): void {
    const { rebelWarId, currency } = tap.element.dataset;
    const war = Number(rebelWarId);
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

    const given = { zdAmount: Number(typed.zd), zgAmount: Number(typed.zg) };
    const sums = { rebelWarId, ...given };
    const how = { busy: donationKey(rebelWarId) };
    const { screens, shortInfo } = screen.app;
    if (Number(element.dataset.status) === rebelStatus.AGITATION) {
      const reply = await screen.send("military.rebelWar.agitation_donate", sums, how);
      if (!reply) return;
      screens.modal("maria/rebel_wars/agitation-popup", { ...reply, ...given });
    } else {
      const reply = await screen.send("military.rebelWar.donate", sums, how);
      if (!reply) return;
      screens.modal("maria/rebel_wars/donate-popup", { ...reply, ...given });
    }
    this.#typed.delete(rebelWarId);
    screen.render();
    shortInfo.refresh();
  }
}
