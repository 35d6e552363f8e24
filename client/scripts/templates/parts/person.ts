import { html, nothing } from "lit-html";
import { tr } from "../../texts";
import { type Data, data } from "./attributes";
import type { Content } from "./content";
import { type IconName, icon } from "./icon";
import { avatarPicture } from "./picture";
import { whileBusy } from "./while-busy";

interface Face {
  readonly avatar: string | number | null | undefined;
  readonly size?: 48 | 56 | 96;
  /** Unknown where it does not matter. */
  readonly isOnline?: boolean | undefined;
  readonly isMayor?: boolean;
  readonly level?: number | string;
  /** The player's own face has a frame. */
  readonly isOwn?: boolean;
}

const online = (isOnline: boolean) => html`
  <i
    class="c-online ${isOnline ? "" : "c-online--off"}"
    role="img"
    aria-label=${tr(isOnline ? "Online" : "Offline")}
  ></i>
`;

/** A player's face with what is to be known of them at a glance. */
export const face = ({ avatar, size = 48, isOnline, isMayor, level, isOwn }: Face) => html`
  <span class="c-face ${isOwn ? "c-face--own" : ""}">
    ${avatarPicture(avatar, size)}
    ${isMayor ? html`<span class="c-face__crown">${icon("prestige")}</span>` : nothing}
    ${level === undefined ? nothing : html`<span class="c-face__level">${level}</span>`}
    ${isOnline === undefined ? nothing : online(isOnline)}
  </span>
`;

interface RoundButton {
  readonly hook: string;
  readonly icon: IconName;
  /** What it does, for those who can't see it. */
  readonly label: string;
  /** True for the one that says yes. */
  readonly isMain?: boolean;
  readonly disabled?: boolean;
  readonly data?: Data;
}

export const roundButton = ({
  hook,
  icon: sign,
  label,
  isMain,
  disabled,
  ...rest
}: RoundButton) => html`
  <button
    type="button"
    class="c-round ${isMain ? "c-round--main" : ""} ${hook}"
    aria-label=${label}
    title=${label}
    aria-busy=${whileBusy("true")}
    ?disabled=${disabled}
    ${data(rest.data)}
  >
    ${whileBusy(html`<i class="c-loader"></i>`, icon(sign))}
  </button>
`;

interface Person extends Omit<Face, "size" | "avatar"> {
  /** Without one, or with 0, they have no profile. */
  readonly id?: number;
  /** What a tap on the person does, where it doesn't just lead to their profile. */
  readonly hook?: string;
  readonly data?: Data;
  readonly avatar?: Face["avatar"];
  /** Stands for the face of those who have none. */
  readonly picture?: Content;
  readonly name: Content;
  /** Their city and party. */
  readonly text?: Content;
  /** What counts of them here. */
  readonly value?: Content;
  /** What the player can do with them: up to two round buttons. */
  readonly buttons?: Content;
}

/** A line of a list of people: it stands in a card, and a tap on the person leads to their profile. */
export function personRow({
  id,
  hook = "js-profile",
  picture,
  name,
  text,
  value,
  ...rest
}: Person) {
  const { buttons, data: values, ...looks } = rest;
  const who = html`
    ${picture ?? face({ avatar: undefined, ...looks, size: 56 })}
    <span class="c-row__texts">
      <b>${name}</b>
      ${text}
    </span>
    ${value === undefined ? nothing : html`<strong>${value}</strong>`}
  `;
  return html`
    <div class="c-panel c-person">
      ${
        id
          ? html`
            <button type="button" class="c-person__who ${hook}" ${data({ "user-id": id, ...values })}>
              ${who}
            </button>
          `
          : html`<span class="c-person__who">${who}</span>`
      }
      ${buttons}
    </div>
  `;
}
