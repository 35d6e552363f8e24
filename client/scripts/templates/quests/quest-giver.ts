import { html } from "lit-html";
import { picture } from "../parts/picture";

/** The portrait of whoever gives a quest, by its file name. */
export const questGiver = (file: string | undefined, size = 64) => html`
  <span class="c-avatar">${picture({ src: `./images/quests/${file}`, size })}</span>
`;
