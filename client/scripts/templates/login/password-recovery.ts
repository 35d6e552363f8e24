/*
 * Builds the form that asks for the e-mail to which a reset link will go. The browser does not
 * check the address on submit because of novalidate, but maxlength still stops typing at 255
 * characters.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { field } from "../parts/field";

export const passwordRecovery = () => html`
  <form class="js-recovery c-card sign-in__form" novalidate>
    <p>
      ${tr(
        "Enter your e-mail in which you are registered Morvanta. On it will be sent a link to reset your password.",
      )}
    </p>
    ${field({
      label: tr("E-mail"),
      hook: "js-user-email",
      input: { name: "email", type: "email", maxlength: 255, autocomplete: "email" },
    })}
    ${button({ hook: "js-sign-up-submit", type: "submit", text: tr("Send data") })}
  </form>
`;
