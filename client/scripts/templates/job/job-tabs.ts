/*
 * Sets the job screens' tabs in their order, with texts left untranslated at this point.
 */
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

export const jobTabs: readonly Tab[] = [
  { text: "Job", to: to("job"), hook: "js-tutor-job" },
  { text: "Cabinet", to: to("job/office") },
  { text: "Labor exchange", to: to("job/job-center"), hook: "js-tutor-labor" },
];
