import { counted } from "../../formats/counts";
import type { OwnCorporations } from "../../requests/replies/corporations";
import { row } from "../parts/row";
import { corporationLogo } from "./corporation-head";

type Corporation = OwnCorporations["corporations"][number];

/** One corporation among others; what a tap does is up to the list. */
export const corporationRow = ({ id, img, name, companies_count: companies }: Corporation) =>
  row({
    picture: corporationLogo(img, 64),
    title: name,
    text: counted(companies, "{count} companies in the composition"),
    hook: "js-goto-corporation js-select",
    data: { "corporation-id": id },
  });
