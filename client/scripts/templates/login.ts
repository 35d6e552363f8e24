import { html } from "lit-html";
import { tr } from "../texts";
import { actions } from "./parts/actions";
import { data } from "./parts/attributes";
import { button } from "./parts/button";
import { field } from "./parts/field";
import { to } from "./parts/links";
import { signInCover } from "./sign-in-cover";

interface Shown {
  readonly busy: string | undefined;
  readonly isPhone: boolean;
}

export const login = ({ busy, isPhone }: Shown) => html`
  ${signInCover()}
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
    ${button({ hook: "js-login", type: "submit", text: tr("Login"), busy })}
    <button type="button" class="c-link js-goto-dialog" ${data(to("login/password-recovery"))}>
      ${tr("Forgot password?")}
    </button>
  </form>
  <footer class="sign-in__footer">
    ${actions([
      isPhone
        ? button({ hook: "js-quickstart", kind: "secondary", text: tr("Quick Start"), busy })
        : null,
      button({
        hook: "js-goto-dialog",
        kind: "secondary",
        text: tr("New Player"),
        data: to("login/sign-up"),
      }),
    ])}
    <p class="sign-in__terms">
      ${tr("Authorizing, you agree with the terms")}<br />
      <button type="button" class="c-link js-goto-dialog" ${data(to("login/policy"))}>
        ${tr("User Agreement")}
      </button>
      <button type="button" class="c-link js-goto-dialog" ${data(to("login/rules"))}>
        ${tr("Game Rules")}
      </button>
    </p>
  </footer>
`;
