/*
 * Draws the money and the companies of a corporation: its balance with the way to invest, its last
 * dividends, the paged list of its companies and, for managers, the way to open a new one.
 * `capital` hands its whole record to the two money cards and builds the list itself. The record
 * is only read here; the buttons and rows carry hook names and data that tell where a tap leads.
 */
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
import { emptyText } from "../parts/empty-text";
import { fold } from "../parts/fold";
import { to } from "../parts/links";
import { priced, shortMoney } from "../parts/money";
import { type Pages, pagedList } from "../parts/paged-list";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { till } from "./balance";
import { companyCard } from "./company-card";
import { paymentRow } from "./payment-row";

interface Shown {
  readonly corporationInfo: CorporationOffice;
  readonly corporationDividends: Dividends;
  /**
   * Whether the fold with the payments is open. Whether there is such a card at all hangs on the
   * length of `dividends_info`.
   */
  readonly showsDividends: boolean;
  readonly list: Pages<CompanySummary>;
}

const moneyCard = ({ corporationInfo }: Shown) => {
  const { id: corporationId, zd_balance: zd, zg_balance: zg } = corporationInfo.currentCorporation;
  return section(
    tr("Balance"),
    card(
      panel([
        till([
          shortMoney(zd, "zd", 2),
          priced(html`<span class="js-currency-zg">${zg}</span>`, "zg"),
        ]),
        actions(
          button({
            hook: "js-goto-dialog",
            text: tr("Invest"),
            data: to("business/corp-invest", { corporationId }),
          }),
        ),
      ]),
    ),
  );
};

/**
 * `capital` calls this only when there is at least one payment, so the fold has no text for an
 * empty list.
 */
function dividends({ corporationDividends, corporationInfo, showsDividends }: Shown) {
  const { id: corporationId, name, logo } = corporationInfo.currentCorporation;
  return section(
    tr("Dividends"),
    card(
      fold({
        title: tr("Last dividends pay"),
        hook: "dropdown__title",
        isOpen: showsDividends,
        // Passed as a function, so the payment rows are built when the fold calls for them and not
        // before.
        content: () => [
          corporationDividends.dividends_info.map(paymentRow),
          row({
            title: tr("All dividends pays"),
            hook: "js-goto-dialog",
            data: to("business/corporation-dividends", {
              corporationId,
              limit: 0,
              corporation: { name, logo },
            }),
          }),
        ],
      }),
    ),
  );
}

export function capital(shown: Shown) {
  const { corporationInfo, corporationDividends, list } = shown;
  const { is_manager: isManager, userId, currentCorporation } = corporationInfo;
  // A manager of the corporation runs all its companies, anybody else only those that name them as
  // manager. For a player 7 who is no manager, a company with `manager_id` 7 gets the hook that
  // enters it, and one with 8 gets the hook of the overview.
  const runs = ({ manager_id }: CompanySummary) => isManager || manager_id === userId;
  const company = (one: CompanySummary) =>
    companyCard(one, runs(one) ? "js-goto-company" : "js-company-overview");
  // True only when the first page is there and holds nothing. While there is no page yet,
  // `undefined === 0` is false, so the list is drawn and the player is not told that there are no
  // companies.
  const isEmpty = list.pages[0]?.length === 0;
  return html`
    ${moneyCard(shown)}
    ${corporationDividends.dividends_info.length > 0 ? dividends(shown) : nothing}
    ${
      isEmpty
        ? card(emptyText(tr("No companies yet"), tr("Its managers found them, or bring their own")))
        : section(
            tr("Companies"),
            pagedList(list, {
              id: "js-main-list-content-capital",
              item: company,
              shows: isManager,
              none: nothing,
            }),
          )
    }
    ${
      isManager
        ? screenFooter(
            button({
              hook: "js-goto-dialog",
              text: tr("Open Company"),
              isBig: true,
              data: to("business/create-company", { corporationId: currentCorporation.id }),
            }),
          )
        : nothing
    }
  `;
}
