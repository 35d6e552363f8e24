/*
 * Lays out the sign-in screen: the cover, a card for new players, the form for those with an
 * account, and the terms. It holds no state and handles no input; the hooks and the link data on
 * its buttons are what the handlers go by. The device and the list of networks decide which
 * optional parts appear.
 */
import { html } from "lit-html";
import type { NetworkName } from "../models/social-networks";
import { tr } from "../texts";
import { data } from "./parts/attributes";
import { button } from "./parts/button";
import { field } from "./parts/field";
import { to } from "./parts/links";
import { networkButtons } from "./parts/network-buttons";
import { signInCover } from "./sign-in-cover";

interface Shown {
  /**
   * An empty list drops the whole block, together with the "or" that joins it to the form.
   */
  readonly networks: readonly NetworkName[];
  /**
   * Quick Start is offered on phones only; elsewhere a new player has just the way to sign-up.
   */
  readonly isPhone: boolean;
}

/**
 * The link for a forgotten password sits inside the form, so it needs type="button": a button
 * without a type would submit the form when tapped. The login field turns off capitals and spell
 * checking, as a phone's keyboard could otherwise alter the name while it is typed.
 */
export const login = ({ isPhone, networks }: Shown) => html`
  ${signInCover()}
  <section class="c-card sign-in__newcomers">
    <img src="./images/login/newcomers.png" width="334" height="60" alt="" />
    ${button({
      hook: "js-goto-dialog",
      text: tr("New Player"),
      isBig: true,
      data: to("login/sign-up"),
    })}
    ${
      isPhone ? button({ hook: "js-quickstart", kind: "secondary", text: tr("Quick Start") }) : null
    }
  </section>
  <section class="c-card">
    <form class="login-form sign-in__form">
      ${field({
        label: tr("Username"),
        hook: "js-user-login",
        input: {
          name: "login",
          maxlength: 255,
          autocomplete: "username",
          autocapitalize: "none",
          spellcheck: "false",
        },
      })}
      ${field({
        label: tr("Password"),
        hook: "js-user-password",
        input: { name: "password", type: "password", autocomplete: "current-password" },
      })}
      <div class="sign-in__enter">
        <button type="button" class="c-link js-goto-dialog" ${data(to("login/password-recovery"))}>
          ${tr("Forgot password?")}
        </button>
        ${button({ hook: "js-login", type: "submit", text: tr("Login"), isBig: true })}
      </div>
      ${
        networks.length > 0
          ? html`
            <div class="c-networks">
              <span>${tr("or")}</span>
              ${networkButtons("js-login-external", networks)}
            </div>
          `
          : null
      }
    </form>
  </section>
  <p class="sign-in__terms">
    ${tr("Authorizing, you agree with the terms")}<br />
    <button type="button" class="c-link js-goto-dialog" ${data(to("login/policy"))}>
      ${tr("User Agreement")}
    </button>
    <button type="button" class="c-link js-goto-dialog" ${data(to("login/rules"))}>
      ${tr("Game Rules")}
    </button>
  </p>
`;
