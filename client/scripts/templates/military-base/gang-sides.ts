/*
 * Works out from a gang fight who stands as winner and who as loser, in the shape that fightSides
 * takes.
 */
import { media } from "../../formats/pictures";
import type { GangFight } from "../../requests/replies/military";
import { tr } from "../../texts";
import { face } from "../parts/person";
import { picture } from "../parts/picture";

/** The winner of a fight against a gang, and the loser. */
export function gangSides({ userWin, clone, enemies }: GangFight) {
  // The first enemy lends the gang its picture; its name is used only when it fought alone, and
  // two or more become a group.
  const [first, ...others] = enemies;
  const player = { picture: face({ avatar: clone.avatar, size: 96 }), name: clone.name };
  const gang = {
    picture: picture({ src: media(`img/bands/${first?.avatar}`), size: 96 }),
    name: first && others.length === 0 ? first.name : tr("Group of bandits"),
  };
  return userWin ? { winner: player, loser: gang } : { winner: gang, loser: player };
}
