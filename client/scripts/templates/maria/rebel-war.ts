/*
 * Draws the screen of one uprising, whose parts follow the status of the war and whether the
 * viewer is the mayor. The partisans are shown to everybody, with the donation form in a fold
 * while the war still takes money and a plain panel afterwards. Training and equipment join in
 * only for the mayor during PREPARE_COMBAT. The functions keep no state: what is unfolded, typed,
 * raised or chosen comes in through Shown, so a change becomes visible only with another render.
 */
import { html, nothing } from "lit-html";
import { numberFormat } from "../../formats/numbers";
import { media } from "../../formats/pictures";
import { rebelStatus } from "../../models/rebel-status";
import type { Currency } from "../../requests/contract";
import type { RebelWar } from "../../requests/replies/rebel-war";
import { tr, withColon } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { currencyChoice } from "../parts/currency-choice";
import { fold } from "../parts/fold";
import { goal } from "../parts/goal";
import { addTile, itemGrid, itemTile } from "../parts/item-tile";
import { priced } from "../parts/money";
import { roundButton } from "../parts/person";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { sum } from "../parts/sum";
import { wayToFight } from "./districts";
import { isOpen, rebelDonation, type TypedSums } from "./rebel-donation";

interface Shown extends RebelWar {
  readonly warId: number;
  readonly isMayor: boolean;
  /**
   * Read only while donations are open; in other statuses there is no fold that it could unfold.
   */
  readonly isAgitationOpen: boolean;
  readonly isTrainingOpen: boolean;
  readonly typed: TypedSums;
  /** By how many levels the skills shall rise, and what that costs. */
  readonly raises: Readonly<Record<string, number>>;
  /**
   * Both the selected choice and the unit in which cost is shown, so the two have to change
   * together, or the old sum would stand under the new currency.
   */
  readonly currency: Currency;
  /**
   * The price of all raises together. training() fixes it to two places first, so 12.5 reaches
   * numberFormat() as "12.50".
   */
  readonly cost: number;
}

/** So many special items a war can use. */
const places = 5;

const image = (file: string) => media(`img/items/${file}`);

/**
 * Only agitation() calls this, and only while isOpen() holds, so whatever is not AGITATION here is
 * PREPARE_COMBAT. In any other status it would offer to begin combat.
 */
const nextStage = ({ info }: Shown) =>
  info.status === rebelStatus.AGITATION
    ? button({ hook: "js-start-arming", text: tr("Begin Arming"), busyText: tr("Begin Arming") })
    : button({
        hook: "js-start-combat",
        text: tr("Begin Combat"),
        busyText: tr("Begin Combat"),
        kind: "danger",
      });

const balances = ({ info: { zd_balance: zd, zg_balance: zg } }: Shown) => [
  sum(tr("ZD_REBEL_BALANCE"), priced(numberFormat(zd), "zd")),
  sum(tr("ZG_REBEL_BALANCE"), priced(zg, "zg")),
];

/**
 * Outside the two open statuses nothing but the note on the treasury is left, and that for the
 * mayor alone. This is why partisans() can use the same function once donations are closed.
 */
const agitation = (shown: Shown) => {
  const { info, isMayor, typed, warId } = shown;
  // Picks the pair of button texts below. They stay untranslated here because rebelDonation() puts
  // them through tr() itself.
  const isAgitating = info.status === rebelStatus.AGITATION;
  return panel([
    isMayor ? html`<p>${tr("REBEL_WAR_MONEY_SPENT_FROM_CITY_TREASURY")}</p>` : nothing,
    isOpen(info.status)
      ? rebelDonation({
          warId,
          status: info.status,
          typed,
          texts: isAgitating ? ["Agitation", "Agitating"] : ["Donate", "Donating"],
          goldStep: 0.1,
          more: isMayor ? nextStage(shown) : nothing,
        })
      : nothing,
  ]);
};

/**
 * The count of partisans is the title of the fold while donations are open. Later it stands in a
 * panel with nothing to unfold, and COMBAT adds the way to fight.
 */
function partisans(shown: Shown) {
  const { info, isMayor, isAgitationOpen } = shown;
  const { rebels_count: count, max_rebels_count: most } = info.data;
  const title = goal({ title: tr("Partisans count"), value: count, needed: most });
  return section(
    tr("Partisans"),
    card(
      isOpen(info.status)
        ? fold({
            title,
            hook: "js-agitation-switch",
            isOpen: isAgitationOpen,
            // Passed as a function and not as ready content, which leaves it to fold() whether and
            // when the form is built.
            content: () => agitation(shown),
          })
        : [
            panel(title),
            isMayor ? agitation(shown) : nothing,
            info.status === rebelStatus.COMBAT ? wayToFight() : nothing,
          ],
    ),
  );
}

/** The text keys of what rebels can train, by its name in the reply. */
const skills: Readonly<Record<string, string>> = {
  rush: "statName_rush",
  hunter: "statName_hunter",
  stealth: "statName_stealth",
  preciseStrike: "statName_preciseStrike",
  strength: "statName_strength",
  agility: "statName_agility",
  stamina: "statName_stamina",
};

const training = (shown: Shown) =>
  card(
    fold({
      title: tr("partisans:Training"),
      hook: "js-training-switch",
      isOpen: shown.isTrainingOpen,
      // clones_stats is a list of records, and flatMap() joins their pairs of name and level into
      // one list of rows; Object.entries ignores the further arguments that flatMap() hands it. A
      // name found in two records would give two rows, each with the same raise added.
      content: () => [
        panel([
          balances(shown),
          currencyChoice({ selected: shown.currency }),
          sum(
            withColon(tr("STATS_UPDATE_COST")),
            priced(numberFormat(shown.cost.toFixed(2)), shown.currency),
          ),
        ]),
        shown.info.data.clones_stats.flatMap(Object.entries).map(([name, level]) => {
          // A skill without an entry in skills is still listed, with its own name as the text key.
          // The button below sends that raw name and not the title, so it matches the keys of
          // raises.
          const title = tr(skills[name] ?? name);
          // The level shown already includes the raise that was picked: level 3 with a raise of 2
          // reads 5, and a skill missing from raises adds 0.
          return row({
            title,
            value: html`
              <strong class="c-uprising__level">${level + (shown.raises[name] ?? 0)}</strong>
              ${roundButton({
                hook: "js-skill-up",
                icon: "add-amount",
                label: `${title} +1`,
                data: { name },
              })}
            `,
          });
        }),
        panel(
          actions(
            button({ hook: "js-train-rebels", text: tr("Save stats"), busyText: tr("Updating") }),
          ),
        ),
      ],
    }),
  );

function equipment({ items, ammunition }: Shown) {
  // The number of slots is fixed by places. With two items the first two slots show them and the
  // other three offer to add one; items past the fifth are not drawn.
  const slots = Array.from({ length: places }, (_, index) => {
    const item = items[index];
    return item
      ? itemTile({ src: image(item.image), name: tr("Special items") })
      : addTile({ label: tr("Special items"), hook: "js-add-item" });
  });
  return [
    section(tr("Special items"), card(panel(itemGrid(slots)))),
    ammunition
      ? section(
          tr("Ammunition"),
          card(
            panel(
              itemGrid([
                itemTile({ src: image(ammunition.image), name: tr("Ammunition"), count: "∞" }),
              ]),
            ),
          ),
        )
      : nothing,
  ];
}

export const rebelWar = (shown: Shown) => {
  const isLed = shown.isMayor && shown.info.status === rebelStatus.PREPARE_COMBAT;
  // lit-html renders nested arrays in order, so the two parts need no wrapper around them.
  return [partisans(shown), isLed ? [training(shown), equipment(shown)] : nothing];
};
