import { type RatingFilter, ratingTabs } from "../../models/rating-filter";
import { card } from "../parts/card";
import { icon } from "../parts/icon";
import { row } from "../parts/row";

/** What the player can choose, and what it changes in the filter. */
export interface FilterChoice {
  readonly text: string;
  readonly change: Partial<RatingFilter>;
}

const isChosen = (filter: RatingFilter, { change }: FilterChoice) =>
  Object.entries(change).every(([name, value]) => filter[name as keyof RatingFilter] === value);

/** A choice leads back to the tab that the filter is for. */
export const ratingFilter = (filter: RatingFilter, choices: readonly FilterChoice[]) =>
  card(
    choices.map((choice) =>
      row({
        title: choice.text,
        value: isChosen(filter, choice) ? icon("check-green") : "",
        hook: "js-goto-tab",
        data: {
          "screen-id": ratingTabs[filter.activeTab]?.id,
          "screen-options": JSON.stringify({ ...filter, ...choice.change }),
        },
      }),
    ),
  );
