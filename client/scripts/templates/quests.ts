/*
 * Draws the quests: the daily part first, then the ended ones as prize cards, then rows of new
 * quests and of those under way. `quests` sets out the order and picks how the conditions are
 * shown: `met` for ended quests, `planned` for new ones, `underWay` for active ones. Each card or
 * row carries both ids of its quest and the `js-quest-info` hook. `justOne` draws nothing; it
 * narrows a list to one quest and returns the same shape, so its result can be given to `quests`.
 */
import { html, nothing } from "lit-html";
import type { QuestCard, QuestCondition, QuestList } from "../requests/quests";
import { tr, withColon } from "../texts";
import { data } from "./parts/attributes";
import { badge } from "./parts/badge";
import { button } from "./parts/button";
import { card, panel } from "./parts/card";
import type { Content } from "./parts/content";
import { emptyText } from "./parts/empty-text";
import { goal } from "./parts/goal";
import { head } from "./parts/head";
import { icon } from "./parts/icon";
import { row } from "./parts/row";
import { section } from "./parts/section";
import { daily } from "./quests/daily";
import { questGiver } from "./quests/quest-giver";

/**
 * Looked up by the number in `period_type`, so the order must not change: 0 has no word, 1 is
 * "daily", 3 is "monthly".
 */
const periods = [undefined, "daily", "weekly", "monthly"] as const;

interface Shown {
  readonly text: Content;
  readonly value?: Content;
  readonly hook?: string;
}

function titleOf({ title, period_type }: QuestCard["Quest"]) {
  const period = periods[period_type];
  // Without a period the expression is undefined, which lit-html draws as nothing.
  return html`${title} ${period && html`<small>${tr(period)}</small>`}`;
}

/**
 * `hook` is taken out of `shown` with a default, so that a row without a hook of its own does not
 * get the class "undefined".
 */
const questRow = ({ Quest }: QuestCard, npcs: QuestList["npcs"], { hook = "", ...shown }: Shown) =>
  row({
    picture: questGiver(npcs[Quest.npc_id]),
    title: titleOf(Quest),
    ...shown,
    hook: `js-quest-info ${hook}`,
    data: { "quest-id": Quest.id, "quest-cid": Quest.cid },
  });

/** The whole card leads to where the award is handed over, and so its button needs no hook. */
const endedQuest = ({ Quest, conditions }: QuestCard, npcs: QuestList["npcs"]) => html`
  <section
    class="c-card c-card--prize js-quest-info"
    ${data({ "quest-id": Quest.id, "quest-cid": Quest.cid })}
  >
    ${head({
      picture: questGiver(npcs[Quest.npc_id], 104),
      name: titleOf(Quest),
      text: conditions.map(met),
    })}
    ${panel(button({ hook: "", text: tr("quest:Awards"), isBig: true, isWaiting: true }))}
  </section>
`;

/**
 * An empty group leaves no title behind, so `quests` can call it without looking at the lists.
 */
const group = (title: string, rows: readonly Content[]) =>
  rows.length > 0 ? section(tr(title), card(rows), rows.length) : nothing;

/**
 * Unlike `group`, puts no card around its pieces, since every `endedQuest` is a card already.
 */
const prizes = (cards: readonly Content[]) =>
  cards.length > 0 ? section(tr("Ended"), cards, cards.length) : nothing;

const met = ({ title, currentValue, completeValue }: QuestCondition) => html`
  <span class="c-row__text">
    ${icon("check-green")} ${currentValue} / ${completeValue} ${title}
  </span>
`;

/**
 * Shows the goal alone, without `currentValue`: "Fish" with 5 to reach reads "Fish: 5".
 */
const planned = ({ title, completeValue }: QuestCondition) =>
  html`<span class="c-row__text">${withColon(title)} ${completeValue}</span>`;

const underWay = ({ title, currentValue, completeValue }: QuestCondition) =>
  goal({ title, value: currentValue, needed: completeValue });

/** The list without all other quests; the whole list where it has no such quest. */
export function justOne(list: QuestList, cid: string): QuestList {
  // A list that is missing counts as empty, so the lengths below can be added up without checks.
  const only = (cards: readonly QuestCard[] = []) => cards.filter(({ Quest }) => Quest.cid === cid);
  const completedQuests = only(list.completedQuests);
  const newQuests = only(list.newQuests);
  const npcQuestsInProgress = only(list.npcQuestsInProgress);
  // Gives back the very same object, daily part included, and not a copy.
  if (completedQuests.length + newQuests.length + npcQuestsInProgress.length === 0) return list;
  // `daily` is left out, so that `quests` draws nothing beside the chosen quest. `npcs` stays
  // whole, because the rows look up their quest giver in it.
  return { npcs: list.npcs, completedQuests, newQuests, npcQuestsInProgress };
}

/** `loadedAt`: when the server told what is left of the day, in Unix seconds. */
export function quests({ daily: today, npcs, ...lists }: QuestList, loadedAt: number) {
  const { completedQuests = [], newQuests = [], npcQuestsInProgress = [] } = lists;
  const ended = completedQuests.map((quest) => endedQuest(quest, npcs));
  // Each new quest gets a hook by its place in the list, beginning with `js-tutor-quest-0`, so the
  // order of `newQuests` decides which one bears which hook.
  const fresh = newQuests.map((quest, index) =>
    questRow(quest, npcs, {
      text: quest.conditions.map(planned),
      value: badge(tr("new")),
      hook: `js-tutor-quest-${index}`,
    }),
  );
  const active = npcQuestsInProgress.map((quest) =>
    questRow(quest, npcs, { text: quest.conditions.map(underWay) }),
  );
  // The daily part alone is enough to keep this text away, even when all three lists are empty.
  if (!today && ended.length + fresh.length + active.length === 0)
    return card(emptyText(tr("All quests are done"), tr("New ones come every day")));
  return html`
    ${today && daily(today, loadedAt)} ${prizes(ended)} ${group("New", fresh)}
    ${group("quest:Active", active)}
  `;
}
