/*
 * Lists the player's corporations as places a company can go to, page by page, or explains why
 * there are none and leads to the corporations screen.
 */
import { nothing } from "lit-html";
import type { OwnCorporations } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { to } from "../parts/links";
import { type Pages, pagedList } from "../parts/paged-list";
import { corporationRow } from "./corporation-row";

const none = () =>
  emptyText(
    tr("No corporations yet"),
    tr("Companies can only go to a corporation that you have a share in"),
    button({
      hook: "js-goto-main",
      text: tr("My corporation"),
      isBig: true,
      data: to("business/corporations"),
    }),
  );

/**
 * Only a first page that has come and is empty counts as none. Before it comes, its length is
 * undefined, so `pagedList` takes over.
 */
export const transferCompany = (list: Pages<OwnCorporations["corporations"][number]>) =>
  card(
    list.pages[0]?.length === 0 ? none() : pagedList(list, { item: corporationRow, none: nothing }),
  );
