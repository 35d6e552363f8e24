import type { Steps } from "./step";

/** For whoever has left the tutorial. */
export const farewell: Steps = {
  "tutor/skip": { says: "tutor-skipped", instead: ({ app }) => app.tutorial.stop() },
};
