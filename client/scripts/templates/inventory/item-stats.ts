import { inWords, textFor } from "../../formats/counts";
import { lasting } from "../../formats/durations";
import { round } from "../../formats/numbers";
import { percent } from "../../formats/punctuation";
import type { ItemType } from "../../requests/replies/items";
import { tr } from "../../texts";
import type { IconName } from "../parts/icon";
import type { StatLine } from "../parts/stat-lines";

interface Manner {
  readonly damage: string;
  readonly range: string;
  readonly restored?: string;
  /** Whether a value says anything. */
  isShown(value: string): boolean;
}

/** A range counts as much as its end. */
const stat = (value: string, label: string, icon?: IconName, count = value): StatLine => ({
  value,
  label: textFor(Number(count), label),
  ...(icon && { icon }),
});

/** A line for each value that says anything. */
const bonusIn =
  ({ isShown }: Pick<Manner, "isShown">) =>
  (value: string, label: string, icon: IconName, write = (figure: string) => figure) =>
    isShown(value) ? [stat(`+${write(value)}`, label, icon)] : [];

const isOne = (value: string) => Number(value) === 1;

/** In the order that all screens keep; values show as the server has sent them. */
function statsOf(item: ItemType, manner: Manner): StatLine[] {
  const { damage, range, restored = "to restore energy", isShown } = manner;
  const { min_damage, max_damage, min_range, max_range, fire_speed } = item;
  const bonus = bonusIn(manner);

  const hits = isShown(min_damage) || isShown(max_damage);
  // What reaches no further than an arm has no range worth a word.
  const isShort = isOne(min_range) || isOne(max_range);
  const shoots = !isShort && (isShown(min_range) || isShown(max_range));
  return [
    hits ? [stat(`${min_damage} - ${max_damage}`, damage, "sword", max_damage)] : [],
    shoots ? [stat(`${min_range} - ${max_range}`, range, "aim")] : [],
    isShown(fire_speed) ? [stat(fire_speed, "consumption of cartridges", "aim")] : [],
    bonus(item.hp_bonus, "to health", "health"),
    bonus(item.add_energy, "to energy", "energy"),
    bonus(item.restore_energy, restored, "energy", percent),
    bonus(item.prestige, "to prestige", "prestige"),
    bonus(item.bonus_damage, "to damage", "sword"),
    bonus(item.critical, "crit", "aim", percent),
    bonus(item.anticritical, "anti crit", "shield", percent),
    bonus(item.dodge, "dodge", "dodge", percent),
    bonus(item.antidodge, "anti dodge", "aim", percent),
    bonus(item.dmg_absorb, "to absorb damage", "shield", percent),
  ].flat();
}

/** `second` is the word for one. */
const recoveryOf = (item: ItemType, second: string, manner: Manner) =>
  bonusIn(manner)(
    item.energy_rest_speed_bonus,
    "to accelerate the ERS",
    "energy",
    (seconds) => `${seconds} ${tr(second)}`,
  );

const ownStats = (item: ItemType, second: string, manner: Manner) => [
  ...statsOf(item, manner),
  ...bonusIn(manner)(item.energy_bonus, "for maximum energy", "energy"),
  ...recoveryOf(item, second, manner),
];

/** Everything but 0 and what can't be read as a number. */
const isSet = (value: string) => Number(value) !== 0 && !Number.isNaN(Number(value));

/** What an item does for whoever wears or uses it, and for how long. */
export function itemStats(item: ItemType): readonly StatLine[] {
  const { energy_rest_speed_expire: seconds } = item;
  const stats = ownStats(item, "sec", { damage: "Damage", range: "Range", isShown: isSet });
  if (!isSet(seconds)) return stats;
  return [...stats, { icon: "clock", before: tr("Duration"), value: lasting(Number(seconds)) }];
}

const everyStat = (second: string) => (item: ItemType) =>
  ownStats(item, second, {
    damage: "damage",
    range: "distance",
    isShown: (value) => value !== "" && value !== "0",
  });

/** The same of an item that a level brings: there even "0.00" is said. */
export const bonusItemStats = everyStat("s");

/** The same of an item that moves from one store to another. */
export const movedItemStats = everyStat("sec");

/** Where the screens that tell of goods differ. A line whose word is empty is left out. */
const goodsWords = {
  restored: "to restore energy",
  duration: "duration",
  strength: "strenght",
  maxEnergy: "to max energy",
};

/** The same of what is on sale or in production. */
export function goodsStats(
  item: ItemType,
  words: Partial<typeof goodsWords> = {},
): readonly StatLine[] {
  const { restored, duration, strength, maxEnergy } = { ...goodsWords, ...words };
  const manner = { damage: "damage", range: "distance", restored, isShown: isSet };
  const recovery = recoveryOf(item, "sec", manner);
  const hours = round(Number(item.energy_rest_speed_expire) / 3600);
  const uses = item.strength_val;
  return [
    ...statsOf(item, manner),
    ...recovery,
    ...(recovery.length > 0 && duration
      ? [{ icon: "clock", before: tr(duration), value: inWords(hours, "hour") } as const]
      : []),
    ...(strength && isSet(uses) ? [stat(`${uses} / ${uses}`, strength, "gear")] : []),
    ...(maxEnergy ? bonusIn(manner)(item.energy_bonus, maxEnergy, "energy") : []),
  ];
}
