import type { Licence as LicenceReply } from "../../client/scripts/requests/work";
import type { Licence } from "../world/licences";
import type { Player } from "../world/player";
import { type Answers, Refusal, text, whole } from "./answer";

export const licences: Answers = {
  "work.licenses.info": (_, { licences: { doctor = none, coach = none } }) => ({
    doctor: { ...licence(doctor), patients_left: doctor.left, is_active: doctor.isActive },
    coach: { ...licence(coach), licence_energy_left: coach.left, active: coach.isActive },
  }),

  "work.licenses.updateSettings"({ licenseId, price, currency }, { licences }) {
    const id = whole(licenseId);
    const licence = valid(Object.values(licences).find((one) => one.id === id));
    if (!/^\d{1,6}(\.\d{1,2})?$/.test(text(price)) || Number(price) === 0)
      throw new Refusal("Name a price between 0.01 and 999999.99");
    licence.price = Number(price);
    licence.currency = currency === "zg" ? "zg" : "zd";
    return {};
  },

  "work.doctorLicense.start": (_, { licences }) => receive(licences.doctor, true),
  "work.doctorLicense.stop": (_, { licences }) => receive(licences.doctor, false),
  "work.doctorLicense.renew": (_, player) => renew(player.licences.doctor, player),
  "work.trainerLicense.start": (_, { licences }) => receive(licences.coach, true),
  "work.trainerLicense.stop": (_, { licences }) => receive(licences.coach, false),
  "work.trainerLicense.renew": (_, player) => renew(player.licences.coach, player),
};

/** Stands for the licence that a player doesn't have. */
const none: Licence = {
  id: 0,
  name: "",
  level: 0,
  experience: 0,
  capacity: 0,
  left: 0,
  isActive: false,
  price: 0,
  currency: "zg",
  renewal: { cost: 0, currency: "zg" },
};

const licence = ({ id, name, level, experience, renewal, ...rest }: Licence): LicenceReply => ({
  id,
  licence_type_info: { name },
  licence_level: level,
  licence_experience: experience,
  nextLevelExp: 100 * level,
  can_extend: rest.left < rest.capacity,
  renew_cost: renewal.cost,
  renew_currency: renewal.currency,
  price: rest.price,
  currency: rest.currency,
});

function valid(licence: Licence | undefined): Licence {
  if (!licence) throw new Refusal("You don't have this licence");
  return licence;
}

function receive(owned: Licence | undefined, isActive: boolean) {
  const licence = valid(owned);
  if (licence.left === 0) throw new Refusal("Your licence has ended");
  licence.isActive = isActive;
  return {};
}

function renew(owned: Licence | undefined, player: Player) {
  const licence = valid(owned);
  const { currency, cost } = licence.renewal;
  if (licence.left === licence.capacity) throw new Refusal("Your licence is as good as new");
  if (player[currency] < cost) throw new Refusal("You can't afford this");
  player[currency] -= cost;
  licence.left = licence.capacity;
  return {};
}
