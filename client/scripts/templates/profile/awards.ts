/*
 * Builds two lists of medals, received and missing, from the same kind of row. The rows and their
 * bones share `pictureSize`, so both ask for pictures of one size.
 */
import { onServer } from "../../models/server-address";
import type { Medals } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { countedList } from "../parts/counted-list";
import { honour } from "../parts/honour";
import { row } from "../parts/row";
import { listBones } from "../parts/skeleton";

type MedalsOfBothKinds = Medals["medalsArray"];
type Medal = MedalsOfBothKinds["user_has"][number];

const pictureSize = 120;

/**
 * A medal does not say itself whether the player has it. That follows from the list it came in, so
 * the caller has to pass `isMissing`.
 */
const medal = ({ image, name, description }: Medal, isMissing: boolean) =>
  row({
    picture: honour({ src: onServer(image), width: pictureSize, height: pictureSize, isMissing }),
    title: name,
    text: description,
  });

/** The medals that a player has, and those that wait; `count` tells more of the first than their number. */
export const awards = (
  { user_has: received, user_has_not: missing }: MedalsOfBothKinds,
  count?: string,
) => [
  countedList(
    tr("Awards received"),
    received.map((one) => medal(one, false)),
    count,
  ),
  countedList(
    tr("Not received"),
    missing.map((one) => medal(one, true)),
  ),
];

/**
 * Three rows, however many medals will come.
 */
export const awardsBones = () => listBones(3, { picture: pictureSize });
