/*
 * Gives the client its picture of the player asking: health, energy, money, rank, injuries and
 * running meals, along with a search for people by name. The large answer is gathered afresh from
 * the player's state on each call and keeps nothing. Names of things are put into the reader's
 * language on the way out, while codes such as the role are sent as they are.
 */
import { named, type Said, said, translated } from "../words/said";
import type { Role } from "../world/government";
import type { Player } from "../world/player";
import { rankFor } from "../world/ranks";
import { type Answers, inSeconds, text } from "./answer";
import { partyNameOf } from "./elections";
import { listed } from "./friends";
import { cityNames } from "./inventory";
import { pageOf } from "./page";

/**
 * The Record type demands an entry for each role, so a role added to the government won't compile
 * until it has a title here.
 */
const officeNames: Readonly<Record<Role, Said>> = {
  MAYOR: said("MAYOR"),
  DEPUTY: said("Member of parliament"),
  CITIZEN: "",
};

/** What a player governs their city as, in the reader's words; empty for most. */
export const officeOf = (player: Player, reader: Player) =>
  translated(officeNames[player.city.government.roleOf(player)], reader.locale);

/**
 * In the short info the player is both subject and reader, hence officeOf with the same player
 * twice. A meal is sent as a one-item list under its heading, its end in seconds, and its bonus is
 * 0 when the food has no effect on the recovery of energy.
 */
export const player: Answers = {
  "user.info.short": (_, player) => ({
    user: {
      User: {
        username: player.name,
        avatar: player.avatar,
        health: player.health.level,
        max_health: player.health.max,
        energy: player.energy.level,
        max_energy: player.energy.max,
        zd_balance: player.purse.zd,
        zg_balance: player.purse.zg,
        fight_points: player.combatSkills.points,
        delta_recovery_energy: player.fasterRecovery,
        city_id: player.city.id,
        city_name: player.city.name,
        party_name: partyNameOf(player),
        prestige: player.prestige,
        social_status: player.city.government.roleOf(player),
        social_status_title: officeOf(player, player),
        localization: player.locale,
      },
      UserLevel: {
        level: player.level,
        xp: player.experience,
        nextLevelExperience: player.experienceToNextLevel,
      },
      MilitaryRank: { image: `${rankFor(player.causedDamage).number}.png` },
    },
    injured: player.injuries.counts,
    traumasEffect: player.injuries.effect,
    eatEffects: player.belongings.meals.map(({ type, end }) => ({
      classField: named("Food", player.locale),
      item: [
        {
          className: named(type.category.name, player.locale),
          name: type.name,
          category_id: type.category.id,
        },
      ],
      end: inSeconds(end),
      bonus: type.effects.energy_rest_speed_bonus ?? 0,
    })),
    cities: cityNames(player.world),
    currentLevel: player.level,
    userLevel: player.level,
  }),

  "chat.session": (_, { token }) => ({ users: { session: token } }),

  "user.status": (_, player) => ({ userStatus: player.city.government.roleOf(player) }),

  "user.payments_count": () => ({ payments_count: 0 }),

  "user.search"({ name, page, onlineOnly }, { world }) {
    // Lower case on both sides makes the search blind to capitals.
    const start = text(name).toLowerCase();
    // Matches beginnings only: "an" finds Anna but not Ivan. Players come before townspeople, and
    // this order must stay the same between calls, or pages would repeat or skip people.
    const found = [...world.players, ...world.townspeople].filter(
      (one) => one.name.toLowerCase().startsWith(start) && (one.isOnline || !onlineOnly),
    );
    // Paging comes after filtering, so that pages are full and nextPage counts matches only.
    const { items, nextPage } = pageOf(found, page);
    return { users: items.map(listed), has_next: nextPage };
  },
};
