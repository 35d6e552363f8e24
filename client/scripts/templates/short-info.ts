/*
 * Draws the header with the player's avatar, health, energy, balances and level, and the pictures
 * that fly to them after a win. `shortInfo` always draws the avatar button, but the rest only once
 * `info` is there. `state` then turns each entry of `stocks` into a button through `stock`.
 * `data-figure` marks the places that a gain can belong to, under names such as "experience",
 * which popups use too.
 */
import { html, nothing } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { ShortInfo } from "../requests/player";
import type { ScreenId } from "../screens";
import { tr } from "../texts";
import { data } from "./parts/attributes";
import { bodySigns, isInjured } from "./parts/body-signs";
import type { Content } from "./parts/content";
import { counting } from "./parts/counting";
import type { Figure } from "./parts/gains";
import { type IconName, icon } from "./parts/icon";
import { ifPossible } from "./parts/if-possible";
import { to } from "./parts/links";
import { shortMoney } from "./parts/money";
import { avatarPicture } from "./parts/picture";
import { progressBar } from "./parts/progress-bar";

/**
 * What one button of the header shows and where it leads.
 */
interface Stock {
  readonly figure: Figure;
  readonly content: Content;
  /**
   * Class names, several of them parted by spaces.
   */
  readonly hook: string;
  /**
   * Left out where the hook alone decides what a tap does; then the attribute is left out too.
   */
  readonly screen?: ScreenId;
  /**
   * True unless given. False disables the button and takes away its plus sign.
   */
  readonly canAdd?: boolean;
}

/** A picture on its way to a figure, in pixels of the header. */
export interface Flight {
  readonly src: string;
  readonly from: { readonly x: number; readonly y: number };
  readonly to: { readonly x: number; readonly y: number };
}

/** What the player has just won. */
export interface Arrivals {
  readonly flights: readonly Flight[];
  /** Balances that have grown still show their former amount. */
  readonly areExpected: boolean;
}

/** Something that the player has, and the way to more of it. */
const stock = ({ figure, content, hook, screen, canAdd = true }: Stock) => html`
  <button
    type="button"
    class="o-short-info__stock ${hook}"
    data-screen-id=${screen ?? nothing}
    data-figure=${figure}
    ?disabled=${!canAdd}
  >
    ${content} ${canAdd ? icon("add-amount") : nothing}
  </button>
`;

/** Its name is for those who don't see it. */
const sign = (name: IconName, text: string) => html`
  <i class="o-icon o-icon--${name}" role="img" aria-label=${text}></i>
`;

/** Fractions of a point are the server's business. */
const points = Math.round;

/** Like the balances, made anew with its value, and so it catches the eye when that changes. */
const gauge = (level: number, max: number, hook: string) =>
  keyed(
    points(level),
    html`<span><span class=${hook}>${points(level)}</span>/ ${points(max)}</span>`,
  );

/**
 * The outer span stays while its content is made anew for each new amount. `counting` sits on the
 * span that stays, and learns from `areExpected` whether the growth still has to be shown.
 */
const balance = (amount: number, currency: "zd" | "zg", { areExpected }: Arrivals) => html`
  <span class="o-short-info__balance" ${counting(amount, areExpected)}>
    ${keyed(amount, shortMoney(amount, currency))}
  </span>
`;

/**
 * The buttons appear in this order. The entries are functions, as their values must be read from
 * the `info` of each drawing.
 */
const stocks: readonly ((info: ShortInfo, arrivals: Arrivals) => Stock)[] = [
  (info) => {
    // `canAdd` compares the unrounded numbers: health of 99.6 out of 100 is shown as 100, yet the
    // button still works. At a full 100 it works only for an injured player.
    const { health, max_health } = info.user.User;
    return {
      figure: "health",
      content: [sign("health", tr("Health")), gauge(health, max_health, "js-health-update")],
      hook: "js-health js-goto-dialog",
      screen: "hospital",
      canAdd: isInjured(info) || health < max_health,
    };
  },
  ({ user: { User: user } }) => ({
    figure: "energy",
    content: [sign("energy", tr("Energy")), gauge(user.energy, user.max_energy, "js-energy")],
    hook: "js-energy-buy",
  }),
  ({ user }, arrivals) => ({
    figure: "zd",
    content: balance(user.User.zd_balance, "zd", arrivals),
    hook: "js-goto-dialog",
    screen: "trade-center/currencies",
  }),
  ({ user }, arrivals) => ({
    figure: "zg",
    content: balance(user.User.zg_balance, "zg", arrivals),
    hook: "js-zgold-buy",
  }),
];

/**
 * The doubled backslash appears as one, as in 30\100. A single one would escape the placeholder
 * after it and show its source as text.
 */
const levelOf = ({ user: { UserLevel: level } }: ShortInfo) => html`
  ${tr("lvl")} ${level.level}
  ${progressBar({ value: level.xp, max: level.nextLevelExperience })}
  <small>${level.xp}\\${level.nextLevelExperience}</small>
`;

/**
 * Each part is handed over as a function, so that it reads `info` inside `ifPossible` and not
 * before it.
 */
const state = (info: ShortInfo, arrivals: Arrivals) => html`
  <div class="o-short-info__signs">
    ${ifPossible(() => bodySigns(info))}
  </div>
  <div class="o-short-info__stocks">
    ${stocks.map((one) => ifPossible(() => stock(one(info, arrivals))))}
  </div>
  <div class="o-short-info__level" data-figure="experience">${ifPossible(() => levelOf(info))}</div>
`;

/**
 * The picture is placed at its goal, and --x and --y lead back to its start. From (10, 40) to
 * (110, 10) it gets left 110px, top 10px, --x -100px and --y 30px. --nth gives its place among the
 * flights, from 0.
 */
const flying = ({ src, from, to }: Flight, index: number) => html`
  <img
    class="c-flying"
    src=${src}
    alt=""
    style="--nth: ${index}; left: ${to.x}px; top: ${to.y}px; --x: ${from.x - to.x}px; --y: ${from.y - to.y}px"
  />
`;

/**
 * Works without `info` as well: the avatar is then undefined and the signs, stocks and level are
 * left out, but flights are still drawn.
 */
export const shortInfo = (info: ShortInfo | undefined, arrivals: Arrivals) => html`
  <button
    type="button"
    class="o-short-info__avatar js-tutor-inventory js-goto-main"
    ${data(to("profile"))}
    data-figure="profile"
    aria-label=${tr("Profile")}
  >
    ${ifPossible(() => avatarPicture(info?.user.User.avatar, 56))}
  </button>
  ${info && state(info, arrivals)} ${arrivals.flights.map(flying)}
`;
