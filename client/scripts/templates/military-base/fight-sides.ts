/*
 * Turns an outcome into the two heads above a fight's popups, with the winner first and the loser
 * marked as such.
 */
import { tr } from "../../texts";
import type { Content } from "../parts/content";
import { sides } from "../parts/sides";

interface Fighter {
  readonly picture: Content;
  readonly name: string;
}

export interface Outcome {
  readonly winner: Fighter;
  readonly loser: Fighter;
}

/** Who has won against whom. */
export const fightSides = ({ winner, loser }: Outcome) =>
  sides(
    { picture: winner.picture, name: tr("Won"), text: winner.name },
    { picture: loser.picture, name: tr("Lost"), text: loser.name, hasLost: true },
  );
