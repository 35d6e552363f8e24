import { stepThrough } from "../../formats/stepping";
import { registrationHash } from "../../models/registration-hash";
import { options } from "../../options";
import type { Reply } from "../../requests/contract";
import type { HomeCity } from "../../requests/sign-in";
import { type CallError, wordsOf } from "../../server/call";
import { mirror, signUp } from "../../templates/login/sign-up";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/**
 * What has been filled in, by the names of the fields, so that a look back at the sign-in loses
 * nothing. Passwords are never kept.
 */
const draft = new Map<string, string>();

export default class SignUpView extends QMItemView {
  override title = "Registration in Morvanta";
  override className = "sign-up-layout";
  override readonly data = load({ info: "user.registrationInfo" });
  override get events(): EventMap {
    return {
      "input js-sign-up": this.fillIn,
      "keydown js-typed": this.pressKey,
      "click js-select-city": this.selectCity,
      "submit js-sign-up": this.signUpSubmit,
    };
  }

  #errors: NonNullable<Reply["validationErrors"]> = {};

  protected template() {
    return signUp({
      portraits: Object.values(this.loaded.info.avatars),
      portrait: this.#portrait,
      cities: this.#cities,
      draft,
      errors: this.#errors,
    });
  }

  protected override scene() {
    const portrait = this.isLoaded && this.#portrait;
    return portrait ? mirror(portrait) : super.scene();
  }

  get #portrait() {
    const { avatars } = this.loaded.info;
    return avatars[draft.get("avatar") ?? ""] ?? Object.values(avatars)[0];
  }

  get #cities() {
    return [...this.loaded.info.cities].sort((one, other) => one.id - other.id);
  }

  fillIn({ event: { target } }: Tap) {
    if (!(target instanceof HTMLInputElement || target instanceof HTMLSelectElement)) return;
    if (target.type !== "password") draft.set(target.name, target.value);
    this.#errors = {
      ...this.#errors,
      [target.name]: [],
      // What was wrong may have been the password, not its repetition.
      ...(target.name === "passwd" && { passwd_confirm: [] }),
    };
    this.render();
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

  selectCity({ element }: Tap) {
    const isChosen = ({ id }: HomeCity) => String(id) === draft.get("city_id");
    const city = stepThrough(this.#cities, isChosen, Number(element.dataset.step));
    if (!city) return;
    draft.set("city_id", String(city.id));
    this.#errors = { ...this.#errors, city_id: [] };
    this.render();
  }

  async signUpSubmit(tap: Tap) {
    const account = {
      username: typedIn(tap, "username"),
      email: typedIn(tap, "email"),
      passwd: typedIn(tap, "passwd"),
    };
    const portrait = this.#portrait;
    const { error } = await this.outcomeOf("user.registration", {
      ...account,
      hash: registrationHash(account, options.regSalt),
      passwd_confirm: typedIn(tap, "passwd_confirm"),
      avatar: portrait?.avatar_data,
      sex: portrait?.sex,
      city_id: typedIn(tap, "city_id"),
      ref_id: typedIn(tap, "ref_id"),
    });
    if (error) return this.#refused(error);

    // Whoever was signed in here before must not stay so; a failure stops nothing.
    await this.outcomeOf("logout", {});
    draft.clear();
    this.app.session.begin(account.username, account.passwd);
  }

  #refused(error: CallError) {
    this.#errors = error.validationErrors ?? {};
    this.render();
    const wrong = this.element.querySelector<HTMLElement>("[aria-invalid]");
    if (wrong) wrong.focus();
    // Something is wrong that no field on this screen can tell.
    else this.showMessage(Object.values(this.#errors).flat()[0] ?? wordsOf(error));
  }
}
