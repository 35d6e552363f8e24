/*
 * Draws the form for another e-mail address, filled with the present one. `novalidate` keeps the
 * browser from stopping the submit with its own messages, while the type `email` still suits the
 * keyboard on a phone.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

interface Shown {
  /**
   * Blanks around it are cut off before it fills the field.
   */
  readonly email: string;
}

export const changeEmail = ({ email }: Shown) => html`
  <form class="js-email c-form" novalidate>
    ${card(
      panel(
        field({
          label: tr("Enter the new address"),
          hook: "js-new-email",
          input: { name: "email", type: "email", value: email.trim(), autocomplete: "email" },
          hint: tr(
            "At this address will be sent an email with a link to confirm the change mailbox",
          ),
        }),
      ),
    )}
    ${screenFooter(
      button({ hook: "js-change-email", type: "submit", text: tr("Change E-mail"), isBig: true }),
    )}
  </form>
`;
