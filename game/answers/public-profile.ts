/*
 * Gathers what is shown of a player into one reply, from the player's own belongings, career,
 * homes and licences and from the world's lists of companies and corporations. Two players take
 * part: the one looked at supplies the data, and the one who asks supplies the language of
 * translated names and one side of the friendship.
 */
import { named, translated } from "../words/said";
import { fightValues } from "../world/combat/fighter";
import { rankFor } from "../world/ranks";
import { experienceFor } from "../world/skill";
import { companyTypes } from "../world/trades";
import { type Answers, whole } from "./answer";
import { partyNameOf } from "./elections";
import { itemTypeReply } from "./inventory";
import { officeOf } from "./player";
import { held, textsOf } from "./profile";
import { skillsOf } from "./stadium";

/** What everybody may know of a player. */
export const publicProfile: Answers = {
  "user.profile"({ userId }, self) {
    const { world } = self;
    // This may be the asking player too; there is no separate path for one's own profile.
    const player = world.player(whole(userId));
    const { angler, belongings, career, homes, licences } = player;
    // Without a friendship the reply has no `UserFriend` field at all. Otherwise it carries the id
    // of the one who asked for the friendship, which tells the two sides apart.
    const friendship = world.friendships.between(self, player);
    // The rank follows from the damage caused, and its number names the picture: rank 7 becomes
    // "7.png".
    const rank = rankFor(player.causedDamage);
    // Worn things send only the file name of their image, so "/img/a/b.png" becomes "b.png".
    // Company types are sent by their place in `companyTypes` counted from 1, and a type missing
    // there would give 0. Corporations are listed for their managers, so holding shares alone
    // doesn't put one here.
    return {
      userId: player.id,
      username: player.name,
      level: player.level,
      prestige: player.prestige,
      avatar: player.avatar,
      wear: belongings.worn.map(({ type, quantity, slot = "" }) => ({
        equipped_slot: slot,
        image: type.image.replace(/^.*\//, ""),
        quantity,
      })),
      user: {
        ...(friendship && { UserFriend: { user_id: friendship.asking.id } }),
        DoctorLicence: held(licences.doctor, self),
        UserLicense: held(licences.coach, self),
      },
      party_name: partyNameOf(player),
      political_status: officeOf(player, self) || "CITIZEN",
      city_name: player.city.name,
      military_image: `${rank.number}.png`,
      military_rank: translated(rank.name, self.locale),
      military_dmg_current: player.causedDamage,
      military_dmg_max: rank.next,
      battle_params: textsOf(fightValues(player)),
      wear_effect: belongings.worn.map(({ type }) => itemTypeReply(type)),
      fightskill: player.combatSkills.all.map(({ title, level }) => ({
        name: translated(title, self.locale),
        level,
      })),
      profession: [...career.skills].map(([name, { level, experience }]) => ({
        name: named(name, self.locale),
        level,
        experience,
        nextlevelexp: experienceFor(level),
      })),
      sportskill: skillsOf(player, self).map(({ title, level, experience, nextLevelExp }) => ({
        name: title,
        level,
        experience,
        nextlevelexp: nextLevelExp,
      })),
      ...(angler.yacht && { ship: { name: angler.yacht.name } }),
      homes: homes.all.map(({ type, city }) => ({
        icon: type.picture,
        type_name: type.name,
        city_id: city.name,
      })),
      companies: world.companies
        .filter(({ owner }) => owner === player)
        .map(({ name, type }) => ({
          company_type_id: companyTypes.indexOf(type) + 1,
          name,
          type: named(type, self.locale),
        })),
      corporations: world.corporations
        .filter(({ managers }) => managers.includes(player))
        .map(({ logo, name }) => ({ logo, name })),
    };
  },
};
