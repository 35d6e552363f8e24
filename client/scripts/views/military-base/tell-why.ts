import { type CallError, flashes } from "../../server/call";
import type { QMItemView } from "../base/item-view";

/** Several things may keep the player from a fight, each with a remedy of its own. */
export function tellWhy(view: QMItemView, error: CallError): void {
  view.showFailure(error);
  for (const msg of flashes(error).slice(1)) view.showMessage(msg);
}
