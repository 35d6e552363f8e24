/*
 * Draws the form for another avatar: a grid of faces to pick from and a footer with the price. The
 * faces are plain buttons, so a press on one does not submit the form; only the footer's button
 * does.
 */
import { html } from "lit-html";
import type { ChangePrice } from "../../requests/replies/account";
import type { Portrait } from "../../requests/sign-in";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { picture } from "../parts/picture";
import { changeFooter } from "./change-footer";

interface Shown {
  /**
   * Ids are turned into text before they are compared with `chosen`, which is a string: 7 matches
   * "7". Without that no face would be marked.
   */
  readonly avatars: readonly Portrait[];
  /** The id of the face that is worn or about to be. */
  readonly chosen: string;
  /**
   * A price of 0 turns the footer into the free first change.
   */
  readonly price: ChangePrice;
}

export const changeAvatar = ({ avatars, chosen, price }: Shown) => html`
  <form class="js-avatar c-form">
    ${card(
      panel(html`
        <div class="c-faces">
          ${avatars.map(({ id, img }) => {
            const isChosen = String(id) === chosen;
            return html`
              <button
                type="button"
                class="c-faces__face js-select-picture ${isChosen ? "active" : ""}"
                data-avatar=${id}
                aria-label="${tr("Avatar")} ${id}"
                aria-pressed=${isChosen ? "true" : "false"}
              >
                ${picture({ src: `./images/${img}`, size: 96 })}
              </button>
            `;
          })}
        </div>
      `),
    )}
    ${changeFooter("js-buy-avatar", price)}
  </form>
`;
