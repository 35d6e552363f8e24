import { html, nothing } from "lit-html";
import type { Currency } from "../../requests/contract";
import { tr } from "../../texts";
import { buttonGroup } from "./button-group";
import type { Content } from "./content";
import { currencyIcon, currencyName } from "./money";

interface CurrencyChoice {
  readonly selected: Currency;
  /** How much the player has of each. */
  readonly balances?: Readonly<Record<Currency, Content>>;
  readonly disabled?: boolean;
}

/** The currency of a form. Only the one that is not chosen has the hook, which changes between them. */
export const currencyChoice = ({ selected, balances, disabled = false }: CurrencyChoice) => html`
  <div class="c-currency">
    ${buttonGroup({
      label: tr("Currency"),
      hook: "",
      selected,
      choices: (["zd", "zg"] as const).map((currency) => ({
        value: currency,
        disabled,
        hook:
          currency === selected
            ? ""
            : `o-switcher ${selected === "zg" ? "o-switcher--active" : ""}`,
        text: html`
          ${currencyIcon(currency)}
          <span>${currencyName(currency)}${balances ? html`<small>${balances[currency]}</small>` : nothing}</span>
        `,
      })),
    })}
  </div>
`;
