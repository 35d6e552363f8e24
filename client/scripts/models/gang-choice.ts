import type { Gang, GangLevel } from "../requests/replies/military";

/** Which gang the player fights, at which of its levels and at which grade of that. */
export class GangChoice {
  gangId: number;
  /** From 1 up. */
  level = 1;
  /** From 1 to 4. */
  grade = 1;
  gangs: readonly Gang[] | undefined;

  readonly #progress = new Map<number, readonly GangLevel[]>();
  /** Whoever has chosen less than they could stays there when more opens. */
  #staysAtLevel = false;
  #staysAtGrade = false;

  constructor(lastGangId: number) {
    this.gangId = lastGangId;
  }

  /** The open levels of the chosen gang; none until they have loaded. */
  get levels(): readonly GangLevel[] {
    return this.#progress.get(this.gangId) ?? [];
  }

  get gang(): Gang | undefined {
    return this.gangs?.find(({ id }) => id === this.gangId) ?? this.gangs?.[0];
  }

  get #openGrades(): number {
    return this.levels[this.level - 1]?.availableRank ?? 1;
  }

  /** What awaits the player at the chosen grade. */
  get fight(): GangLevel["ranks"][number] | undefined {
    return this.levels[this.level - 1]?.ranks[this.grade - 1];
  }

  /** Begins with the hardest that is open. What comes later must not change what the player has chosen. */
  begin(gangs: readonly Gang[], progress: readonly GangLevel[]): void {
    if (this.gangs) return;
    this.gangs = gangs;
    this.gangId ||= gangs[0]?.id ?? 0;
    this.#progress.set(this.gangId, progress);
    this.level = Math.max(1, progress.length);
    this.grade = this.#openGrades;
  }

  knows(gangId: number): boolean {
    return this.#progress.has(gangId);
  }

  learn(gangId: number, progress: readonly GangLevel[]): void {
    this.#progress.set(gangId, progress);
  }

  takeGang(gangId: number): void {
    this.gangId = gangId;
    this.takeLevel(this.level);
  }

  takeLevel(wanted: number): void {
    const highest = Math.max(1, this.levels.length);
    this.level = Math.min(highest, Math.max(1, wanted));
    if (this.level === wanted) this.#staysAtLevel = wanted < highest;
    this.takeGrade(this.grade);
  }

  takeGrade(wanted: number): void {
    const highest = this.#openGrades;
    this.grade = Math.min(highest, Math.max(1, wanted));
    if (this.grade === wanted) this.#staysAtGrade = wanted < highest;
  }

  /** A win may open more: whoever was at the end of what was open goes on there. */
  win(progress: readonly GangLevel[]): void {
    const staysAtGrade = this.#staysAtGrade;
    this.learn(this.gangId, progress);
    if (!this.#staysAtLevel) this.takeLevel(progress.length);
    if (!staysAtGrade) this.takeGrade(this.#openGrades);
  }
}
