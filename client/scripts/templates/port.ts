/*
 * Draws the harbour screen: a card for fishing and, below it, an offer for a player who has no
 * yacht yet. `port` is the entry and passes pieces of one reply to small helpers that keep no
 * state. A gate on fishing replaces the whole screen; otherwise the first ship of the user decides
 * what stands at the top and whether the offer follows. The buttons do nothing by themselves here
 * and only carry hook classes and data.
 */
import { html } from "lit-html";
import type { Harbour } from "../requests/replies/port";
import { tr } from "../texts";
import { actions } from "./parts/actions";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import { head } from "./parts/head";
import { type LevelGate, levelGate } from "./parts/level-gate";
import { levelMeter } from "./parts/level-meter";
import { to } from "./parts/links";
import { money } from "./parts/money";
import { roundButton } from "./parts/person";
import { picture } from "./parts/picture";
import { energyPrice, lockedButton, payButton } from "./parts/price";
import { statLines } from "./parts/stat-lines";
import { yachtName } from "./port/yacht-name";

interface Shown extends Harbour {
  /** What still keeps the player from fishing. */
  readonly gate: LevelGate | undefined;
  /** What still keeps them from having a yacht. */
  readonly yachtGate: LevelGate | undefined;
}

const drawing = (name: "fishing" | "yacht") =>
  picture({ src: `./images/port/${name}.png`, size: 88 });

/**
 * Takes a finished string, so the caller writes the plus sign itself.
 */
const prestige = (value: string) =>
  statLines([{ icon: "prestige", value, label: tr("to prestige") }]);

const shore = () =>
  head({
    picture: drawing("fishing"),
    name: tr("Fishing from the shore"),
    text: tr("Old shoe or golden trout? How lucky!"),
  });

/**
 * Gives two pieces and no card of its own, because `port` sets them into the card that they share
 * with the fisherman's panel, where `shore` gives a single head.
 */
const ownYacht = (yacht: Harbour["user"]["UserShip"][number]) => [
  head({
    picture: drawing("yacht"),
    name: yachtName(yacht),
    text: tr("Fishing from boat"),
    value: roundButton({
      hook: "js-goto-dialog",
      icon: "gear",
      label: tr("The name of the yacht"),
      data: to("port/rename-yacht"),
    }),
  }),
  panel([
    prestige(`+${yacht.prestige}`),
    html`<p>${tr("On the high seas catch is much better than the shore.")}</p>`,
  ]),
];

/**
 * A gate swaps the button for a locked one that is given the same cost. Without a gate the button
 * also carries the bare price as data, next to the formatted `cost`.
 */
function yachtOffer({ new_yacht: yacht, yachtGate: gate }: Shown) {
  const cost = money(yacht.price, yacht.currency);
  return card([
    head({ picture: drawing("yacht"), name: tr("Yacht"), text: tr("Luxury") }),
    panel([
      prestige("+100"),
      html`<p>${tr("Nothing can better emphasize your status than personal yacht")}</p>`,
      actions(
        gate
          ? lockedButton({ cost, gate })
          : payButton({
              hook: "js-buy-ship",
              text: tr("Acquire"),
              currency: yacht.currency,
              cost,
              isBig: true,
              data: { price: yacht.price },
            }),
      ),
    ]),
  ]);
}

export function port(shown: Shown) {
  const { gate, user, fishing } = shown;
  // Comes before all else, so `yachtGate` matters only to a player who may fish already.
  if (gate) return card(levelGate(gate));
  // An empty list leaves `yacht` undefined, which picks the shore and adds the offer. Of several
  // ships only the first is shown.
  const [yacht] = user.UserShip;
  // Without this profession there is no level to measure, and the bare title takes the place of
  // the meter.
  const { UserProfession: fisher } = user;
  return [
    card([
      yacht ? ownYacht(yacht) : shore(),
      panel([
        fisher
          ? levelMeter({
              name: tr("Fisherman"),
              level: fisher.level,
              experience: fisher.experience,
              needed: fisher.nextLevelExp,
            })
          : html`<strong>${tr("Fisherman")}</strong>`,
        actions(
          button({
            hook: "js-fish js-tutor-fish",
            text: [tr("To fish"), " ", energyPrice(fishing.energy)],
            isBig: true,
          }),
        ),
      ]),
    ]),
    yacht ? null : yachtOffer(shown),
  ];
}
