import { nothing } from "lit-html";
import { replace } from "../../formats/strings";
import type { HomeCity } from "../../requests/sign-in";
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { stepField } from "../parts/field";

interface Shown {
  readonly cities: readonly HomeCity[];
  /** The id of the chosen one. */
  readonly chosen: string | undefined;
  readonly error: Content;
  readonly id?: string;
}

/** The languages' texts may end in a comma or a full stop. */
export const spokenIn = ({ localization }: HomeCity) =>
  replace(
    { "{language}": tr(localization).replace(/[,.]\s*$/, "") },
    tr("The city mainly speaks {language}, keep this in mind when choosing"),
  );

/** Where a new player will live, and what is spoken there. */
export function homeCity({ cities, chosen, ...rest }: Shown) {
  const home = cities.find(({ id }) => String(id) === chosen);
  return stepField({
    label: tr("City"),
    name: "city_id",
    hook: "js-user-city_id",
    stepHook: "js-select-city",
    placeholder: tr("Select zCity"),
    choices: cities.map(({ id, title }) => ({ value: id, text: title })),
    selected: home && String(home.id),
    hint: home ? spokenIn(home) : nothing,
    ...rest,
  });
}
