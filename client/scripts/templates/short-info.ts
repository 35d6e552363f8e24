import { html, nothing } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { Numeric } from "../requests/contract";
import type { ShortInfo } from "../requests/player";
import type { ScreenId } from "../screens";
import { tr } from "../texts";
import { data } from "./parts/attributes";
import type { Content } from "./parts/content";
import { type IconName, icon } from "./parts/icon";
import { ifPossible } from "./parts/if-possible";
import { to } from "./parts/links";
import { money } from "./parts/money";
import { avatarPicture } from "./parts/picture";
import { progressBar } from "./parts/progress-bar";

interface Stock {
  readonly content: Content;
  readonly hook: string;
  readonly screen?: ScreenId;
  readonly canAdd?: boolean;
}

/** Something that the player has, and the way to more of it. */
const stock = ({ content, hook, screen, canAdd = true }: Stock) => html`
  <button
    type="button"
    class="o-short-info__stock ${hook}"
    data-screen-id=${screen ?? nothing}
    ?disabled=${!canAdd}
  >
    ${content} ${canAdd ? icon("add-amount") : nothing}
  </button>
`;

/** Fractions of a point are the server's business. */
const points = (value: Numeric) => Math.round(Number(value));

const sign = (name: IconName, colour: "red" | "green", label: string) => html`
  <button type="button" class="c-icon-injury c-icon-injury--${colour}" aria-label=${label}>
    ${icon(name)}
  </button>
`;

/** Like the balances, made anew with its value, and so it catches the eye when that changes. */
const gauge = (level: Numeric, max: Numeric, hook: string) =>
  keyed(
    points(level),
    html`<span><span class=${hook}>${points(level)}</span>/ ${points(max)}</span>`,
  );

const balance = (amount: Numeric, currency: "zd" | "zg") => keyed(amount, money(amount, currency));

const isInjured = ({ injured }: ShortInfo) => Object.values(injured).some((count) => count > 0);

const stocks: readonly ((info: ShortInfo) => Stock)[] = [
  (info) => {
    const { health, max_health } = info.user.User;
    return {
      content: [icon("health"), gauge(health, max_health, "js-health-update")],
      hook: "js-health js-goto-dialog",
      screen: "hospital",
      canAdd: isInjured(info) || Number(health) < Number(max_health),
    };
  },
  ({ user: { User: user } }) => ({
    content: [icon("energy"), gauge(user.energy, user.max_energy, "js-energy")],
    hook: "js-energy-buy",
  }),
  ({ user }) => ({
    content: balance(user.User.zd_balance, "zd"),
    hook: "js-goto-dialog",
    screen: "trade-center/currencies",
  }),
  ({ user }) => ({
    content: balance(user.User.zg_balance, "zg"),
    hook: "js-zgold-buy js-goto-main",
    screen: "shop/zgold",
  }),
];

const levelOf = ({ user: { UserLevel: level } }: ShortInfo) => html`
  ${tr("lvl")} ${level.level}
  ${progressBar({ value: level.xp, max: level.nextLevelExperience })}
  <small>${level.xp}\\${level.nextLevelExperience}</small>
`;

const state = (info: ShortInfo) => html`
  <div class="o-short-info__signs">
    ${ifPossible(() => (isInjured(info) ? sign("injury", "red", tr("Injuries")) : nothing))}
    ${ifPossible(() => (info.eatEffects.length > 0 ? sign("food", "green", tr("Food")) : nothing))}
  </div>
  <div class="o-short-info__stocks">
    ${stocks.map((one) => ifPossible(() => stock(one(info))))}
  </div>
  <div class="o-short-info__level">${ifPossible(() => levelOf(info))}</div>
`;

export const shortInfo = (info?: ShortInfo) => html`
  <button
    type="button"
    class="o-short-info__avatar js-tutor-inventory js-goto-main"
    ${data(to("profile"))}
    aria-label=${tr("Profile")}
  >
    ${ifPossible(() => avatarPicture(info?.user.User.avatar, 56))}
  </button>
  ${info && state(info)}
`;
