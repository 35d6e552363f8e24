/*
 * Draws the form for changing a password: three password fields in one card, with a submit button
 * inside the same form element.
 */
import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

/**
 * Translates the label itself, so callers pass the plain English text. `autocomplete` tells a
 * password manager whether to fill in the known password or offer a new one.
 */
const password = (label: string, hook: string, name: string, autocomplete: string) =>
  panel(field({ label: tr(label), hook, input: { name, type: "password", autocomplete } }));

/**
 * `novalidate` keeps the browser's own checks from holding back a submit.
 */
export const changePassword = () => html`
  <form class="js-password c-form" novalidate>
    ${card([
      password(
        "Enter the current password",
        "js-current-password",
        "old_password",
        "current-password",
      ),
      password("Enter a new password", "js-user-passwd", "passwd", "new-password"),
      password(
        "Enter the new password again",
        "js-user-passwd-confirm",
        "passwd_confirm",
        "new-password",
      ),
    ])}
    ${screenFooter(
      button({
        hook: "js-change-passwd",
        type: "submit",
        text: tr("Change your password"),
        isBig: true,
      }),
    )}
  </form>
`;
