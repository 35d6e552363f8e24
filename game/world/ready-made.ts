import { cities } from "./city";
import type { Player } from "./player";
import type { World } from "./world";

/** Players to sign in with at once: a beginner, one who knows the game, and a rich veteran. */
export const addReadyMadePlayers = (world: World): Player[] => [
  world.join({ name: "Anna", password: "sunrise", avatar: "1", city: cities.lindholm }),
  hurt(
    world.join({
      name: "Marek",
      password: "harbour",
      avatar: "2",
      city: cities.portAvera,
      level: 8,
      zd: 12_400.5,
      zg: 35,
    }),
  ),
  world.join({
    name: "Irina",
    password: "granite",
    avatar: "3",
    city: cities.greystone,
    level: 24,
    zd: 1_834_000,
    zg: 2150,
  }),
];

function hurt(player: Player): Player {
  player.injuries = { light: 2, medium: 1 };
  player.health.change(-45);
  return player;
}
