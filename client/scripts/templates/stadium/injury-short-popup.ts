/*
 * Builds the popup that tells of an injury after training, as a loss with one line for each
 * ability that suffers.
 */
import { percent } from "../../formats/punctuation";
import type { Trained } from "../../requests/replies/stadium";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

/**
 * The names stay in English here, as the table is built when the module loads; they are translated
 * as the popup is drawn.
 */
const weakened = [
  { name: "Damage", src: "./images/icons/combat_skill_type_1.png" },
  { name: "Dodge", src: "./images/icons/combat_skill_type_3.png" },
  { name: "Max. energy", src: "./images/icons/action/energy.png" },
];

/**
 * The reply holds a single effect, so all the lines show the same percentage, with the minus added
 * here.
 */
export const injuryShortPopup = ({ traumasEffect }: Trained) =>
  rewardPopup({
    kind: "loss",
    sun: picture({ src: "./images/icons/action/injury.png", size: 112 }),
    title: tr("The injury"),
    content: section(
      tr("Your options are reduced"),
      gains(
        weakened.map(({ name, src }) => ({
          src,
          name: tr(name),
          amount: `-${percent(traumasEffect)}`,
          isLoss: true,
        })),
      ),
    ),
    actions: button({ hook: "js-back", text: tr("Ok") }),
  });
