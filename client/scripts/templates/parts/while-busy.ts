import { nothing } from "lit-html";
import { type AttributePart, type ChildPart, Directive, directive } from "lit-html/directive.js";

/** An action that has just succeeded. */
export interface Done {
  /** What was tapped to begin it. */
  readonly element: HTMLElement;
  /** What it was about. In a list that has moved on, the same element is about something else. */
  readonly subject: string;
  /** When it came into sight, by the clock of the page's events. */
  readonly since: number;
}

/** Whoever draws a template, as far as its buttons look it up by themselves. */
interface Host {
  /** What was tapped to begin the action that is under way. */
  readonly busyElement: Element | undefined;
  readonly done: Done | undefined;
}

export const subjectOf = ({ dataset }: HTMLElement): string => JSON.stringify(dataset);

const hostOf = ({ options }: AttributePart | ChildPart) => options?.host as Host | undefined;

class WhileBusy extends Directive {
  render(_value: unknown, otherwise: unknown = nothing): unknown {
    return otherwise;
  }

  override update(part: AttributePart | ChildPart, [value, otherwise]: [unknown, unknown?]) {
    const busy = hostOf(part)?.busyElement;
    const isBusy = "element" in part ? busy === part.element : busy?.contains(part.parentNode);
    return isBusy ? value : this.render(value, otherwise);
  }
}

/**
 * Gives a value while the tap on the element that it stands in is being answered, else another one:
 * so no screen has to say which of its buttons works.
 */
export const whileBusy = directive(WhileBusy);

class OnceDone extends Directive {
  render(_value: unknown): unknown {
    return nothing;
  }

  override update(part: ChildPart, [value]: [unknown]) {
    const done = hostOf(part)?.done;
    const isDone = done?.element === part.parentNode && subjectOf(done.element) === done.subject;
    return isDone ? value : this.render(value);
  }
}

/** Gives a value for a moment after the tap on the element that it stands in has had its effect. */
export const onceDone = directive(OnceDone);
