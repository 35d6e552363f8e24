import { log } from "./log";

/** What a listener is told: the argument that the event's name promises. */
type Listener<Argument> = (argument: Argument) => void;

interface ListenOptions {
  /** Ends the listening when it aborts; views hand in their own lifetime. */
  signal?: AbortSignal;
  once?: boolean;
}

/**
 * A typed event source. `Names` gives each event and its argument:
 * `Events<{ "auth:login": { userId: number }; "app:locked": undefined }>`.
 */
export class Events<Names extends object> {
  readonly #listeners = new Map<keyof Names, Set<Listener<never>>>();

  /** Listens until the returned function is called or the signal aborts. */
  on<Name extends keyof Names>(
    name: Name,
    listener: Listener<Names[Name]>,
    { signal, once = false }: ListenOptions = {},
  ): () => void {
    if (signal?.aborted) return () => {};
    const listeners = this.#listeners.get(name) ?? new Set();
    this.#listeners.set(name, listeners);
    const heard: Listener<Names[Name]> = (argument) => {
      if (once) stop();
      listener(argument);
    };
    const stop = () => {
      listeners.delete(heard);
      signal?.removeEventListener("abort", stop);
    };
    listeners.add(heard);
    signal?.addEventListener("abort", stop, { once: true });
    return stop;
  }

  /** A fault in one listener costs the others nothing. */
  trigger<Name extends keyof Names>(
    name: Name,
    ...[argument]: Names[Name] extends undefined ? [] : [argument: Names[Name]]
  ): void {
    // A copy, so that a listener may stop itself or others while it is told.
    for (const listener of [...(this.#listeners.get(name) ?? [])]) {
      try {
        listener(argument as never);
      } catch (error) {
        log.error(`exception in a listener to ${String(name)}`, error);
      }
    }
  }
}
