const steps = new Map([
  ["ArrowUp", -1],
  ["ArrowDown", 1],
  ["PageUp", -10],
  ["PageDown", 10],
  ["Home", Number.NEGATIVE_INFINITY],
  ["End", Number.POSITIVE_INFINITY],
]);

/** Whoever pauses for so long, in milliseconds, types something new. */
const pause = 1000;

/** Moves the focus through a long list by the keys that lists know, or to a row that begins as typed. */
export class RowKeys {
  #typed = "";
  #time = 0;

  press(event: KeyboardEvent, rows: readonly HTMLElement[]): void {
    const { key, timeStamp } = event;
    const step = steps.get(key);
    const isTyped = key.length === 1 && key !== " " && !event.ctrlKey && !event.metaKey;
    if (step === undefined && !isTyped) return;
    event.preventDefault();
    const row = step === undefined ? this.#beginning(key, timeStamp, rows) : moved(step, rows);
    row?.focus();
  }

  #beginning(key: string, time: number, rows: readonly HTMLElement[]) {
    this.#typed = (time - this.#time > pause ? "" : this.#typed) + key.toLowerCase();
    this.#time = time;
    return rows.find((row) => row.textContent?.trim().toLowerCase().startsWith(this.#typed));
  }
}

function moved(step: number, rows: readonly HTMLElement[]) {
  const now = rows.findIndex((row) => row.matches(":focus"));
  return rows[Math.max(0, Math.min(rows.length - 1, now + step))];
}
