import { html } from "lit-html";
import type { FoundPlayer } from "../../requests/player";
import { tr } from "../../texts";
import { badge } from "../parts/badge";
import { card, panel } from "../parts/card";
import { field } from "../parts/field";
import { type Pages, pagedList } from "../parts/paged-list";
import { avatarPicture } from "../parts/picture";
import { row } from "../parts/row";
import { switchControl } from "../parts/switch-control";

interface Shown {
  readonly list: Pages<FoundPlayer>;
  readonly onlineOnly: boolean;
}

const player = ({ User, City }: FoundPlayer) =>
  row({
    picture: avatarPicture(User.avatar),
    title: User.username,
    text: City.name,
    value: badge(User.online ? tr("Online") : undefined),
    hook: "js-profile",
    data: { "user-id": User.id },
  });

export const userSearch = ({ list, onlineOnly }: Shown) => html`
  ${card([
    panel(field({ label: tr("Username"), hook: "js-name", input: { type: "search" } })),
    panel(switchControl({ hook: "js-online-switch", text: tr("Only online"), on: onlineOnly })),
  ])}
  ${card(pagedList(list, { item: player, none: tr("No users found") }))}
`;
