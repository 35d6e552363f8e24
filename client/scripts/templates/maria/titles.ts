/*
 * Shows the titles of a city in two lists, those it has received and those it has not. A count
 * above 0 makes a title received, and titleRow() applies the same test to mark the picture as
 * missing and to add the name of City.
 */
import { html } from "lit-html";
import { media } from "../../formats/pictures";
import type { Title, Titles } from "../../requests/replies/city-hall";
import { tr, withColon } from "../../texts";
import { countedList } from "../parts/counted-list";
import { honour } from "../parts/honour";
import { row } from "../parts/row";
import { listBones } from "../parts/skeleton";

const titleRow = ({ count, CityTitle: { image, name, description, record }, City }: Title) =>
  row({
    picture: honour({
      src: media(`img/titles/${image}`),
      width: 57,
      height: 66,
      isMissing: count <= 0,
    }),
    title: name,
    text: html`
      ${description}
      <span class="c-honour__record">${withColon(tr("Current record"))} <b>${record}</b></span>
      ${count > 0 ? "" : City.name}
    `,
  });

/**
 * 66 is the height of the pictures in titleRow(), so the bones take up as much room.
 */
export const titlesBones = () => listBones(4, { picture: 66 });

/** What the city holds is counted by the game server, which may know of more. */
export function titles({ obtained, titles: all }: Titles) {
  // The rows are split by count, but the numbers beside the lists come from obtained: with 20
  // titles and 6 obtained they are 6 and 14, even if just 5 rows have a count above 0.
  const received = all.filter(({ count }) => count > 0);
  const missing = all.filter(({ count }) => count <= 0);
  return [
    countedList(tr("Received"), received.map(titleRow), obtained),
    countedList(tr("Not received"), missing.map(titleRow), all.length - obtained),
  ];
}
