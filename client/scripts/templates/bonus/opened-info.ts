/*
 * Builds the popup about something opened by a level, with its picture, title and description.
 */
import { onServer } from "../../models/server-address";
import type { AboutBonus } from "../../requests/replies/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { message } from "../parts/message";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";

export function openedInfo({ opened }: AboutBonus) {
  // Without opened or its config the fields are undefined, and no picture is asked for.
  const { image, title, description } = opened?.ConfigLevelAccess ?? {};
  return popup({
    icon: image && picture({ src: onServer(`/img/level_access/${image}`), size: 96 }),
    title,
    content: message(description),
    actions: button({ hook: "js-back", text: tr("Close") }),
  });
}
