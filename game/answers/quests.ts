/*
 * Answers the requests about a player's quests: the lists, the details of one, taking, completing,
 * and whether a given one is completed. The state is kept in `player.quests`, and ids are looked
 * up among the quests on offer or under way, depending on the request. Taking and completing throw
 * their refusals before they change anything. For the replies, quests and their progress are
 * turned into cards with titles in the player's language.
 */
import type { NotificationBadges } from "../../client/scripts/requests/player";
import type {
  DailyGoal,
  DailyQuest,
  QuestCard,
  QuestPrize,
} from "../../client/scripts/requests/quests";
import { said, translated, withFacts } from "../words/said";
import { type Gift, inWords } from "../world/gifts";
import type { Player } from "../world/player";
import { type Day, periods } from "../world/quests";
import { type Condition, givers, type Quest, questsOnOffer } from "../world/quests-on-offer";
import { asNews, isMet, type Progress, type TakenQuest, untouched } from "../world/quests-taken";
import { Refusal } from "../world/refusal";
import { type Answers, text, whole } from "./answer";
import { pictureOf } from "./bonuses";

export const quests: Answers = {
  quests(_, player) {
    const { taken, today, onOffer } = player.quests;
    const cardOf = ({ quest, conditions }: TakenQuest) => card(quest, conditions, player);
    // Without a quest of the day the field is left out. Quests on offer have no progress yet, so
    // `untouched` supplies their starting values, while taken ones bring their own.
    return {
      ...(today && { daily: daily(today, player.world.now()) }),
      completedQuests: taken.filter(({ isFinished }) => isFinished).map(cardOf),
      newQuests: onOffer.map((quest) => card(quest, untouched(quest), player)),
      npcQuestsInProgress: taken.filter(({ isFinished }) => !isFinished).map(cardOf),
      npcs,
    };
  },

  "quests.info"({ questId }, player) {
    const id = whole(questId);
    const taken = underWay(player, id);
    // A quest under way is preferred because it knows whether it is finished. One that is neither
    // under way nor on offer is refused, even if it exists.
    const quest = taken?.quest ?? onOffer(player, id);
    if (!quest) throw new Refusal(said("QUEST_ALREADY_COMPLETE"));
    const { intro, thanks, startGifts = [], gifts, experience } = quest;
    // The conditions carry their starting values for a taken quest too; its progress is sent with
    // the list of quests.
    return {
      quest: {
        Quest: asNews(quest),
        QuestDescription: {
          intro: { description: intro },
          task: { description: intro },
          task_completed: { description: thanks },
        },
        QuestPrize: {
          startPrizes: startGifts.map((gift) => prize(gift, player)),
          finishPrizes: [
            ...gifts.map((gift) => prize(gift, player)),
            {
              image: "/img/icons/action/experience.png",
              title: translated(said("{count} experience", { count: experience }), player.locale),
            },
          ],
        },
        conditions: worded(untouched(quest), player),
        completion: taken?.isFinished ?? false,
        taken: taken !== undefined,
      },
      npcs,
    };
  },

  "quests.takeQuest"({ questId }, player) {
    const id = whole(questId);
    const quest = onOffer(player, id);
    // A quest under way is not on offer, so a second attempt to take it ends here. The second
    // lookup only chooses the reason that is given.
    if (!quest)
      throw new Refusal(said(underWay(player, id) ? "QUEST_ALREADY_TAKEN" : "QUEST_NOT_AVAILABLE"));
    player.quests.take(quest);
    return {};
  },

  "quests.completeQuest"({ questId }, player) {
    const taken = underWay(player, whole(questId));
    if (!taken) throw new Refusal(said("QUEST_ALREADY_COMPLETE"));
    if (!taken.isFinished) {
      // The player still sees yesterday's quest, whose prize has come by itself.
      const latest = player.quests.completed.get(taken.quest.cid) ?? 0;
      if (periods.daily(latest) === periods.daily(player.world.now())) return {};
      throw new Refusal(said("QUEST_NOT_COMPLETED"));
    }
    player.quests.complete(taken);
    return {};
  },

  "quests.check_completed"({ cid }, { quests, locale }) {
    if (quests.completed.has(text(cid))) return { completed: true };
    // A code that belongs to no quest gets no message, as there is no title to put into it.
    const quest = questsOnOffer.find((one) => one.cid === text(cid));
    return quest
      ? {
          completed: false,
          message: translated(withFacts(said("QUEST_NOT_COMPLETED"), quest.title), locale),
        }
      : { completed: false };
  },
};

/** Quests whose prize waits, for the side menu. */
export function finishedQuests({ quests }: Player): NotificationBadges["completedQuests"] {
  // Searches the same list as `quests.completeQuest`, so the quests named here are ones it can
  // find.
  const list = quests.underWay.filter(({ isFinished }) => isFinished);
  return { completed: list.length, list: list.map(({ quest }) => asNews(quest)), npcs };
}

/** Pictures of the quest givers by their id. */
const npcs = Object.fromEntries(givers.map((giver, id) => [id, `${giver}.png`]));

const underWay = ({ quests }: Player, id: number) =>
  quests.underWay.find(({ quest }) => quest.id === id);

const onOffer = ({ quests }: Player, id: number) => quests.onOffer.find((quest) => quest.id === id);

/**
 * A quest that doesn't repeat has no `repeats`, and is sent as "never", which is 0.
 */
const periodTypes = { never: 0, daily: 1, weekly: 2, monthly: 3 } as const;

/**
 * Replaces the title and passes the counts on as they are.
 */
const worded = (conditions: readonly Progress[], { locale }: Player) =>
  conditions.map(({ title, ...values }) => ({ title: translated(title, locale), ...values }));

const card = (quest: Quest, conditions: readonly Progress[], player: Player): QuestCard => ({
  Quest: { ...asNews(quest), period_type: periodTypes[quest.repeats ?? "never"] },
  conditions: worded(conditions, player),
});

/** What the conditions of a day are called. */
const dailyNames: Readonly<Partial<Record<Condition["of"], DailyGoal["name"]>>> = {
  trained: "userTrainedToday",
  worked: "userWorked",
  fought: "userFightCount",
  ate: "userAte",
};

function daily({ day, end, quest: taken }: Day, now: number): DailyQuest {
  // The time left is read as a moment since the epoch, and the cut takes hours and minutes from
  // its ISO text: 12 hours are 43,200,000 ms and give "12:00". A full 24 hours would read "00:00".
  return {
    Quest: asNews(taken.quest),
    day,
    conditions: taken.conditions.flatMap((condition, index) => {
      // Progress and conditions are matched by index, so both lists have to keep the same order.
      // An index without a partner falls back to "level", which has no daily name, and conditions
      // without a name are dropped by the empty array.
      const name = dailyNames[taken.quest.conditions[index]?.of ?? "level"];
      const { title, ...values } = condition;
      return name ? { ...values, name, completed: isMet(condition) } : [];
    }),
    // Hours and minutes.
    toEnd: new Date(end - now).toISOString().slice(11, 16),
  };
}

const prize = (gift: Gift, { locale }: Player): QuestPrize => ({
  image: pictureOf(gift),
  title: translated(inWords(gift), locale),
});
