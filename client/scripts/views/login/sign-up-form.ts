import { stepThrough } from "../../formats/stepping";
import type { ReplyOf } from "../../requests";
import type { Reply } from "../../requests/contract";
import type { HomeCity, Portrait } from "../../requests/sign-in";
import type { QMItemView } from "../base/item-view";
import type { Tap } from "../base/taps";

type Screen = Pick<QMItemView, "element" | "render" | "showMessage"> & {
  readonly loaded: { readonly info: ReplyOf<"user.registrationInfo"> };
};

/** By the names of the fields. */
type Errors = NonNullable<Reply["validationErrors"]>;

/** What new players fill in, wherever they come from. */
export class SignUpForm {
  /** By the names of the fields. Passwords are never kept. */
  readonly draft: Map<string, string>;
  errors: Errors = {};
  readonly #screen: Screen;

  constructor(screen: Screen, draft: Map<string, string>) {
    this.#screen = screen;
    this.draft = draft;
  }

  get cities(): readonly HomeCity[] {
    return this.#screen.loaded.info.cities.toSorted((one, other) => one.id - other.id);
  }

  /** The chosen one, or else the first: nobody goes without a face. */
  get portrait(): Portrait | undefined {
    const { avatars } = this.#screen.loaded.info;
    return avatars[this.draft.get("avatar") ?? ""] ?? Object.values(avatars)[0];
  }

  readonly fillIn = ({ event: { target } }: Tap): void => {
    if (!(target instanceof HTMLInputElement || target instanceof HTMLSelectElement)) return;
    if (target.type !== "password") this.draft.set(target.name, target.value);
    this.#forgive(target.name);
    // What was wrong may have been the password, not its repetition.
    if (target.name === "passwd") this.#forgive("passwd_confirm");
    this.#screen.render();
  };

  readonly selectCity = ({ element }: Tap): void => {
    const isChosen = ({ id }: HomeCity) => String(id) === this.draft.get("city_id");
    const city = stepThrough(this.cities, isChosen, Number(element.dataset.step));
    if (!city) return;
    this.draft.set("city_id", String(city.id));
    this.#forgive("city_id");
    this.#screen.render();
  };

  #forgive(name: string): void {
    this.errors = { ...this.errors, [name]: [] };
  }

  /** Leads to the first field that is wrong; what no field on the screen can tell, a popup does. */
  refuse(errors: Errors, otherwise: string): void {
    this.errors = errors;
    this.#screen.render();
    const wrong = this.#screen.element.querySelector<HTMLElement>("[aria-invalid]");
    if (wrong) wrong.focus();
    else this.#screen.showMessage(Object.values(errors).flat()[0] ?? otherwise);
  }
}
