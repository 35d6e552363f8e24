import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { to } from "../parts/links";
import { standIn } from "../parts/stand-in";

/** The hook and the data of what leads to the terms on which a company hires. */
export const toRecruitment = (companyId: number) => ({
  hook: "js-goto-dialog js-goto-recruitment",
  data: { ...to("business/recruitment", { companyId }), "company-id": companyId },
});

export const nobodyWorks = (companyId: number) =>
  card(
    standIn({
      picture: "factory",
      title: tr("It looks like you do not have employees"),
      text: tr("You can change the recruitment to attract more applicants"),
      action: button({
        ...toRecruitment(companyId),
        text: tr("Change the conditions"),
        isBig: true,
      }),
    }),
  );
