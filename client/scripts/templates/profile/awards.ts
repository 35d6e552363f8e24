import { html } from "lit-html";
import { onServer } from "../../models/server-address";
import type { Medals } from "../../requests/replies/profile";
import { tr } from "../../texts";
import { countedList } from "../parts/counted-list";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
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

export const medalList = (title: string, medals: readonly Medal[], count?: number | string) =>
  countedList(tr(title), medals.map(medal), count);

export const awards = ({ user_has, user_has_not }: MedalsOfBothKinds) => html`
  ${medalList("Awards received", user_has)} ${medalList("Not received", user_has_not)}
`;

export const awardsBones = () => listBones(3, { picture: pictureSize });
