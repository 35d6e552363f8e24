/*
 * Answers what the client asks about fishing, yachts, flights and homes. Each answer takes the
 * fields that were sent and the player asking, turns the fields into numbers or text, and leaves
 * the deed to the player's angler or homes or to the journey functions. What comes back is
 * reshaped into the field names the client reads. Rules of the game are not checked here, except
 * that a city must exist; a deed that isn't allowed has to be stopped by the world's own code.
 */
import { said } from "../words/said";
import { energyPerFishing, yachtOnSale } from "../world/angler";
import type { City } from "../world/city";
import { flatOnSale, type Home, homeTypes, slotsOnSale } from "../world/homes";
import { fareFor, fly } from "../world/journey";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { experienceFor } from "../world/skill";
import { type Answers, text, told, whole } from "./answer";
import { stored } from "./inventory";

/** The port, the airport and where players live. */
export const places: Answers = {
  // The yacht goes out as a list of one or none, since the client expects a list. The experience
  // needed for the next level isn't part of the skill and is worked out from its level.
  port: (_, { level, angler }) => ({
    currentLevel: level,
    user: {
      UserShip: angler.yacht ? [angler.yacht] : [],
      UserProfession: { ...angler.skill, nextLevelExp: experienceFor(angler.skill.level) },
    },
    fishing: { energy: energyPerFishing },
    new_yacht: { price: yachtOnSale.price.amount, currency: yachtOnSale.price.currency },
  }),

  "port.fish"(_, { angler }) {
    // The catch is made first and then told: fish is the number caught, experience is the player's
    // gain and skill the gain in fishing.
    const { fish, experience, skill } = angler.fish();
    return { fishing_report: { fish_count: fish, experience, fishing_exp: skill } };
  },

  "port.ship.buy"(_, { angler }) {
    angler.buyYacht();
    return {};
  },

  "port.ship.rename"({ shipId, name }, { angler }) {
    angler.rename(whole(shipId), text(name));
    return { error: 0, ...told(said("SHIP_RENAMED")) };
  },

  "airport.flights": (_, { level, city, world }) => ({
    currentLevel: level,
    city_id: city.id,
    city_name: city.name,
    flights: Object.values(world.cities)
      .filter((other) => other !== city)
      .map(({ id, name }) => ({ city_id: id, name })),
  }),

  "airport.price"({ cityId }, player) {
    // Finds the city before asking for a fare, so an unknown id ends in a refusal and not in a
    // price. Asking changes nothing about the player here.
    const to = cityWith(whole(cityId), player);
    const { price, energy } = fareFor(player, to);
    return { toCity: { current: player.city.name, name: to.name, price: price.amount, energy } };
  },

  "airport.flyToCity"({ cityId }, player) {
    // The flight must come before the reply is put together: the locale is read from the player
    // afterwards, so the client learns the language that holds after landing. A flight to city 2,
    // for instance, is answered with "fr".
    fly(player, cityWith(whole(cityId), player));
    return { locale: player.locale, ...told(said("USERS_TRANSFER_SUCCESS")) };
  },

  "house.info": (_, { homes, world }) => ({
    userHomes: homes.all.map((home, index) => homeReply(home, index + 1)),
    homeTypeOffers: Object.fromEntries(
      homeTypes.map(({ id, kind, picture, price, ...type }) => [
        id,
        {
          UserHomeType: {
            ...type,
            id,
            type_name: kind,
            icon: picture,
            currency: price.currency,
            price: price.amount,
          },
        },
      ]),
    ),
    ...(flatOnSale(world.now()) && { flatExchange: flatOnSale(world.now()) }),
  }),

  "house.buy"({ homeTypeId, currency, exchangeId }, { homes }) {
    // Answers with an empty object on success. A purchase that can't be made has to end inside
    // buy, as nothing is checked before it.
    homes.buy(whole(homeTypeId), text(currency), Number(text(exchangeId)));
    return {};
  },

  "house.putFurniture"({ homeId, itemId, placeSlot }, { homes }) {
    // homeId is the home's place in the player's own list, counted from 1, and not an id known to
    // the whole world. So homeAt must be asked on the same player's homes.
    homes.furnish(homes.homeAt(whole(homeId)), whole(itemId), text(placeSlot));
    return {};
  },

  "house.removeFurniture"({ homeId, placeSlot }, { homes }) {
    // Only the slot is named, not the piece: whatever stands in placeSlot goes back to the
    // player's belongings.
    homes.clear(homes.homeAt(whole(homeId)), text(placeSlot));
    return told(said("ITEMS_WERE_MOVED_TO_USER"));
  },

  "house.levelUpFurnitureSlots"({ UserHomeId }, { homes }) {
    homes.grow(homes.homeAt(whole(UserHomeId)));
    return told(said("FURNITURE_SLOTS_LEVEL_UP_SUCCESS"));
  },

  "inventory.furniture": (_, { belongings }) => ({
    furniture: {
      itemsArray: belongings.things.filter(({ type }) => type.type === "furniture").map(stored),
      inventorySize: belongings.size,
    },
  }),
};

/**
 * Goes through the values because world.cities isn't looked up by the number the client sends.
 * Refuses when no city has that id, so callers can use the result without a check.
 */
function cityWith(id: number, { world }: Player): City {
  const city = Object.values(world.cities).find((one) => one.id === id);
  if (!city) throw new Refusal(said("USERS_MOVING_CITY_NOT_FOUND"));
  return city;
}

/** A player's homes are known by their numbers, from 1 up. */
const homeReply = (home: Home, id: number) => ({
  UserHome: { id, home_type_id: home.type.id },
  type: { background: home.type.picture, name: home.type.name },
  calculated_prestige: home.prestige,
  furniture_slots_count: home.slots,
  HomeItem: home.furniture.things.map(({ slot = "", strength = 0, type }) => ({
    equipped_slot: slot,
    strength,
    ItemType: { image: type.image },
  })),
  canFurnitureSlotsLevelUp: home.canGrow,
  furnitureSlotsLevelUpSlotsPerLevel: slotsOnSale.count,
  furnitureSlotsLevelUpCurrency: slotsOnSale.price.currency,
  furnitureSlotsLevelUpPrice: slotsOnSale.price.amount,
});
