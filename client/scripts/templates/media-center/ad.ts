/*
 * Builds the player's list of ads as lit-html templates, with a link below it to the form for a
 * new ad. `ads` takes no arguments: the state, the costs and the view figures are constants here,
 * and no reply from the server is read. Each ad becomes one card whose status line follows its
 * `isShown` flag.
 */
import { html } from "lit-html";
import { percent } from "../../formats/punctuation";
import { replace } from "../../formats/strings";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { roundButton } from "../parts/person";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { wayToMore } from "../parts/way-to-more";

interface Ad {
  readonly isShown: boolean;
  readonly costs: number;
}

/**
 * The flag alone picks both the wording and the colour class; the costs play no part in it.
 */
const status = (isShown: boolean) =>
  isShown
    ? html`<span class="c-enough">${tr("The ad is being shown")}</span>`
    : html`<span class="c-short">${tr("The budget has been exhausted")}</span>`;

/**
 * The city is put in after the translation, so a translated text has to keep the `{city}` mark for
 * the name to appear.
 */
const ad = ({ isShown, costs }: Ad) =>
  card([
    row({
      title: replace({ "{city}": "Lindholm" }, tr("The best conditions in {city}")),
      text: html`${withColon(tr("Status"))} ${status(isShown)}`,
      value: roundButton({ hook: "", icon: "gear", label: tr("Settings") }),
    }),
    row({ title: tr("Costs"), value: money(costs, "zd") }),
    panel(
      statLines([
        { value: 10000, label: tr("views") },
        { value: 275, label: tr("clicks") },
        { value: percent("0,05"), label: tr("of the viewers") },
      ]),
    ),
  ]);

export const ads = () => html`
  ${section(tr("My ads"), [ad({ isShown: true, costs: 1000 }), ad({ isShown: false, costs: 0 })])}
  ${wayToMore({ text: "New ad", link: to("media-center/create-ad") })}
`;
