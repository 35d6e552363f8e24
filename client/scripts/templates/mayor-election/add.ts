import { html } from "lit-html";
import type { MayorElection } from "../../requests/replies/elections";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { money } from "../parts/money";
import { face } from "../parts/person";
import { lockedButton, payButton } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

interface Shown {
  readonly info: MayorElection;
  /** The level from which on players can stand. */
  readonly from: number;
  readonly busy: string | undefined;
}

export function addCandidate({ info, from, busy }: Shown) {
  const { candidates, currentLevel, price, user } = info;
  const mayStand = currentLevel > 0 && currentLevel >= from;
  const cost = money(price, "zd");
  return [
    card([
      head({
        picture: face({ avatar: user.User.avatar, size: 96 }),
        name: tr("Registration is open"),
        text: mayStand
          ? tr("You can offer a candidate")
          : html`${tr("You can offer a candidate from")} <b>${from}</b> ${tr("level")}`,
      }),
    ]),
    section(
      tr("Statistics"),
      card(row({ title: `${tr("Registered candidates")}:`, value: candidates })),
    ),
    screenFooter(
      mayStand
        ? payButton({
            hook: "js-add-candidate",
            text: tr("Participate"),
            isBig: true,
            currency: "zd",
            cost,
            busy,
          })
        : lockedButton(cost),
    ),
  ];
}
