/** What players do that quests ask for, counted. */
export interface Deeds {
  hired: number;
  worked: number;
  energySpent: number;
  trained: number;
  fought: number;
  /** Food, or an energy drink. */
  ate: number;
  chatted: number;
  fished: number;
  /** Fights won against gangs. */
  beaten: number;
  /** Weapons put on. */
  armed: number;
  /** Awards chosen for a new level. */
  awarded: number;
}

export const noDeeds: Readonly<Deeds> = {
  hired: 0,
  worked: 0,
  energySpent: 0,
  trained: 0,
  fought: 0,
  ate: 0,
  chatted: 0,
  fished: 0,
  beaten: 0,
  armed: 0,
  awarded: 0,
};

export function addDeeds(deeds: Deeds, more: Readonly<Partial<Deeds>>): void {
  for (const deed of Object.keys(more) as (keyof Deeds)[]) deeds[deed] += more[deed] ?? 0;
}
