/*
 * Draws the form for another nickname, with the price in the footer it shares with the avatar
 * form. `novalidate` leaves out the browser's own checks on submit.
 */
import { html } from "lit-html";
import type { ChangePrice } from "../../requests/replies/account";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { changeFooter } from "./change-footer";

interface Shown {
  /**
   * Serves as the placeholder, not as the value: the field starts empty, and the present name is
   * not sent unless it is typed.
   */
  readonly username: string;
  readonly price: ChangePrice;
}

export const changeNickname = ({ username, price }: Shown) => html`
  <form class="js-username c-form" novalidate>
    ${card(
      panel(
        field({
          label: tr("Enter a new nickname"),
          hook: "js-new-username",
          input: {
            name: "username",
            type: "text",
            placeholder: username,
            autocomplete: "username",
            spellcheck: "false",
          },
        }),
      ),
    )}
    ${changeFooter("js-buy-username", price)}
  </form>
`;
