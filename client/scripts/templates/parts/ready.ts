import { render, type TemplateResult } from "lit-html";
import { type ChildPart, Directive, directive } from "lit-html/directive.js";

const drawn = new WeakMap<TemplateResult, Node>();

function copyOf(block: TemplateResult): Node {
  let first = drawn.get(block);
  if (!first) {
    const place = document.createElement("div");
    render(block, place);
    first = place.firstElementChild ?? place;
    drawn.set(block, first);
  }
  return first.cloneNode(true);
}

class Ready extends Directive {
  #block: TemplateResult | undefined;
  #copy: Node | undefined;
  #text: Node | undefined;

  render(_block: TemplateResult, _text: string): unknown {
    return this.#copy;
  }

  override update(_part: ChildPart, given: [TemplateResult, string]) {
    // Taken apart like a list, they would cost as much as the copy.
    const { 0: block, 1: text } = given;
    if (block !== this.#block) {
      this.#block = block;
      this.#copy = copyOf(block);
      this.#text = this.#copy;
      while (this.#text.lastChild) this.#text = this.#text.lastChild;
    }
    if (this.#text && this.#text.nodeValue !== text) this.#text.nodeValue = text;
    return this.#copy;
  }
}

/**
 * Shows a text at the end of a block that is otherwise always the same, and ends in some text itself. The block
 * is drawn once and then copied, at a fraction of what a template costs: long lists are full of such blocks.
 */
export const ready = directive(Ready);
