import { html } from "lit-html";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { roundButton } from "../parts/person";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";

interface Ad {
  readonly status: string;
  readonly costs: number;
}

const ad = ({ status, costs }: Ad) =>
  card([
    row({
      title: `${tr("The best conditions in")} Lindholm`,
      text: `${tr("Status")}: ${tr(status)}`,
      value: roundButton({ hook: "", icon: "gear", label: tr("Settings") }),
    }),
    row({ title: tr("Costs"), value: money(costs, "zd") }),
    panel(
      statLines([
        { value: 10000, label: tr("views") },
        { value: 275, label: tr("clicks") },
        { value: "0,05%", label: tr("of the viewers") },
      ]),
    ),
  ]);

export const ads = () => html`
  ${section(tr("My ads"), [
    ad({ status: "The ad is being shown", costs: 1000 }),
    ad({ status: "The budget has been exhausted", costs: 0 }),
  ])}
  ${screenFooter(
    button({
      hook: "js-goto-dialog",
      text: html`${icon("add-amount")} ${tr("New ad")}`,
      isBig: true,
      data: to("media-center/create-ad"),
    }),
  )}
`;
