/*
 * Loads one group of news at a time, narrowed to a part if the player has picked one. A tab or the
 * select sets `#asked` and reloads; success makes that choice `#shown`, failure puts `#asked`
 * back. Drawing uses `#shown`, so the marked tab and the news beneath it belong together at any
 * moment.
 */
import { screenOfEvent, tellsOfPost } from "../models/feed";
import { store } from "../platform/store";
import type { CallError } from "../server/call";
import { feed } from "../templates/feed";
import { load } from "./base/data-map";
import { fieldValue } from "./base/forms";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** A group of news, and the part of it that the player wants to see; empty for all. */
interface Choice {
  readonly group: string;
  readonly subgroup: string;
}

/**
 * Gives an empty part where nothing is stored yet for the group.
 */
const remembered = (group: string): Choice => ({
  group,
  subgroup: store.get("feedSubgroups")?.[group] ?? "",
});

/** What has happened to the player, to their friends and to their city. */
export default class NewsFeedView extends QMItemView {
  override title = "Feed";
  override readonly hasLowScene = true;
  override readonly data = load({
    feed: {
      pointer: "groupFeed",
      // Functions, since `data` is set up before `#asked` exists, and since a reload has to send
      // the choice of that moment.
      group: () => this.#asked.group,
      subgroup: () => this.#asked.subgroup,
    },
  });
  override get events(): EventMap {
    return {
      "click js-feed": this.feedClick,
      "click js-feed-tab": this.onFeedTabClick,
      "change js-subgroup-select": this.filterChange,
    };
  }

  #asked = remembered("politics");
  #shown = this.#asked;
  #counts: Readonly<Record<string, number>> = {};
  #unread: number | undefined;

  protected template() {
    return feed({ feed: this.loaded.feed, ...this.#shown, counts: this.#counts });
  }

  protected override newsCount() {
    return this.#unread;
  }

  override initialize() {
    super.initialize();
    const { app, signal } = this;
    app.vent.on("User.Feed.newMessageCount.update", (count) => this.updateCount(count), { signal });
  }

  protected override onDataLoaded() {
    const { counters, feedNewMessagesCount } = this.loaded.feed;
    this.#shown = this.#asked;
    // A reply without counters leaves the earlier ones standing.
    this.#counts = counters ?? this.#counts;
    this.#unread = feedNewMessagesCount;
    super.onDataLoaded();
    // Nothing else tells the menu that these have been seen.
    this.app.menu.view?.checkDataCacheAndReload(false);
  }

  protected override onDataLoadError(error: CallError) {
    // Otherwise the next reload would ask again for the choice that failed, while the page still
    // shows the former one.
    this.#asked = this.#shown;
    super.onDataLoadError(error);
  }

  updateCount(count: number) {
    // Before the first load there is nothing to draw, and the load brings its own count.
    if (!this.isLoaded) return;
    this.#unread = count;
    this.render();
  }

  onFeedTabClick({ element }: Tap) {
    this.#show(remembered(element.dataset.group ?? ""));
  }

  filterChange(tap: Tap) {
    const { group } = this.#shown;
    const subgroup = fieldValue(tap);
    // Stored before the reply is in, and per group: picking `parties` under politics leaves the
    // parts of other groups as they were.
    store.set("feedSubgroups", { ...store.get("feedSubgroups"), [group]: subgroup });
    this.#show({ group, subgroup });
  }

  feedClick({ element: { dataset } }: Tap) {
    const { group: type = "", info } = dataset;
    const screen = screenOfEvent(type);
    // Info `12` opens post 12. With `0`, or with info that is missing or no number, the event
    // falls through to its general screen.
    if (tellsOfPost(type) && Number(info) > 0) {
      this.lockUI();
      this.app.screens.dialog("news/article", { postId: Number(info) });
    } else if (screen) {
      this.lockUI();
      this.app.screens.main(screen);
    }
  }

  #show(choice: Choice) {
    this.#asked = choice;
    this.reload();
  }
}
