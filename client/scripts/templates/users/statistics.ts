/*
 * Draws what a player has learnt, in one section with a switch between professions and combat. The
 * set of open panels steers it: statistics marks the chosen button and adds the matching block,
 * and within the combat block it also decides whether the worn effects are unfolded. With neither
 * of the two open, the buttons stand alone and none is selected.
 */
import { html, nothing } from "lit-html";
import type { PublicProfile } from "../../requests/replies/public-profile";
import { tr } from "../../texts";
import { itemStats } from "../inventory/item-stats";
import { plain } from "../inventory/stored-item";
import { buttonGroup } from "../parts/button-group";
import { card, panel } from "../parts/card";
import { fold } from "../parts/fold";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { licence, skill } from "../profile/attributes";
import { fightStats } from "../profile/combat";

/** What can be opened; at most one of the first two is. */
export type Panel = "professions" | "combat" | "effects" | "property";

interface Shown {
  readonly info: PublicProfile;
  /**
   * "effects" matters only while "combat" is open as well, since its fold lies inside the combat
   * block.
   */
  readonly open: ReadonlySet<Panel>;
}

/**
 * With a maximum above 0 the value shows both numbers, as in (120\300); the doubled backslash in
 * the template prints as one. Otherwise the current damage stands alone.
 */
const rank = (info: PublicProfile) =>
  row({
    picture: html`
      <span class="c-rank">${picture({ src: `./images/ranks/${info.military_image}`, size: 40 })}</span>
    `,
    title: info.military_rank,
    value:
      info.military_dmg_max > 0
        ? `(${info.military_dmg_current}\\${info.military_dmg_max})`
        : info.military_dmg_current,
  });

/**
 * Rank and fight statistics come first, then the effects, then the skills. The fold is left out
 * when nothing worn has an effect, so it cannot open on an empty list.
 */
const combat = ({ info, open }: Shown) => html`
  <div class="js-combatstats">
    ${rank(info)} ${panel(statLines(fightStats(info.battle_params)))}
    ${
      info.wear_effect.length > 0
        ? fold({
            title: tr("Equipped effects"),
            hook: "dropdown__title",
            data: { panel: "effects" },
            isOpen: open.has("effects"),
            content: () =>
              info.wear_effect.map((effect) =>
                panel([html`<strong>${plain(effect.name)}</strong>`, statLines(itemStats(effect))]),
              ),
          })
        : nothing
    }
    ${info.fightskill.map(({ name, level }) => row({ title: tr(name), value: `${tr("lvl")} ${level}` }))}
  </div>
`;

type Skill = PublicProfile["profession"][number];

/**
 * Takes the way to say a name first and gives back a function for map. It also renames the
 * server's nextlevelexp to the nextLevelExp that skill expects.
 */
const skilled =
  (say: (name: string) => string) =>
  ({ name, level, experience, nextlevelexp: nextLevelExp }: Skill) =>
    skill({ title: say(name), level, experience, nextLevelExp });

/**
 * Profession names are translated, while those of sport skills are shown as the server sends them.
 * A missing user or licence list counts as an empty one, so a profile without them still draws its
 * skills.
 */
const professions = ({ info }: Shown) => html`
  <div class="js-profstats">
    ${info.profession.map(skilled(tr))}
    ${licence("Doctor", info.user?.DoctorLicence ?? []).map(skill)}
    ${licence("Trainer", info.user?.UserLicense ?? []).map(skill)}
    ${info.sportskill.map(skilled((name) => name))}
  </div>
`;

/** What a player has learnt, as a worker or as a fighter. */
export const statistics = (shown: Shown) =>
  section(
    tr("Profession and abilities"),
    card([
      panel(
        buttonGroup({
          label: tr("Profession and abilities"),
          hook: "",
          selected: (["professions", "combat"] as const).find((one) => shown.open.has(one)),
          choices: [
            { value: "professions", text: tr("Professions"), hook: "js-select-profstats" },
            { value: "combat", text: tr("Combat skills and stats"), hook: "js-select-combatstats" },
          ],
        }),
      ),
      shown.open.has("professions") ? professions(shown) : nothing,
      shown.open.has("combat") ? combat(shown) : nothing,
    ]),
  );
