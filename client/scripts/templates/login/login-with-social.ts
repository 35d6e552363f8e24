/*
 * Builds the screen that follows an entrance through Vkontakte and asks whether the player already
 * has an account. It has two states, set by hasAccount: at first a button to say yes, then the
 * sign-in form in its place. Creating an account and going back are offered in both.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { field } from "../parts/field";
import { signInCover } from "../sign-in-cover";

interface Shown {
  readonly hasAccount: boolean;
}

/**
 * Rendered only once hasAccount is true, so js-login-form and its button cannot be found on the
 * page before that.
 */
const signIn = () => html`
  <form id="js-login-form-fields" class="js-login-form c-card sign-in__form">
    ${field({
      label: tr("Username"),
      input: { name: "login", maxlength: 255, autocomplete: "username", autocapitalize: "none" },
    })}
    ${field({
      label: tr("Password"),
      input: { name: "password", type: "password", autocomplete: "current-password" },
    })}
    ${button({ id: "js-login-btn", hook: "js-login-btn", type: "submit", text: tr("Login") })}
  </form>
`;

/**
 * The button for an existing account and the form exclude each other, so the screen has to be
 * rendered again with hasAccount set to move from one to the other.
 */
export const loginWithSocial = ({ hasAccount }: Shown) => html`
  ${signInCover()}
  <section class="c-card sign-in__form">
    <p>${tr("Entrance via Vkontakte performed.")}</p>
    <h2>${tr("Do you already have an account Morvanta?")}</h2>
    ${
      hasAccount
        ? null
        : button({
            id: "js-show-form-btn",
            hook: "js-show-form-btn",
            text: tr("I already have an account"),
          })
    }
    ${button({
      id: "js-register-btn",
      hook: "js-register-btn",
      text: tr("No, create an account"),
      kind: "secondary",
    })}
  </section>
  ${hasAccount ? signIn() : null}
  ${button({ hook: "js-back", text: tr("Back"), kind: "quiet" })}
`;
