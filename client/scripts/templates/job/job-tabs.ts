import { tr } from "../../texts";
import { to } from "../parts/links";
import { tabs } from "../parts/tabs";

/** `current` is the id of one of the three screens. */
export const jobTabs = (current: string) =>
  tabs(current, [
    { screen: to("job"), text: tr("Job"), hook: "js-tutor-job" },
    { screen: to("job/office"), text: tr("Cabinet") },
    { screen: to("job/job-center"), text: tr("Labor exchange"), hook: "js-tutor-labor" },
  ]);
