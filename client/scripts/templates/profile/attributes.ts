/*
 * Draws the player's professions and abilities as two cards of level meters. Professions, licences
 * and abilities are all brought to the shape of `Skill`, so that `group` can draw them alike;
 * where a list is empty, it shows a way to the place where the player can begin.
 */
import { html, nothing } from "lit-html";
import type { ProfileInfo } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { levelMeter } from "../parts/level-meter";
import { to } from "../parts/links";
import { section } from "../parts/section";
import { wayOn } from "./way-on";

type Person = ProfileInfo["user"];

interface Skill {
  readonly title: string;
  readonly level: number;
  readonly experience: number;
  readonly nextLevelExp: number;
  readonly effect_description?: string;
}

/**
 * A missing description and an empty one are treated alike, so that no empty paragraph is left
 * under the meter.
 */
export const skill = ({
  title,
  level,
  experience,
  nextLevelExp: needed,
  effect_description,
}: Skill) =>
  panel([
    levelMeter({ name: title, level, experience, needed }),
    effect_description ? html`<p class="c-row__text">${effect_description}</p>` : nothing,
  ]);

/**
 * Gives a list of one or none, which `attributes` can spread among the professions without a
 * check. Only the first licence counts, and its fields are renamed to those of `Skill`.
 */
export const licence = (title: string, [first]: Person["DoctorLicence"]): readonly Skill[] =>
  first
    ? [
        {
          title: tr(title),
          level: first.licence_level,
          experience: first.licence_experience,
          nextLevelExp: first.nextLevelExp,
        },
      ]
    : [];

/**
 * `title` is a text key and is translated here, whereas the titles within `skills` are shown as
 * they are.
 */
const group = (title: string, skills: readonly Skill[], none: Content) =>
  section(tr(title), card(skills.length > 0 ? skills.map(skill) : none));

/**
 * An ability with 120 experience whose next level stands at 100 is given 120 as needed, so its
 * meter gets 120 of 120 and not more than the whole.
 */
export const attributes = (person: Person) => html`
  ${group(
    "Profession",
    [
      ...person.UserProfession,
      ...licence("Doctor", person.DoctorLicence),
      ...licence("Trainer", person.UserLicense),
    ],
    wayOn("notice-board", "Work to learn a profession", "Labor exchange", to("job/job-center")),
  )}
  ${group(
    "Abilities",
    // An ability may have grown beyond the level that it has.
    person.UserSportSkill.map((one) => ({
      ...one,
      nextLevelExp: Math.max(one.experience, one.nextLevelExp),
    })),
    wayOn("bench", "Train to grow stronger", "Stadium", to("stadium")),
  )}
`;
