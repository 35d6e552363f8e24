import type { TemplateResult } from "lit-html";
import { currencyIcon } from "./money";

const currencies = ["zg", "zd"];

/**
 * A code stands by itself or right behind its amount, and never within a word of any script. The groups stay
 * among the pieces when a text is split; iOS 16 can't look behind.
 */
const codes = /((?:^|[^\p{L}\p{M}\p{N}])\p{N}*)(zg|zd)(?![\p{L}\p{M}\p{N}])/u;

/**
 * A text as the pieces that a template shows. The first code of each currency becomes its icon, so
 * that a price reads as one: "Pay 100zg?".
 */
export function withIcons(text: string): (string | TemplateResult)[] {
  const shown = new Set<string>();
  return text.split(codes).map((piece) => {
    if (!currencies.includes(piece) || shown.has(piece)) return piece;
    shown.add(piece);
    return currencyIcon(piece);
  });
}
