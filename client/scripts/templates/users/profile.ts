/*
 * Draws another player's profile, or one's own, as four parts in a fixed order: character,
 * actions, statistics and property. One Shown object goes to all four; the last two, from other
 * modules, need just info and open from it. Whether friendship can be offered is worked out from
 * ids and flags each time, and nothing is kept here.
 */
import { html, nothing } from "lit-html";
import { media } from "../../formats/pictures";
import type { PublicProfile } from "../../requests/replies/public-profile";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { equipment, officeAndCity } from "../parts/equipment";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { roundButton } from "../parts/person";
import { row } from "../parts/row";
import { property } from "./property";
import { type Panel, statistics } from "./statistics";

interface Shown {
  readonly info: PublicProfile;
  /** The player's own id. */
  readonly ownId: number;
  /** True: the player has come from their friends. */
  readonly isFriend: boolean;
  /** True: the player has just asked. */
  readonly hasAsked: boolean;
  /**
   * Passed on to statistics and property, which look up their own panels in it.
   */
  readonly open: ReadonlySet<Panel>;
}

/**
 * Gives an object from slot to tile, as equipment takes it. Should two things name the same slot,
 * the later one wins. A count is added from 2 upwards, so a single thing bears no number.
 */
const worn = ({ wear }: PublicProfile) =>
  Object.fromEntries(
    wear.map(({ equipped_slot: slot, image, quantity }) => [
      slot,
      itemTile({
        src: media(`img/items/${image}`),
        name: "",
        ...(quantity > 1 && { count: quantity }),
      }),
    ]),
  );

/**
 * The server's marker for no party must not reach the screen; any other name is shown as it came.
 */
const party = ({ party_name: name }: PublicProfile) =>
  name === "NO_PARTY" ? tr("Not in a party") : name;

/**
 * Only the plain citizen's title is replaced by a translated word; other titles go through
 * untouched.
 */
const status = ({ political_status: title, city_name: city }: PublicProfile) =>
  officeAndCity(title === "CITIZEN" ? tr("Townsman") : title, city);

/**
 * The round button for adding a friend goes away as soon as the player has asked, before the
 * server's friend data need say so.
 */
const character = ({ info, isFriend, hasAsked }: Shown) => html`
  ${equipment({ avatar: info.avatar, name: info.username, text: status(info), worn: worn(info) })}
  ${card(
    row({
      title: html`${tr("Level")} ${info.level} · ${icon("prestige")} ${info.prestige}`,
      text: party(info),
      value: html`<span class="c-rounds">${[
        isFriend || hasAsked
          ? nothing
          : roundButton({
              hook: "js-add-friend",
              icon: "add-amount",
              label: tr("Add to friends"),
              data: { id: info.userId },
            }),
        roundButton({
          hook: "js-view-medals",
          icon: "star",
          label: tr("Medals"),
          data: { id: info.userId },
        }),
      ]}</span>`,
    }),
  )}
`;

const actions = ({ info, ownId, hasAsked }: Shown) => {
  // Without info.user nothing is known of a friendship, so no button is offered. It also stays
  // away on one's own profile, for a friend, and once the player has asked.
  const isStranger = info.userId !== ownId && info.user && !info.user.UserFriend && !hasAsked;
  return html`
    <div class="c-actions">
      ${
        isStranger
          ? button({
              hook: "js-add-friend",
              text: tr("Add to friends"),
              kind: "green",
              data: { id: info.userId },
            })
          : nothing
      }
      ${button({ hook: "js-goto-conversation", text: tr("Write message") })}
    </div>
  `;
};

/**
 * The order of this array is the order on the screen.
 */
export const userProfile = (shown: Shown) =>
  [character, actions, statistics, property].map((part) => part(shown));
