import { nothing } from "lit-html";
import { type AttributePart, type ChildPart, Directive, directive } from "lit-html/directive.js";

/** Whoever draws a template, as far as its buttons look it up by themselves. */
export interface Host {
  /** What was tapped to begin the action that is under way. */
  readonly busyElement: Element | undefined;
}

class WhileBusy extends Directive {
  render(_value: unknown, otherwise: unknown = nothing): unknown {
    return otherwise;
  }

  override update(part: AttributePart | ChildPart, [value, otherwise]: [unknown, unknown?]) {
    const host = part.options?.host as Host | undefined;
    const busy = host?.busyElement;
    const isBusy = "element" in part ? busy === part.element : busy?.contains(part.parentNode);
    return isBusy ? value : this.render(value, otherwise);
  }
}

/**
 * Gives a value while the tap on the element that it stands in is being answered, else another one:
 * so no screen has to say which of its buttons works.
 */
export const whileBusy = directive(WhileBusy);
