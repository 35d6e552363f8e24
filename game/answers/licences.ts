/*
 * Answers requests about the licences of doctors and coaches: what is on sale, what a player
 * holds, and buying, renewing and using them. Both kinds run through the same helpers, and only
 * the names of fields in the replies differ. A player has at most one licence of each kind, stored
 * under doctor and coach.
 */
import type { Licence as LicenceReply } from "../../client/scripts/requests/work";
import type { ReceivedOptions } from "../http/match";
import { labelled, said, translated } from "../words/said";
import {
  acquire,
  coachLicences,
  doctorLicences,
  held,
  type Licence,
  type Licences,
  type LicenceType,
  practiceFor,
  receive,
  renew,
} from "../world/licences";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, text, told, whole } from "./answer";

/**
 * The helpers further down are constants, which works because they are read only when a request is
 * answered, after the module has loaded.
 */
export const licences: Answers = {
  "work.licenses.info": (_, { locale, licences: { doctor = none, coach = none } }) => ({
    doctor: {
      ...licenceReply(doctor, locale),
      patients_left: doctor.left,
      is_active: doctor.isActive,
    },
    coach: {
      ...licenceReply(coach, locale),
      licence_energy_left: coach.left,
      active: coach.isActive,
    },
  }),

  "work.licenses": (_, { level, locale, licences: { doctor, coach } }) => ({
    currentLevel: level,
    Licenses: {
      licenseTypes: coachLicences.map((type) => ({
        GrantType: {
          ...onSale(type, locale),
          price: type.price.amount,
          licence_volume: type.capacity,
          efficiency_coefficient: type.efficiency,
        },
      })),
      ...(coach && { currentSportLicence: { GrantType: { id: coach.type.id } } }),
      medicalLicenceTypes: doctorLicences.map((type) => ({
        DoctorLicenceType: {
          ...onSale(type, locale),
          cost: type.price.amount,
          can_cure: type.capacity,
        },
      })),
      ...(doctor && { currentMedicalLicence: { DoctorLicenceType: { id: doctor.type.id } } }),
    },
  }),

  "work.licenses.buyDoctorLicense": (options, player) => buys(player, "doctor", options),
  "work.licenses.buyTrainerLicense": (options, player) => buys(player, "coach", options),

  "work.licenses.updateSettings"({ licenseId, price, currency }, { licences }) {
    const id = whole(licenseId);
    // Searches only the player's own licences, so another player's id finds nothing.
    const licence = held(Object.values(licences).find((one) => one.id === id));
    // Up to six digits and at most two decimals: "0.01" and "999999.99" pass, while "1000000",
    // "1.234", "-1" and "1e3" don't. "0.00" fits the pattern, so zero is ruled out separately.
    if (!/^\d{1,6}(\.\d{1,2})?$/.test(text(price)) || Number(price) === 0)
      throw new Refusal(labelled(said("Price"), "0.01–999999.99"));
    licence.price = Number(price);
    // Any currency other than "zg" counts as "zd", so no unknown name gets stored.
    licence.currency = currency === "zg" ? "zg" : "zd";
    return {};
  },

  "work.doctorLicense.start": (_, { licences }) => receives(licences.doctor, true),
  "work.doctorLicense.stop": (_, { licences }) => receives(licences.doctor, false),
  "work.doctorLicense.renew": (_, player) => renews(player.licences.doctor, player),
  "work.trainerLicense.start": (_, { licences }) => receives(licences.coach, true),
  "work.trainerLicense.stop": (_, { licences }) => receives(licences.coach, false),
  "work.trainerLicense.renew": (_, player) => renews(player.licences.coach, player),
};

/**
 * Holds what both kinds have in common. Price and capacity are added by the callers, because the
 * client expects them under different names.
 */
const onSale = ({ id, name, price, experience }: LicenceType, locale: string) => ({
  id,
  name: translated(name, locale),
  currency: price.currency,
  experience_coefficient: experience,
});

const buys = (
  player: Player,
  kind: keyof Licences,
  { licenseId, confirm }: ReceivedOptions<"work.licenses.buyDoctorLicense">,
) => {
  // Only the text "true" counts as consent. When acquire returns false nothing has been bought,
  // and better_licence goes out as true without a message, which lets the client ask again with
  // confirm.
  const isBought = acquire(player, kind, whole(licenseId), confirm === "true");
  return { better_licence: !isBought, ...(isBought && told(said("LIBRARIES_LICENSE_BOUGHT"))) };
};

/** Stands for the licence that a player doesn't have. */
const none: Licence = {
  id: 0,
  type: {
    id: 0,
    name: "",
    capacity: 0,
    price: { amount: 0, currency: "zg" },
    renewal: { amount: 0, currency: "zg" },
    efficiency: 1,
    experience: 1,
  },
  level: 0,
  experience: 0,
  left: 0,
  isActive: false,
  price: 0,
  currency: "zg",
};

export const licenceReply = (
  { id, type: { name, capacity, renewal }, level, experience, left, price, currency }: Licence,
  locale: string,
): LicenceReply => ({
  id,
  licence_type_info: { name: translated(name, locale) },
  licence_level: level,
  licence_experience: experience,
  nextLevelExp: practiceFor(level),
  can_extend: left < capacity,
  renew_cost: renewal.amount,
  renew_currency: renewal.currency,
  price,
  currency,
});

/**
 * The licence may be missing, so it passes through held before its state is changed.
 */
const receives = (licence: Licence | undefined, isActive: boolean) => {
  receive(held(licence), isActive);
  return {};
};

/**
 * Renewing needs the player as well as the licence, since it has a price of its own, apart from
 * that of buying.
 */
const renews = (licence: Licence | undefined, player: Player) => {
  renew(held(licence), player);
  return {};
};
