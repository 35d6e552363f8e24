/*
 * Founds the parties that the city starts with, using the same calls as players do, so their
 * checks on level, city and places apply here too. A refusal is not caught and would stop the
 * remaining foundings. Each party ends up with its members, its election list and some money.
 */
import type { World } from "../world";

interface Founding {
  readonly name: string;
  readonly motto: string;
  /** The name of its picture. */
  readonly logo: string;
  /** The leader first. */
  readonly members: readonly string[];
  readonly isOpen?: boolean;
}

const foundings: readonly Founding[] = [
  {
    name: "Full Plates",
    motto: "Nobody works well on an empty stomach",
    logo: "plates",
    members: ["Ida", "Rosa", "Salma"],
    isOpen: true,
  },
  {
    name: "Harbor League",
    motto: "Lower taxes, deeper docks",
    logo: "harbour",
    members: ["Captain Brandt", "Tomas"],
  },
  {
    name: "Workshop Union",
    motto: "A tool for every hand, and a roof over every workbench",
    logo: "workshop",
    members: ["Henrik", "Nadia"],
    isOpen: true,
  },
  {
    name: "Stone by Stone",
    motto: "What we build stays",
    logo: "stones",
    members: ["Greta"],
    isOpen: true,
  },
  {
    name: "Open Sea",
    motto: "No customs, no corsets, no closed doors",
    logo: "sea",
    members: ["Claire", "Mathis"],
    isOpen: true,
  },
];

/** The townspeople have not waited for the players to argue. */
export function foundFirstParties(world: World): void {
  const { bank, parties } = world;
  for (const { members, isOpen = false, ...looks } of foundings) {
    const [leader, ...others] = members.map((name) => world.townsperson(name));
    if (!leader) continue;
    const party = parties.found(leader, { ...looks, logo: `${looks.logo}.png` });
    // Open for the moment, so that the others enter at once instead of becoming applicants; the
    // intended setting follows after them.
    party.isOpen = true;
    for (const person of others) parties.askToJoin(person, party);
    party.isOpen = isOpen;
    // Founding has put just the leader on the list.
    party.list = members.map((name) => world.townsperson(name));
    bank.pay(party.purse, { currency: "zg", amount: 200 });
    // A leader of level 5 gives 200; donating demands membership, which founding has granted.
    party.donate(leader, { currency: "zd", amount: 40 * leader.level });
  }
}
