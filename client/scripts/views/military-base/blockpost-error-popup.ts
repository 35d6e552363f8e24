/*
 * Loads the post and the player's short info, then lets the template word the refusal by whether
 * the player's own city holds the post.
 */
import { blockpostErrorPopup } from "../../templates/military-base/blockpost-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";

interface Options {
  readonly areaId: number;
  readonly postId: number;
  readonly roundId: number;
  /** The city that holds it. */
  readonly cityId: number;
}

/** Tells why a post that somebody holds can't be attacked. */
export default class BlockpostErrorPopup extends QMItemView<Options> {
  override readonly data = load({
    userInfo: "user.info.short",
    post: {
      pointer: "military.at.areas.post",
      areaId: this.options.areaId,
      postId: this.options.postId,
    },
  });

  protected template() {
    const { post, userInfo } = this.loaded;
    // The city in the options is the holder's: a player of city 5 at a post of city 5 gets true.
    const isOwn = userInfo.user.User.city_id === this.options.cityId;
    return blockpostErrorPopup(post, isOwn);
  }
}
