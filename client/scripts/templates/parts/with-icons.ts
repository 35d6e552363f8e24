import type { TemplateResult } from "lit-html";
import { currencyIcon } from "./money";

const currencies = ["zg", "zd"];

/** The groups stay among the pieces when a text is split. */
const codes = /(zg|zd)/;
/** Digits may touch a code that stands for a currency, letters may not. iOS 16 can't look behind. */
const separateCodes = /(^|\P{L})(zg|zd)(?!\p{L})/u;

/**
 * A text as the pieces that a template shows. The first code of each currency becomes its icon, so
 * that a price reads as one: "Pay 100zg?".
 */
export function withIcons(text: string): (string | TemplateResult)[] {
  const shown = new Set<string>();
  return text.split(separateCodes.test(text) ? separateCodes : codes).map((piece) => {
    if (!currencies.includes(piece) || shown.has(piece)) return piece;
    shown.add(piece);
    return currencyIcon(piece);
  });
}
