import { html, nothing } from "lit-html";
import { day } from "../../formats/dates";
import { type NetworkName, networkTitle } from "../../models/social-networks";
import type { Referral } from "../../requests/replies/referrals";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { personRow } from "../parts/person";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";

/** `chosen` names an order where it needs another text than in the list. */
const orders = {
  registration: { text: "Registration date", field: "id", isFalling: false },
  source: { text: "Source", chosen: "Registration Source", field: "provider", isFalling: false },
  level: { text: "Levels", field: "level", isFalling: true },
  last_activity: { text: "Last activity", field: "updated", isFalling: true },
} as const;

/**
 * A new entry in `orders` is enough to allow another order and to list it.
 */
export type ReferralOrder = keyof typeof orders;

function inOrder(users: readonly Referral[], order: ReferralOrder): readonly Referral[] {
  const { field, isFalling } = orders[order];
  // A missing value ranks above all numbers: last in a rising order, first in a falling one.
  const rank = (user: Referral) => user[field] ?? Number.POSITIVE_INFINITY;
  // Sorts a copy, since `sort` works in place and the list belongs to the caller. Two missing
  // values give NaN, which `sort` takes as equal.
  const rising = [...users].sort((one, other) => rank(one) - rank(other));
  // Turning the list round also turns equals round. Levels 3, 9, 5 rise as 3, 5, 9 and come out as
  // 9, 5, 3; two users of level 5 swap the order they came in.
  return isFalling ? rising.reverse() : rising;
}

interface Choice {
  readonly order: ReferralOrder;
  readonly isChoosing: boolean;
}

/**
 * The choices are in the page all the time; `isChoosing` changes just the class and
 * `aria-expanded`. The key in `data-sort-type` tells which order was pressed.
 */
const orderChoice = ({ order, isChoosing }: Choice) => {
  const current = orders[order];
  return html`
    <div class="c-drop-down chosen-container ${isChoosing ? "chosen-with-drop" : ""}">
      <span class="c-field__label">${tr("Sort by")}</span>
      <button type="button" class="c-field__input chosen-single" aria-expanded=${isChoosing}>
        ${tr("chosen" in current ? current.chosen : current.text)} ${icon("down-arrow")}
      </button>
      <div class="c-drop-down__list">
        ${Object.entries(orders).map(
          ([type, { text }]) => html`
            <button type="button" class="js-sort" data-sort-type=${type} aria-pressed=${type === order}>
              ${tr(text)}
            </button>
          `,
        )}
      </div>
    </div>
  `;
};

/** By the numbers that the game server gives them. */
const networks: Readonly<Record<number, NetworkName>> = { 1: "vk", 2: "fb", 3: "google" };

/** Through which social network somebody has come, if any. */
function source({ provider = 0 }: Referral) {
  // A user without a provider counts as 0, which has no network, so no badge is drawn. An unknown
  // number ends the same way.
  const type = networks[provider];
  return type
    ? html`
      <span class="c-network c-network--${type}" role="img" aria-label=${networkTitle(type)}>
        ${icon(type)}
      </span>
    `
    : nothing;
}

const referral = (user: Referral) =>
  personRow({
    id: user.id,
    name: user.username,
    avatar: user.avatar,
    isOnline: user.online,
    text: html`
      ${tr("Level")} ${user.level}
      ${user.updated ? html`<br />${tr("Last seen")} ${day(user.updated)}` : nothing}
    `,
    buttons: source(user),
  });

/**
 * `choice` gathers all but the users, which is just what `orderChoice` takes.
 */
export const referralsList = ({
  users,
  ...choice
}: Choice & { readonly users: readonly Referral[] }) =>
  users.length > 0
    ? [
        card(panel(orderChoice(choice))),
        section(
          `${withColon(tr("My referrals"))} ${users.length}`,
          card(inOrder(users, choice.order).map(referral)),
        ),
      ]
    : card(
        panel(
          standIn({
            picture: "letterbox",
            title: tr("referrals not found"),
            text: tr("you can invite players"),
            action: html`<span class="c-btn c-btn--primary">${tr("Labor exchange")}</span>`,
          }),
          { hook: "js-goto-tab", data: to("job/job-center") },
        ),
      );
