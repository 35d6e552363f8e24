/** One calculation of a formula. */
export interface Run {
  /** By the places that the formula's names have got. */
  readonly values: unknown[];
  turnsLeft: number;
  result: unknown;
}

/** A function within a formula, or the formula itself. */
export type Call = (run: Run, inputs: readonly unknown[]) => unknown;

/** A part of a formula, made ready to be worked out again and again. */
export type Part = (run: Run) => unknown;

/** A loop or a function that calls itself may never end by itself. */
export function countTurn(run: Run): void {
  run.turnsLeft -= 1;
  if (run.turnsLeft < 0) throw new RangeError("it doesn't come to an end");
}

/** Refuses what a formula may not hold. */
export function refuse(what: string): never {
  throw new SyntaxError(`a formula can't have ${what}`);
}
