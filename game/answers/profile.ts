/*
 * Puts together what one player can see of another, or of themselves: fighting values, trades,
 * licences, medals, skills, homes and worn things. Two players run through it, the one described
 * and the one reading; facts come from the first and the language from the second. Medals are
 * sorted on each request from the deeds done so far, so none is handed out or stored here.
 */
import { named, translated } from "../words/said";
import { fightValues } from "../world/combat/fighter";
import type { Licence } from "../world/licences";
import { type Medal, medals } from "../world/medals";
import type { Player } from "../world/player";
import { rankFor } from "../world/ranks";
import { experienceFor } from "../world/skill";
import { type Answers, whole } from "./answer";
import { companyPicture } from "./company-reply";
import { itemTypeReply } from "./inventory";
import { licenceReply } from "./licences";
import { skillsOf } from "./stadium";

export const profile: Answers = {
  "user.info"({ userId }, self) {
    // Without a userId the profile is the reader's own. From here on player is the one described
    // and self the reader; swapping them would show texts in the wrong language.
    const player = userId === undefined ? self : self.world.player(whole(userId));
    const { angler, belongings, career, homes, licences } = player;
    const rank = rankFor(player.causedDamage);
    return {
      user: {
        User: {
          caused_damage: player.causedDamage,
          military_rank_next_level: rank.next,
          ...textsOf(fightValues(player)),
        },
        UserProfession: [...career.skills].map(([title, skill]) => ({
          title: named(title, self.locale),
          ...skill,
          nextLevelExp: experienceFor(skill.level),
        })),
        DoctorLicence: held(licences.doctor, self),
        UserLicense: held(licences.coach, self),
        UserSportSkill: skillsOf(player, self),
        MilitaryRank: { image: `${rank.number}.png`, name: translated(rank.name, self.locale) },
      },
      medalsArray: medalsOf(player, self),
      combatSkills: player.combatSkills.all.map(({ id, title, description, level }) => ({
        title: translated(title, self.locale),
        description: translated(description, self.locale),
        level,
        fight_skill_type_id: id,
      })),
      homes: homes.all.map(({ type, city }) => ({
        type: { icon: type.picture, name: type.name },
        city: city.name,
      })),
      ...(angler.yacht && { userShip: { name: angler.yacht.name } }),
      equippedItems: belongings.worn.map(({ type }) => ({ ItemType: itemTypeReply(type) })),
    };
  },

  "user.getMedals"({ userId }, self) {
    // Unlike user.info, this one has no fallback to the reader: it looks up whatever userId was
    // sent, and an unknown one such as 999 ends in an error.
    const player = self.world.player(whole(userId));
    const { name: username, level, prestige } = player;
    return { user: { User: { username, level, prestige } }, medalsArray: medalsOf(player, self) };
  },

  "business.companyListShort": (_, player) => ({
    companies: player.world.companies
      .filter(({ owner }) => owner === player)
      .map(({ id, name, type }) => ({
        id,
        name,
        type_name: named(type, player.locale),
        img: companyPicture(type),
      })),
  }),
};

/**
 * Keeps the names of the fields and makes each value a string, so a misspelt field is still caught
 * when compiling.
 */
type Texts<Values> = { readonly [Name in keyof Values]: string };

/**
 * Turns { dmg_absorb: 12 } into { dmg_absorb: "12" }. It goes one level deep, so a nested object
 * would become useless text. The cast is needed because Object.fromEntries forgets the names of
 * the fields.
 */
export const textsOf = <Values extends object>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, String(value)]),
  ) as Texts<Values>;

/**
 * The client expects a list, so a licence is sent as a list of one and a missing one as an empty
 * list.
 */
export const held = (licence: Licence | undefined, { locale }: Player) =>
  licence ? [licenceReply(licence, locale)] : [];

/**
 * Deeds are taken from the first player and the language from the second.
 */
function medalsOf({ deeds }: Player, { locale }: Player) {
  const sent = ({ image, name, description }: Medal) => ({
    image,
    name: translated(name, locale),
    description: translated(description, locale),
  });
  // The two filters are exact opposites, so each medal lands in one list and only one, in the
  // order of medals. With one of 8 earned, the lists hold 1 and 7.
  return {
    user_has: medals.filter((medal) => medal.isDeserved(deeds)).map(sent),
    user_has_not: medals.filter((medal) => !medal.isDeserved(deeds)).map(sent),
  };
}
