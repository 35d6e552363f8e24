import { tr } from "../../texts";
import { button } from "../parts/button";
import { message } from "../parts/message";
import { popup } from "../parts/popup";

export interface InfoPopup {
  /** One text, or several that each get a line. */
  readonly msg: string | readonly string[];
  readonly btnText?: string;
}

export const infoPopup = ({ msg, btnText }: InfoPopup) =>
  popup({
    content: [msg].flat().map(message),
    actions: button({ hook: "js-ok", text: btnText || tr("Clear") }),
  });
