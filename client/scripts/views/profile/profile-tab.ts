import { html, nothing } from "lit-html";
import type { Content } from "../../templates/parts/content";
import { scene } from "../../templates/parts/scene";
import { profileTabs } from "../../templates/profile/profile-tabs";
import { QMItemView } from "../base/item-view";

/**
 * What the tabs of the player's own profile share. The first one has the player right below the tabs,
 * and so all have their view of the city there: the tabs keep their place.
 */
export abstract class ProfileTab<Extra extends object = object> extends QMItemView<Extra> {
  override title = "My profile";
  override readonly tabs = profileTabs;

  protected override scene(): Content {
    return nothing;
  }

  protected override layout(content: Content): Content {
    return super.layout(html`${scene({ isLow: true })} ${content}`);
  }
}
