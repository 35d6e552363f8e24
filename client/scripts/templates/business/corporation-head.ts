/*
 * Builds what the screens of one corporation share: the head, the tabs and the logo. The head and
 * the tabs don't depend on each other, so the tabs can be built from the id alone while the head
 * still shows its grey bones.
 */
import { corporationPicture } from "../../formats/pictures";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { head } from "../parts/head";
import { to } from "../parts/links";
import { picture } from "../parts/picture";
import { pictureBone, textBone } from "../parts/skeleton";
import type { Tab } from "../parts/tabs";

/**
 * The id travels in each link, so a tab can be opened without state from the one before.
 */
export const corporationTabs = (corporationId: number): readonly Tab[] => [
  { text: "Capital", to: to("business/capital", { corporationId }) },
  { text: "Management", to: to("business/management", { corporationId }) },
  { text: "Storage", to: to("business/corp-storage", { corporationId }) },
  { text: "Shareholders", to: to("business/shareholders", { corporationId }) },
];

interface Corporation {
  readonly name: string;
  readonly logo: string;
}

/**
 * Takes the name of a file, not an address; `corporationPicture` makes the address.
 */
export const corporationLogo = (file: string, size = 48) =>
  picture({ src: corporationPicture(file), size });

/** Says which corporation a screen is about, above its tabs; grey until that has come. */
export const corporationHead = (corporation?: Corporation) =>
  card(
    head({
      picture: corporation ? corporationLogo(corporation.logo, 88) : pictureBone(88),
      name: corporation ? corporation.name : textBone(60),
      text: tr("Corporation"),
    }),
  );
