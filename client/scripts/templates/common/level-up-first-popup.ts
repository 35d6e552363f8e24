import { html } from "lit-html";
import { onServer } from "../../models/server-address";
import type { LevelFeature, LevelUp } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { bonusRow } from "./bonus-row";

const featureRow = ({ id, image, title, description }: LevelFeature) =>
  row({
    picture: picture({ src: onServer(`/img/level_access/${image}`) }),
    title,
    text: description,
    hook: "js-opened-info",
    data: { "opened-id": id },
  });

export function levelUpFirstPopup({ level, bonuses, opened }: LevelUp) {
  const features = Object.values(opened);
  return popup({
    icon: picture({ src: "./images/menu/avatar.png", size: 96 }),
    title: html`${tr("You have reached")} ${tr("level")} ${level}!`,
    content: [
      section(
        tr("You get"),
        card(
          Object.values(bonuses).map((bonus) =>
            bonusRow(bonus, "image" in bonus ? "js-bonus-info" : undefined),
          ),
        ),
      ),
      features.length > 0
        ? section(
            tr("New features"),
            card(features.map(({ ConfigLevelAccess }) => featureRow(ConfigLevelAccess))),
          )
        : null,
    ],
    actions: button({ hook: "js-apply js-tutor-levelup-btn", text: tr("Well done") }),
  });
}
