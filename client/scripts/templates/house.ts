/*
 * Shows the homes a player has, with their furniture, and below them the kinds of home still to be
 * had. Home types the player already owns drop out of the offers. The offers' section goes away
 * when nothing is left or the player has as many homes as `mostHomes` allows. The chosen currency
 * only passes through here to the offer cards.
 */
import { html } from "lit-html";
import { counted } from "../formats/counts";
import { onServer } from "../models/server-address";
import type { Currency } from "../requests/contract";
import type { Home, Homes } from "../requests/replies/house";
import { tr } from "../texts";
import { offerCard } from "./house/offer";
import { card, panel } from "./parts/card";
import { emptyText } from "./parts/empty-text";
import { head } from "./parts/head";
import { icon } from "./parts/icon";
import { addTile, itemGrid, itemTile } from "./parts/item-tile";
import { money } from "./parts/money";
import { picture } from "./parts/picture";
import { payButton } from "./parts/price";
import { row } from "./parts/row";
import { section } from "./parts/section";

interface Shown extends Homes {
  readonly flatCurrency: Currency;
}

const mostHomes = 2;

/**
 * Goes by the number of slots and not by the items, so free slots show as tiles for adding
 * something, and an item whose slot lies beyond the count doesn't show.
 */
function furniture({ UserHome, HomeItem, furniture_slots_count: count }: Home) {
  const slots = Array.from({ length: count }, (_, index) => {
    // Slot names count from 1 while the index counts from 0: a home with three slots has
    // furniture_slot1 to furniture_slot3. The name must equal an item's `equipped_slot` exactly,
    // and the buttons carry it along with the home's id.
    const slot = `furniture_slot${index + 1}`;
    const data = { slot, "home-id": UserHome.id };
    const item = HomeItem.find(({ equipped_slot }) => equipped_slot === slot);
    if (!item) return addTile({ label: tr("Choose"), hook: "js-put-furniture", data });
    return itemTile({
      src: onServer(item.ItemType.image),
      name: slot,
      count: item.strength,
      hook: "js-remove-furniture",
      data,
    });
  });
  return itemGrid(slots);
}

const moreSlots = (home: Home) =>
  row({
    title: counted(home.furnitureSlotsLevelUpSlotsPerLevel, "{count} additional slots"),
    value: payButton({
      hook: "js-levelup-furniture-slots",
      text: tr("Buy"),
      currency: home.furnitureSlotsLevelUpCurrency,
      cost: money(home.furnitureSlotsLevelUpPrice, home.furnitureSlotsLevelUpCurrency),
      data: { "home-id": home.UserHome.id },
    }),
  });

const homeCard = (home: Home) =>
  card([
    head({
      picture: picture({ src: `./images${home.type.background}`, size: 88 }),
      name: home.type.name,
      text: html`${icon("prestige")} +${home.calculated_prestige}`,
    }),
    panel(furniture(home)),
    home.canFurnitureSlotsLevelUp ? moreSlots(home) : null,
  ]);

export function house({ userHomes, homeTypeOffers, flatExchange, flatCurrency }: Shown) {
  // Compares type ids, not the ids of the homes: whoever owns a home of type 1 is offered 2 and 3
  // out of 1, 2 and 3.
  const offers = Object.values(homeTypeOffers)
    .map(({ UserHomeType }) => UserHomeType)
    .filter(({ id }) => !userHomes.some(({ UserHome }) => UserHome.home_type_id === id));
  return [
    section(
      tr("Your property"),
      userHomes.length > 0
        ? userHomes.map(homeCard)
        : card(emptyText(tr("You sleep on a friend's sofa"))),
    ),
    userHomes.length < mostHomes && offers.length > 0
      ? section(
          tr("You can buy"),
          offers.map((offer) => offerCard({ offer, lot: flatExchange, flatCurrency })),
        )
      : null,
  ];
}
