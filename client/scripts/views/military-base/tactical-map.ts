/*
 * Draws a district's map and follows the war through live events: the start of a round locks the
 * posts, a fight marks its post, and the end of the round unlocks them and loads the map anew. The
 * handlers leave their news in private fields, which the template gets together with the loaded
 * data. A tap on a post opens one of two popups, and the one for neutral posts is given this view,
 * so that scouted numbers can come back to it.
 */
import { nothing } from "lit-html";
import { now } from "../../platform/clock";
import type { CallError } from "../../server/call";
import {
  mapBones,
  type ScoutNumbers,
  tacticalMap,
} from "../../templates/military-base/tactical-map";
import type { Content } from "../../templates/parts/content";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import { panByMouse } from "../components/mouse-pan";

interface Options {
  /** The district. */
  readonly areaId: number;
  readonly isRebelWar?: boolean;
  readonly rebelWarId?: number;
}

/** A district that two cities fight for, post by post. */
export default class TacticalMap extends QMItemView<Options> {
  override title = "";
  override readonly data = load({
    userStatus: "user.status",
    cities: "cities",
    map: { pointer: "military.at.areas.map", areaId: this.options.areaId },
  });
  /** A pull moves the map. */
  override readonly className = "dont-reload";
  override get events(): EventMap {
    return { "click js-post": this.openPost };
  }

  /** From the start of a round's fight to its end nobody can be sent. */
  #isFighting = false;
  /**
   * One post at a time: the next fight's event replaces it, and a fresh load clears it.
   */
  #fightingPost: number | undefined;
  #scouted: ScoutNumbers | undefined;
  /**
   * The moment at which the next round starts, by the clock; undefined if the server names none to
   * come.
   */
  #fightAt: number | undefined;

  protected template() {
    const { map, cities } = this.loaded;
    return tacticalMap({
      map,
      cities: cities.cities,
      fightAt: this.#fightAt,
      isFighting: this.#isFighting,
      fightingPost: this.#fightingPost,
      scouted: this.#scouted,
    });
  }

  protected override skeleton() {
    return mapBones();
  }

  /** The map itself is the view. */
  protected override scene(): Content {
    return nothing;
  }

  protected override loadedTitle() {
    return this.loaded.map.nameRu;
  }

  override initialize() {
    super.initialize();
    panByMouse(this.element, ".js-map");
    const { signal } = this;
    const { vent } = this.app;
    // The subscriptions are tied to the view's signal, so no handler has to be removed by hand.
    vent.on("areas_round_start", () => this.#startFight(), { signal });
    vent.on("areas_round_end", () => this.#endFight(), { signal });
    vent.on("areas_post_fight", ({ postId }) => this.#markFight(postId), { signal });
  }

  protected override onDataLoaded() {
    const { roundStartsIn = 0 } = this.loaded.map;
    // Seconds left become a fixed moment, so that drawing again doesn't restart the countdown:
    // 3600 left at 1000 gives 4600.
    this.#fightAt = roundStartsIn > 0 ? now() + roundStartsIn : undefined;
    // A round that is still to come means that no fight is on, which unlocks the posts even if the
    // end of the last one went unheard. With 0 or nothing sent, the lock stays as it was.
    if (this.#fightAt) this.#isFighting = false;
    this.#fightingPost = undefined;
    super.onDataLoaded();
  }

  /** The server knows no fight that is over: the other tab tells how it has ended. */
  protected override onDataLoadError(error: CallError) {
    // A lost connection says nothing about the war, so the base class deals with it. Other errors
    // are taken to mean that the war is over, and the cached archive is dropped so that it can be
    // asked for anew.
    if (error.isConnectionError) return super.onDataLoadError(error);
    this.app.server.invalidateCache("military.at.areasArchive");
    this.back();
  }

  #startFight() {
    this.#isFighting = true;
    this.render();
  }

  /**
   * The posts are unlocked at once; the fighting post is forgotten when the new map has arrived.
   */
  #endFight() {
    this.#isFighting = false;
    this.reload(false);
  }

  #markFight(postId: number) {
    this.#fightingPost = postId;
    this.render();
  }

  /** Shows what scouts have seen, until they see something else. */
  setScoutNumbers(
    postIndex: number,
    assailantsClonesNumber: number,
    defendersClonesNumber: number,
  ) {
    this.#scouted = { postIndex, assailantsClonesNumber, defendersClonesNumber };
    this.render();
  }

  openPost({ element }: Tap) {
    if (this.#isFighting) return;
    const postId = Number(element.dataset.index);
    const { areaId, isRebelWar = false, rebelWarId = 0 } = this.options;
    const { map, userStatus } = this.loaded;
    const post = { areaId, postId, roundId: map.roundId };
    const { screens } = this.app;
    const { side } = element.dataset;
    // A post that a city holds leads to the popup with the reason, along with the id of the
    // holder: "assailants" gives `assailantsCityId`, any other side `defendersCityId`.
    if (side !== "neutral")
      screens.modal("military-base/blockpost-error-popup", {
        ...post,
        cityId: side === "assailants" ? map.assailantsCityId : map.defendersCityId,
      });
    else
      screens.modal("military-base/blockpost-popup", {
        ...post,
        isRebelWar,
        rebelWarId,
        userStatus: userStatus.userStatus,
        tacticalMap: this,
      });
  }
}
