/** Runs the work some times, each followed by the layout of the page, and gives the middle time. */
export async function median(work: () => unknown, { runs = 50, after = () => {} } = {}) {
  const times: number[] = [];
  for (let run = 0; run < runs; run += 1) {
    const start = performance.now();
    await work();
    // Asking for a place makes the browser lay the page out.
    document.body.getBoundingClientRect();
    times.push(performance.now() - start);
    await after();
  }
  return times.toSorted((a, b) => a - b)[runs >> 1] ?? Number.NaN;
}
