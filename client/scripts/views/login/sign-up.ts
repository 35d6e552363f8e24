import { registrationHash } from "../../models/registration-hash";
import { options } from "../../options";
import { wordsOf } from "../../server/call";
import { mirror, signUp } from "../../templates/login/sign-up";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { SignUpForm } from "./sign-up-form";

/** Outlives the screen, so that a look back at the sign-in loses nothing. */
const draft = new Map<string, string>();

export default class SignUpView extends QMItemView {
  override title = "Registration in Morvanta";
  override className = "sign-up-layout";
  /** Whoever left would never hear of the account that has been made. */
  override readonly waitsForAnswer = true;
  override readonly data = load({ info: "user.registrationInfo" });
  override get events(): EventMap {
    return {
      "input js-sign-up": this.#form.fillIn,
      "keydown js-typed": this.pressKey,
      "click js-select-city": this.#form.selectCity,
      "submit js-sign-up": this.signUpSubmit,
    };
  }

  readonly #form = new SignUpForm(this, draft);
  /** True once the answer to a registration was lost. */
  #mayHaveWorked = false;

  protected template() {
    const { cities, portrait, errors } = this.#form;
    const portraits = Object.values(this.loaded.info.avatars);
    return signUp({ portraits, portrait, cities, draft, errors });
  }

  protected override scene() {
    const portrait = this.isLoaded && this.#form.portrait;
    return portrait ? mirror(portrait) : super.scene();
  }

  /** The Enter key leads from field to field; only in the last one does it send them. */
  pressKey({ element, event }: Tap) {
    if (!(event instanceof KeyboardEvent) || event.key !== "Enter" || event.isComposing) return;
    const fields = [...this.element.querySelectorAll<HTMLElement>(".js-typed")];
    const next = fields[fields.indexOf(element) + 1];
    if (!next) return;
    event.preventDefault();
    next.focus();
  }

  async signUpSubmit(tap: Tap) {
    const account = {
      username: typedIn(tap, "username"),
      email: typedIn(tap, "email"),
      passwd: typedIn(tap, "passwd"),
    };
    const { portrait } = this.#form;
    const { reply, error } = await this.outcomeOf("user.registration", {
      ...account,
      hash: registrationHash(account, options.regSalt),
      passwd_confirm: typedIn(tap, "passwd_confirm"),
      avatar: portrait?.avatar_data,
      sex: portrait?.sex,
      city_id: typedIn(tap, "city_id"),
      ref_id: typedIn(tap, "ref_id"),
    });
    if (this.isDestroyed || error?.isMoot) return;
    if (error?.isOutcomeUnknown) this.#mayHaveWorked = true;
    const signIn = { login: account.username, password: account.passwd };
    const isKnown =
      reply ??
      (this.#mayHaveWorked && (await this.act(() => this.app.server.ask("reauth", signIn))).reply);
    if (this.isDestroyed) return;
    if (isKnown) await this.#begin(account);
    else if (error) this.#form.refuse(error.validationErrors ?? {}, wordsOf(error));
  }

  async #begin({ username, passwd }: { readonly username: string; readonly passwd: string }) {
    // Whoever was signed in here before must not stay so; a failure stops nothing.
    await this.act(() => this.app.server.ask("logout", {}));
    if (this.isDestroyed) return;
    draft.clear();
    this.app.session.begin(username, passwd);
  }
}
