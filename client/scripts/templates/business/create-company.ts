/*
 * Draws the form for founding a company: a name, a currency and a type, with the types grouped in
 * tiers. The chosen currency decides which tiers show and what price stands beside them. The form
 * keeps no state: what is typed, chosen and unfolded comes in with `Shown`, so a change shows once
 * `createCompany` is called again with new values.
 */
import { html, nothing } from "lit-html";
import { replace } from "../../formats/strings";
import type { Currency } from "../../requests/contract";
import type { Catalogue } from "../../requests/replies/founding";
import { tr } from "../../texts";
import { tradePicture } from "../job/trade";
import { card, panel } from "../parts/card";
import { currencyChoice } from "../parts/currency-choice";
import { field } from "../parts/field";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { payButton } from "../parts/price";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";

type Tier = Catalogue["company_tiers"][string];

interface Shown {
  readonly catalogue: Catalogue;
  /** As it was typed. */
  readonly name: string;
  /**
   * Decides the prices, the tiers on sale and the currency of the pay button, so all three change
   * together.
   */
  readonly currency: Currency;
  /** The id of the type that was chosen. */
  readonly typeId: number | undefined;
  /** The ids of the tiers whose types the player may found, and of those whose types show. */
  readonly allowed: readonly number[];
  /**
   * Independent of the chosen type: folding a tier doesn't undo the choice, and several tiers may
   * be open at once.
   */
  readonly unfolded: ReadonlySet<number>;
  readonly showsLevels: boolean;
}

/** Some tiers have a price in gold only. */
export const priceOf = ({ creating_price, creating_price_zg }: Tier, currency: Currency) =>
  currency === "zg" ? creating_price_zg : creating_price.zd;

/**
 * Gives `nothing` for a missing price, but a price of 0 is still drawn, since the test is against
 * undefined.
 */
const priceIn = (tier: Tier, currency: Currency) => {
  const price = priceOf(tier, currency);
  return price === undefined
    ? nothing
    : html`<span class="js-price">${money(price, currency)}</span>`;
};

const tierName = ({ id, required_level: level }: Tier, showsLevels: boolean) => html`
  ${tr("Tier")} ${id}
  ${
    showsLevels
      ? html`<small class="c-row__text">${replace({ "{level}": level }, tr("Required {level} level"))}</small>`
      : nothing
  }
`;

/** Stands for the choice while its list is closed. */
const chosenType = (name: string) =>
  html`<span class="c-row__text">${icon("check-green")} ${name}</span>`;

/**
 * A tier that isn't allowed becomes a plain row with its price and a lock, without a hook or its
 * types. Any other becomes a fold that lists its types.
 */
function tierCard(tier: Tier, shown: Shown) {
  const { catalogue, currency, typeId, allowed, unfolded, showsLevels } = shown;
  const title = tierName(tier, showsLevels);
  const data = { "tier-id": tier.id };
  if (!allowed.includes(tier.id))
    return card(row({ title, value: html`${priceIn(tier, currency)} ${icon("lock")}`, data }));
  const types = catalogue.company_types.filter((type) => type.tier === tier.id);
  const isOpen = unfolded.has(tier.id);
  // The chosen type is looked up only while the tier is closed; an open list marks it with a check
  // itself. If type 5 is chosen and belongs to this tier, its name stands under the closed title;
  // in other tiers `find` gives undefined and the title stays alone.
  const folded = isOpen ? undefined : types.find(({ id }) => id === typeId);
  return card(
    fold({
      title: [title, folded && chosenType(folded.name)],
      hook: "js-toogle-tier",
      data,
      isOpen,
      // Passed as a function, so the rows aren't built until `fold` calls it. Every type shows the
      // price of its tier, and carries the tier's `item_id` beside its own id.
      content: () =>
        types.map(({ id, name }) =>
          row({
            picture: tradePicture(name),
            title: name,
            value: priceIn(tier, currency),
            hook: `js-select-type ${id === typeId ? "js-selected" : ""}`,
            sign: icon(id === typeId ? "check-green" : "right-arrow"),
            data: { "type-id": id, "item-id": tier.item_id },
          }),
        ),
    }),
  );
}

export function createCompany(shown: Shown) {
  const { catalogue, name, currency } = shown;
  // Tiers without a price in the chosen currency drop out. One with only `creating_price_zg` shows
  // for "zg" and is gone for "zd"; if none is left, the text about zdollars takes the place of the
  // list.
  const onSale = Object.values(catalogue.company_tiers).filter(
    (tier) => priceOf(tier, currency) !== undefined,
  );
  return html`
    <form class="c-form" novalidate>
      ${[
        card(
          panel([
            field({
              label: tr("Name"),
              hook: "js-name",
              input: { name: "name", type: "text", autocomplete: "off", spellcheck: "false" },
              value: name,
            }),
            currencyChoice({ selected: currency }),
          ]),
        ),
        section(
          tr("Chose type"),
          onSale.length > 0
            ? onSale.map((tier) => tierCard(tier, shown))
            : card(
                panel(html`<p class="js-zd-only">${tr("No zdollars lots in trade center")}</p>`),
              ),
        ),
        screenFooter(
          payButton({
            hook: "js-create-company",
            text: tr("Create company"),
            isBig: true,
            currency,
          }),
        ),
      ]}
    </form>
  `;
}
