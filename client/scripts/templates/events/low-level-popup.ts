/*
 * Builds a popup with the given message and a button that leads to the quests.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { to } from "../parts/links";
import { message } from "../parts/message";
import { popup } from "../parts/popup";

export const lowLevel = (msg: string) =>
  popup({
    content: message(msg),
    actions: button({ hook: "js-goto-main", text: tr("Clear"), data: to("quests") }),
  });
