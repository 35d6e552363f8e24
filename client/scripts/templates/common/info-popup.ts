import { tr } from "../../texts";
import { button } from "../parts/button";
import { type Gain, gains } from "../parts/gains";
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
  /** What the player has got for money. */
  readonly bought?: Gain;
  /** What has gone wrong, if that is what it tells. */
  readonly trouble?: "failed" | "refused";
}

export const infoPopup = ({ msg, btnText, image, bought, trouble }: InfoPopup, hook = "js-ok") =>
  popup({
    icon: trouble ? standInPicture(trouble) : image && picture({ src: image, size: 96 }),
    content: [bought && gains([bought]), [msg].flat().map(message)],
    actions: button({ hook, text: btnText || tr("Clear") }),
  });
