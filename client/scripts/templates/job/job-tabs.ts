import { tr } from "../../texts";
import { tabs } from "../parts/tabs";

/** `current` is the id of one of the three screens. */
export const jobTabs = (current: string) =>
  tabs(current, [
    { screen: "job", text: tr("Job"), hook: "js-tutor-job" },
    { screen: "job/office", text: tr("Cabinet") },
    { screen: "job/job-center", text: tr("Labor exchange"), hook: "js-tutor-labor" },
  ]);
