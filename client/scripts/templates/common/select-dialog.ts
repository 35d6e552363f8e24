import { itemTile } from "../parts/item-tile";
import { selectList } from "./select-list";

/** A record that can be chosen; some lists of the server hold the id one level deeper. */
export type SelectRecord = {
  readonly title: string;
  /** The address of its picture. */
  readonly image?: string;
} & ({ readonly id: number } | { readonly CityValueType: { readonly id: number } });

export const selectDialog = (records: readonly SelectRecord[]) =>
  selectList(
    "js-select",
    records.map((record) => ({
      title: record.title,
      picture: record.image && itemTile({ src: record.image, name: "" }),
      id: "id" in record ? record.id : record.CityValueType.id,
    })),
  );
