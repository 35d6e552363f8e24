/*
 * Turns fights against gangs, military ranks and combat skills into the replies that the client
 * expects. Ids from a request are read as whole numbers and handed to the player's gangFights or
 * combatSkills, which decide and change the state; the functions below only reshape the results.
 * On the way fields get the client's names and texts the player's language. inLanguageOf and
 * outcomeOf know nothing of gangs, so other kinds of fights can use them too.
 */
import type { Value } from "../../client/scripts/requests/read";
import type {
  Bandit,
  FightItem,
  FightSkill,
  MilitaryInfo,
  outcome,
} from "../../client/scripts/requests/replies/military";
import { type Said, translated } from "../words/said";
import type { Aftermath } from "../world/combat/aftermath";
import type { Outcome } from "../world/combat/fight";
import { armsLength } from "../world/combat/fighter";
import { gangs } from "../world/combat/gang-list";
import type { Challenge, GangFight, GangMember, LevelProgress } from "../world/combat/gangs";
import type { ItemType } from "../world/item-types";
import type { Player } from "../world/player";
import { rankFor } from "../world/ranks";
import { type Answers, whole } from "./answer";

export const military: Answers = {
  "military.info": (_, player) => infoOf(player),

  "military.pve.gangs": ({ bandId }, { gangFights }) => ({
    bands: gangs.map(({ id, name, picture, level, difficulty }) => ({
      id,
      name,
      logo: `/img/bands/${picture}.png`,
      level,
      complexity: difficulty,
    })),
    progress: gangFights.progress(bandId === undefined ? 0 : whole(bandId)).map(levelOf),
  }),

  "military.pve.gangProgress": ({ bandId }, { gangFights }) => ({
    progress: gangFights.progress(whole(bandId)).map(levelOf),
  }),

  "military.pve.fight"({ bandId, complexity, rank }, player) {
    // The fight must come first, since it changes what infoOf and progress read afterwards. The
    // gang's id is then taken from the challenge that was fought, not from the form.
    const { gangFights } = player;
    const fought = gangFights.fight(whole(bandId), whole(complexity), whole(rank));
    const { picture, id } = fought.challenge.gang;
    // After a defeat progress is missing altogether, because spreading false adds no field.
    return {
      userWin: fought.hasWon,
      ...(fought.hasWon && { progress: gangFights.progress(id).map(levelOf) }),
      info: infoOf(player),
      clone: { name: player.name, avatar: player.avatar },
      enemies: fought.challenge.fighters.map(({ name }) => ({ name, avatar: `${picture}.png` })),
      log: inLanguageOf(player, fought.log),
      result: resultOf(player, fought),
    };
  },

  "fightPoints.info": (_, player) => ({
    userId: player.id,
    profile: { User: { fight_points: player.combatSkills.points } },
    fight_skills: skillsOf(player),
  }),

  "fightPoints.upLevelBulk"({ skillPoints }, player) {
    // Keys are skill ids and values are points, so { 1: 5 } becomes a map from 1 to 5. Anything
    // that is no object counts as an empty wish. The whole map goes to learn in one call, so that
    // it can refuse the sum and not just a part.
    const wanted = Object.entries(typeof skillPoints === "object" ? skillPoints : {});
    player.combatSkills.learn(new Map(wanted.map(([id, points]) => [whole(id), whole(points)])));
    return { fight_skills: skillsOf(player) };
  },
};

/**
 * The rank is derived from the damage caused so far, so a reply built after a fight already shows
 * a new rank. Its number also names the picture: rank 3 has 3.png.
 */
function infoOf(player: Player): MilitaryInfo {
  const rank = rankFor(player.causedDamage);
  return {
    image: `${rank.number}.png`,
    militaryRankName: translated(rank.name, player.locale),
    causedDamage: player.causedDamage,
    nextRankCausedDamage: rank.next,
    militaryMedals: player.combatTokens,
    level: player.level,
  };
}

/** A fight as its reader understands it. */
export const inLanguageOf = <Line extends { readonly message: Said }>(
  { locale }: Player,
  log: readonly Line[],
) => log.map((line) => ({ ...line, message: translated(line.message, locale) }));

/** What every fight has changed for a player. */
export const outcomeOf = (
  { locale }: Player,
  { health, injuries, rank }: Aftermath,
  { dealt }: Outcome,
  experience: number,
): { readonly [Name in keyof typeof outcome]: Value<(typeof outcome)[Name]> } => ({
  causedDamage: dealt,
  healthLoss: health,
  experienceEarned: experience,
  traumas: injuries.map(({ name, weakens }) => ({ name, result: weakens })),
  rank: rank === undefined ? rank : translated(rank, locale),
});

/**
 * Adds to the general outcome what a fight with a gang brings besides: money, energy and items.
 */
function resultOf(player: Player, fought: GangFight) {
  const [own] = fought.assailants;
  // The player's own outcome is the first of the assailants. An empty list would be a mistake in
  // the program and not in the request, hence a plain Error and no Refusal.
  if (!own) throw new Error("Nobody has fought");
  // Broken weapons come as a bare list of types; the quantity 1 gives them the shape that itemsOf
  // takes.
  const broken = new Map(fought.broken.map((type) => [type, 1]));
  // The energy arrives as the amount spent and is negated, so that it is a signed change like
  // healthLoss: 5 spent are sent as -5. Spent supplies and broken weapons end up in one list of
  // losses.
  return {
    ...outcomeOf(player, fought, own, fought.experience),
    zdEarned: fought.zd,
    energyLoss: -fought.energy,
    itemsEarned: itemsOf(fought.found),
    itemsLost: [...itemsOf(fought.spent), ...itemsOf(broken)],
  };
}

/**
 * The keys of the map are the item types themselves, so each type makes one entry with its whole
 * quantity.
 */
const itemsOf = (items: ReadonlyMap<ItemType, number>): FightItem[] =>
  [...items].map(([{ name, image }, quantity]) => ({ name, image, quantity }));

/**
 * What the world calls a grade is a rank for the client, and has nothing to do with the military
 * rank in infoOf.
 */
const levelOf = ({ openGrades, wins, winsToOpen, challenges }: LevelProgress) => ({
  availableRank: openGrades,
  wins,
  winsUnlock: winsToOpen,
  ranks: challenges.map(gradeOf),
});

/**
 * The loot is told together with its chance, so it is what may be found; what a fight really
 * brought is in itemsEarned.
 */
const gradeOf = ({ fighters, energy, loot }: Challenge) => ({
  fighters: fighters.map(banditOf),
  energy,
  reward: loot.map(({ type, quantity, chance }) => ({ image: type.image, quantity, chance })),
});

function banditOf({ name, health, weapons, critical, dodge, supplies }: GangMember): Bandit {
  // A single weapon counts for both hands, so the second set of values repeats the first. Without
  // weapons damage and range are 0.
  const [first, second = first] = weapons;
  // The reach must exceed armsLength: a weapon that reaches exactly that far is still "melee". A
  // missing weapon counts with a reach of 0.
  const typeOf = (weapon = first) => ((weapon?.reach ?? 0) > armsLength ? "ranged" : "melee");
  return {
    name,
    maxHealth: health,
    firstWeaponType: typeOf(first),
    secondWeaponType: typeOf(second),
    firstMaxDamage: first?.max ?? 0,
    secondMaxDamage: second?.max ?? 0,
    firstMaxRange: first?.reach ?? 0,
    secondMaxRange: second?.reach ?? 0,
    critical,
    dodge,
    gadgets: itemsOf(supplies).map(({ image, quantity }) => ({ image, quantity })),
  };
}

/**
 * The id goes out with the description and again with the level. It is also the key under which
 * fightPoints.upLevelBulk takes the points.
 */
const skillsOf = ({ combatSkills, locale }: Player): FightSkill[] =>
  combatSkills.all.map(({ id, title, description, level }) => ({
    UserFightSkillType: {
      id,
      name: translated(title, locale),
      description: translated(description, locale),
    },
    UserFightSkill: { fight_skill_type_id: id, level },
  }));
