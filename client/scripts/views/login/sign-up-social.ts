import { stepThrough } from "../../formats/stepping";
import { registrationHash } from "../../models/registration-hash";
import { options } from "../../options";
import { byKey, list, text } from "../../requests/read";
import { type CallError, wordsOf } from "../../server/call";
import { mirror } from "../../templates/login/sign-up";
import { limits, signUpSocial } from "../../templates/login/sign-up-social";
import { load } from "../base/data-map";
import { fieldName, fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { Newcomer } from "./login-with-social";

const messages = byKey((sent) => (typeof sent === "string" ? [sent] : list(text)(sent)));

/** Makes a game account for somebody whom a network knows, with what it tells of them. */
export default class SignUpSocialView extends QMItemView<Newcomer> {
  override title = "Registration in Morvanta";
  override className = "sign-up-layout sign-up-social-layout";
  override hidesFrame = true;
  override readonly data = load({ data: "user.registrationInfo" });
  override get events(): EventMap {
    return {
      "input js-typed": this.fillIn,
      "click js-select-avatar": this.selectAvatar,
      "click js-select-city": this.selectCity,
      "change js-user-city_id": this.fillIn,
      "submit js-sign-up-social": this.signUpSubmit,
    };
  }

  /** What will be sent, by the names of the fields. */
  #typed: Readonly<Record<string, string>> = {
    username: (this.options.user.username ?? "").slice(0, limits.username),
    email: (this.options.user.email ?? "").slice(0, limits.email),
    full_name: this.options.user.full_name.slice(0, limits.full_name),
  };
  #avatarId = this.options.user.avatar_id;
  #errors: Readonly<Record<string, readonly string[]>> = {};

  protected template() {
    return signUpSocial({
      cities: this.#cities,
      typed: this.#typed,
      errors: this.#errors,
    });
  }

  protected override scene() {
    const portrait = this.isLoaded && this.#portrait;
    return portrait ? mirror(portrait) : super.scene();
  }

  get #portrait() {
    const { avatars } = this.loaded.data;
    return avatars[this.#avatarId] ?? Object.values(avatars)[0];
  }

  get #cities() {
    return [...this.loaded.data.cities].sort((one, other) => one.id - other.id);
  }

  fillIn(tap: Tap) {
    this.#change(fieldName(tap), fieldValue(tap));
  }

  #change(name: string, value: string) {
    this.#typed = { ...this.#typed, [name]: value };
    this.#errors = { ...this.#errors, [name]: [] };
    this.render();
  }

  selectAvatar({ element }: Tap) {
    const portraits = Object.values(this.loaded.data.avatars);
    const isWorn = ({ id }: { readonly id: number }) => id === this.#portrait?.id;
    const portrait = stepThrough(portraits, isWorn, Number(element.dataset.step));
    if (!portrait) return;
    this.#avatarId = portrait.id;
    this.render();
  }

  selectCity({ element }: Tap) {
    const isChosen = ({ id }: { readonly id: number }) => String(id) === this.#typed.city_id;
    const city = stepThrough(this.#cities, isChosen, Number(element.dataset.step));
    if (city) this.#change("city_id", String(city.id));
  }

  async signUpSubmit() {
    const { user, provider, token } = this.options;
    const { username = "", email = "", full_name: fio, city_id = "", ref_id = "" } = this.#typed;
    const avatar = this.#portrait?.id;
    const { reply, error } = await this.outcomeOf("social.register", {
      hash: registrationHash({ username, email, passwd: provider + token }, options.regSalt),
      provider,
      token,
      user: { city_id, avatar, username, email, fio, ref_id, agreement: 1 },
      socialUser: { ...user, avatar, city_id },
    });
    if (reply?.status === "success" && reply.token) {
      this.app.attribution.milestone("registration");
      this.app.session.beginWithToken(reply.token);
    } else this.#refused(error);
  }

  #refused(error: CallError | undefined) {
    const { error_code: code, error_message: message } = error ?? {};
    if (code === "INVALID_FIELDS") {
      this.#errors = messages(message);
      this.render();
      const wrong = this.element.querySelector<HTMLElement>("[aria-invalid]");
      if (wrong) return wrong.focus();
    }
    if (code === "USER_EXISTS") this.app.screens.main("login");
    // Something is wrong that no field on this screen can tell.
    const said = typeof message === "string" ? message : Object.values(this.#errors).flat()[0];
    this.showMessage(said || wordsOf(error ?? {}, "Registration failed"));
  }
}
