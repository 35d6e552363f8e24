import { media } from "../../formats/pictures";
import type { Content } from "./content";
import { picture } from "./picture";
import { row } from "./row";

interface Effect {
  readonly name: string;
  readonly description: string;
  /** The file of its picture. */
  readonly image: string;
}

/** What a city does for its people; `value` says how much, or how often. */
export const effectRow = ({ name, description, image }: Effect, value?: Content) =>
  row({
    picture: picture({ src: media(`img/effects/${image}`) }),
    title: name,
    text: description,
    value,
  });
