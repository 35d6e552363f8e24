/*
 * Draws a paged list of logotypes under tabs that switch between the player's own and those on
 * moderation, with a link to make a new one. The same template serves both tabs: id tells which
 * one is current.
 */
import { html } from "lit-html";
import type { Logotype } from "../../../requests/replies/blueprints";
import { tr } from "../../../texts";
import { card } from "../../parts/card";
import { emptyText } from "../../parts/empty-text";
import { to } from "../../parts/links";
import { type Pages, pagedList } from "../../parts/paged-list";
import { screenTabs } from "../../parts/tabs";
import { wayToMore } from "../../parts/way-to-more";
import { codeLine, logotype, statusLine } from "./logotype";

interface Shown {
  /** The id of the screen. */
  readonly id: string;
  readonly list: Pages<Logotype>;
  /** True: the codes stand there, too, that open them. */
  readonly showsCodes: boolean;
}

/**
 * Made once as the module loads, with the texts handed on as plain strings rather than through tr.
 */
const tabs = [
  { text: "My Logotypes", to: to("blueprints/logotypes/user-list") },
  { text: "Logotypes on moderation", to: to("blueprints/logotypes/moderation-list") },
];

/**
 * When codes are not shown, the first line is false, which logotype turns into nothing.
 */
export const logotypeList = ({ id, list, showsCodes }: Shown) => html`
  ${screenTabs(id, tabs)}
  ${card(
    pagedList(list, {
      item: (one) => logotype(one, { lines: [showsCodes && codeLine(one), statusLine(one)] }),
      none: emptyText(tr("No logo found")),
    }),
  )}
  ${wayToMore({ text: "Create Logotype", link: to("blueprints/logotypes/create") })}
`;
