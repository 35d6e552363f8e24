/*
 * Once an hour, has a townsperson propose a small dividend in each corporation that has no
 * undecided proposal of whatever kind.
 */
import { round } from "../../../client/scripts/formats/numbers";
import type { World } from "../world";
import { dividend } from "./plans";

const every = 60 * 60_000;

/** The townspeople want to see something of their money now and then. */
export function proposeDividends(world: World): void {
  world.calendar.every(every, () => {
    for (const corporation of world.corporations) {
      const { proposals, purse, shareholders, shares } = corporation;
      // Holders are sorted by shares, so the last match is the townsperson with the fewest.
      const author = shareholders.findLast(([one]) => world.townspeople.includes(one))?.[0];
      // A thousandth of the purse, spread over all shares.
      const amount = round(purse.zd / 1000 / shares);
      const isWaiting = proposals.some(({ isApproved }) => isApproved === undefined);
      if (author && amount > 0 && !isWaiting)
        corporation.propose(author, dividend(corporation, { currency: "zd", amount }));
    }
  });
}
