const listeners = new Set<() => void>();
let isTicking = false;

function tick(): void {
  for (const listener of [...listeners]) listener();
  isTicking = listeners.size > 0;
  if (isTicking) setTimeout(tick, 1000 - (Date.now() % 1000));
}

/** In Unix seconds, as the game server counts. */
export const now = (): number => Math.floor(Date.now() / 1000);

/** The one clock of the client: calls with every full second until the returned function stops that. */
export function everySecond(listener: () => void): () => void {
  listeners.add(listener);
  if (!isTicking) setTimeout(tick, 1000 - (Date.now() % 1000));
  isTicking = true;
  return () => void listeners.delete(listener);
}
