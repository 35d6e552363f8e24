/*
 * Draws the fighting side of a profile: rank, fight figures, the effects of worn items and the
 * combat skills. `combat` hands the same `Shown` or parts of it to one function for each piece.
 * Whether explanations and effects are open is decided by the two flags that the caller passes in,
 * as nothing is remembered here.
 */
import { html, nothing } from "lit-html";
import { percent } from "../../formats/punctuation";
import type { ProfileInfo } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { itemStats } from "../inventory/item-stats";
import { plain } from "../inventory/stored-item";
import { card, panel } from "../parts/card";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { type StatLine, statLines } from "../parts/stat-lines";

interface Shown {
  readonly info: ProfileInfo;
  /** Whether it says what each skill is for. */
  readonly isExplained: boolean;
  /**
   * Whether the fold with the effects of the worn items stands open.
   */
  readonly showsEffects: boolean;
}

/**
 * With 350 damage caused and the next rank at 500 the value reads "350\500"; the doubled backslash
 * in the code is an escape for a single one. When `next` is 0 there is nothing to compare with,
 * and the damage stands alone.
 */
function grade({ MilitaryRank: rank, User: user }: ProfileInfo["user"]) {
  const { caused_damage: damage, military_rank_next_level: next } = user;
  return section(
    tr("Grade"),
    card(
      row({
        picture: html`
          <span class="c-rank">${picture({ src: `./images/ranks/${rank.image}`, size: 40 })}</span>
        `,
        title: rank.name,
        value: next > 0 ? `${damage}\\${next}` : damage,
      }),
    ),
  );
}

/**
 * Narrowed to the fields that `fightStats` reads, so that its callers need not have a whole user.
 */
type Fighter = Pick<
  ProfileInfo["user"]["User"],
  "min_damage" | "max_damage" | "critical" | "anticritical" | "dodge" | "antidodge" | "dmg_absorb"
>;

/**
 * The lines appear in this order. Two icons serve twice, "aim" for crit and anti dodge, "shield"
 * for anti crit and absorption, so only the labels tell those apart.
 */
export const fightStats = (user: Fighter): readonly StatLine[] => [
  { icon: "sword", value: `${user.min_damage} - ${user.max_damage}`, label: tr("Damage") },
  { icon: "aim", value: percent(user.critical), label: tr("Crit") },
  { icon: "shield", value: percent(user.anticritical), label: tr("Anti crit") },
  { icon: "dodge", value: percent(user.dodge), label: tr("Dodge") },
  { icon: "aim", value: percent(user.antidodge), label: tr("Anti dodge") },
  { icon: "shield", value: percent(user.dmg_absorb), label: tr("Damage absorption") },
];

/**
 * The picture is found by the type of the skill, so each type needs a file with its number: type 2
 * asks for `combat_skill_type_2.png`.
 */
const explanation = ({ combatSkills }: ProfileInfo) =>
  combatSkills.map(({ fight_skill_type_id: id, title, description }) =>
    row({
      picture: picture({ src: `./images/icons/combat_skill_type_${id}.png`, size: 32 }),
      title,
      text: description,
    }),
  );

const effects = ({ info, showsEffects }: Shown) =>
  fold({
    title: tr("Equipped effects"),
    hook: "dropdown__title",
    isOpen: showsEffects,
    // A function and not a finished list, which leaves it to `fold` when the panels are built.
    content: () =>
      info.equippedItems.map(({ ItemType }) =>
        panel([html`<strong>${plain(ItemType.name)}</strong>`, statLines(itemStats(ItemType))]),
      ),
  });

/**
 * The info button shows its state through `aria-expanded`, which has to be spelled out as "true"
 * or "false". The fold with effects is left out when nothing is worn, as it would open on an empty
 * list.
 */
const options = (shown: Shown) =>
  section(
    html`
      ${tr("Military options")}
      <button
        type="button"
        class="c-title__info js-open-info"
        aria-label=${tr("Information")}
        aria-expanded=${shown.isExplained ? "true" : "false"}
      >
        ${icon("info")}
      </button>
    `,
    card([
      shown.isExplained ? explanation(shown.info) : nothing,
      panel(statLines(fightStats(shown.info.user.User))),
      shown.info.equippedItems.length > 0 ? effects(shown) : nothing,
    ]),
  );

/**
 * Reads the same `combatSkills` as `explanation`, but shows the levels instead of the
 * descriptions, and does so whether or not the explanation is open.
 */
const skills = ({ combatSkills }: ProfileInfo) =>
  section(
    tr("Combat skills"),
    card(combatSkills.map(({ title, level }) => row({ title, value: `${tr("lvl")} ${level}` }))),
  );

/** The first two share a column where there is room for another. */
export const combat = (shown: Shown) => html`
  <section class="c-section">${grade(shown.info.user)} ${options(shown)}</section>
  ${skills(shown.info)}
`;
