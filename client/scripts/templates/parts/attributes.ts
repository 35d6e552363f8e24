import { noChange } from "lit-html";
import { Directive, directive, type ElementPart } from "lit-html/directive.js";

type Values = Readonly<Record<string, string | number | boolean | undefined>>;

const none: Values = {};

/** Gives an element these attributes, and takes away those that it had before and has no more. */
export function setAttributes(element: Element, former = none, values = none, prefix = ""): void {
  for (const name in values) {
    const value = values[name];
    if (value === former[name]) continue;
    if (value === undefined || value === false) element.removeAttribute(prefix + name);
    else element.setAttribute(prefix + name, value === true ? "" : String(value));
  }
  for (const name in former) if (!(name in values)) element.removeAttribute(prefix + name);
}

class SetAttributes extends Directive {
  #set = none;

  render(_values: Values | undefined, _prefix = ""): typeof noChange {
    return noChange;
  }

  override update({ element }: ElementPart, [values = none, prefix]: [Values?, string?]) {
    setAttributes(element, this.#set, values, prefix);
    this.#set = values;
    return noChange;
  }
}

/** Sets the attributes that a caller chooses: `<input ${attributes({ type: "number", step: 1 })}>`. */
export const attributes = directive(SetAttributes);

/** What an element tells the handler of its taps, by names without "data-". */
export type Data = Values;

/** `<button ${data({ "user-id": 7 })}>` has the attribute `data-user-id`. */
export const data = (values?: Data) => attributes(values, "data-");
