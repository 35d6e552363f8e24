import { html } from "lit-html";
import { onServer } from "../../models/server-address";
import type { Medals } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { listBones } from "../parts/skeleton";

type MedalsOfBothKinds = Medals["medalsArray"];
type Medal = MedalsOfBothKinds["user_has"][number];

const pictureSize = 120;

const medal = ({ image, name, description }: Medal) =>
  row({
    picture: picture({ src: onServer(image), size: pictureSize }),
    title: name,
    text: description,
  });

/** A list under its title; without any medal the title says enough. */
export const medalList = (
  title: string,
  medals: readonly Medal[],
  count: number | string = medals.length,
) => section(tr(title), medals.length > 0 ? card(medals.map(medal)) : undefined, count);

export const awards = ({ user_has, user_has_not }: MedalsOfBothKinds) => html`
  ${medalList("Awards received", user_has)} ${medalList("Not received", user_has_not)}
`;

export const awardsBones = () => listBones(3, { picture: pictureSize });
