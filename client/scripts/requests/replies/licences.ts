import { currency } from "../contract";
import { flag, list, maybe, number, record, text, type Value } from "../read";

const trainerLicence = record({
  id: number,
  name: text,
  currency,
  price: number,
  licence_volume: number,
  efficiency_coefficient: number,
  experience_coefficient: number,
});

const doctorLicence = record({
  id: number,
  name: text,
  currency,
  cost: number,
  /** How many patients. */
  can_cure: number,
  experience_coefficient: number,
});

const held = record({ id: number });

/** The licences on sale, and those that the player has. */
export const shop = record({
  currentLevel: number,
  Licenses: record({
    licenseTypes: list(record({ GrantType: trainerLicence })),
    currentSportLicence: maybe(record({ GrantType: held })),
    medicalLicenceTypes: list(record({ DoctorLicenceType: doctorLicence })),
    currentMedicalLicence: maybe(record({ DoctorLicenceType: held })),
  }),
});
export type LicenceShop = Value<typeof shop>;

/** Nothing was bought when the player has a better licence already. */
export const bought = record({ better_licence: flag });
