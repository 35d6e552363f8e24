import { html, nothing } from "lit-html";
import type {
  CompanySummary,
  CorporationOffice,
  Dividends,
} from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { to } from "../parts/links";
import { money, priced } from "../parts/money";
import { type Pages, pagedList } from "../parts/paged-list";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { till } from "./balance";
import { paymentRow } from "./payment-row";

interface Shown {
  readonly corporationInfo: CorporationOffice;
  readonly corporationDividends: Dividends;
  readonly list: Pages<CompanySummary>;
}

const capitalCard = ({ id, zd_balance, zg_balance }: CorporationOffice["currentCorporation"]) =>
  section(
    tr("Balance"),
    card(
      panel([
        till([
          money(zd_balance, "zd", 2),
          priced(html`<span class="js-currency-zg">${zg_balance}</span>`, "zg"),
        ]),
        actions(
          button({
            hook: "js-goto-dialog",
            text: tr("Invest"),
            data: to("business/corp-invest", { corporationId: id }),
          }),
        ),
      ]),
    ),
  );

function company({ id, name, city, img }: CompanySummary) {
  return row({
    picture: picture({ src: `./images${img}`, size: 64 }),
    title: name,
    text: city,
    hook: `js-company-${id} js-company-overview`,
    data: { "company-id": id },
  });
}

export function capital({ corporationInfo, corporationDividends, list }: Shown) {
  const payments = corporationDividends.dividends_info;
  return html`
    ${capitalCard(corporationInfo.currentCorporation)}
    ${
      payments.length > 0
        ? section(
            tr("Dividends"),
            card(payments.map(({ CorporationSolution }) => paymentRow(CorporationSolution))),
          )
        : nothing
    }
    ${section(tr("Companies"), card(pagedList(list, { item: company, none: tr("No companies yet") })))}
  `;
}
