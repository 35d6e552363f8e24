import { html } from "lit-html";
import { withLevel } from "../../../formats/punctuation";
import type { CompanyInfo } from "../../../requests/replies/companies";
import type { BotType, CompanyBot } from "../../../requests/replies/company-bots";
import { tr } from "../../../texts";
import { actions } from "../../parts/actions";
import { panel } from "../../parts/card";
import type { Content } from "../../parts/content";
import { picture } from "../../parts/picture";
import { payButton } from "../../parts/price";
import { switchControl } from "../../parts/switch-control";

export interface Bots {
  readonly companyInfo: CompanyInfo;
  /** What the player has typed: the balance to keep up, and how much to keep of each resource. */
  readonly sum: string | undefined;
  readonly amounts: Readonly<Record<string, string>>;
  /** Whose switches the player has turned since the record was read. */
  readonly turned: ReadonlySet<BotType>;
}

interface Bot {
  readonly type: BotType;
  readonly name: "Accountant" | "Logistician";
  readonly level: number;
  readonly text: string;
  /** What hiring it costs. */
  readonly price: Content;
  /** What can be set once it is hired. */
  readonly settings: (bot: CompanyBot) => Content;
}

const who = ({ name, level }: Bot) => html`
  <span class="c-row">
    ${picture({ src: `./images/business/${name.toLowerCase()}.png` })}
    <span class="c-row__texts c-row__title">${withLevel(tr(name), level)}</span>
  </span>
`;

/** What a bot does for the company, and the way to hire it or to set it up. */
export function botPanel({ companyInfo, turned }: Bots, bot: Bot): Content {
  const { type, text, price, settings } = bot;
  const hired = companyInfo.companyBots?.[type];
  const data = { "bot-type": type, "company-id": companyInfo.company.id };
  return panel([
    hired
      ? switchControl({
          hook: "js-ios-switcher",
          text: who(bot),
          on: hired.is_active !== turned.has(type),
          disabled: hired.isUnreadable === true,
          data,
        })
      : who(bot),
    html`<p class="c-row__text">${tr(text)}</p>`,
    hired
      ? settings(hired)
      : actions([
          price,
          payButton({
            hook: "js-hire",
            text: tr("Hire"),
            busyText: tr("Hiring"),
            currency: "zg",
            data,
          }),
        ]),
  ]);
}
