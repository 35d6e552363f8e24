/*
 * Draws the districts: the fights going on, the city's own districts and those it took from
 * others. A district's row, its effects and its panels depend on who holds it and on whether a
 * rebel war is attached. For a lost district without such a war the player can pay for an
 * uprising; during an open one he can donate to it. The chosen payment and the typed sums live
 * with the caller and are read through functions by id, so a redraw keeps them.
 */
import { html, nothing } from "lit-html";
import { percent } from "../../formats/punctuation";
import { timeLeft } from "../../formats/time-left";
import { rebelStatus } from "../../models/rebel-status";
import type { Currency } from "../../requests/contract";
import type { Bonus, District, Districts } from "../../requests/replies/districts";
import type { Financing } from "../../requests/replies/rebel-war";
import { tr, withColon } from "../../texts";
import { actions } from "../parts/actions";
import { badge } from "../parts/badge";
import { button } from "../parts/button";
import { buttonGroup } from "../parts/button-group";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { sum } from "../parts/sum";
import { isOpen, rebelDonation, type TypedSums } from "./rebel-donation";

/** How the player wants to pay for an uprising. */
export interface Payment {
  readonly currency: Currency;
  /**
   * A key of the financing record, under which the chance and the prices are found.
   */
  readonly strength: string;
}

interface Shown extends Districts {
  readonly financing: Financing["financialStrength"];
  readonly isMayor: boolean;
  /** The payment that is chosen in a district; none while its panel is closed. */
  readonly payment: (areaId: number) => Payment | undefined;
  /**
   * Takes the id of the rebel war, not that of the district, unlike payment.
   */
  readonly typed: (warId: number) => TypedSums;
}

/** What a district does for whoever holds it. */
export const effects = (bonuses: readonly Bonus[]) => {
  // Bonuses of another type, or without an Effect, are dropped; if none remain, there is no panel
  // at all. The compiler doesn't learn from this filter that Effect is there, hence the optional
  // access below.
  const shown = bonuses.filter(({ type, Effect }) => type === "effect" && Effect);
  return shown.length > 0
    ? panel(
        statLines(
          shown.map(({ is_passive, Effect }) => ({
            icon: is_passive ? "shield" : "strength",
            before: withColon(tr(is_passive ? "Passive effect" : "Active effect")),
            value: Effect?.name,
          })),
        ),
      )
    : nothing;
};

/**
 * A fixed ornament: the three stars are the same for every district and rate nothing.
 */
const stars = html`<span class="c-stars">${icon("star")}${icon("star")}${icon("star")}</span>`;

/**
 * city_id is the city that the district belongs to, owner_city_id the one that holds it now. With
 * 4 and 9 it is captured, with 4 and 4 it isn't.
 */
const isCaptured = ({ CitiesArea: area }: District) => area.city_id !== area.owner_city_id;

const rebelMark = () => badge(tr("Rebel War"), "danger");

export const wayToFight = () => {
  const data = to("military-base/areas-takeover");
  return panel(actions(button({ hook: "js-goto-main", text: tr("To fight"), data })));
};

function fight(district: District) {
  const { CitiesArea: area, RebelWar: war, CityAreaBonus: bonuses } = district;
  // A fight without a rebel war counts as going on. With one, only the COMBAT status does; in
  // another status the row keeps the rebel mark but loses the round and the button.
  const isFought = !war || war.status === rebelStatus.COMBAT;
  return card([
    row({
      picture: icon("sword"),
      title: html`${area.name} ${war ? rebelMark() : nothing}`,
      text: isFought ? `${tr("There is a battle")} · ${tr("Round")} ${area.round}` : nothing,
      value: stars,
    }),
    isFought ? wayToFight() : nothing,
    effects(bonuses),
  ]);
}

/**
 * There is a group of buttons for each currency, and both get the same selected text. It has to be
 * put together just like the values of the choices: for zg and strength "2" it is "zg 2", which
 * matches nothing in the group of zd.
 */
const payments = (areaId: number, chosen: Payment, all: Shown["financing"]) =>
  (["zd", "zg"] as const).map((currency) =>
    buttonGroup({
      label: `${withColon(tr("Rebel payment"))} ${currency}`,
      hook: "js-select-payment",
      selected: `${chosen.currency} ${chosen.strength}`,
      choices: Object.entries(all).map(([strength, { chance, price }]) => ({
        value: `${currency} ${strength}`,
        text: money(price[currency], currency),
        data: { "area-id": areaId, currency, strength, chance },
      })),
    }),
  );

function financePanel(areaId: number, { financing, payment }: Shown) {
  const chosen = payment(areaId);
  // The fallback of 25 serves both a closed panel and a chosen strength that financing doesn't
  // have.
  const chance = chosen ? (financing[chosen.strength]?.chance ?? 25) : 25;
  return fold({
    title: tr("Finance rebel"),
    hook: "js-finance-rebel",
    data: { "area-id": areaId },
    isOpen: chosen !== undefined,
    // The text cuts the chance off while the bar gets it whole: 37.5 reads as 37. The prices
    // appear once a payment is chosen, and an empty financing record disables the button.
    content: () =>
      panel(html`
        <div class="c-uprising">
          ${sum(tr("Chance of rebel"), percent(Math.trunc(chance)))}
          ${progressBar({ value: chance, max: 100 })}
          <strong>${tr("Rebel payment")}</strong>
          ${chosen && payments(areaId, chosen, financing)}
          ${button({
            hook: "js-start-rebel",
            text: tr("Start rebel"),
            disabled: Object.keys(financing).length === 0,
            data: { "area-id": areaId },
          })}
        </div>
      `),
  });
}

/** How the player can help an uprising. */
const help = ({ id, status }: NonNullable<District["RebelWar"]>, { typed }: Shown) => [
  row({
    picture: icon("users"),
    title: tr("Rebel control"),
    hook: "js-rebel-control",
    data: { "rebel-war-id": id },
  }),
  panel(
    rebelDonation({
      warId: id,
      status,
      typed: typed(id),
      texts: ["Donate", "Donating"],
      goldStep: 0.5,
    }),
  ),
];

function ownDistrict(district: District, shown: Shown) {
  const { CitiesArea: area, RebelWar: war, CityAreaBonus: bonuses } = district;
  const isLost = isCaptured(district);
  // Being a constant, this condition also tells the compiler that war exists where help is called.
  const isRising = war && isOpen(war.status);
  const state = tr(isLost ? "Captured by the enemy" : "Under control");
  // Any rebel war, open or not, hides both the state of the district and the offer to finance a
  // new one; help needs an open one. The protection from attacks belongs to the whole reply, so it
  // appears on every card of the city's own districts.
  return card([
    row({
      picture: icon(isLost ? "exclaim" : "shield"),
      title: html`${area.name} ${isRising ? rebelMark() : nothing}`,
      text: war ? nothing : state,
      value: stars,
    }),
    isRising ? help(war, shown) : nothing,
    effects(bonuses),
    isLost && !war ? financePanel(area.id, shown) : nothing,
    shown.isAttackProtected
      ? panel(html`
        ${icon("clock")}
        ${timeLeft(
          shown.attackProtectEndTimestamp,
          "Cant atacked {days} {hours}",
          "Cant attacked less than an hour",
        )}
      `)
      : nothing,
  ]);
}

/**
 * The city's name goes before the district's, because these districts can come from different
 * cities.
 */
const takenDistrict = (district: District): Content =>
  card([
    row({
      picture: icon("shield"),
      title: `${withColon(district.City.admin_name)} ${district.CitiesArea.name}`,
      text: isCaptured(district) ? tr("Captured and is under control.") : nothing,
      value: stars,
    }),
    effects(district.CityAreaBonus),
  ]);

/**
 * The number beside the fights is the reply's own count, while the length of the list decides
 * whether the card about peace appears.
 */
export const districts = (shown: Shown) => html`
  ${section(
    tr("There are fights"),
    shown.combats.length > 0
      ? shown.combats.map(fight)
      : card(panel(tr("All districts are at peace"))),
    shown.combats_count,
  )}
  ${section(
    `${withColon(tr("Districts"))} ${shown.city.City.name}`,
    shown.areas.map((district) => ownDistrict(district, shown)),
  )}
  ${
    shown.takenAreas.length > 0
      ? section(tr("Captured neighbourhoods"), shown.takenAreas.map(takenDistrict))
      : nothing
  }
  ${
    shown.isMayor
      ? screenFooter(
          button({
            hook: "js-goto-dialog",
            text: tr("Initiate the capture of the quarter"),
            isBig: true,
            data: to("maria/start-takeover"),
          }),
        )
      : nothing
  }
`;
