/*
 * Answers what the city hall shows of a city's titles, cups and figures. A title has a single
 * holder, found across the whole world, while a cup count rests on the asking player's city alone.
 * A cup is won once per full `needed`: a figure of 25 with 10 needed gives 2.
 */
import { translated } from "../words/said";
import { cups, figureOf, figuresOf, holderOf, titles } from "../world/city-hall/honours";
import type { Answers } from "./answer";

/** What cities have won. */
export const cityHonours: Answers = {
  "cityHall.titles"(_, { city, world, locale }) {
    const all = titles.map(({ figure, name, description }) => {
      const holder = holderOf(figure, world);
      // The record is the holder's figure, so a player sees here what their own city would have to
      // beat.
      const record = String(figureOf(holder, figure, world));
      return {
        count: holder === city ? 1 : 0,
        CityTitle: {
          image: `${figure}.png`,
          name: translated(name, locale),
          description: translated(description, locale),
          record,
        },
        City: { name: holder.name },
      };
    });
    // Titles of other cities are sent too, with a count of 0, and so add nothing to `obtained`.
    return { obtained: all.filter(({ count }) => count > 0).length, titles: all };
  },

  "cityHall.cups": (_, { city, world }) =>
    Object.fromEntries(
      cups.map(({ id, figure, needed }) => [
        id,
        { amount: Math.floor(figureOf(city, figure, world) / needed) },
      ]),
    ),

  "cityHall.cupsTypes": (_, { locale }) =>
    cups.map(({ id, figure, name, description, needed }) => ({
      id,
      name: translated(name, locale),
      description: translated(description, locale),
      image: `${figure}.png`,
      necessary_property: figure,
      [figure]: { count: needed },
    })),

  "cityHall.cityStatistics": (_, { city, world }) => ({ City: figuresOf(city, world) }),
};
