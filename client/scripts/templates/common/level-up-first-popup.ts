/*
 * Builds the popup for a new level: the level itself, the bonuses it brings and the features it
 * opens. Both records are turned into lists, and their keys are dropped. Bonuses go through
 * `bonusGain`, features through `featureRow`.
 */
import { exclaimed } from "../../formats/punctuation";
import { replace } from "../../formats/strings";
import { onServer } from "../../models/server-address";
import type { LevelFeature, LevelUp } from "../../requests/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { bonusGain } from "./bonus-gain";

/**
 * The id travels in the row's data, so that a handler of `js-opened-info` can tell which feature
 * was tapped.
 */
const featureRow = ({ id, image, title, description }: LevelFeature) =>
  row({
    picture: picture({ src: onServer(`/img/level_access/${image}`) }),
    title,
    text: description,
    hook: "js-opened-info",
    data: { "opened-id": id },
  });

/**
 * A bonus without an image gets no `js-bonus-info` hook, so it isn't offered for a closer look.
 */
export function levelUpFirstPopup({ level, bonuses, opened }: LevelUp) {
  // Made a list first, because its length decides whether the section of new features stands at
  // all.
  const features = Object.values(opened);
  return rewardPopup({
    kind: "level",
    sun: level,
    title: exclaimed(replace({ "{level}": level }, tr("You have reached level {level}"))),
    content: [
      section(
        tr("You get"),
        gains(
          Object.values(bonuses).map((bonus) =>
            bonusGain(bonus, bonus.image ? "js-bonus-info" : undefined),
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
