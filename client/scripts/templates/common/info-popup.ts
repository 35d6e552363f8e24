import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { type Gain, gains } from "../parts/gains";
import { icon } from "../parts/icon";
import { message } from "../parts/message";
import { picture } from "../parts/picture";
import { popup } from "../parts/popup";
import { standInPicture } from "../parts/stand-in";

export interface InfoPopup {
  /** One text, or several that each get a line. */
  readonly msg: string | readonly string[];
  readonly btnText?: string;
  /** The address of a picture that stands above the text. */
  readonly image?: string;
  /** What the player has got. */
  readonly gain?: Gain;
  /** What has gone wrong, if that is what it tells. */
  readonly trouble?: "failed" | "refused";
  /** True: the status header's way to more energy stands here, too. */
  readonly lacksEnergy?: boolean;
}

const moreEnergy = () =>
  button({
    hook: "js-energy-buy",
    text: html`${icon("energy")} ${icon("add-amount")}`,
    label: tr("Energy"),
  });

export function infoPopup(
  { msg, btnText, image, gain, trouble, lacksEnergy }: InfoPopup,
  hook = "js-ok",
) {
  const kind = lacksEnergy ? "secondary" : "primary";
  return popup({
    icon: trouble ? standInPicture(trouble) : image && picture({ src: image, size: 96 }),
    content: [gain && gains([gain]), [msg].flat().map(message)],
    actions: [
      button({ hook, text: btnText || tr("Clear"), kind }),
      lacksEnergy ? moreEnergy() : undefined,
    ],
  });
}
