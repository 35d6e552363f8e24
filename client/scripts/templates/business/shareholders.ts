/*
 * Lists the shareholders of a corporation under its totals, either to look at or to pick one for a
 * buyout. `isBuyout` changes the heading, what a row does when tapped, and what shows when nobody
 * else holds shares. Each row is made by `holder`, which compares ids with `userId` to find the
 * player's own.
 */
import { counted, textFor } from "../../formats/counts";
import { percent } from "../../formats/punctuation";
import type { Shareholders } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { icon } from "../parts/icon";
import { personRow } from "../parts/person";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";

interface Shown extends Shareholders {
  /** True: a tap chooses whose shares to make an offer for. */
  readonly isBuyout: boolean;
}

/**
 * Any status other than "holder" reads as a manager.
 */
export const roleOf = ({ status }: Pick<Holder, "status">) =>
  tr(status === "holder" ? "Shareholder" : "Manager");

type Holder = Shareholders["listStockholders"][number];

export function shareholders({ isBuyout, userId, ...shown }: Shown) {
  const holder = (one: Holder) => {
    const { id, username, avatar, stock_share: share, stock_quantity: count } = one;
    const isOwn = id === userId;
    const person = {
      avatar,
      isOwn,
      name: username,
      text: `${roleOf(one)} · ${counted(count, "{count} stocks")}`,
      value: percent(share),
    };
    if (!isBuyout) return personRow({ ...person, id });
    // In a buyout the player's own row stays in the list but gets neither id nor hook, so it
    // offers nothing to choose.
    if (isOwn) return personRow(person);
    // The handler reads from here how many stocks this holder has.
    const choice = { hook: "js-buyout", data: { "stocks-count": count } };
    return personRow({ ...person, id, ...choice, buttons: icon("right-arrow") });
  };
  // Also true for an empty list, because `every` holds when there is nothing to check.
  const isAlone = shown.listStockholders.every(({ id }) => id === userId);
  return [
    statLines([
      {
        icon: "users",
        value: shown.totalHolders,
        label: textFor(shown.totalHolders, "shareholders"),
      },
      { value: shown.totalStocks, label: textFor(shown.totalStocks, "Total shares") },
    ]),
    section(
      tr(isBuyout ? "Select a Shareholder" : "Shareholders"),
      card(
        isBuyout && isAlone
          ? emptyText(tr("All shares are yours"))
          : shown.listStockholders.map(holder),
      ),
    ),
  ];
}
