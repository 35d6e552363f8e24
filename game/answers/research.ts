/*
 * Shows what a city knows, which effects it has and what it could still research, and lets a
 * player propose a technology. The state is in `world.research` and in the city's effects and
 * stock; the handlers only read it, except for the proposal, which `propose` judges. Technologies
 * and effects share the helper `shown`, and `evolution` adds to it what only technologies have.
 */
import { type Said, said, translated } from "../words/said";
import {
  fieldNames,
  fields,
  type Technology,
  technologiesOf,
} from "../world/city-hall/technologies";
import { type Answers, inSeconds, told, whole } from "./answer";

/**
 * The part that technologies and lasting or passing effects have in common, so that one helper can
 * serve them all.
 */
interface Shown {
  readonly name: Said;
  readonly description: Said;
  readonly picture: string;
}

/**
 * Translates both texts for the reader, and expects the picture's name without its ending.
 */
const shown = ({ name, description, picture }: Shown, locale: string) => ({
  name: translated(name, locale),
  description: translated(description, locale),
  image: `${picture}.png`,
});

const evolution = (technology: Technology, locale: string) => ({
  ...shown(technology, locale),
  id: technology.id,
  evolution_points: technology.points,
});

/** What a city knows, what that brings, and what else there is to find out. */
export const research: Answers = {
  "cityHall.evolutionActive"(_, { city, locale, world }) {
    const { points, known } = world.research.of(city);
    return {
      availablePoints: points,
      active: known.map((technology) => ({ Evolution: shown(technology, locale) })),
    };
  },

  "cityHall.effects": (_, { city: { effects }, locale }) => ({
    effects_count: effects.lasting.length,
    effects: effects.lasting.map((effect) => ({
      Effect: { ...shown(effect, locale), id: effect.id },
    })),
    temporary_effects: effects.passing.map(({ effect, end }) => ({
      Effect: shown(effect, locale),
      CityEffect: { end: inSeconds(end) },
    })),
  }),

  "cityHall.evolutionTree": (_, { city, locale, world }) => ({
    groups: Object.fromEntries(
      fieldNames.map((field, index) => {
        // The same ids are the keys of `tree`, which ties each technology to its group. `sort`
        // carries the order of `fieldNames`, as the keys of an object needn't keep it.
        const { id, name } = fields[field];
        return [id, { id, name: translated(name, locale), sort: index }];
      }),
    ),
    tree: Object.fromEntries(
      fieldNames.map((field) => [
        fields[field].id,
        technologiesOf(field).map((technology) => ({
          active: world.research.knows(city, technology),
          parentActive: !technology.parent || world.research.knows(city, technology.parent),
          Evolution: evolution(technology, locale),
          ParentEvolution: { name: translated(technology.parent?.name ?? "", locale) },
        })),
      ]),
    ),
  }),

  "cityHall.evolutionInfo"({ evolutionId }, { city, locale, world }) {
    const technology = world.research.technology(whole(evolutionId));
    // Empty if the city can begin. It depends on the city and the technology alone, so the start
    // button can show for a citizen who isn't the mayor.
    const obstacle = world.research.obstacle(city, technology);
    const { description, needs } = technology;
    // The description with the obstacle must follow the spread, or the plain one from `evolution`
    // would replace it. `storage` uses the ids of the needed types as keys, so that each need can
    // be set against what the city can spare.
    return {
      evolution: {
        Evolution: {
          ...evolution(technology, locale),
          description: translated(obstacle ? [description, ". ", obstacle] : description, locale),
        },
        EvolutionItem: needs.map(([{ id, name }, quantity]) => ({
          ItemType: { id, name },
          quantity,
        })),
      },
      storage: Object.fromEntries(needs.map(([type]) => [type.id, city.stock.spare(type)])),
      startButtonShow: !obstacle,
    };
  },

  "cityHall.evolutionStartVoting"({ evolutionId }, player) {
    const { research } = player.world;
    // An unknown id, an obstacle or a player who isn't the mayor ends in an error here, so the
    // message below is sent only once a vote has begun.
    research.propose(player, research.technology(whole(evolutionId)));
    return told(said("EVO_BEGIN_VOTING"));
  },
};
