import { translated } from "../words/said";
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
          title,
          ...skill,
          nextLevelExp: experienceFor(skill.level),
        })),
        DoctorLicence: held(licences.doctor),
        UserLicense: held(licences.coach),
        UserSportSkill: skillsOf(player.athlete),
        MilitaryRank: { image: `${rank.number}.png`, name: translated(rank.name, self.locale) },
      },
      medalsArray: medalsOf(player),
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

  "user.getMedals"({ userId }, { world }) {
    const player = world.player(whole(userId));
    const { name: username, level, prestige } = player;
    return { user: { User: { username, level, prestige } }, medalsArray: medalsOf(player) };
  },

  "business.companyListShort": (_, player) => ({
    companies: player.world.companies
      .filter(({ owner }) => owner === player)
      .map(({ id, name, type }) => ({
        id,
        name,
        type_name: type,
        img: companyPicture(type),
      })),
  }),
};

type Texts<Values> = { readonly [Name in keyof Values]: string };

export const textsOf = <Values extends object>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, String(value)]),
  ) as Texts<Values>;

export const held = (licence: Licence | undefined) => (licence ? [licenceReply(licence)] : []);

function medalsOf({ deeds }: Player) {
  const sent = ({ image, name, description }: Medal) => ({ image, name, description });
  return {
    user_has: medals.filter((medal) => medal.isDeserved(deeds)).map(sent),
    user_has_not: medals.filter((medal) => !medal.isDeserved(deeds)).map(sent),
  };
}
