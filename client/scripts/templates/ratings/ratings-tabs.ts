import { type RatingFilter, ratingTabs } from "../../models/rating-filter";
import { tr } from "../../texts";
import { tabStrip } from "../parts/tabs";

/** Each but the last takes the filter along. */
export const ratingsTabs = (current: string, filter?: RatingFilter) =>
  tabStrip(
    ratingTabs.map(({ id, title }) => ({
      text: tr(title),
      isCurrent: id === current,
      hook: "js-goto-tab",
      data: {
        "screen-id": id,
        "screen-options": filter && id !== "ratings/pvp" ? JSON.stringify(filter) : undefined,
      },
    })),
  );
