/** Counts all answers, so that whoever has one can tell whether it is still the latest at its key. */
let answers = 0;

/** What is known at one key: an answer on its way, then one that grows old. */
class Entry<Answer> {
  /** The requests that are answered here. */
  readonly pointers = new Set<string>();
  /** For others to take in place of asking again. */
  answer: Promise<Answer> | undefined;
  /** The number of the latest answer. */
  number = 0;
  #isAwaited = false;
  #freshUntil = 0;

  get isFresh(): boolean {
    return Date.now() < this.#freshUntil;
  }

  get isOver(): boolean {
    return !this.#isAwaited && !this.isFresh;
  }

  expect(answer: Promise<Answer>): void {
    this.answer = answer;
    this.#isAwaited = true;
  }

  /** The answer has come: what it tells holds for a while, though it may not be for others. */
  keep(validityInMs: number, { isForOthers }: { isForOthers: boolean }): void {
    this.#isAwaited = false;
    answers += 1;
    this.number = answers;
    this.#freshUntil = Date.now() + validityInMs;
    if (!isForOthers) this.answer = undefined;
  }
}

/**
 * Keeps answers for a while. What is invalidated is dropped at once: an answer that is still on its
 * way then belongs to an entry that nobody finds any more.
 */
export class ReplyCache<Answer> {
  readonly #entries = new Map<string, Entry<Answer>>();
  /** How often the replies to a request have become out of date. */
  readonly #changes = new Map<string, number>();
  #changesOfAll = 0;

  entry(pointer: string, key: string): Entry<Answer> {
    this.#drop((entry) => entry.isOver);
    const entry = this.#entries.get(key) ?? new Entry();
    entry.pointers.add(pointer);
    this.#entries.set(key, entry);
    return entry;
  }

  /** The number of the latest answer at a key; none when it is out of date. */
  freshAnswer(key: string): number | undefined {
    const entry = this.#entries.get(key);
    return entry?.isFresh ? entry.number : undefined;
  }

  invalidate(key: string): void {
    this.#entries.delete(key);
  }

  /** Tells replies to a request from those before the last change of what they tell. */
  version(pointer: string): number {
    return this.#changesOfAll + (this.#changes.get(pointer) ?? 0);
  }

  /** Whoever asks next gets a new answer. */
  forget(pointer: string): void {
    this.#drop((entry) => entry.pointers.has(pointer));
  }

  /** What the replies tell has changed, for those who have them, too. */
  invalidateRequest(pointer: string): void {
    this.forget(pointer);
    this.#changes.set(pointer, (this.#changes.get(pointer) ?? 0) + 1);
  }

  invalidateAll(): void {
    this.#entries.clear();
    this.#changesOfAll += 1;
  }

  #drop(isOutdated: (entry: Entry<Answer>) => boolean): void {
    for (const [key, entry] of this.#entries) if (isOutdated(entry)) this.#entries.delete(key);
  }
}
