import { said, translated } from "../words/said";
import {
  fieldNames,
  fields,
  type Technology,
  technologiesOf,
} from "../world/city-hall/technologies";
import { type Answers, inSeconds, told, whole } from "./answer";

interface Shown {
  readonly name: string;
  readonly description: string;
  readonly picture: string;
}

const shown = ({ name, description, picture }: Shown) => ({
  name,
  description,
  image: `${picture}.png`,
});

const evolution = (technology: Technology) => ({
  ...shown(technology),
  id: technology.id,
  evolution_points: technology.points,
});

/** What a city knows, what that brings, and what else there is to find out. */
export const research: Answers = {
  "cityHall.evolutionActive"(_, { city, world }) {
    const { points, known } = world.research.of(city);
    return {
      availablePoints: points,
      active: known.map((technology) => ({ Evolution: shown(technology) })),
    };
  },

  "cityHall.effects": (_, { city: { effects } }) => ({
    effects_count: effects.lasting.length,
    effects: effects.lasting.map((effect) => ({ Effect: { ...shown(effect), id: effect.id } })),
    temporary_effects: effects.passing.map(({ effect, end }) => ({
      Effect: shown(effect),
      CityEffect: { end: inSeconds(end) },
    })),
  }),

  "cityHall.evolutionTree": (_, { city, world }) => ({
    groups: Object.fromEntries(
      fieldNames.map((field, index) => {
        const { id, name } = fields[field];
        return [id, { id, name, sort: index }];
      }),
    ),
    tree: Object.fromEntries(
      fieldNames.map((field) => [
        fields[field].id,
        technologiesOf(field).map((technology) => ({
          active: world.research.knows(city, technology),
          parentActive: !technology.parent || world.research.knows(city, technology.parent),
          Evolution: evolution(technology),
          ParentEvolution: { name: technology.parent?.name ?? "" },
        })),
      ]),
    ),
  }),

  "cityHall.evolutionInfo"({ evolutionId }, { city, locale, world }) {
    const technology = world.research.technology(whole(evolutionId));
    const obstacle = world.research.obstacle(city, technology);
    const { description, needs } = technology;
    return {
      evolution: {
        Evolution: {
          ...evolution(technology),
          description: obstacle ? `${description}. ${translated(obstacle, locale)}` : description,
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
    research.propose(player, research.technology(whole(evolutionId)));
    return told(said("EVO_BEGIN_VOTING"));
  },
};
