/*
 * Lists trainers' programs page by page, in an order that the store remembers between visits. Name
 * and order feed each request of the list, and a tap on a program announces it on the vent, where
 * the dialog below and the stadium pick it up.
 */
import { store } from "../../platform/store";
import { programOf } from "../../templates/stadium/choose-button";
import { chooseTrainer } from "../../templates/stadium/choose-trainer";
import { fieldValue } from "../base/forms";
import { ListView } from "../base/list-view";
import { PagedList } from "../base/paged-list";
import type { EventMap, Tap } from "../base/taps";

interface Options {
  readonly coefficient?: number;
  readonly name?: string;
}

/** The programmes of trainers with one coefficient, or of those with one name. */
export default class ChooseTrainerView extends ListView<Options> {
  override title = "Select coach";
  override get events(): EventMap {
    return {
      "click js-choose-program": this.chooseProgram,
      "change js-name": this.filterByName,
      "change js-sort-select": this.sortChange,
    };
  }
  protected override name = this.options.name ?? "";
  protected readonly list = new PagedList(this, {
    // Runs for each page, not when the list is built: the order is a field set further down, and
    // both it and the name can change later. An empty name is left out as undefined.
    request: (page) => ({
      pointer: "stadium.trainersByParam",
      page,
      ...this.#sort,
      coefficient: this.options.coefficient,
      name: this.name || undefined,
    }),
    items: ({ SportActivities }) => SportActivities.programs,
  });

  #sort = store.get("trainers_sort") ?? { sortField: "price", order: "asc" as const };

  protected template() {
    return chooseTrainer({
      list: this.list,
      name: this.options.name,
      sort: `${this.#sort.sortField}-${this.#sort.order}`,
    });
  }

  sortChange(tap: Tap) {
    // Whatever is not "price-asc" counts as falling.
    const isRising = fieldValue(tap) === "price-asc";
    this.#sort = { sortField: "price", order: isRising ? "asc" : "desc" };
    store.set("trainers_sort", this.#sort);
    // Pages already loaded follow the old order, so the list begins again at page 1.
    this.list.start();
  }

  chooseProgram({ element }: Tap) {
    this.app.vent.trigger("stadium:trainer_chosen", programOf(element));
  }
}
