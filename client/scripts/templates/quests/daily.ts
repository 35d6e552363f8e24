import { html, nothing } from "lit-html";
import { hoursAndMinutes, twoDigits } from "../../formats/durations";
import { now } from "../../platform/clock";
import type { DailyQuest } from "../../requests/quests";
import type { ScreenId } from "../../screens";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { countdownTo } from "../parts/countdown";
import { icon } from "../parts/icon";
import { to } from "../parts/links";
import { picture } from "../parts/picture";
import { section } from "../parts/section";
import { tiles } from "../parts/tiles";

interface Way {
  readonly icon: number;
  readonly text: string;
  /** Where the player reaches the goal. */
  readonly screen: ScreenId;
}

const ways: Readonly<Record<string, Way>> = {
  userTrainedToday: { icon: 1, text: "Train", screen: "stadium" },
  userWorked: { icon: 2, text: "Work", screen: "job" },
  userFightCount: { icon: 3, text: "quest:Fight", screen: "military-base/gangs" },
  userAte: { icon: 4, text: "Eat", screen: "profile" },
};

const goalPicture = ({ icon, text }: Way) =>
  picture({ src: `./images/quests/icon-${icon}.png`, alt: tr(text), size: 56 });

const toQuest = ({ Quest }: DailyQuest) => ({
  hook: "js-quest-info",
  data: { "quest-id": Quest.id },
});

/** Goals to reach lead to where that is done; those that are reached lead to the quest. */
function goals(quest: DailyQuest) {
  const { conditions } = quest;
  if (!conditions)
    return tiles(
      Object.values(ways).map((way) => ({ picture: goalPicture(way), ...toQuest(quest) })),
    );
  return tiles(
    // The server may know goals that this client does not.
    conditions.flatMap(({ name, completed, currentValue, completeValue }) => {
      const way = ways[name];
      if (!way) return [];
      return {
        picture: goalPicture(way),
        text: `${currentValue}/${completeValue}`,
        isDone: completed,
        ...(completed ? toQuest(quest) : { hook: "js-goto-main", data: to(way.screen) }),
      };
    }),
  );
}

/** Runs on from what the server has told as 02:30 or 02:30:15; other words stand as they are. */
function timeLeft({ toEnd }: DailyQuest, loadedAt: number) {
  const [, hours, minutes, seconds] = /^(\d+):(\d\d)(?::(\d\d))?$/.exec(toEnd) ?? [];
  if (hours === undefined) return toEnd;
  return countdownTo({
    // A minute that has begun counts.
    until: loadedAt + Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds ?? 59),
    form(until) {
      const left = Math.max(0, until - now());
      return hoursAndMinutes(left) + (seconds ? `:${twoDigits(left % 60)}` : "");
    },
    hook: "js-daily-timer",
  });
}

/** The quest of the day: a little of everything. */
export const daily = (quest: DailyQuest, loadedAt: number) =>
  section(
    tr("Daily"),
    card(
      panel(html`
        <div class="c-row">
          <strong class="c-row__texts">${quest.Quest.title}</strong>
          ${quest.day > 0 ? html`<span>${tr("Day")} ${quest.day}</span>` : nothing}
        </div>
        ${goals(quest)}
        <p class="c-row__text">
          ${icon("clock")} ${tr("Left time to daily end")} ${timeLeft(quest, loadedAt)}
        </p>
        ${
          quest.conditions?.every(({ completed }) => completed)
            ? button({ text: tr("quest:Awards"), ...toQuest(quest) })
            : nothing
        }
      `),
    ),
    1,
  );
