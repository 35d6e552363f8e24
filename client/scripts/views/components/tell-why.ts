import { type CallError, flashes, saysNo } from "../../server/call";
import type { QMItemView } from "../base/item-view";

/**
 * Several things may keep the player from what takes energy, each with a remedy of its own. The server says them
 * in words only: whoever has less energy than it takes finds the way to more.
 */
export function tellWhy(view: QMItemView, error: CallError, energy: number): void {
  const { screens, shortInfo } = view.app;
  const lacksEnergy = (shortInfo.view?.energy ?? energy) < energy;
  if (!saysNo(error)) view.showFailure(error);
  else
    for (const msg of flashes(error))
      screens.modal("common/info-popup", { msg, trouble: "refused", lacksEnergy });
}
