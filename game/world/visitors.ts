/*
 * Brings paying townspeople, at a steady interval, to players with an active doctor's or coach's
 * licence that has energy left. A visitor is picked among those with a high enough level and
 * enough money; if there is none, the visit is skipped.
 */
import { isOpenAt } from "./features";
import { type Licence, practise, visit, worthOf } from "./licences";
import { inDollars } from "./market/dealings";
import type { Player } from "./player";
import type { Price } from "./purse";
import { Trainer } from "./trainers";
import type { World } from "./world";

const visitEvery = 3 * 60_000;

/** Townspeople come to the players who treat or train others. */
export function letVisitorsCome(world: World): void {
  const visitorWith = (price: Price) =>
    world.oneOf(
      world.townspeople.filter(
        ({ level, purse }) => isOpenAt(level, "UserTrainerRequest") && purse.has(price),
      ),
    );

  const treat = (doctor: Player, licence: Licence) => {
    const price = worthOf(licence.type, "doctor");
    const patient = visitorWith(price);
    if (!patient) return;
    patient.purse.pay(doctor.purse, price);
    practise(licence, visit.doctor);
  };

  const train = (coach: Player, licence: Licence) => {
    const { currency, price: amount } = licence;
    const pupil = visitorWith({ currency, amount });
    // Prices may be in different currencies, so both are compared in dollars. Whoever asks more
    // than the licence is worth gets no pupil.
    const isFair = inDollars({ currency, amount }) <= inDollars(worthOf(licence.type, "coach"));
    // Teaching refuses more energy than is left, so the last lesson is shorter and costs less in
    // proportion.
    if (pupil && isFair)
      new Trainer(coach, licence).teach(pupil, Math.min(visit.coach, licence.left));
  };

  world.calendar.every(visitEvery, () => {
    for (const player of world.players) {
      const { doctor, coach } = player.licences;
      if (doctor?.isActive && doctor.left > 0) treat(player, doctor);
      if (coach?.isActive && coach.left > 0) train(player, coach);
    }
  });
}
