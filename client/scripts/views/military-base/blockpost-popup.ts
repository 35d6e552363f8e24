/*
 * Offers attack, scouting and, to some mayors, sending rebels to a post. The choices that lead
 * elsewhere close the popup first and work on with the options taken from it. Scouting results are
 * not drawn here but handed to the tactical map that opened the popup, and the popup closes
 * together with that map.
 */
import type { ShortInfo } from "../../requests/player";
import type { RebelWar } from "../../requests/replies/rebel-war";
import type { PostInfo } from "../../requests/replies/takeovers";
import { blockpostPopup } from "../../templates/military-base/blockpost-popup";
import { tr } from "../../texts";
import type { DataFor } from "../base/data-map";
import { fieldValue } from "../base/forms";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";
import type TacticalMap from "./tactical-map";

interface Options {
  readonly areaId: number;
  readonly postId: number;
  readonly roundId: number;
  readonly isRebelWar: boolean;
  readonly rebelWarId: number;
  /** The player's role in their city. */
  readonly userStatus: string;
  /** Shows what scouts have seen. */
  readonly tacticalMap: TacticalMap;
}

interface Replies {
  readonly post: PostInfo;
  readonly userInfo: ShortInfo;
  readonly rebelInfo?: RebelWar;
}

/** What the player can do about a post that nobody holds. */
export default class BlockpostPopup extends QMItemView<Options> {
  /**
   * Spreading false adds nothing, so outside a rebel war no rebel info is asked for and the reply
   * stays undefined.
   */
  override readonly data: DataFor<Replies> = {
    post: {
      pointer: "military.at.areas.post",
      areaId: this.options.areaId,
      postId: this.options.postId,
    },
    userInfo: "user.info.short",
    ...(this.options.isRebelWar && {
      rebelInfo: { pointer: "military.rebelWar.getInfo", rebelWarId: this.options.rebelWarId },
    }),
  };
  override get events(): EventMap {
    return {
      "click js-attack": this.attack,
      "click js-scout": this.askToScout,
      "click js-last-scout": this.showLastScouting,
      "click js-send-rebels": this.sendRebels,
      "input js-rebels-count": this.changeCount,
      "click js-close": () => this.close(),
    };
  }

  /**
   * Kept as typed text, so that an empty or half-written field survives the next render.
   */
  #count = "1";

  /** Only the mayor of the city that wages the war sends them. */
  get #rebels() {
    // Without rebel info the comparison is between undefined and a city id, so the template gets
    // no rebels.
    const { rebelInfo, userInfo } = this.loaded;
    const isTheirs = rebelInfo?.info.city_id === userInfo.user.User.city_id;
    return isTheirs && this.options.userStatus === "MAYOR" ? rebelInfo?.info.data : undefined;
  }

  /** The map leaves when the war is over: then there is nothing to attack any more. */
  override initialize() {
    super.initialize();
    const { signal } = this;
    // Tying the listener to the popup's own signal removes it when the popup ends first; otherwise
    // the map would hold on to closed popups.
    this.options.tacticalMap.signal.addEventListener("abort", () => this.close(), { signal });
  }

  protected template() {
    return blockpostPopup({ post: this.loaded.post, rebels: this.#rebels, count: this.#count });
  }

  async attack() {
    const { areaId, postId } = this.options;
    this.close();
    // The profile opens only after a truthy reply to the check; by then this popup is already
    // closed.
    if (await this.send("military.at.checkClone", {}))
      this.leadOn(() => this.app.screens.dialog("profile", { from: "military", areaId, postId }));
  }

  askToScout() {
    this.close();
    this.askFirst(tr("Are you sure want to use scout?"), () => this.#scout());
  }

  async #scout() {
    const { areaId, postId, tacticalMap } = this.options;
    const seen = await this.send("military.at.areas.scout", { areaId, postId });
    // Without a reply the numbers on the map stay as they were.
    if (!seen) return;
    tacticalMap.setScoutNumbers(postId, seen.assailantsClonesNumber, seen.defendersClonesNumber);
  }

  showLastScouting() {
    const { postId, tacticalMap } = this.options;
    // These numbers came with the post, so showing them again sends no request and leaves the
    // popup open.
    const { lastScoutingResult: seen } = this.loaded.post;
    tacticalMap.setScoutNumbers(postId, seen.assailantsClonesNumber, seen.defendersClonesNumber);
  }

  changeCount(tap: Tap) {
    this.#count = fieldValue(tap);
    this.render();
  }

  sendRebels() {
    const { areaId, postId, rebelWarId } = this.options;
    // Text that doesn't start with a number counts as 0: "12a" gives 12, an empty field gives 0,
    // and 0 closes the popup without opening the tactics.
    const clonesCount = Number.parseInt(this.#count, 10) || 0;
    this.close();
    if (clonesCount === 0) return;
    this.app.screens.dialog("military-base/tactics", {
      from: "military",
      areaId,
      postId,
      clonesCount,
      isRebelWar: true,
      rebelWarId,
    });
  }
}
