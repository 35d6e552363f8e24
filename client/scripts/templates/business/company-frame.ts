/*
 * Draws what the tabs of a company have in common: a first card with its head and two folds, then
 * the tab strip, then the tab's own content. One record goes from `companyFrame` down to the first
 * card and the reports, and it also says which folds are open. `companyBones` keeps the same order
 * while the data is on its way; it needs only two ids, so the player can already change tabs.
 */
import { html } from "lit-html";
import { percent } from "../../formats/punctuation";
import type { CompanyEffects, CompanyInfo } from "../../requests/replies/companies";
import { tr } from "../../texts";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { effectRow } from "../parts/effect-row";
import { fold } from "../parts/fold";
import { head } from "../parts/head";
import { money } from "../parts/money";
import { roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { payButton } from "../parts/price";
import { row } from "../parts/row";
import { listBones, pictureBone, rowBones, textBone } from "../parts/skeleton";
import { companyTabs } from "./company-tabs";

export interface Company {
  readonly companyInfo: CompanyInfo;
  readonly effects: CompanyEffects;
}

/** Which parts of the first card are open. */
export interface Unfolded {
  /**
   * The two flags are independent, so both folds can be open at once.
   */
  readonly showsEffects: boolean;
  readonly showsReports: boolean;
}

interface Frame extends Company, Unfolded {
  /** The id of the screen, which is one of the tabs. */
  readonly screen: string;
}

/**
 * The record itself says how its value is written: as a percentage or just as it is.
 */
export const companyEffect = ({ Effect }: CompanyEffects["effects"][number]) =>
  effectRow(Effect, Effect.value_is_percent ? percent(Effect.value) : Effect.value);

const reports = ({ companyInfo: { company, companyReport } }: Frame) => {
  // Prices are listed from 0 while report types count from 1: type 1 reads `price[0]` and type 2
  // reads `price[1]`, hence the `type - 1` below. A price that isn't in the list is written as 0.
  const { price, count } = companyReport;
  // The type does two jobs, finding the price and going out with the button as `report-type`, so
  // the two calls below must keep their numbers.
  const offer = (type: 1 | 2, title: string) =>
    row({
      title: tr(title),
      text: money(price[type - 1] ?? 0, "zd"),
      value: payButton({
        hook: "js-generate-report",
        text: tr("Generate"),
        currency: "zd",
        data: { "company-id": company.id, "report-type": type },
      }),
    });
  // The archive row has no price and is there even when the count is 0.
  return [
    offer(1, "Generate one day report"),
    offer(2, "Generate 7 day report"),
    row({
      title: `${tr("Reports archive")} (${count})`,
      hook: "js-reports-archive",
      data: { "company-id": company.id },
    }),
  ];
};

const firstCard = (shown: Frame) => {
  const { companyInfo, effects, showsEffects, showsReports } = shown;
  const { id, name, city, img } = companyInfo.company;
  return card([
    head({
      picture: picture({ src: `./images${img}`, size: 88 }),
      name,
      text: city,
      value: roundButton({
        hook: "js-settings",
        icon: "gear",
        label: tr("Settings"),
        data: { "company-id": id },
      }),
    }),
    fold({
      title: tr("City effects"),
      count: effects.effects.length,
      hook: "js-toggle-effects",
      isOpen: showsEffects,
      // The rows wait until the fold calls for them, but the count beside the title is taken from
      // the list at once, open or not.
      content: () => html`<div class="js-effects">${effects.effects.map(companyEffect)}</div>`,
    }),
    fold({
      title: tr("Generate report"),
      hook: "js-reports-switcher",
      isOpen: showsReports,
      // Gets the whole record, since the offers need the company's id as well as the report
      // prices.
      content: () => html`<div class="js-reports-buttons">${reports(shown)}</div>`,
    }),
  ]);
};

/** What all tabs of a company show: the company itself, and above their own content the way to the others. */
export const companyFrame = (shown: Frame, content: Content): Content => html`
  ${firstCard(shown)} ${companyTabs(shown.screen, shown.companyInfo.company.id)} ${content}
`;

/** The shapes of a company that is on its way, and the way to its other tabs. */
export const companyBones = (screen: string, companyId: number) => [
  card([
    head({ picture: pictureBone(88), name: textBone(70), text: textBone(35) }),
    rowBones(2, { hasText: false }),
  ]),
  companyTabs(screen, companyId),
  listBones(2),
  listBones(3),
];
