import { isOpenAt } from "./features";
import { type Licence, practise } from "./licences";
import { inDollars } from "./market/dealings";
import type { Player } from "./player";
import type { Price } from "./purse";
import { basicEnergy, Trainer } from "./trainers";
import type { World } from "./world";

const visitEvery = 3 * 60_000;

/** What a patient pays, or a pupil for so much energy at most: enough for the next licence, and as much again. */
const worth = ({ type: { capacity, renewal } }: Licence, units: number): Price => ({
  ...renewal,
  amount: (2 * renewal.amount * units) / capacity,
});

/** Townspeople come to the players who treat or train others. */
export function letVisitorsCome(world: World): void {
  const visitorWith = (price: Price) =>
    world.oneOf(
      world.townspeople.filter(
        ({ level, purse }) => isOpenAt(level, "UserTrainerRequest") && purse.has(price),
      ),
    );

  const treat = (doctor: Player, licence: Licence) => {
    const price = worth(licence, 1);
    const patient = visitorWith(price);
    if (!patient) return;
    patient.purse.pay(doctor.purse, price);
    practise(licence, 1);
  };

  const train = (coach: Player, licence: Licence) => {
    const { currency, price: amount } = licence;
    const pupil = visitorWith({ currency, amount });
    const isFair = inDollars({ currency, amount }) <= inDollars(worth(licence, basicEnergy));
    if (pupil && isFair)
      new Trainer(coach, licence).teach(pupil, Math.min(basicEnergy, licence.left));
  };

  world.calendar.every(visitEvery, () => {
    for (const player of world.players) {
      const { doctor, coach } = player.licences;
      if (doctor?.isActive && doctor.left > 0) treat(player, doctor);
      if (coach?.isActive && coach.left > 0) train(player, coach);
    }
  });
}
