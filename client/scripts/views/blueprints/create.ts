/*
 * Runs the design screen around one `Workbench`, which takes the player's choices and is read by
 * the template, the pickers and `next`. A tap on a selector is turned by `#pickerFor` into a list
 * of values, the current one and a setter; the dialog's answer goes through that setter and the
 * screen is redrawn. `next` passes the design on to `blueprints/create-finish` once the bench
 * reports no problem.
 */
import { replace } from "../../formats/strings";
import { distances, durabilities, quantities } from "../../models/blueprints/choices";
import { Workbench } from "../../models/blueprints/workbench";
import { materials } from "../../requests/replies/blueprints";
import { designer } from "../../templates/blueprints/create";
import { tr } from "../../texts";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

interface Picker {
  /** Titles by values. */
  readonly values: Readonly<Record<string, string>>;
  readonly selected: string | number;
  readonly choose: (value: string) => void;
}

/**
 * [1, 5] becomes { "1": "1", "5": "5" }. Whole-number keys are listed in ascending order, whatever
 * the order of the array.
 */
const asTitles = (values: readonly (string | number)[]) =>
  Object.fromEntries(values.map((value) => [value, String(value)]));

/** Lets a player design a product, and shows with each choice what it will do and cost. */
export default class BlueprintsCreateView extends QMItemView {
  override title = "Create Blueprint";
  override readonly data = load({ config: "blueprints.get_config" });
  override get events(): EventMap {
    return {
      "click js-roller-select": this.openPicker,
      "click js-blueprint-group-toggle": this.toggleGroup,
      "click js-next": this.next,
    };
  }

  #bench: Workbench | undefined;
  readonly #openGroups = new Set<string>();

  protected template() {
    const { config } = this.loaded;
    return designer({ bench: this.bench, config, openGroups: this.#openGroups });
  }

  /** The design is there as soon as its rules are. */
  get bench(): Workbench {
    const { config } = this.loaded;
    // Made on first use and then kept, so the choices outlive redraws.
    this.#bench ??= new Workbench(config, materials(config.itemTypes));
    return this.#bench;
  }

  protected override onDataLoaded() {
    const { config } = this.loaded;
    // A reload hands the new rules to the existing bench instead of replacing it. If there is no
    // bench yet, nothing is renewed and the getter will make one from the same data.
    this.#bench?.renew(config, materials(config.itemTypes));
    super.onDataLoaded();
  }

  openPicker({ element }: Tap) {
    const { values, selected, choose } = this.#pickerFor(element.dataset);
    this.app.screens.modal("common/simple-select-dialog", {
      values,
      selected,
      callback: (value) => {
        choose(value);
        this.render();
      },
    });
  }

  #pickerFor({ type = "", property = "", item = "" }: DOMStringMap): Picker {
    const { bench } = this;
    const { config, types } = this.loaded.config;
    const { userValues: design, productClass } = bench;
    if (type === "type")
      return { values: types, selected: design.type, choose: (key) => bench.chooseType(key) };
    if (type === "class") {
      // Classes are known by their place in the list: titles "A" and "B" give { 0: "A", 1: "B" },
      // and `chooseClass` receives the place as a string.
      const titles = (config[design.type] ?? []).map(({ title }, place) => [place, title]);
      return {
        values: Object.fromEntries(titles),
        selected: design.class,
        choose: (place) => bench.chooseClass(place),
      };
    }
    if (type === "property")
      return {
        values: asTitles(quantities),
        selected: design.properties[property]?.[item] ?? 0,
        choose: (quantity) => bench.chooseQuantity(property, item, Number(quantity)),
      };
    // Whatever is left is taken for the name of a base parameter. The choices are reckoned from
    // the class's own base value, not from the one now selected, so repeated picks don't shift the
    // list.
    const base = productClass.base_parameters[type] ?? 0;
    return {
      values: asTitles(type === "max_range" ? distances(base) : durabilities(base)),
      selected: design.base_parameters[type] ?? base,
      choose: (value) => bench.chooseParameter(type, Number(value)),
    };
  }

  toggleGroup({ element }: Tap) {
    const { group = "" } = element.dataset;
    // `delete` returns true if the group was open and is now closed; otherwise it is added, which
    // opens it.
    if (!this.#openGroups.delete(group)) this.#openGroups.add(group);
    this.render();
  }

  next() {
    const { bench } = this;
    const { problem, userValues, computedValues, productClass } = bench;
    if (problem) return this.showMessage(replace(problem.names, tr(problem.text)));
    const titles = Object.entries(productClass.properties).map(([name, { title }]) => [
      name,
      title || name,
    ]);
    this.app.screens.dialog("blueprints/create-finish", {
      userValues,
      computedValues,
      properties: Object.fromEntries(titles),
    });
  }
}
