/*
 * Draws the player's own page: the person with what is worn, the balances and the backpack.
 * `clonesCount` switches between two modes. Undefined gives the plain profile, which may end with
 * an offer of more slots; a number gives the preparation of an attack, with a choice of clones,
 * warnings and a button to go on. The same count reaches the worn tiles through `person` and the
 * warnings through `clones`, and both ask `isShort`, so they agree on which items run out.
 * `profileBones` reuses `person` and `balances` while the rest is loading.
 */
import { html, nothing } from "lit-html";
import { counted } from "../formats/counts";
import { fullAmount } from "../formats/money";
import { replace } from "../formats/strings";
import { cloneCounts, clonesSupplied, energyPerClone } from "../models/clone-supplies";
import type { ShortInfo } from "../requests/player";
import type { Backpack } from "../requests/replies/inventory";
import type { StoredItem } from "../requests/replies/items";
import { tr } from "../texts";
import { storedItem } from "./inventory/stored-item";
import { actions } from "./parts/actions";
import { data } from "./parts/attributes";
import { bodySigns } from "./parts/body-signs";
import { button } from "./parts/button";
import { buttonGroup } from "./parts/button-group";
import { card, panel } from "./parts/card";
import type { Content } from "./parts/content";
import { equipment, officeAndCity } from "./parts/equipment";
import { icon } from "./parts/icon";
import { itemGrid } from "./parts/item-tile";
import { to } from "./parts/links";
import { currencyIcon, priced } from "./parts/money";
import { picture } from "./parts/picture";
import { payButton } from "./parts/price";
import { row } from "./parts/row";
import { screenFooter } from "./parts/screen-layout";
import { section } from "./parts/section";
import { itemBones, textBone } from "./parts/skeleton";

interface Shown {
  readonly info: ShortInfo;
  readonly inventory: Backpack;
  /** By the ids of their slots. */
  readonly equippedItems: Readonly<Record<string, StoredItem>>;
  readonly unequippedItems: readonly StoredItem[];
  /** How many go into the attack that the player prepares. */
  readonly clonesCount: number | undefined;
}

/**
 * An item that lasts for 3 clones is short when 5 are chosen, but not when 3 are. Without a count
 * the limit is 0, so outside of an attack a supply of 0 or more is never short.
 */
const isShort = (item: StoredItem, clonesCount = 0) => clonesSupplied(item) < clonesCount;

/** Only of what goes into a quick slot may several be worn. */
const wornTile = (slot: string, item: StoredItem, clonesCount: number | undefined) =>
  storedItem(item, {
    hook: "js-item-action",
    ...(!slot.startsWith("quick_inventory") && { count: undefined }),
    state: isShort(item, clonesCount) ? "warning" : undefined,
    data: { "slot-id": slot },
  });

/**
 * Only the status CITIZEN gets its word from the texts; every other title is shown as it came.
 */
const place = ({ social_status, social_status_title, city_name }: ShortInfo["user"]["User"]) =>
  officeAndCity(social_status === "CITIZEN" ? tr("Townsman") : social_status_title, city_name);

/**
 * Asks for no more than these three fields, which lets `profileBones` draw the person before there
 * is a backpack.
 */
function person({
  info,
  equippedItems,
  clonesCount,
}: Pick<Shown, "info" | "equippedItems" | "clonesCount">) {
  const { User: user, MilitaryRank, UserLevel } = info.user;
  // NO_PARTY is a marker and not a name, so it must be replaced before it is shown.
  const party = user.party_name === "NO_PARTY" ? tr("Not in a party") : user.party_name;
  // Each tile stays paired with the id of its slot, because the pairs are turned back into a
  // record for `equipment`.
  const worn = Object.entries(equippedItems).map(([slot, item]) => [
    slot,
    wornTile(slot, item, clonesCount),
  ]);
  return html`
    ${equipment({
      avatar: user.avatar,
      name: html`${picture({ src: `./images/ranks/${MilitaryRank.image}`, size: 26 })} ${user.username}`,
      text: place(user),
      signs: bodySigns(info),
      worn: Object.fromEntries(worn),
    })}
    ${card(html`
      <dl class="c-facts">
        ${fact(tr("Level"), UserLevel.level)}
        ${fact(tr("Prestige"), html`${icon("prestige")} ${fullAmount(user.prestige)}`)}
        ${fact(tr("Party"), party)}
      </dl>
    `)}
  `;
}

const fact = (name: string, value: Content) => html`<div><dt>${name}</dt><dd>${value}</dd></div>`;

/** A tap leads to more of it. */
const balances = ({ user: { User: user } }: ShortInfo) => html`
  <div class="c-wallet">
    <button
      type="button"
      class="c-card js-buy-dadizuro js-goto-dialog"
      ${data(to("trade-center/currencies"))}
    >
      ${currencyIcon("zd")} <span class="js-currency">${fullAmount(user.zd_balance)}</span>
    </button>
    <button type="button" class="c-card js-zgold-buy">
      ${currencyIcon("zg")} <span class="js-currency">${fullAmount(user.zg_balance)}</span>
    </button>
  </div>
`;

/**
 * Tells how many clones the item does last for, not how many go without: with a supply for 3 and 5
 * chosen, the text says 3.
 */
const shortage = (item: StoredItem) =>
  row({
    picture: icon("exclaim"),
    title: replace(
      { "{{itemName}}": item.ItemType.name, "{{clonesCount}}": clonesSupplied(item) },
      tr("Youll have {{itemName}} only for {{clonesCount}} clones"),
    ),
  });

/**
 * A choice is disabled when the energy in the backpack is below its cost; energy that just equals
 * the cost is enough. If a clone took 10, then 30 would allow 3 clones but not 4. The warnings at
 * the end look at worn items only, so a supply that lies in the backpack does not count.
 */
const clones = (clonesCount: number, { inventory, equippedItems }: Shown) =>
  section(
    tr("Clones count"),
    card([
      panel(
        buttonGroup({
          label: tr("Clones count"),
          hook: "js-button-energy",
          selected: clonesCount,
          choices: cloneCounts.map((count) => ({
            value: count,
            text: count,
            disabled: inventory.energy < energyPerClone * count,
          })),
        }),
      ),
      row({
        title: tr("Energy cost"),
        value: html`${icon("energy")} ${energyPerClone * clonesCount}`,
      }),
      Object.values(equippedItems)
        .filter((item) => isShort(item, clonesCount))
        .map(shortage),
    ]),
  );

const backpack = ({ inventory, unequippedItems }: Shown) => {
  const { inventorySize } = inventory.storage;
  // The place in the list goes along with a tap as `storage-index`, so sorting or filtering the
  // items here would change which one a tap names.
  const tiles = unequippedItems.map((item, index) =>
    storedItem(item, { hook: "js-item-action", data: { "storage-index": index } }),
  );
  // The note beside the title sets the items against the slots: 7 items in 20 slots read "7 / 20".
  return section(
    tr("Backpack"),
    card(panel(itemGrid(tiles, inventorySize))),
    `${tiles.length} / ${inventorySize}`,
  );
};

/**
 * Draws nothing once the limit is reached, so `profile` can call it without checking first.
 */
function moreSlots({ inventory: { max, current, expandInfo } }: Shown) {
  const { size_step: step, step_cost: cost } = expandInfo;
  // The second check keeps out an offer of 0 additional slots.
  if (max <= current || step === 0) return nothing;
  // The reply has its own word for the currency, while icons and prices go by the codes. Whatever
  // is not "dadizuro" counts as `zg`.
  const currency = expandInfo.currency === "dadizuro" ? "zd" : "zg";
  return card([
    row({
      picture: picture({ src: "./images/icons/slots.png", size: 56 }),
      title: counted(step, "{count} additional slots"),
      value: priced(fullAmount(cost), currency),
    }),
    panel(actions(payButton({ hook: "js-buy-slots", text: tr("Acquire"), currency }))),
  ]);
}

/**
 * Compares with undefined and not for truth, so that a count of 0 still belongs to the preparation
 * of an attack. The offer of slots and the "Ready to fight" button exclude each other.
 */
export const profile = (shown: Shown) => html`
  ${person(shown)} ${balances(shown.info)}
  ${shown.clonesCount === undefined ? nothing : clones(shown.clonesCount, shown)}
  ${backpack(shown)}
  ${
    shown.clonesCount === undefined
      ? moreSlots(shown)
      : screenFooter(button({ hook: "js-tactics", text: tr("Ready to fight"), isBig: true }))
  }
`;

/** The header may know already who the player is. */
export const profileBones = (info: ShortInfo | undefined) => html`
  ${
    info
      ? [person({ info, equippedItems: {}, clonesCount: undefined }), balances(info)]
      : [equipment({ avatar: "0", worn: {} }), card(panel([textBone(80), textBone(60)]))]
  }
  ${section(textBone(40), card(panel(itemBones(20))))}
`;
