/*
 * Fills a world with three players at different stages of the game. Each joins like anyone else;
 * experienced then lays a Past over the second and third, working through their career, quests,
 * outfit, companies and news. The functions hurt and licensed run before it, as its arguments, and
 * invited friends join the world without being in the returned list. The steps change live objects
 * and build on each other, so their order counts, above all that of completed quests, taken quests
 * and deeds.
 */
import { randomUUID } from "node:crypto";
import type { NetworkName } from "../../client/scripts/models/social-networks";
import { foundCompany, type Plan } from "./company/founding";
import { workedBefore } from "./company/past";
import { findSomebody } from "./company/working-hours";
import { foundGraniteUnion } from "./corporation/granite-union";
import type { Deeds } from "./deeds";
import { drawEarlier } from "./first-logotypes";
import { severities } from "./injuries";
import { itemTypes } from "./item-types";
import { coachLicences, doctorLicences } from "./licences";
import { equip, type Outfit } from "./outfit";
import type { Player } from "./player";
import { questsOnOffer } from "./quests-on-offer";
import type { Profession } from "./trades";
import type { World } from "./world";

/** Players to sign in with at once: a beginner, one who knows the game, and a rich veteran. */
export const addReadyMadePlayers = (world: World): Player[] => [
  world.join({ name: "Anna", password: "sunrise", avatar: "4", city: world.cities.lindholm }),
  experienced(
    hurt(
      world.join({
        name: "Marek",
        password: "harbour",
        avatar: "3",
        city: world.cities.portAvera,
        level: 8,
        zd: 12_400.5,
        zg: 40,
      }),
    ),
    {
      completed: ["tutorial_job", "first_words", "strong_hands", "growing_up"],
      taken: ["social_passport", "week_of_work"],
      deeds: { worked: 7, energySpent: 240, chatted: 4 },
      skills: { Fisher: 3, Driver: 2 },
      things: [
        [itemTypes.trousers, 1],
        [itemTypes.boots, 1],
        [itemTypes.knife, 1],
        [itemTypes.coffee, 4],
        [itemTypes.steak, 1],
        [itemTypes.advertisement, 1],
        [itemTypes.blueprint, 1],
        [itemTypes.energyDrink, 3],
      ],
      damage: 350,
      founded: { name: "Harbor Bakery", type: "Bakery", currency: "zg" },
      isMayor: true,
    },
  ),
  experienced(
    licensed(
      world.join({
        name: "Irina",
        password: "granite",
        avatar: "24",
        city: world.cities.greystone,
        level: 24,
        zd: 1_834_000,
        zg: 2150,
      }),
    ),
    {
      completed: questsOnOffer.map(({ cid }) => cid),
      deeds: { trained: 1, worked: 1, fought: 3, ate: 1 },
      skills: { Engineer: 5, Pharmacist: 2 },
      things: [
        [itemTypes.vest, 1],
        [itemTypes.trousers, 1],
        [itemTypes.boots, 1],
        [itemTypes.ring, 3],
        [itemTypes.necklace, 1],
        [itemTypes.pistol, 1],
        [itemTypes.knife, 1],
        [itemTypes.bullets, 300],
        [itemTypes.firstAid, 2],
        [itemTypes.croissant, 2],
        [itemTypes.vitamins, 5],
        [itemTypes.freshStart, 1],
        [itemTypes.energyDrink, 12],
      ],
      damage: 31_480,
      companies: ["Northwind Power", "Green Cross"],
      runsCorporation: true,
      isMayor: true,
      friends: [
        { name: "Pavel", avatar: "7", level: 6, away: 1, network: "fb" },
        { name: "Noor", avatar: "10", level: 11, away: 0 },
        { name: "Sven", avatar: "5", level: 2, away: 40, network: "vk" },
        { name: "Lucia", avatar: "16", level: 6, away: 3 },
      ],
    },
  ),
];

/**
 * Thirty days in milliseconds, whatever the calendar says.
 */
const month = 30 * 24 * 60 * 60_000;

interface Past {
  /**
   * Codes of quests, as in cid. They are only marked as completed, without their gifts or
   * experience.
   */
  readonly completed: readonly string[];
  readonly taken?: readonly string[];
  /** Since those quests were taken. */
  readonly deeds: Partial<Deeds>;
  /** The levels of the professions; whoever has one also has the best job for it. */
  readonly skills: Readonly<Partial<Record<Profession, number>>>;
  /** What can be worn is. */
  readonly things: Outfit;
  /**
   * By the thresholds in ranks, Marek's 350 falls into the second rank and Irina's 31,480 into the
   * seventh.
   */
  readonly damage: number;
  /** What the player owns, by its names. */
  readonly companies?: readonly string[];
  /** What the player has founded. */
  readonly founded?: Plan;
  readonly runsCorporation?: boolean;
  readonly isMayor?: boolean;
  /** Whom the player has invited. */
  readonly friends?: readonly Friend[];
}

/**
 * City and password are not asked for, because invite supplies both.
 */
interface Friend extends Pick<Player, "name" | "avatar" | "level"> {
  /** In days. */
  readonly away: number;
  /** Through which they have come. */
  readonly network?: NetworkName;
}

/**
 * Changes the given player and returns the same one, which lets the calls nest in the list above.
 * It is meant to run once for each player: a second run would move joined back by another month.
 */
function experienced(
  player: Player,
  { completed, taken = [], deeds, skills, things, damage, ...past }: Past,
): Player {
  const { career, quests, world, mailbox } = player;
  player.joined -= month;
  for (const [profession, level] of Object.entries(skills) as [Profession, number][])
    career.skills.set(profession, { level, experience: 0 });
  // The copy from toSorted leaves the career's own order alone. The best paid offer comes first;
  // without offers no job is taken.
  const [job] = career.offers.toSorted((one, other) => other.salary - one.salary);
  if (job) career.take(job.id);
  // Written straight into the map, as complete would hand out prizes and tell news. This has to
  // precede the taking of quests: "social_passport" is on offer to Marek only because "growing_up"
  // is marked here.
  for (const cid of completed) quests.completed.set(cid, world.now());
  // A code that is unknown or not on offer at this moment is passed over silently. The getter
  // returns a new array, so taking quests does not disturb the loop.
  for (const quest of quests.onOffer) if (taken.includes(quest.cid)) quests.take(quest);
  equip(player, things);
  // Must follow the taking, since a TakenQuest copies the deeds of that moment and counts only
  // what is added later. Marek's 7 shifts are thus more than the 5 that "social_passport" asks
  // for, but not the 20 of "week_of_work". Irina's deeds are exactly what dailyQuest demands.
  player.did(deeds);
  player.causedDamage = damage;
  if (past.founded) foundCompany(player, past.founded);
  // Runs after the founding, so that whatever the player owns by then gets a past too, not just
  // the companies given by name. Names that match no company are ignored.
  for (const company of world.companies) {
    if (past.companies?.includes(company.name)) company.owner = player;
    if (company.owner !== player) continue;
    workedBefore(company, player, { points: 58.4, sold: 40, price: 16.5, supplies: 60 });
    findSomebody(company, world);
  }
  if (past.runsCorporation) foundGraniteUnion(player);
  // The office belongs to the city. Marek and Irina can both hold it because they join in
  // different cities; in the same one the later would replace the earlier.
  if (past.isMayor) player.city.government.mayor = player;
  for (const friend of past.friends ?? []) invite(player, friend);
  // The past is no news.
  player.news.read("economics");
  // Stands at the end so that it also clears what the steps above, invitations included, may have
  // put there.
  mailbox.empty();
  return player;
}

/**
 * The friend joins in the host's city. The random password is neither returned nor stored here, so
 * these accounts are there to be seen, not to be signed in to.
 */
function invite(host: Player, { away, network, ...account }: Friend): void {
  const { world, city } = host;
  const friend = world.join({ ...account, city, password: randomUUID() });
  friend.invitedBy = host;
  friend.joined -= month;
  // Counted back from the value that the new player has: 1 takes off 86,400,000 milliseconds, and
  // 0 changes nothing.
  friend.lastSeen -= away * 24 * 60 * 60_000;
  const person = { id: `${friend.id}`, first: friend.name, last: "", email: "", friends: [] };
  if (network) friend.networks.set(network, { ...person, sex: "male" });
}

/**
 * Leaves two light injuries and a medium one, already there when experienced takes the quests.
 */
function hurt(player: Player): Player {
  const { light, medium } = severities;
  for (const severity of [light, light, medium]) player.injuries.suffer(severity);
  return player;
}

/** More than fit on one page. */
function invent(inventor: Player): void {
  // The index starts at 0, so the prices run from 25.5 to 357 for the fourteenth product, and the
  // iron from 2 to 15. With fewer item types there are simply fewer inventions.
  for (const [index, product] of Object.values(itemTypes).slice(0, 14).entries())
    inventor.world.inventions.add({
      inventor,
      name: `${product.name} by ${inventor.name}`,
      price: 25.5 * (index + 1),
      product,
      resources: { Iron: 2 + index, Honey: 4 },
    });
}

function licensed(player: Player): Player {
  invent(player);
  drawEarlier(player);
  // The third of each list, which may be undefined. Both must exist before either is given, so a
  // shorter list leaves the licences as they were.
  const [doctor, coach] = [doctorLicences.at(2), coachLicences.at(2)];
  if (doctor && coach)
    player.licences = {
      doctor: {
        id: 1,
        type: doctor,
        level: 4,
        experience: 130,
        left: 12,
        isActive: true,
        price: 2.5,
        currency: "zg",
      },
      coach: {
        id: 2,
        type: coach,
        level: 3,
        experience: 240,
        left: 1850,
        isActive: false,
        price: 120,
        currency: "zd",
      },
    };
  return player;
}
