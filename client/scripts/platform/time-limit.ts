/** Aborts after a while, as `AbortSignal.timeout` does where a web view has it. */
export function timeLimit(ms: number): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
}
