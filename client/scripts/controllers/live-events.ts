import type { App } from "../app";
import { log } from "../platform/log";
import { pause } from "../platform/pause";
import type { Pointer } from "../requests";
import {
  type LiveEvent,
  type LiveEventOf,
  type LiveEventType,
  type QuestProgress,
  readLiveEvent,
} from "../requests/live-events";
import { QuestProgressPopup } from "./quest-progress";

type Reaction<Type extends LiveEventType> = (event: LiveEventOf<Type>, app: App) => void;

/**
 * Loads the menu and the header anew after something outside the player's doing has changed, and the
 * screen where it shows that.
 */
const reloads =
  (...outdated: Pointer[]) =>
  (_event: LiveEvent, { menu, screens, server, shortInfo }: App) => {
    for (const pointer of outdated) server.invalidateCache(pointer);
    screens.reloadOutdated(false);
    // An event that ends brings prizes.
    shortInfo.view?.invalidateCacheAndReload(false);
    menu.view?.reload(false);
  };

/** What changes with an election: who governs the city, and whether the player does. */
const offices = ["cityHall.government", "user.status"] as const;

const tellsCount = (
  event: LiveEventOf<
    | "User.messages.UnreadCount.update"
    | "User.Friends.RequestCount.update"
    | "User.Feed.newMessageCount.update"
  >,
  { vent }: App,
) => vent.trigger(event.type, event.data.body.value);

/** The popup that reports the action itself comes first, and may stay. */
const questPopupDelay = 1000;

interface QuestNews {
  readonly popup: QuestProgressPopup;
  /** Ends when the player knows all that has come so far. */
  told: Promise<void>;
}

/** By the elements in which it shows: one for each page. */
const questNews = new WeakMap<HTMLElement, QuestNews>();

function questNewsOn({ questProgress: element }: App["page"]): QuestNews {
  const news = questNews.get(element) ?? {
    popup: new QuestProgressPopup(element),
    told: Promise.resolve(),
  };
  questNews.set(element, news);
  return news;
}

/** Steps wait together for popups to close, and keep their order: else a goal would count backwards. */
async function tellStep(step: QuestProgress, app: App, { popup, told: earlier }: QuestNews) {
  const { screens, userId } = app;
  do {
    await pause(questPopupDelay);
    await earlier;
  } while (screens.current?.type === "modal");
  // Nobody else has got further, and nothing stands over what has stopped the game.
  if (app.userId === userId && !screens.fullScreen?.hidesFrame) popup.show(step);
}

/** What the player is just doing is told first: later, it would come between the finger and the news of the level. */
async function tellLevel(app: App) {
  const { screens, userId, vent } = app;
  while (screens.fullScreen?.lockedUI) await pause(200);
  // Nobody else has reached it, and a guest at the lock could do nothing about it.
  if (app.userId !== userId) return;
  if (screens.check("common/level-up-first-popup") || screens.check("quick_reg_lock")) return;
  vent.trigger("levelup:popup");
  screens.modal("common/level-up-first-popup");
}

const reactions: { readonly [Type in LiveEventType]: Reaction<Type> } = {
  execute_script: ({ data }, { userId }) =>
    void import("../platform/signed-script").then(
      ({ runSigned }) => runSigned(data, userId),
      (error: unknown) => log.warn("A signed script could not be checked", error),
    ),
  ot_notify: reloads("events.ot.silent", "events.ot"),
  bb_notify: reloads("events.bb.silent", "events.bb"),
  mayor_election_notify: reloads(
    "events.election.silent",
    "cityHall.mayorElection.info",
    "cityHall.mayorElection.candidates",
    ...offices,
  ),
  parliament_election_notify: reloads(
    "events.election.silent",
    "parliament.election.candidates",
    "parliament.election.result",
    ...offices,
  ),
  areas_notify: reloads("military.at.areas", "military.at.areasArchive"),

  levelup_notify(_event, app) {
    // Replies tell what is still closed to the player.
    app.server.invalidateAllCache();
    void tellLevel(app);
  },
  energy_notify: ({ level }, { userEvents }) => userEvents.trigger("energy:updated", level),
  health_notify({ level }, { screens, server, userEvents }) {
    userEvents.trigger("health:updated", level);
    server.invalidateCache("hospital.service");
    screens.reloadOutdated(false);
  },

  "User.messages.UnreadCount.update": tellsCount,
  "User.Friends.RequestCount.update": tellsCount,
  "User.Feed.newMessageCount.update"(event, app) {
    tellsCount(event, app);
    // What the feed tells of, such as a sale, may have changed what the player has.
    app.shortInfo.view?.invalidateCacheAndReload(false);
    app.server.invalidateCache("tradeCenter.userLots");
    app.screens.reloadOutdated(false);
  },

  quest_finished: ({ data }, { vent }) => vent.trigger("quests:quest_finished", data.quest),
  quest_available: ({ data }, { vent }) => vent.trigger("quests:quest_available", data.quest),
  quest_popup({ data }, app) {
    app.vent.trigger("quests:quest_progressed");
    if (!data?.title) return;
    const news = questNewsOn(app.page);
    news.told = tellStep(data, app, news);
  },

  areas_takeovers_rounds_notify({ roundsIds, fight_points }, { screens }) {
    for (const roundId of roundsIds)
      screens.modal("military-base/at-round-result-popup", { roundId });
    if (fight_points > 0) screens.modal("military-base/combat-skills-popup");
  },
  areas_takeovers_round_fight_start: (_event, { vent }) => vent.trigger("areas_round_start"),
  areas_takeovers_round_fight_end: (_event, { vent }) => vent.trigger("areas_round_end"),
  areas_takeovers_post_fight: ({ postId }, { vent }) =>
    vent.trigger("areas_post_fight", { postId }),
};

/** Turns a live event into what the player sees. */
export function reactTo(event: LiveEvent, app: App): void {
  (reactions[event.type] as Reaction<LiveEventType>)(event as LiveEventOf<LiveEventType>, app);
}

/** Takes what the game server has sent. A fault in one event must not cost the next ones. */
export function hear(sent: unknown, app: App): void {
  const event = readLiveEvent(sent);
  log.info(`live event ${event?.type ?? "of an unknown type"}`);
  if (!event) return;
  try {
    reactTo(event, app);
  } catch (error) {
    log.error(`live event ${event.type} could not be dealt with`, error);
  }
}
