/*
 * Builds the screen for fighting gangs: the chosen gang with its level, grade and wins, then the
 * bandits, the likely rewards and the button to start. All of it is drawn from one choice, where
 * level and grade count from 1 while the arrays they look into start at 0. What is not there yet
 * is left out, so the screen fills up as the gang, its levels and the fight become known.
 */
import { html } from "lit-html";
import { percent } from "../../formats/punctuation";
import type { GangChoice } from "../../models/gang-choice";
import { onServer } from "../../models/server-address";
import type { Bandit, Gang, GangLevel, Grade } from "../../requests/replies/military";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { buttonGroup } from "../parts/button-group";
import { card, panel } from "../parts/card";
import { goal } from "../parts/goal";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { type LevelGate, levelGate } from "../parts/level-gate";
import { roundButton } from "../parts/person";
import { energyPrice } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { listBones, screenBones } from "../parts/skeleton";
import { type StatLine, statLines } from "../parts/stat-lines";
import { tiles } from "../parts/tiles";
import { gangLogo } from "./gang-logo";

type Choice = Pick<GangChoice, "gang" | "level" | "grade" | "levels" | "fight">;

interface Shown {
  readonly choice: Choice;
  /** How many gangs there are. */
  readonly count: number;
  /** What still keeps the player from fighting them. */
  readonly gate: LevelGate | undefined;
}

const gangRow = (gang: Gang, count: number) =>
  row({
    picture: gangLogo(gang),
    title: gang.name,
    text: `${tr("Gangs")} (${count})`,
    hook: "js-bands-select",
  });

/**
 * A step that can't be taken leaves the button disabled and without its hook, so that nothing
 * listens to it.
 */
const levelButton = (direction: "dec" | "inc", isThere: boolean) =>
  roundButton({
    hook: isThere ? "js-change-level" : "",
    icon: direction === "dec" ? "minus" : "add-amount",
    label: `${tr("Level")} ${direction === "dec" ? "−1" : "+1"}`,
    disabled: !isThere,
    data: { direction },
  });

/**
 * The levels run from 1 to the length of the list: with 5 of them, minus is off at 1 and plus at
 * 5.
 */
const levelPanel = ({ level, levels }: Choice) =>
  panel(html`
    <div class="c-stepper">
      ${levelButton("dec", level > 1)}
      <span>${tr("Level")} <strong>${level}</strong></span>
      ${levelButton("inc", level < levels.length)}
    </div>
  `);

/**
 * The value is the grade from 1 to 4, the Roman numeral only its text.
 */
const gradePanel = (grade: number, { availableRank }: GangLevel) =>
  panel(
    buttonGroup({
      label: tr("Grade"),
      hook: "js-change-rank",
      selected: grade,
      choices: ["I", "II", "III", "IV"].map((text, index) => {
        const isOpen = availableRank > index;
        return {
          value: index + 1,
          name: text,
          text: isOpen ? text : icon("lock"),
          disabled: !isOpen,
        };
      }),
    }),
  );

/**
 * The two lists are read one apart: for grade 2 the wins come from index 1, those of grade 2
 * itself, and the needed number from index 2, the entry of the grade after it. A missing entry
 * counts as 0.
 */
const winsPanel = (grade: number, { wins, winsUnlock }: GangLevel) =>
  panel(
    goal({
      title: html`${icon("trophy")} ${tr("Wins")}`,
      value: wins[grade - 1] ?? 0,
      needed: winsUnlock[grade] ?? 0,
    }),
  );

/** Two weapons of one kind count as the better one. */
function damageOf(bandit: Bandit): readonly StatLine[] {
  const { firstWeaponType, secondWeaponType, firstMaxDamage, secondMaxDamage } = bandit;
  const line = (type: string, value: number): StatLine => ({
    icon: type === "melee" ? "sword" : "aim",
    value,
    label: tr("Damage"),
  });
  // Two melee weapons of 30 and 45 give a single line with 45; a melee and another one give two
  // lines, in the order of the weapons.
  return firstWeaponType === secondWeaponType
    ? [line(firstWeaponType, Math.max(firstMaxDamage, secondMaxDamage))]
    : [line(firstWeaponType, firstMaxDamage), line(secondWeaponType, secondMaxDamage)];
}

/**
 * Each bandit wears the gang's logo. The distance is the longer reach of the two weapons,
 * whichever that is, and the special items appear only if there are some.
 */
const banditCard = (bandit: Bandit, gang: Gang) =>
  card([
    row({
      picture: gangLogo(gang, 48),
      title: bandit.name,
      value: html`<strong title=${tr("Health")}>${icon("health")} ${bandit.maxHealth}</strong>`,
    }),
    panel([
      statLines([
        ...damageOf(bandit),
        {
          before: tr("Distance"),
          value: `${Math.max(bandit.firstMaxRange, bandit.secondMaxRange)} ${tr("m")}`,
        },
        { before: tr("Crit chance"), value: percent(bandit.critical) },
        { before: tr("Dodge"), value: percent(bandit.dodge) },
      ]),
      bandit.gadgets.length > 0
        ? html`
          <div class="c-gadgets">
            <span>${tr("Spec. items")}</span>
            ${bandit.gadgets.map(({ image, quantity }) => itemOf({ image, quantity }))}
          </div>
        `
        : null,
    ]),
  ]);

/**
 * Serves gadgets and rewards alike; the number shows from 2 pieces up.
 */
const itemOf = ({ image, quantity }: { readonly image: string; readonly quantity: number }) =>
  itemTile({ src: onServer(image), name: "", ...(quantity > 1 && { count: quantity }) });

/**
 * Only the ends of the scale get a word: 51 is often, 10 is rarely, and from above 10 up to 50
 * nothing is said.
 */
function oftenOrRarely(chance: number): string {
  if (chance > 50) return tr("often");
  return chance <= 10 ? tr("rarely") : "";
}

const rewards = ({ reward }: Grade) =>
  reward.length > 0
    ? section(
        tr("Reward"),
        card(
          panel(
            tiles(
              reward.map((item) => ({ picture: itemOf(item), text: oftenOrRarely(item.chance) })),
            ),
          ),
        ),
      )
    : null;

/**
 * The price stands only in the usual text; the one for the busy state is plain.
 */
const fightButton = (energy: number) =>
  screenFooter(
    button({
      hook: "js-fight js-tutor-fight",
      text: html`${tr("Start the fight")} ${energyPrice(energy)}`,
      busyText: tr("Start the fight"),
      isBig: true,
    }),
  );

export function gangs({ choice, count, gate }: Shown) {
  const { fight, gang, grade, level, levels } = choice;
  // Comes before the check for a gang, so a player who is kept out learns why even when no gang is
  // chosen.
  if (gate) return card(levelGate(gate));
  // Level 1 is at index 0. Without an entry for the level, the panels and the button to fight stay
  // away and the gang's row stands alone in its card.
  const progress = levels[level - 1];
  if (!gang) return null;
  return [
    card([
      gangRow(gang, count),
      progress
        ? [levelPanel(choice), gradePanel(grade, progress), winsPanel(grade, progress)]
        : null,
    ]),
    fight?.fighters.map((bandit) => banditCard(bandit, gang)),
    fight ? rewards(fight) : null,
    progress ? fightButton(fight?.energy ?? 0) : null,
  ];
}

export const gangsBones = () => [screenBones(), listBones(2, { picture: 48 })];
