/*
 * Draws the sign-up form with a password: portraits, text fields, the home city and links to the
 * rules. What was typed comes back through the draft and what was refused through the errors, both
 * keyed by the names of the inputs, so a name has to be the same in all three places. The form
 * holds no state and handles no events; its hooks are there for other code. A separate small
 * template draws the chosen portrait.
 */
import { html } from "lit-html";
import { avatar } from "../../formats/pictures";
import type { Reply } from "../../requests/contract";
import type { HomeCity, Portrait } from "../../requests/sign-in";
import { tr } from "../../texts";
import { data } from "../parts/attributes";
import { button } from "../parts/button";
import { field } from "../parts/field";
import { to } from "../parts/links";
import { picture } from "../parts/picture";
import { portraits } from "../parts/portraits";
import { screenFooter } from "../parts/screen-layout";
import { homeCity } from "./home-city";

interface Shown {
  readonly portraits: readonly Portrait[];
  /** The chosen one. */
  readonly portrait: Portrait | undefined;
  readonly cities: readonly HomeCity[];
  /** What has been filled in, by the names of the fields; no passwords are among it. */
  readonly draft: ReadonlyMap<string, string>;
  /**
   * Has to be a record even when nothing is wrong, since it is indexed without a check.
   */
  readonly errors: NonNullable<Reply["validationErrors"]>;
}

/**
 * The rest stays together in choices because a local called portraits would hide the imported
 * function of that name, which is called below.
 */
export function signUp({ draft, errors, ...choices }: Shown) {
  // The spread comes last, so a field can override the defaults: the referral code turns 255 into
  // 6 and "next" into "go". Of several errors the first is shown. The password fields get no
  // value, as the draft has none for them.
  const typed = (label: string, name: string, input: Readonly<Record<string, string | number>>) =>
    field({
      label: tr(label),
      hook: `js-typed js-user-${name}`,
      error: errors[name]?.[0],
      input: {
        name,
        value: draft.get(name),
        maxlength: 255,
        enterkeyhint: "next",
        spellcheck: "false",
        ...input,
      },
    });

  return html`
    <form class="js-sign-up c-form" novalidate>
      <section class="c-card sign-in__form">
        ${portraits({
          name: "avatar",
          choices: choices.portraits,
          selected: String(choices.portrait?.id),
        })}
        ${typed("Character name", "username", {
          autocomplete: "username",
          autocapitalize: "words",
        })}
        ${typed("E-mail", "email", { type: "email", inputmode: "email", autocomplete: "email" })}
        <div class="sign-in__pair">
          ${typed("Password", "passwd", { type: "password", autocomplete: "new-password" })}
          ${typed("Repeat password", "passwd_confirm", {
            type: "password",
            autocomplete: "new-password",
          })}
        </div>
        ${homeCity({
          cities: choices.cities,
          chosen: draft.get("city_id"),
          error: errors.city_id?.[0],
        })}
        ${typed("Referral code", "ref_id", {
          maxlength: 6,
          autocomplete: "off",
          autocapitalize: "none",
          enterkeyhint: "go",
        })}
      </section>
      <p class="sign-in__terms">
        <button type="button" class="c-link js-policy js-goto-dialog" ${data(to("login/policy"))}>
          ${tr('By clicking "Register" you agree to the terms of use')}
        </button>
        <button type="button" class="c-link js-goto-dialog" ${data(to("login/rules"))}>
          ${tr("Game Rules")}
        </button>
      </p>
      ${screenFooter(
        button({ hook: "js-sign-up-submit", type: "submit", text: tr("Sign up"), isBig: true }),
      )}
    </form>
  `;
}

/** The face that the player is about to wear, in the sun over the city. */
export const mirror = ({ img, avatar_data }: Portrait) => html`
  <div id="js-avatar-img" class="c-mirror">
    ${picture({ src: avatar(avatar_data), size: 156, fallback: `./images/${img}` })}
  </div>
`;
