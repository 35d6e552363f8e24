import { pause } from "./pause";

/** Aborts after a while, as `AbortSignal.timeout` does, whose clock no test can put forward. */
export function timeLimit(ms: number): AbortSignal {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), ms);
  return controller.signal;
}

/** What a phone's plugin answers, or a part of the client brings. What takes longer has failed. */
export const inTime = async <Answer>(ms: number, ask: () => Promise<Answer>): Promise<Answer> =>
  Promise.race([
    ask(),
    pause(ms).then(() => {
      throw new Error(`No answer in ${ms} ms`);
    }),
  ]);
