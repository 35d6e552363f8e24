/** The groups that the game server sorts logotypes into: those of the types of products, and all. */
const groups = ["-", "expendables", "equipment", "arms", "furniture"];

export const knownGroup = (group: string | undefined): string | undefined =>
  group && groups.includes(group) ? group : undefined;
