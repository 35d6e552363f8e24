import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { to } from "../parts/links";

/** The hook and the data of what leads to the terms on which a company hires. */
export const toRecruitment = (companyId: number | string) => ({
  hook: "js-goto-dialog js-goto-recruitment",
  data: { ...to("business/recruitment", { companyId }), "company-id": companyId },
});

export const nobodyWorks = (companyId: number | string) =>
  card(
    emptyText(
      tr("It looks like you do not have employees"),
      tr("You can change the recruitment to attract more applicants"),
      button({ ...toRecruitment(companyId), text: tr("Change the conditions"), isBig: true }),
    ),
  );
