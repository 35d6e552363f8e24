/*
 * Draws the form in which a player who comes in by a social account picks an avatar, a name, a
 * home city and a referral code. It keeps no state: the caller hands in the draft and the errors,
 * and both are looked up by the name of a field. Events are left to whoever listens for the js-
 * hooks.
 */
import { html, nothing } from "lit-html";
import type { HomeCity } from "../../requests/sign-in";
import { tr } from "../../texts";
import { data } from "../parts/attributes";
import { button } from "../parts/button";
import { field } from "../parts/field";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { screenFooter } from "../parts/screen-layout";
import { homeCity } from "./home-city";

interface Shown {
  readonly cities: readonly HomeCity[];
  /** What has been filled in, by the names of the fields. */
  readonly draft: ReadonlyMap<string, string>;
  readonly errors: Readonly<Record<string, readonly string[]>>;
}

/** How long each text may be. */
export const limits = { username: 30, email: 255, full_name: 60, ref_id: 6 } as const;

/**
 * Both directions share one icon, so data-step, -1 or 1, is what tells them apart. Being of type
 * "button" keeps a press from submitting the form.
 */
const step = (by: -1 | 1) => html`
  <button
    type="button"
    class="c-field__step js-select-avatar"
    data-step=${by}
    aria-label=${tr(by < 0 ? "Previous" : "Next")}
  >
    ${icon("right-arrow")}
  </button>
`;

export function signUpSocial({ cities, draft, errors }: Shown) {
  // Gives undefined for a missing list and for an empty one. Several messages for one field are
  // shown together, a line for each.
  const errorOf = (name: string) =>
    errors[name]?.length
      ? html`<span id="${name}-error" class="js-field-error">${errors[name].join("\n")}</span>`
      : undefined;

  // The limit feeds both maxlength and the counter, so the two can't disagree: a drafted username
  // of "Anna" gives "4 / 30", and no draft gives "0 / 30".
  const textField = (label: string, name: keyof typeof limits, hint?: boolean) =>
    field({
      label: tr(label),
      hook: "js-typed",
      error: errorOf(name),
      hint: hint
        ? html`<span id="${name}-counter">${draft.get(name)?.length ?? 0} / ${limits[name]}</span>`
        : nothing,
      input: {
        name,
        type: name === "email" ? "email" : "text",
        value: draft.get(name),
        maxlength: limits[name],
        autocomplete: "off",
        spellcheck: "false",
      },
    });

  return html`
    <form id="social-sign-up-form" class="js-sign-up-social c-form" novalidate>
      <section class="c-card sign-in__form">
        <div class="c-field__steps">${step(-1)} <span>${tr("Avatar")}</span> ${step(1)}</div>
        ${textField("Character name", "username", true)} ${textField("E-mail", "email", true)}
        ${textField("Full name", "full_name", true)}
        ${homeCity({
          id: "js-city-title",
          cities,
          chosen: draft.get("city_id"),
          error: errorOf("city_id"),
        })}
        ${textField("Referral code", "ref_id")}
      </section>
      <p class="sign-in__terms">
        <button type="button" class="c-link js-goto-dialog" ${data(to("login/policy"))}>
          ${tr('By clicking "Register" you agree to the terms of use')}
        </button>
      </p>
      ${screenFooter(
        button({ hook: "js-submit", type: "submit", text: tr("Sign up"), isBig: true }),
      )}
    </form>
  `;
}
