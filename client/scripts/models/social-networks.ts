import { tr } from "../texts";

/** The social networks that players may sign in with. */
export const socialNetworks = ["vk", "fb", "google"] as const;

export type NetworkName = (typeof socialNetworks)[number];

/** What a network is called where the player speaks. */
export const networkTitle = (type: NetworkName): string =>
  ({ vk: tr("Vkontakte"), fb: "Facebook", google: "Google+" })[type];
