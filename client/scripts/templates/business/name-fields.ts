import { tr } from "../../texts";
import { field } from "../parts/field";

/** As they were typed. */
export interface Names {
  readonly name_ru: string;
  readonly name_en: string;
}

/** What a corporation is called in both languages of the game server. */
export const nameFields = ({ name_ru, name_en }: Names) =>
  [
    { name: "name_ru", label: "Name in Russian", value: name_ru },
    { name: "name_en", label: "Name in English", value: name_en },
  ].map(({ name, label, value }) =>
    field({
      label: tr(label),
      hook: "js-name",
      input: { name, type: "text", autocomplete: "off", spellcheck: "false" },
      value,
    }),
  );
