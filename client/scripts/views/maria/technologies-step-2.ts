/*
 * Loads the tree of technologies, draws it, and opens the dialog of the one that is tapped.
 */
import { technologyTree } from "../../templates/maria/technologies-step-2";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** What the city can find out next, and what it takes to understand the rest. */
export default class TechnologyTreeView extends QMItemView {
  override title = "Research";
  override readonly hasLowScene = true;
  override readonly data = load({ tree: "cityHall.evolutionTree" });
  override get events(): EventMap {
    return { "click js-evolution-info": this.showEvolutionInfo };
  }

  protected template() {
    return technologyTree(this.loaded.tree);
  }

  showEvolutionInfo({ element }: Tap) {
    // The template must put the id on the tapped element; it is a string there and becomes a
    // number for the dialog's options.
    const evolutionId = Number(element.dataset.evolutionId);
    this.app.screens.dialog("maria/technologies-step-3", { evolutionId });
  }
}
