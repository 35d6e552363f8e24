/*
 * Draws the form that renames the yacht: a single text field, and a submit button that carries the
 * yacht's id.
 */
import { html } from "lit-html";
import type { Harbour } from "../../requests/replies/port";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { screenFooter } from "../parts/screen-layout";

interface Shown {
  readonly yacht: Harbour["user"]["UserShip"][number] | undefined;
}

/**
 * The present name is only a placeholder, so it is not part of what the form submits. Without a
 * yacht both the placeholder and the id are undefined, and the form is drawn all the same.
 */
export const renameYacht = ({ yacht }: Shown) => html`
  <form class="js-rename c-form" novalidate>
    ${card(
      panel(
        field({
          label: tr("The name of the yacht"),
          input: { name: "name", type: "text", placeholder: yacht?.name, autocomplete: "off" },
        }),
      ),
    )}
    ${screenFooter(
      button({
        hook: "js-save-changes",
        text: tr("Apply changes"),
        type: "submit",
        isBig: true,
        data: { id: yacht?.id },
      }),
    )}
  </form>
`;
