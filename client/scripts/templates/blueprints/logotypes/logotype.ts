/*
 * Draws one logotype as a row, with its picture, number, quantity, author and price, for the lists
 * that show them. Callers add lines of their own, such as statusLine or codeLine, and may replace
 * the price. A line that has nothing to say is null or false and leaves no element behind.
 */
import { html, nothing } from "lit-html";
import { dayAndTime } from "../../../formats/dates";
import { currencyByNumber } from "../../../models/currency-by-number";
import { onServer } from "../../../models/server-address";
import type { Logotype } from "../../../requests/replies/blueprints";
import { tr, withColon } from "../../../texts";
import type { Content } from "../../parts/content";
import { type IconName, icon } from "../../parts/icon";
import { itemTile } from "../../parts/item-tile";
import { priced } from "../../parts/money";
import { priceTag } from "../../parts/price";
import { row } from "../../parts/row";
import { inFull } from "../cost";

/**
 * What is left out of what there was, such as "3 / 10". An initial quantity of 0 means no limit.
 */
const quantityOf = ({ quantity, initial_quantity: initial }: Logotype) =>
  initial > 0 ? `${quantity} / ${initial}` : html`<i>∞</i>`;

/**
 * The place of "Approved" in statuses; the two must change together.
 */
const approved = 1;

/**
 * The status number is the index here, so the order must stay as it is.
 */
const statuses: readonly (readonly [text: string, sign: IconName])[] = [
  ["On moderation", "clock"],
  ["Approved", "check-green"],
  ["Rejected", "exclaim"],
  ["Deleted", "close"],
];

/**
 * A number outside the list falls back to the info sign instead of failing.
 */
export function statusLine({ status }: Logotype): Content {
  const [text = "", sign = "info"] = statuses[status] ?? [];
  return html`${withColon(tr("Logo Status"))} ${icon(sign)} <strong>${tr(text)}</strong>`;
}

export const codeLine = ({ code }: Logotype): Content =>
  code ? html`${withColon(tr("Logo Code"))} <strong>${code.toUpperCase()}</strong>` : null;

/**
 * Told only while the date still lies ahead. published counts seconds and Date.now() milliseconds,
 * hence the factor 1000.
 */
const publicationLine = ({ published, status }: Logotype): Content =>
  status === approved && 1000 * published > Date.now()
    ? `${withColon(tr("Publication date"))} ${dayAndTime(published)}`
    : null;

export const priceOf = ({ price, currency }: Logotype) =>
  priced(inFull(price), currencyByNumber(currency));

/**
 * The type of lines admits false so that callers can write a condition with && in the list.
 */
interface More {
  readonly lines?: readonly (Content | false)[];
  /** Stands in the place of the price. */
  readonly value?: Content;
}

/** What there is to know of a logotype. */
export const logotype = (one: Logotype, { lines = [], value }: More = {}) =>
  row({
    picture: itemTile({ src: onServer(one.image), name: "" }),
    title: `# ${one.id}`,
    text: [
      html`${withColon(tr("Quantity"))} ${quantityOf(one)}`,
      one.user ? `${withColon(tr("Author"))} ${one.user.username}` : null,
      publicationLine(one),
      ...lines,
    ].map((line) => (line ? html`<span class="c-row__text">${line}</span>` : nothing)),
    value: value ?? priceTag({ now: priceOf(one) }),
  });
