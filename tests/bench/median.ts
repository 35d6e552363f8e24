/** Milliseconds that the work takes, with the layout of the page after it. */
export async function timed(work: () => unknown): Promise<number> {
  const start = performance.now();
  await work();
  // Asking for a place makes the browser lay the page out.
  document.body.getBoundingClientRect();
  return performance.now() - start;
}

export const middle = (times: readonly number[]) =>
  times.toSorted((a, b) => a - b)[times.length >> 1] ?? Number.NaN;

/** Does the work some times and gives the middle time. */
export async function median(work: () => unknown, { runs = 50, after = () => {} } = {}) {
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    times.push(await timed(work));
    await after();
  }
  return middle(times);
}
