import { firstQuests } from "./first-quests";
import { severities } from "./injuries";
import { itemTypes } from "./item-types";
import type { Player } from "./player";
import type { World } from "./world";

/** Where in the tutorial a player stands. */
interface Learner {
  readonly name: string;
  /** The quests that are behind them. */
  readonly completed: number;
  readonly level?: number;
  /** What else is so, or is missing. */
  readonly prepare?: (player: Player) => void;
}

const order = ["tutorial_job", ...firstQuests.map(({ cid }) => cid)];

const isHurt = ({ injuries }: Player) => injuries.suffer(severities.light);
const isSurprised = (player: Player) => player.receive({ kind: "surprise", amount: 1 });

const learners: readonly Learner[] = [
  // The first job has already brought some of what the next level takes.
  { name: "Trader", completed: 1, prepare: (player) => player.gainExperience(40) },
  { name: "Brawler", completed: 2, level: 2 },
  {
    name: "Patient",
    completed: 3,
    level: 2,
    prepare(player) {
      isHurt(player);
      isSurprised(player);
    },
  },
  // Nothing waits for this one at the hospital or in the backpack.
  { name: "Sturdy", completed: 3, level: 2 },
  { name: "Runner", completed: 4, level: 2 },
];

/**
 * Players who stand where the tutorial turns to something new, each with the password "lesson", to try
 * it from there.
 */
export function addLearners(world: World): void {
  for (const { name, completed, level = 1, prepare } of learners) {
    const city = world.cities.lindholm;
    const player = world.join({ name, password: "lesson", avatar: "4", city, level, zd: 600 });
    player.tutorial = "wanted";
    for (const cid of order.slice(0, completed))
      player.quests.completed.set(cid, world.now() - 60_000);
    if (completed > 1)
      for (const type of [itemTypes.baton, itemTypes.certificate]) player.belongings.add(type);
    prepare?.(player);
    player.mailbox.empty();
  }
}
