import { dayAndTime } from "../../formats/dates";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { standIn } from "../parts/stand-in";

/** Stands in the place of a form that the administration has closed to the player for a time. */
export const blockedWriter = (until: number) =>
  card(
    standIn({
      picture: "locked",
      title: tr("Functional of newspapers blocked for you by administrations"),
      text: `${tr("Until:")} ${dayAndTime(until)}`,
    }),
  );
