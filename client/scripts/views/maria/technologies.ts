import { technologies } from "../../templates/maria/technologies";
import { dispensable, load } from "../base/data-map";
import { CityHallTab, roleData } from "./city-hall-tab";

/** What the city has found out, and what it has of that. */
export default class TechnologiesView extends CityHallTab {
  override readonly data = load({
    ...roleData,
    tree: "cityHall.evolutionActive",
    effects: dispensable("cityHall.effects"),
  });

  protected template() {
    const { tree, effects } = this.loaded;
    return technologies({ knowledge: tree, effects });
  }
}
