import { html, type TemplateResult } from "lit-html";

const icons: Readonly<Record<string, TemplateResult>> = {
  zg: html`<i class="o-icon--zgold" role="img" aria-label="zGold"></i>`,
  zd: html`<i class="o-icon--zdollar" role="img" aria-label="dAdizuro"></i>`,
};

/** The group keeps the codes among the pieces when a text is split. */
const codes = /(zg|zd)/;
/** Digits may touch a code that stands for a currency, letters may not. */
const separateCodes = /(?<!\p{L})(zg|zd)(?!\p{L})/u;

/**
 * A message as the pieces that a template shows. The first code of each currency becomes its icon,
 * so that a price reads as one: "Pay 100zg?".
 */
export function message(text: string): (string | TemplateResult)[] {
  const shown = new Set<string>();
  return text.split(separateCodes.test(text) ? separateCodes : codes).map((piece) => {
    const icon = icons[piece];
    if (!icon || shown.has(piece)) return piece;
    shown.add(piece);
    return icon;
  });
}
