import { noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";

type Values = Readonly<Record<string, string | number | boolean | undefined>>;

class SetAttributes extends Directive {
  #set: Values = {};

  render(_values: Values | undefined): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [values = {}]: [Values | undefined]) {
    for (const name of Object.keys({ ...this.#set, ...values })) {
      const value = values[name];
      if (value === this.#set[name]) continue;
      if (value === undefined || value === false) element.removeAttribute(name);
      else element.setAttribute(name, value === true ? "" : String(value));
    }
    this.#set = values;
    return noChange;
  }
}

/** Sets the attributes that a caller chooses: `<input ${attributes({ type: "number", step: 1 })}>`. */
export const attributes = directive(SetAttributes);

/** What an element tells the handler of its taps, by names without "data-". */
export type Data = Values;

/** `<button ${data({ "user-id": 7 })}>` has the attribute `data-user-id`. */
export const data = (values: Data = {}) =>
  attributes(
    Object.fromEntries(Object.entries(values).map(([name, value]) => [`data-${name}`, value])),
  );
