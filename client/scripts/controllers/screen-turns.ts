interface Turn {
  act?: () => void;
}

/** Lets those who are called in one go act in the order of the calls, though each is ready in its own time. */
export class Turns {
  #go: Turn[] = [];

  /** Takes the next turn. What is handed to the returned function runs when all before it have acted. */
  take(): (act: () => void) => void {
    const go = this.#go;
    const turn: Turn = {};
    go.push(turn);
    queueMicrotask(() => {
      this.#go = [];
    });
    return (act) => {
      turn.act = act;
      while (go[0]?.act) go.shift()?.act?.();
    };
  }
}
