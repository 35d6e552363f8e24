/*
 * Draws the search for players: a card with the name field and the online switch, and below it a
 * paged card of those found. Neither control filters anything here; the list comes in ready and is
 * shown as it is.
 */
import { html } from "lit-html";
import type { FoundPlayer } from "../../requests/player";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { faceAndTexts } from "../parts/face-and-texts";
import { type Pages, pagedList } from "../parts/paged-list";
import { searchField } from "../parts/search-field";
import { standIn } from "../parts/stand-in";
import { switchControl } from "../parts/switch-control";

interface Shown {
  readonly list: Pages<FoundPlayer>;
  readonly onlineOnly: boolean;
}

/**
 * The id in the markup is made from the player's id, so one row can be found in the page; a player
 * listed twice would break that.
 */
const player = ({ User, City }: FoundPlayer) => html`
  <div id="js-user-${User.id}" class="c-panel c-person">
    ${faceAndTexts({
      id: User.id,
      name: User.username,
      avatar: User.avatar,
      isOnline: User.online,
      hasProfile: User.has_profile,
      faceHook: "js-profile",
      texts: html`<b>${User.username}</b> ${City.name}`,
    })}
  </div>
`;

export const userSearch = ({ list, onlineOnly }: Shown) => html`
  ${card([
    panel(searchField({ label: tr("name"), hook: "js-name", needsThreeLetters: true })),
    panel(switchControl({ hook: "js-online-switch", text: tr("Only online"), on: onlineOnly })),
  ])}
  ${card(pagedList(list, { item: player, none: standIn({ picture: "telescope", title: tr("No users found") }) }))}
`;
