/*
 * Draws the game's menu from nine services and keeps it up to date between loads. Events on the
 * app's vent carry new counts or finished quests, which are written into the shown badges and
 * drawn at once. Which groups are open is the view's own state and is passed to the template with
 * the loaded data. Taps open groups, screens, outside pages and the chat, or log the player out.
 */
import { questOf } from "../controllers/quests";
import { movesLittle } from "../platform/device";
import { store } from "../platform/store";
import type { LiveQuest } from "../requests/live-events";
import type { NotificationBadges } from "../requests/player";
import { menu } from "../templates/menu";
import { menuScreens } from "../templates/menu-entries";
import { load } from "./base/data-map";
import { FrameView } from "./base/frame-view";
import type { EventMap, Tap } from "./base/taps";

/**
 * Stands outside the class so that its type can be the type argument of FrameView.
 */
const data = load({
  planks: "user.menu.planks",
  badges: "user.notification_badges",
  info: "user.info.short",
  bb: "events.bb.silent",
  election: "events.election.silent",
  ot: "events.ot.silent",
  at: "military.at.areas",
  at_result: "military.at.areasArchive",
  parties: "party.list",
});

export class MenuView extends FrameView<typeof data> {
  override readonly data = data;
  override get events(): EventMap {
    return {
      "click js-nested-menu": this.toggleGroup,
      "click js-goto-parties": this.showPartyInfo,
      "click js-goto-page": this.openPage,
      "click js-goto-chat": this.openChat,
      "click js-logout": this.logout,
    };
  }
  /**
   * Ids of the open groups. The array is replaced on a change and never altered in place.
   */
  #openGroups: readonly string[] = [];

  protected template() {
    return menu({
      ...this.shown,
      openGroups: this.#openGroups,
      skippedTutorial: store.get("tutorial_skipped") === "1",
    });
  }

  override initialize() {
    super.initialize();
    const { vent } = this.app;
    const { signal } = this;
    // Builds the handler and its options for one count, ready to be spread into vent.on. The
    // signal ties each listener to this view. An unread count of 3, for instance, becomes
    // #change({ messagesCount: 3 }).
    const count = (field: "messagesCount" | "friendshipRequestsCount" | "feedCount") =>
      [(value: number) => this.#change({ [field]: value }), { signal }] as const;
    vent.on("User.messages.UnreadCount.update", ...count("messagesCount"));
    vent.on("User.Friends.RequestCount.update", ...count("friendshipRequestsCount"));
    vent.on("User.Feed.newMessageCount.update", ...count("feedCount"));
    vent.on("quests:quest_finished", (news) => this.#addQuest(questOf(news)), { signal });
  }

  /** Closed groups have drawn no links yet. */
  override get leadsTo() {
    return [...super.leadsTo, ...menuScreens];
  }

  /** Out of sight, it keeps nobody waiting. */
  override loadData() {
    super.loadData(false);
  }

  /** Whoever opens a group wants to see what is in it. */
  toggleGroup({ element }: Tap) {
    // The group's id comes from data-group on the tapped element. Scrolling follows the change of
    // state, and "nearest" moves the page only as far as needed.
    const { group = "" } = element.dataset;
    this.showGroup(group, !this.#openGroups.includes(group));
    const behavior = movesLittle() ? "auto" : "smooth";
    element.parentElement?.scrollIntoView({ block: "nearest", behavior });
  }

  /**
   * Does nothing if the group already is as asked, which saves a render and prevents doubles. With
   * ["a", "b"] open, closing "a" leaves ["b"]; opening "c" then gives ["b", "c"].
   */
  showGroup(group: string, isOpen: boolean) {
    if (this.#openGroups.includes(group) === isOpen) return;
    const others = this.#openGroups.filter((open) => open !== group);
    this.#openGroups = isOpen ? [...others, group] : others;
    this.render();
  }

  showPartyInfo({ element }: Tap) {
    // Locked first, so that a second quick tap cannot open the dialog again.
    this.lockUI();
    const { partyId } = element.dataset;
    this.app.screens.dialog("parties/common", { screen_options: partyId });
  }

  openPage({ element }: Tap) {
    this.app.bridge.openOutside(element.dataset.page ?? "");
  }

  openChat() {
    this.app.menu.close();
    this.app.chat.show();
  }

  async logout() {
    // What the call resolves to is not looked at: the login screen follows either way.
    await this.outcomeOf("logout", {});
    this.app.screens.main("login");
  }

  /**
   * Puts a finished quest at the end of the list. It is skipped without badges, without an id, or
   * when the id is already listed, so news that comes twice counts once. The total is taken from
   * the new list: two quests and a new one give completed 3.
   */
  #addQuest({ id, title = "", name, npc_id = 0 }: Partial<LiveQuest>) {
    const quests = this.shown.badges?.completedQuests;
    if (!quests || !id || quests.list.some((quest) => quest.id === id)) return;
    const list = [...quests.list, { id, name: name || title, npc_id }];
    this.#change({ completedQuests: { ...quests, list, completed: list.length } });
  }

  /** Until the next load tells how many there are. */
  #change(counts: Partial<NotificationBadges>) {
    // Before the badges have loaded there is nothing to add to, and the news is dropped. Otherwise
    // new objects are made, with the given counts laid over the old badges and the rest kept.
    const { badges } = this.shown;
    if (!badges) return;
    this.shown = { ...this.shown, badges: { ...badges, ...counts } };
    this.render();
  }
}
