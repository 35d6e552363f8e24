import { html } from "lit-html";
import type { Portrait } from "../../requests/sign-in";
import { tr } from "../../texts";
import { picture } from "./picture";

interface Portraits {
  /** The name of the choice in its form. */
  readonly name: string;
  readonly choices: readonly Portrait[];
  readonly selected: string | undefined;
}

/** Faces to choose one from, in a card; on phones they stand in a strip that a swipe moves. */
export const portraits = ({ name, choices, selected }: Portraits) => html`
  <div class="c-portraits" role="radiogroup" aria-label=${tr("Avatar")}>
    ${choices.map(
      ({ id, img }) => html`
        <label class="c-portraits__choice js-select-picture" data-avatar=${id}>
          <input
            type="radio"
            name=${name}
            value=${id}
            aria-label="${tr("Avatar")} ${id}"
            .checked=${String(id) === selected}
          />
          ${picture({ src: `./images/${img}`, size: 68 })}
        </label>
      `,
    )}
  </div>
`;
