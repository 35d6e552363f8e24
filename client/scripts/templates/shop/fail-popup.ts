/*
 * Builds a popup that shows a message, with a way out and a way to refresh.
 */
import { tr } from "../../texts";
import { button } from "../parts/button";
import { icon } from "../parts/icon";
import { message } from "../parts/message";
import { popup } from "../parts/popup";

interface Shown {
  readonly msg: string;
  readonly canRefresh: boolean;
}

/**
 * When `canRefresh` is false, the refresh button stays in place but is disabled; `msg` doesn't go
 * through `tr` here.
 */
export const failPopup = ({ msg, canRefresh }: Shown) =>
  popup({
    icon: icon("exclaim"),
    content: message(msg),
    actions: [
      button({ hook: "js-back", text: tr("Cancel"), kind: "secondary" }),
      button({ hook: "js-refresh", text: tr("Refresh"), disabled: !canRefresh }),
    ],
  });
