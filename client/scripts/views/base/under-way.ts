import type { OptionsOf, Pointer } from "../../requests";
import type { CallOutcome } from "../../server/call";
import type { QMItemView } from "./item-view";

interface Action {
  readonly screen: QMItemView;
  readonly ends: Promise<unknown>;
}

/** The actions that have no answer yet: players may leave a screen meanwhile, and open it anew. */
export class UnderWay {
  readonly #actions = new Map<string, Action>();

  /**
   * Does what the player asked for, unless they had done so before they left the screen: then it waits for the
   * end of that, whose outcome is told there.
   */
  once<R>(
    name: string,
    screen: QMItemView,
    act: () => Promise<CallOutcome<R>>,
  ): Promise<CallOutcome<R>> {
    const former = this.#actions.get(name);
    if (former && former.screen !== screen) return former.ends.then(() => ({}));
    const acting = act();
    const end = () => void this.#actions.delete(name);
    this.#actions.set(name, { screen, ends: acting.then(end, end) });
    return acting;
  }
}

/**
 * Names an action by what it is about, however much of it the player has chosen this time. What somebody writes
 * is another action each time.
 */
export function nameOf<P extends Pointer>(
  { app, id, holdsWriting }: QMItemView,
  pointer: P,
  options: OptionsOf<P>,
): string {
  const isMeant = ([name]: [string, unknown]) => holdsWriting || /id$/i.test(name);
  return JSON.stringify([app.userId, id, pointer, Object.entries(options).filter(isMeant)]);
}
