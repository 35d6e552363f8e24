import type { TrainerProgram } from "../../models/trainer-program";
import { type Currency, currency } from "../../requests/contract";
import type { CoachProgram } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { payButton } from "../parts/price";

/** Takes a trainer's programme, and leaves the screen. */
export const chooseButton = ({ id, licence_id, price, currency, coefficient }: CoachProgram) =>
  payButton({
    hook: "js-choose-program js-back",
    text: tr("Choose"),
    currency,
    data: { "program-id": id, "license-id": licence_id, price, currency, coefficient },
  });

/** The programme behind a tapped button. */
export const programOf = ({ dataset }: HTMLElement): TrainerProgram => ({
  programId: Number(dataset.programId),
  licenseId: Number(dataset.licenseId),
  price: Number(dataset.price),
  currency: currency(dataset.currency) satisfies Currency,
  coefficient: Number(dataset.coefficient),
});
