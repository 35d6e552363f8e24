/*
 * Answers the calls about training, alone or with a trainer, and the search for trainers. The
 * athlete's object does the training and decides whether it is possible; the code here finds the
 * trainer and shapes the replies. A programme's id carries both trainer and price from the search
 * to the training, where it is compared with the present price. Trainers are sorted in one common
 * currency.
 */
import type { Trained } from "../../client/scripts/requests/replies/stadium";
import { said, translated } from "../words/said";
import { sports, type Training, trainingFor } from "../world/athlete";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { basicEnergy, type Trainer, trainerIn, trainersFor } from "../world/trainers";
import { type Answers, text, whole } from "./answer";

const perPage = 6;

export const stadium: Answers = {
  "user.info.sport": (_, player) => ({
    currentLevel: player.level,
    basic_practice_energy: basicEnergy,
    user: { User: { energy: player.energy.level }, UserSportSkill: skillsOf(player, player) },
  }),

  "stadium.train": ({ skillId, energy }, { athlete }) =>
    trained(athlete.train(whole(skillId), whole(energy))),

  "stadium.trainWithTrainer"({ skillId, energy, programId }, player) {
    const id = Number(text(programId));
    // The player's own licence counts too and may be missing. Dividing takes the trainer back out
    // of the id: 7,000,120,001 gives person 7.
    const trainer = [trainerIn(player), ...trainersFor(player)].find(
      (one) => one?.person.id === Math.floor(id / perTrainer),
    );
    if (!trainer) throw new Refusal("This coach takes no pupils now. Please choose another one");
    // The id is worked out again from today's price, so it differs as soon as price or currency
    // has changed.
    if (programmeId(trainer, player) !== id)
      throw new Refusal("This coach has changed the price. Please choose a coach again");
    return trained(player.athlete.train(whole(skillId), whole(energy), trainer));
  },

  "stadium.coefficientsAndMinPrice"(_, player) {
    const cheapest = new Map<number, Trainer>();
    // Goes from the dearest to the cheapest, since a later entry overwrites an earlier one: with
    // 160 and then 120 at the same coefficient, 120 remains.
    for (const trainer of trainersFor(player).toSorted(byPrice).toReversed())
      cheapest.set(trainer.coefficient, trainer);
    const own = trainerIn(player);
    return {
      ...(own && { user_coefficient: { CoachProgram: programme(own, player) } }),
      result: [...cheapest]
        .toSorted(([one], [other]) => one - other)
        .map(([coefficient, { licence }]) => [
          { coefficient, min: licence.price, currency: licence.currency },
        ]),
    };
  },

  "stadium.trainersByParam"({ page, order, coefficient, name }, player) {
    const start = text(name).toLowerCase();
    // An empty value means any coefficient.
    const wanted = text(coefficient);
    const found = trainersFor(player)
      .filter(({ person }) => person.name.toLowerCase().startsWith(start))
      .filter((trainer) => !wanted || trainer.coefficient === Number(wanted))
      .toSorted(byPrice);
    // Sorting has made a new list, so reversing it in place leaves the world's own order alone.
    if (order === "desc") found.reverse();
    // Pages count from 1: page 2 ends at 12 and takes items 6 to 11. With 14 trainers page 3 ends
    // at 18, so there is no next one.
    const end = perPage * whole(page);
    const hasNext = end < found.length;
    return {
      SportActivities: {
        programs: found.slice(end - perPage, end).map((trainer) => ({
          User: {
            id: trainer.person.id,
            username: trainer.person.name,
            avatar: trainer.person.avatar,
            energy: trainer.person.energy.level,
          },
          UserLicense: { licence_level: trainer.licence.level },
          CoachProgram: programme(trainer, player),
        })),
      },
      has_next: hasNext,
      paging: { CoachProgram: { nextPage: hasNext } },
    };
  },
};

/**
 * The first player is the one whose skills are shown, the second the one whose language is used.
 */
export const skillsOf = ({ athlete }: Player, { locale }: Player) =>
  sports.map((sport) => {
    const skill = athlete.skillAt(sport);
    return {
      ...skill,
      sport_skill_type_id: sport.id,
      title: translated(sport.title, locale),
      effect_description: translated(
        said(`+{count} ${sport.bonus}`, { count: athlete.bonus(sport.bonus) }),
        locale,
      ),
      nextLevelExp: trainingFor(skill.level),
    };
  });

/** In dAdizuro, for a comparison. */
const worth = ({ licence: { price, currency } }: Trainer) => price * (currency === "zg" ? 100 : 1);
/**
 * Compares across currencies: 2 zGold count as 200 and so come after 150 dAdizuro.
 */
const byPrice = (one: Trainer, other: Trainer) => worth(one) - worth(other);

const trained = ({ experience, skill, injury }: Training): Trained => ({
  traumasEffect: injury,
  practice_report: { experience, skill_exp: skill },
});

/** How many ids each trainer has: one for every price in either currency. */
const perTrainer = 1e9;

/** Tells the trainer and the price: nobody pays another one than they have seen. */
const programmeId = (trainer: Trainer, pupil: Player) =>
  perTrainer * trainer.person.id +
  Math.round(1000 * trainer.priceFor(pupil)) +
  Number(trainer.licence.currency === "zg");

/**
 * Id and price come from the same calculation for this pupil, so the price shown is the one
 * checked later. Person 7 at 120 zGold gets 7,000,000,000 + 120,000 + 1.
 */
const programme = (trainer: Trainer, pupil: Player) => ({
  id: programmeId(trainer, pupil),
  licence_id: trainer.licence.id,
  price: trainer.priceFor(pupil),
  currency: trainer.licence.currency,
  coefficient: trainer.coefficient,
});
