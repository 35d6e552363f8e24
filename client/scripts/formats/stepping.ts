/** The next of some choices, or the one before: past the last comes the first, and the other way round. */
export function stepThrough<Choice>(
  choices: readonly Choice[],
  isCurrent: (choice: Choice) => boolean,
  step: number,
): Choice | undefined {
  const at = choices.findIndex(isCurrent) + step;
  return choices[at] ?? choices.at(at < 0 ? -1 : 0);
}
