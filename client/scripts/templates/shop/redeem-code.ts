/*
 * Draws the form for typing in a gift code, with whatever was typed before already filled in.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";

interface Shown {
  /** As it was typed. */
  readonly code: string;
}

/**
 * Capitals and spelling help are off, since a keyboard that corrects words would change a code.
 * `enterkeyhint` only labels the Enter key.
 */
export const redeemCode = ({ code }: Shown) => html`
  <form class="c-form">
    ${card(
      panel(
        field({
          label: tr("Redeem Code"),
          hook: "js-code",
          value: code,
          input: {
            name: "code",
            placeholder: tr("Enter code"),
            autocomplete: "off",
            autocapitalize: "off",
            spellcheck: "false",
            enterkeyhint: "go",
          },
        }),
      ),
    )}
    ${button({ hook: "js-redeem-code", type: "submit", text: tr("Redeem"), isBig: true })}
  </form>
`;
