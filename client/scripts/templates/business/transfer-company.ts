import type { OwnCorporations } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { type Pages, pagedList } from "../parts/paged-list";
import { corporationRow } from "./corporation-row";

export const transferCompany = (list: Pages<OwnCorporations["corporations"][number]>) =>
  card(pagedList(list, { item: corporationRow, none: tr("No corporations yet") }));
