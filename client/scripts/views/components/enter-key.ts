import { detectPlatform } from "../../platform/device";
import type { Tap } from "../base/taps";

/** Safari ends a composition before it tells of the key that ended it; only the code tells then. */
export const isComposing = ({ isComposing, keyCode }: KeyboardEvent) =>
  isComposing || keyCode === 229;

/**
 * The Enter key sends what stands in a text field, and breaks the line with Shift or Ctrl. On phones
 * it always breaks the line, as everywhere there.
 */
export function sendByEnter({ element, event }: Tap, send: () => unknown): unknown {
  if (!(event instanceof KeyboardEvent) || event.key !== "Enter") return undefined;
  if (!(element instanceof HTMLTextAreaElement) || isComposing(event)) return undefined;
  if (event.shiftKey || detectPlatform() !== "browser") return undefined;
  event.preventDefault();
  if (!event.ctrlKey) return send();
  element.setRangeText("\n", element.selectionStart, element.selectionEnd, "end");
  return element.dispatchEvent(new Event("input", { bubbles: true }));
}
