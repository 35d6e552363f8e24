/*
 * Draws the fighting tab from the `user.info` reply and two flags that the view keeps itself. A
 * tap flips one of them and renders again from the data already loaded, without asking the server
 * anew.
 */
import { listBones } from "../../templates/parts/skeleton";
import { combat } from "../../templates/profile/combat";
import { load } from "../base/data-map";
import type { EventMap } from "../base/taps";
import { ProfileTab } from "./profile-tab";

/** How the player fights: rank, skills, and what all that is worn adds to them. */
export default class CombatView extends ProfileTab {
  override readonly data = load({ info: "user.info" });
  override get events(): EventMap {
    return {
      "click js-open-info": this.openInfo,
      "click dropdown__title": this.dropdownBehaviour,
    };
  }

  /**
   * Both start folded, and since a tap negates one flag alone, the two open and close
   * independently.
   */
  #isExplained = false;
  #showsEffects = false;

  protected template() {
    return combat({
      info: this.loaded.info,
      isExplained: this.#isExplained,
      showsEffects: this.#showsEffects,
    });
  }

  protected override skeleton() {
    return listBones(5);
  }

  openInfo() {
    this.#isExplained = !this.#isExplained;
    this.render();
  }

  dropdownBehaviour() {
    this.#showsEffects = !this.#showsEffects;
    this.render();
  }
}
