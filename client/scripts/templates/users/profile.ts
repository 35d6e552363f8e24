import { html, nothing } from "lit-html";
import { corporationPicture, media } from "../../formats/pictures";
import type { PublicProfile } from "../../requests/replies/public-profile";
import { tr } from "../../texts";
import { itemStats } from "../inventory/item-stats";
import { plain } from "../inventory/stored-item";
import { tradePicture } from "../job/trade";
import { button } from "../parts/button";
import { buttonGroup } from "../parts/button-group";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { equipment } from "../parts/equipment";
import { fold } from "../parts/fold";
import { icon } from "../parts/icon";
import { itemTile } from "../parts/item-tile";
import { roundButton } from "../parts/person";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { statLines } from "../parts/stat-lines";
import { licence, skill } from "../profile/attributes";
import { fightStats } from "../profile/combat";

/** What can be opened; at most one of the first two is. */
export type Panel = "professions" | "combat" | "effects" | "property";

interface Shown {
  readonly info: PublicProfile;
  /** The player's own id. */
  readonly ownId: number;
  /** True: the player has come from their friends. */
  readonly isFriend: boolean;
  /** True: the player has just asked. */
  readonly hasAsked: boolean;
  readonly open: ReadonlySet<Panel>;
  readonly busy: string | undefined;
}

const worn = ({ wear }: PublicProfile) =>
  Object.fromEntries(
    wear.map(({ equipped_slot: slot, image, quantity }) => [
      slot,
      itemTile({
        src: media(`img/items/${image}`),
        name: "",
        ...(quantity > 1 && { count: quantity }),
      }),
    ]),
  );

const party = ({ party_name: name }: PublicProfile) =>
  name === "NO_PARTY" ? tr("Not in a party") : name;

const status = ({ political_status: title, city_name: city }: PublicProfile) =>
  `${title === "CITIZEN" ? tr("Townsman") : title} | ${city}`;

const character = ({ info, isFriend, hasAsked }: Shown) => html`
  ${equipment({ avatar: info.avatar, name: info.username, text: status(info), worn: worn(info) })}
  ${card(
    row({
      title: html`${tr("Level")} ${info.level} · ${icon("prestige")} ${info.prestige}`,
      text: party(info),
      value: html`<span class="c-rounds">${[
        isFriend || hasAsked
          ? nothing
          : roundButton({
              hook: "js-add-friend",
              icon: "add-amount",
              label: tr("Add to friends"),
              data: { id: info.userId },
            }),
        roundButton({
          hook: "js-view-medals",
          icon: "star",
          label: tr("Medals"),
          data: { id: info.userId },
        }),
      ]}</span>`,
    }),
  )}
`;

const actions = ({ info, ownId, hasAsked, busy }: Shown) => {
  const isStranger = info.userId !== ownId && info.user && !info.user.UserFriend && !hasAsked;
  return html`
    <div class="c-actions">
      ${
        isStranger
          ? button({
              hook: "js-add-friend",
              text: tr("Add to friends"),
              kind: "green",
              busy,
              data: { id: info.userId },
            })
          : nothing
      }
      ${button({ hook: "js-goto-conversation", text: tr("Write message") })}
    </div>
  `;
};

const rank = (info: PublicProfile) =>
  row({
    picture: html`
      <span class="c-rank">${picture({ src: `./images/ranks/${info.military_image}`, size: 40 })}</span>
    `,
    title: info.military_rank,
    value:
      info.military_dmg_max > 0
        ? `(${info.military_dmg_current}\\${info.military_dmg_max})`
        : info.military_dmg_current,
  });

const combat = ({ info, open }: Shown) => html`
  <div class="js-combatstats">
    ${rank(info)} ${panel(statLines(fightStats(info.battle_params)))}
    ${
      info.wear_effect.length > 0
        ? fold({
            title: tr("Equipped effects"),
            hook: "dropdown__title",
            data: { panel: "effects" },
            isOpen: open.has("effects"),
            content: () =>
              info.wear_effect.map((effect) =>
                panel([html`<strong>${plain(effect.name)}</strong>`, statLines(itemStats(effect))]),
              ),
          })
        : nothing
    }
    ${info.fightskill.map(({ name, level }) => row({ title: tr(name), value: `${tr("lvl")} ${level}` }))}
  </div>
`;

type Skill = PublicProfile["profession"][number];

const skilled =
  (say: (name: string) => string) =>
  ({ name, level, experience, nextlevelexp: nextLevelExp }: Skill) =>
    skill({ title: say(name), level, experience, nextLevelExp });

const professions = ({ info }: Shown) => html`
  <div class="js-profstats">
    ${info.profession.map(skilled(tr))}
    ${licence("Doctor", info.user?.DoctorLicence ?? []).map(skill)}
    ${licence("Trainer", info.user?.UserLicense ?? []).map(skill)}
    ${info.sportskill.map(skilled((name) => name))}
  </div>
`;

const statistics = (shown: Shown) =>
  section(
    tr("Profession and abilities"),
    card([
      panel(
        buttonGroup({
          label: tr("Profession and abilities"),
          hook: "",
          selected: (["professions", "combat"] as const).find((one) => shown.open.has(one)),
          choices: [
            { value: "professions", text: tr("Professions"), hook: "js-select-profstats" },
            { value: "combat", text: tr("Combat skills and stats"), hook: "js-select-combatstats" },
          ],
        }),
      ),
      shown.open.has("professions") ? professions(shown) : nothing,
      shown.open.has("combat") ? combat(shown) : nothing,
    ]),
  );

const possession = (src: string, title: Content, text: string) =>
  row({ picture: picture({ src, size: 64 }), title, text });

const property = ({ info, open }: Shown) => {
  const { ship, homes, companies, corporations } = info;
  if (!ship && [homes, companies, corporations].every(({ length }) => length === 0)) return nothing;
  return card(
    fold({
      title: tr("Company, corporations and property"),
      hook: "dropdown__title",
      data: { panel: "property" },
      isOpen: open.has("property"),
      content: () => [
        ship
          ? possession(
              "./images/img-card-ship.png",
              `«${ship.name || tr("My yacht")}»`,
              tr("Yacht"),
            )
          : nothing,
        homes.map((home) => possession(`./images${home.icon}`, home.type_name, home.city_id)),
        companies.map(({ name, type }) =>
          row({ picture: tradePicture(type), title: name, text: tr(type) }),
        ),
        corporations.map(({ logo, name }) => possession(corporationPicture(logo), name, "")),
      ],
    }),
  );
};

export const userProfile = (shown: Shown) =>
  [character, actions, statistics, property].map((part) => part(shown));
