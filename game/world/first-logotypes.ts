/*
 * Fills a world's logotypes with drawings to start from. One function turns the rows into approved
 * drawings by townspeople; the other gives a single player one approved and one rejected drawing.
 * Both add a drawing first and settle its status afterwards, on the very object that the call to
 * add returned.
 */
import { type LogotypeGroup, logotypeStatus } from "./logotypes";
import type { Player } from "./player";
import type { World } from "./world";

type Row = readonly [
  picture: string,
  LogotypeGroup,
  author: string,
  price: number,
  quantity: number,
  code?: string,
];

const rows: readonly Row[] = [
  ["katana", "arms", "Salma", 1.5, 0],
  ["crossbow", "arms", "Old Piet", 2, 40],
  ["revolver", "arms", "Captain Brandt", 6.5, 12],
  ["axe", "arms", "Henrik", 1, 0, "timber"],
  ["viking-helmet", "equipment", "Old Piet", 3, 25],
  ["hoodie", "equipment", "Klara", 1, 0],
  ["diamond-ring", "equipment", "Claire", 12, 5],
  ["winter-hat", "equipment", "Ida", 1.25, 100],
  ["boxing-gloves", "equipment", "Tomas", 2, 0, "knockout"],
  ["cake", "expendables", "Rosa", 1, 0],
  ["cupcake", "expendables", "Rosa", 1.75, 60],
  ["teapot", "expendables", "Greta", 2.2, 0],
  ["rocking-chair", "furniture", "Mathis", 1.5, 0],
  ["bed", "furniture", "Oskar", 4, 8],
];

/** What the townspeople have drawn and sell. */
export function drawLogotypes(world: World): void {
  // Taken out of the world and called on its own, now has to work without its receiver.
  const { logotypes, now } = world;
  // Rows that leave out the last element get an empty code; the axe and the boxing gloves bring
  // their own.
  for (const [picture, group, author, price, quantity, code = ""] of rows) {
    const image = `/img/items/${picture}.png`;
    const facts = { author: world.townsperson(author), image, group, price, quantity, code };
    logotypes.approve(logotypes.add(facts), now());
  }
}

/** What has become of a player's drawings so far: friends use one, and nobody was to see the other. */
export function drawEarlier(author: Player): void {
  const { logotypes, now } = author.world;
  const draw = (picture: string, group: LogotypeGroup, code: string) =>
    logotypes.add({
      author,
      image: `/img/items/${picture}.png`,
      group,
      price: 4,
      quantity: 20,
      code,
    });
  const ring = draw("ring", "equipment", "friends");
  logotypes.approve(ring, now());
  // Of the 20 offered 13 are left, as if 7 had been used.
  ring.left = 13;
  draw("mask", "equipment", "").status = logotypeStatus.rejected;
}
