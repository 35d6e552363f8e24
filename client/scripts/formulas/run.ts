/** One calculation of a formula. */
export interface Run {
  /** By the places that the formula's names have got. */
  readonly values: unknown[];
  turnsLeft: number;
  result: unknown;
}

/** A part of a formula, made ready to be worked out again and again. */
export type Part = (run: Run) => unknown;

/** Refuses what a formula may not hold. */
export function refuse(what: string): never {
  throw new SyntaxError(`a formula can't have ${what}`);
}
