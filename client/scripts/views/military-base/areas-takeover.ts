/*
 * Draws the takeovers under way, the archive and the warnings for the player's own city from data
 * loaded together. Loading notes the time and forgets dismissed warnings; each later tap changes a
 * private field and renders again, so the template is the one place where the lists are put
 * together.
 */
import { now } from "../../platform/clock";
import { areasTakeover } from "../../templates/military-base/areas-takeover";
import { dispensable, load } from "../base/data-map";
import type { EventMap, Tap } from "../base/taps";
import { gateTo } from "../components/gate";
import { BaseView } from "./base-view";

const rebelWarTypeId = 2;

/** The wars for districts that the player's city fights and has fought. */
export default class AreasTakeoverView extends BaseView {
  override readonly data = load({
    user: "user.info.short",
    info: dispensable("military.info"),
    areas: dispensable("military.at.areas"),
    areasArchive: dispensable("military.at.areasArchive"),
  });
  /**
   * A capture that starts asks the server again, while a warning that ends is only redrawn from
   * what is already loaded.
   */
  override get events(): EventMap {
    return {
      "click js-toggle-info": this.toggleInfo,
      "click js-goto-tacticel-map": this.openMap,
      "change js-capture-starts": () => this.reload(),
      "change js-mobilization": this.endWarning,
    };
  }

  #isExplained = false;
  /** In Unix seconds. */
  #loadedAt = 0;
  /** The takeovers that the player need not be warned of any more. */
  #begun: readonly number[] = [];

  /**
   * Undefined until the data is there, because the rank head can be drawn without it.
   */
  protected get info() {
    return this.loaded?.info;
  }

  protected template() {
    const { user, areas, areasArchive: archive } = this.loaded;
    const { city_id: cityId } = user.user.User;
    // The seconds left become a fixed moment: loaded at 1000 with 90 left gives beginsAt 1090,
    // which later renders don't shift.
    const shown = areas.map((area) => ({
      ...area,
      isRebelWar: area.areaType === rebelWarTypeId,
      beginsAt: this.#loadedAt + area.preparationLeft,
    }));
    return areasTakeover({
      areas: shown,
      threatened: shown.filter(
        ({ areaTakeoverId, defendersCityId, preparation }) =>
          preparation && defendersCityId === cityId && !this.#begun.includes(areaTakeoverId),
      ),
      archive,
      cityId,
      cities: user.cities,
      gate: gateTo(this.app, "UserAreasTakeovers", user.currentLevel),
      isExplained: this.#isExplained,
    });
  }

  protected override onDataLoaded() {
    // Both fields are set before the base class goes on, so that what it draws doesn't count from
    // an older load.
    this.#loadedAt = now();
    this.#begun = [];
    super.onDataLoaded();
  }

  toggleInfo() {
    this.#isExplained = !this.#isExplained;
    this.render();
  }

  endWarning({ element }: Tap) {
    this.#begun = [...this.#begun, Number(element.dataset.id)];
    this.render();
  }

  openMap({ element }: Tap) {
    // Data attributes are text: "true" alone makes a rebel war, and a missing id becomes NaN.
    const { areaId, isRebelWar, rebelWarId } = element.dataset;
    this.app.screens.dialog("military-base/tactical-map", {
      areaId: Number(areaId),
      isRebelWar: isRebelWar === "true",
      rebelWarId: Number(rebelWarId),
    });
  }
}
