/*
 * Draws what a player owns as one card that folds: the yacht first, then homes, companies and
 * corporations. Companies and corporations arrive as lists from the profile, and a kind without
 * entries simply adds no rows.
 */
import { nothing } from "lit-html";
import { corporationPicture } from "../../formats/pictures";
import type { PublicProfile } from "../../requests/replies/public-profile";
import { tr } from "../../texts";
import { tradePicture } from "../job/trade";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { fold } from "../parts/fold";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { yachtName } from "../port/yacht-name";
import type { Panel } from "./statistics";

interface Shown {
  readonly info: PublicProfile;
  /**
   * Only "property" is looked up here; the other panels belong to statistics.
   */
  readonly open: ReadonlySet<Panel>;
}

/**
 * Serves whatever has the address of a picture. Companies build their row directly, because
 * tradePicture gives a ready picture instead.
 */
const possession = (src: string, title: Content, text: string) =>
  row({ picture: picture({ src, size: 64 }), title, text });

/** What a player owns, where there is anything. */
export const property = ({ info, open }: Shown) => {
  const { ship, homes, companies, corporations } = info;
  // The fold is left out only when there is no ship and all three lists are empty; a single home
  // is enough to show it.
  if (!ship && [homes, companies, corporations].every(({ length }) => length === 0)) return nothing;
  return card(
    fold({
      title: tr("Company, corporations and property"),
      hook: "dropdown__title",
      data: { panel: "property" },
      isOpen: open.has("property"),
      // Handed over as a function, so the rows are built when fold calls it and not before.
      content: () => [
        ship ? possession("./images/img-card-ship.png", yachtName(ship), tr("Yacht")) : nothing,
        homes.map((home) => possession(`./images${home.icon}`, home.type_name, home.city_id)),
        companies.map(({ name, type }) =>
          row({ picture: tradePicture(type), title: name, text: tr(type) }),
        ),
        corporations.map(({ logo, name }) => possession(corporationPicture(logo), name, "")),
      ],
    }),
  );
};
