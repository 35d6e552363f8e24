/*
 * Draws the office, where the player sees the medical and the coaching licence. Both go through
 * one card builder, which takes the licence itself and a set of parts that tell the two apart. A
 * player with neither licence gets a message and buttons to the two shops.
 */
import { html, nothing } from "lit-html";
import type { Licence, Licences } from "../../requests/work";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { badge } from "../parts/badge";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { emptyText } from "../parts/empty-text";
import { type IconName, icon } from "../parts/icon";
import { levelMeter } from "../parts/level-meter";
import { type Link, to } from "../parts/links";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { switchControl } from "../parts/switch-control";

interface Shown extends Licences {
  /**
   * Whether each kind of work is switched on now; it sets both the position of the switch and the
   * text beside it.
   */
  readonly accepts: { readonly patients: boolean; readonly trainees: boolean };
}

interface Parts {
  /** The menu's picture of where the licence is used. */
  readonly place: "hospital" | "stadium";
  /**
   * Must be translated already, since the card shows it as it stands.
   */
  readonly profession: string;
  /** How much the licence still allows. */
  readonly left: number;
  /** The sign of what it allows. */
  readonly unit: IconName;
  /** What there is to set while it allows anything. */
  readonly settings: Content;
  /**
   * The hook of the Extend row, so it matters only while the licence can be extended.
   */
  readonly renewHook: string;
}

/**
 * The amount left decides two things at once: above 0 it is shown with its icon and the settings
 * appear, while at 0 an Ended badge takes its place and the settings go. Extending depends on
 * can_extend alone, so that row can stand beside a running licence as well as an ended one.
 */
const licenceCard = (
  licence: Licence,
  { place, profession, left, unit, settings, renewHook }: Parts,
) =>
  card([
    row({
      picture: picture({ src: `./images/menu/menu-${place}.png` }),
      title: licence.licence_type_info.name,
      value: left > 0 ? html`${icon(unit)}&nbsp;${left}` : badge(tr("licence:Ended"), "danger"),
    }),
    panel(
      levelMeter({
        name: profession,
        level: licence.licence_level,
        experience: licence.licence_experience,
        needed: licence.nextLevelExp,
      }),
    ),
    left > 0 ? settings : nothing,
    licence.can_extend
      ? row({
          title: tr("Extend"),
          value: money(licence.renew_cost, licence.renew_currency),
          hook: renewHook,
        })
      : nothing,
  ]);

/**
 * Takes the place as a text key and translates it here, so callers pass "Hospital" and not its
 * translation.
 */
const shopButton = (place: string, data: Link) =>
  button({ hook: "js-goto-dialog", text: tr(place), kind: "secondary", data });

export function office({ doctor, coach, accepts }: Shown) {
  // A missing or zero id means that the player does not hold that licence. Both must be absent for
  // this card; with one of them, the other is simply left out below.
  if (!doctor.id && !coach.id)
    return card([
      emptyText(
        tr("No licenses"),
        tr("You can purchase a license at the hospital or at the stadium"),
      ),
      panel(
        actions([
          shopButton("Hospital", to("hospital/licenses")),
          shopButton("Stadium", to("stadium/licenses")),
        ]),
      ),
    ]);
  // The two cards are independent, and the doctor's comes first. What is left is counted in
  // patients for the doctor and in energy for the coach. The coach's settings also hold a row that
  // leads to the licence's parameters, so they are a list where the doctor's are a single panel.
  return html`
    ${
      doctor.id
        ? licenceCard(doctor, {
            place: "hospital",
            profession: tr("Doctor"),
            left: doctor.patients_left,
            unit: "users",
            settings: panel(
              switchControl({
                hook: "js-accept-patients",
                text: tr(
                  accepts.patients ? "You lead the reception" : "You do not manage reception",
                ),
                on: accepts.patients,
                data: { "license-id": doctor.id },
              }),
            ),
            renewHook: "js-renew-medical",
          })
        : nothing
    }
    ${
      coach.id
        ? licenceCard(coach, {
            place: "stadium",
            profession: tr("Trainer"),
            left: coach.licence_energy_left,
            unit: "energy",
            settings: [
              panel(
                switchControl({
                  hook: "js-accept-trainees",
                  text: tr(accepts.trainees ? "You are training" : "You are not training"),
                  on: accepts.trainees,
                  data: { "license-id": coach.id },
                }),
              ),
              row({
                picture: icon("gear"),
                title: tr("License parameters"),
                hook: "js-goto-license-settings",
                data: { "license-id": coach.id },
              }),
            ],
            renewHook: "js-renew-sport",
          })
        : nothing
    }
  `;
}
