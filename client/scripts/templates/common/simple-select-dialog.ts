import { popup } from "../parts/popup";
import { selectList } from "./select-list";

export interface Values {
  /** The titles by their values. */
  readonly values: Readonly<Record<string, string>>;
  readonly selected?: string | number;
}

export const simpleSelectDialog = ({ values, selected }: Values) =>
  popup({
    content: selectList(
      "js-custom-select",
      Object.entries(values).map(([id, title]) => ({ id, title })),
      selected,
    ),
  });
