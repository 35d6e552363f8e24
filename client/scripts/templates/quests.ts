import { html, nothing } from "lit-html";
import type { QuestCard, QuestCondition, QuestList } from "../requests/quests";
import { tr } from "../texts";
import { badge } from "./parts/badge";
import { card } from "./parts/card";
import type { Content } from "./parts/content";
import { emptyText } from "./parts/empty-text";
import { goal } from "./parts/goal";
import { icon } from "./parts/icon";
import { row } from "./parts/row";
import { section } from "./parts/section";
import { daily } from "./quests/daily";
import { questGiver } from "./quests/quest-giver";

const periods = { 0: undefined, 1: "daily", 2: "weekly", 3: "monthly" } as const;

interface Shown {
  readonly text: Content;
  readonly value?: Content;
  readonly hook?: string;
}

const met = ({ title, currentValue, completeValue }: QuestCondition) => html`
  <span class="c-row__text">
    ${icon("check-green")} ${currentValue} / ${completeValue} ${title}
  </span>
`;

const planned = ({ title, completeValue }: QuestCondition) =>
  html`<span class="c-row__text">${title}: ${completeValue}</span>`;

const underWay = ({ title, currentValue, completeValue }: QuestCondition) =>
  goal({ title, value: currentValue, needed: completeValue });

export function quests({
  daily: today,
  completedQuests = [],
  newQuests = [],
  npcQuestsInProgress = [],
  npcs,
}: QuestList) {
  const questRow = ({ Quest }: QuestCard, { text, value, hook = "" }: Shown) => {
    const period = periods[Quest.period_type];
    return row({
      picture: questGiver(npcs[Quest.npc_id]),
      title: html`${Quest.title} ${period && html`<small>${tr(period)}</small>`}`,
      text,
      value,
      hook: `js-quest-info ${hook}`,
      data: { "quest-id": Quest.id, "quest-cid": Quest.cid },
    });
  };
  const group = (
    title: string,
    cards: readonly QuestCard[],
    show: (quest: QuestCard, index: number) => Shown,
  ) => {
    if (cards.length === 0) return nothing;
    const rows = cards.map((quest, index) => questRow(quest, show(quest, index)));
    return section(tr(title), card(rows), cards.length);
  };
  const isEmpty =
    !today && !completedQuests.length && !newQuests.length && !npcQuestsInProgress.length;
  return html`
    ${today && daily(today)}
    ${group("Ended", completedQuests, ({ conditions }) => ({
      text: [
        conditions.map(met),
        html`<span class="c-btn c-btn--primary">${tr("Get the award")}</span>`,
      ],
    }))}
    ${group("New", newQuests, ({ conditions }, index) => ({
      text: conditions.map(planned),
      value: badge(tr("new")),
      hook: `js-tutor-quest-${index}`,
    }))}
    ${group("Active", npcQuestsInProgress, ({ conditions }) => ({
      text: conditions.map(underWay),
    }))}
    ${isEmpty ? emptyText(tr("No quests now"), tr("New ones come every day")) : nothing}
  `;
}
