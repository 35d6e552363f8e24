/*
 * Registers somebody who arrives from a social network: the fields start with what the network
 * tells, and its token goes along with them to the game server. The draft lives in a SignUpForm,
 * from which the template, the mirrored portrait and the submit handler all read. A successful
 * reply with a token begins the session. Any other outcome that still matters returns to the form
 * as messages by field and one general message.
 */
import { stepThrough } from "../../formats/stepping";
import { registrationHash } from "../../models/registration-hash";
import { options } from "../../options";
import { byKey, list, text } from "../../requests/read";
import type { Portrait } from "../../requests/sign-in";
import { type CallError, wordsOf } from "../../server/call";
import { mirror } from "../../templates/login/sign-up";
import { limits, signUpSocial } from "../../templates/login/sign-up-social";
import { load } from "../base/data-map";
import { typedIn } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type { Newcomer } from "./login-with-social";
import { SignUpForm } from "./sign-up-form";

/** What the network tells of somebody, as far as it fits into the fields. */
const draftOf = ({ user }: Newcomer) =>
  new Map([
    ["username", (user.username ?? "").slice(0, limits.username)],
    ["email", (user.email ?? "").slice(0, limits.email)],
    ["full_name", user.full_name.slice(0, limits.full_name)],
    ["avatar", String(user.avatar_id)],
  ]);

/**
 * A field may bring one string or a list of them; both become a list, so "Taken" turns into
 * ["Taken"].
 */
const messages = byKey((sent) => (typeof sent === "string" ? [sent] : list(text)(sent)));

/** Makes a game account for somebody whom a network knows, with what it tells of them. */
export default class SignUpSocialView extends QMItemView<Newcomer> {
  override title = "Registration in Morvanta";
  override className = "sign-up-layout sign-up-social-layout";
  override hidesFrame = true;
  override readonly data = load({ info: "user.registrationInfo" });
  override get events(): EventMap {
    return {
      "input js-sign-up-social": this.#form.fillIn,
      "click js-select-avatar": this.selectAvatar,
      "click js-select-city": this.#form.selectCity,
      "submit js-sign-up-social": this.signUpSubmit,
    };
  }

  /**
   * The draft is built anew from the options of this view, so what is typed here isn't shared with
   * a later one.
   */
  readonly #form = new SignUpForm(this, draftOf(this.options));

  protected template() {
    const { cities, draft, errors } = this.#form;
    return signUpSocial({ cities, draft, errors });
  }

  /**
   * The portrait is read only once the data has loaded; until then, or without a portrait, the
   * scene of the base stands.
   */
  protected override scene() {
    const portrait = this.isLoaded && this.#form.portrait;
    return portrait ? mirror(portrait) : super.scene();
  }

  selectAvatar({ element }: Tap) {
    const portraits = Object.values(this.loaded.info.avatars);
    const isWorn = ({ id }: Portrait) => id === this.#form.portrait?.id;
    // The direction comes from data-step as text, so "-1" has to become the number -1 first.
    const portrait = stepThrough(portraits, isWorn, Number(element.dataset.step));
    if (!portrait) return;
    // The draft holds strings, so the id is stored as text, just as draftOf does it.
    this.#form.draft.set("avatar", String(portrait.id));
    this.render();
  }

  async signUpSubmit(tap: Tap) {
    const { user, provider, token } = this.options;
    const username = typedIn(tap, "username");
    const email = typedIn(tap, "email");
    const fio = typedIn(tap, "full_name");
    const city_id = typedIn(tap, "city_id");
    const ref_id = typedIn(tap, "ref_id");
    const avatar = this.#form.portrait?.id;
    const { reply, error } = await this.outcomeOf("social.register", {
      hash: registrationHash({ username, email, passwd: provider + token }, options.regSalt),
      provider,
      token,
      user: { city_id, avatar, username, email, fio, ref_id, agreement: 1 },
      socialUser: { ...user, avatar, city_id },
    });
    if (this.isDestroyed || error?.isMoot) return;
    if (reply?.status === "success" && reply.token) {
      this.app.attribution.milestone("registration");
      this.app.session.beginWithToken(reply.token);
    } else this.#refused(error ?? reply);
  }

  /**
   * A reply without success comes in here just like an error. Only INVALID_FIELDS carries messages
   * by field; a message that is plain text is shown as it is, and anything else is left to
   * wordsOf.
   */
  #refused(error: Partial<CallError> = {}) {
    const { error_code: code, error_message: message } = error;
    if (code === "USER_EXISTS") this.app.screens.main("login");
    this.#form.refuse(
      code === "INVALID_FIELDS" ? messages(message) : {},
      (typeof message === "string" && message) || wordsOf(error, "Registration failed"),
    );
  }
}
