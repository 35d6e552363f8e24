import type { Step, StepId } from "./step";
import type { Tutor } from "./tutor";

/** What is remembered and counted when a step first shows. */
export function recordSight(tutor: Tutor, id: StepId, { savesAtOnce }: Step): void {
  if (savesAtOnce !== undefined) tutor.save(savesAtOnce);
  tutor.app.ga("send", "pageview", { page: `/scr/${id}`, title: "" });
}

/** What is remembered and counted when the player taps it. */
export function recordTap(tutor: Tutor, { saves, page, milestone }: Step): void {
  const { ga, attribution } = tutor.app;
  if (saves !== undefined) tutor.save(saves);
  if (page) ga("send", "tutorpageview", { page });
  if (milestone) attribution.milestone(milestone);
}
