/*
 * Builds tap handlers that open the injury or the energy popup from the player's info. That info
 * is fetched anew at each tap, so the popup shows current values, and without it a tap does
 * nothing.
 */
import type { App } from "../../app";
import type { ShortInfo } from "../../requests/player";
import type { EventMap } from "../base/taps";

/** What taps on the signs of injuries and food do. */
export const bodyHooks = ({ screens }: App, player: () => ShortInfo | undefined): EventMap => ({
  "click c-icon-injury--red"() {
    const info = player();
    if (!info) return;
    const { injured, traumasEffect } = info;
    screens.modal("common/injury-popup", { injured, traumasEffect });
  },
  "click c-icon-injury--green"() {
    const info = player();
    if (!info) return;
    const { eatEffects: items, user } = info;
    const recoveryTime = user.User.delta_recovery_energy;
    screens.modal("common/energy-popup", { items, recoveryTime });
  },
});
