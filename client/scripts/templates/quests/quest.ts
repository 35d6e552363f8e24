/*
 * Lays out one quest: its giver and words, the prizes, the goals and a footer with the next step.
 * `completion` steers the whole screen. It picks the text, ticks the goals, moves the finish
 * prizes from below the goals to above them and makes the footer offer the award. The buttons
 * carry only hooks; nothing here sends a request.
 */
import { html, nothing } from "lit-html";
import { onServer } from "../../models/server-address";
import type { QuestInfo, QuestPrize } from "../../requests/quests";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { figureOf, gains, offers } from "../parts/gains";
import { icon } from "../parts/icon";
import { row } from "../parts/row";
import { screenFooter } from "../parts/screen-layout";
import { section } from "../parts/section";
import { questGiver } from "./quest-giver";

interface Shown {
  readonly info: QuestInfo;
}

const prizes = (title: string, list: readonly QuestPrize[], areWon = false) => {
  // An empty list would otherwise still leave a titled card with nothing in it.
  if (list.length === 0) return nothing;
  const tiles = list.map(({ image, title: name }) => ({
    src: onServer(image),
    name,
    figure: figureOf(image),
  }));
  return section(tr(title), card(panel(areWon ? gains(tiles) : offers(tiles))));
};

/**
 * The order of the checks matters: a quest that is both taken and complete must offer its award,
 * not the note that it is accepted.
 */
function action({ quest: { completion, taken } }: QuestInfo) {
  if (completion) return button({ hook: "js-collect-prize", text: tr("Get the award") });
  if (taken)
    return html`<p class="quest__taken">${icon("check-green")} ${tr("The quest is accepted")}</p>`;
  return button({ hook: "js-take-quest", text: tr("Accept the quest") });
}

export function quest({ info }: Shown) {
  const { Quest, QuestDescription: words, QuestPrize, conditions, completion } = info.quest;
  // Until completion the intro stands, even once the quest is taken. Afterwards `task_completed`
  // is used, or the task's own words where it is missing.
  const { description } = completion ? (words.task_completed ?? words.task) : words.intro;
  const awards = prizes("quest:Awards", QuestPrize.finishPrizes, completion);
  return html`
    <div class="quest__giver">
      ${questGiver(info.npcs[Quest.npc_id], 112)}
      <div class="quest__words">
        <h2>${Quest.title}</h2>
        <p>${description}</p>
      </div>
    </div>
    ${completion ? awards : nothing} ${prizes("To make you get", QuestPrize.startPrizes)}
    ${section(
      tr("Goal setting"),
      card(
        conditions.map(({ title, completeValue }) =>
          row({
            title,
            value: completion ? html`${icon("check-green")}&nbsp;${completeValue}` : completeValue,
          }),
        ),
      ),
    )}
    ${completion ? nothing : awards}
    ${screenFooter(action(info))}
  `;
}
