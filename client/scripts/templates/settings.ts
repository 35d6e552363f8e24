import { html } from "lit-html";
import { tr } from "../texts";
import { button } from "./parts/button";
import { card } from "./parts/card";
import { to } from "./parts/links";
import { row } from "./parts/row";

interface Shown {
  readonly version: string;
  readonly busy: string | undefined;
}

export const settings = ({ version, busy }: Shown) => html`
  ${card([
    row({
      title: tr("Terms of use"),
      hook: "js-policy js-goto-dialog",
      data: to("login/policy"),
    }),
    row({
      title: tr("GAME_RULES_PAGE_TITLE"),
      hook: "js-rules js-goto-dialog",
      data: to("login/rules"),
    }),
    row({ title: tr("App version:"), value: version }),
  ])}
  ${button({ hook: "js-logout", kind: "secondary", text: tr("Change account"), busy })}
`;
