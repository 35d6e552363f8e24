import { tr } from "../../texts";
import { field } from "../parts/field";

/** Where players name their newspaper. */
export const newspaperName = (label: string, value: string, hint?: string) =>
  field({
    label,
    hook: "js-name",
    input: {
      name: "name",
      type: "text",
      autocomplete: "off",
      placeholder: tr("The name of the newspaper"),
    },
    value,
    hint,
  });
