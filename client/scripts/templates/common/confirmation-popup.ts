/*
 * Puts a question to the player with two answers. Both buttons share `js-close`, so `js-cancel`
 * and `js-confirm` are what tell the answers apart.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { message } from "../parts/message";
import { popup } from "../parts/popup";
import { withIcons } from "../parts/with-icons";

export const confirmationPopup = (question: string) =>
  popup({
    content: message(withIcons(question)),
    actions: [
      button({ hook: "js-close js-cancel js-tutor-back", text: tr("Cancel"), kind: "secondary" }),
      button({ hook: "js-close js-confirm", text: tr("Ok") }),
    ],
  });
