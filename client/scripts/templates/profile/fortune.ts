/*
 * Lists what the player owns: companies, corporations and property, with rows that lead to the
 * matching screens. The three sections treat emptiness differently. Companies keep their section
 * and show a way to get one, corporations vanish without a word, and property depends on whether
 * the profile tells of homes or a ship at all. Companies and corporations come from replies of
 * their own, homes and ship from the profile.
 */
import { html, nothing } from "lit-html";
import { corporationPicture } from "../../formats/pictures";
import type { OwnCompanies } from "../../requests/replies/businesses";
import type { OwnCorporations } from "../../requests/replies/corporations";
import type { ProfileInfo } from "../../requests/replies/profile";
import { tr, withColon } from "../../texts";
import { card } from "../parts/card";
import { to } from "../parts/links";
import { picture } from "../parts/picture";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { yachtName } from "../port/yacht-name";
import { wayOn } from "./way-on";

interface Shown {
  readonly infos: ProfileInfo;
  readonly business: OwnCompanies;
  readonly userCorporations: OwnCorporations;
}

/**
 * `img` is set right behind "./images", so it has to begin with a slash: "/a.png" becomes
 * "./images/a.png". The id travels in the link, so that the next screen knows which company was
 * tapped.
 */
const company = ({ id, img, name, type_name }: OwnCompanies["companies"][number]) =>
  row({
    picture: picture({ src: `./images${img}`, size: 64 }),
    title: name,
    text: type_name,
    hook: "js-goto-dialog js-goto-company",
    data: to("business/common", { companyId: id }),
  });

const corporation = ({ id, img, name, companies_count }: OwnCorporations["corporations"][number]) =>
  row({
    picture: picture({ src: corporationPicture(img), size: 64 }),
    title: name,
    text: `${withColon(tr("Companies count"))} ${companies_count}`,
    hook: "js-goto-dialog js-goto-corporation",
    data: to("business/capital", { corporationId: id }),
  });

/**
 * Takes no missing ship, so `property` checks for one before the call.
 */
const yacht = (ship: NonNullable<ProfileInfo["userShip"]>) =>
  row({
    picture: picture({ src: "./images/img-card-ship.png", size: 96 }),
    title: yachtName(ship),
    text: tr("Yacht"),
    hook: "js-goto-dialog js-goto-port",
    data: to("port"),
  });

/**
 * The link names no particular home, so the rows of several homes all lead to the same screen.
 */
const home = ({ type, city }: NonNullable<ProfileInfo["homes"]>[number]) =>
  row({
    picture: picture({ src: `./images${type.icon}`, size: 96 }),
    title: type.name,
    text: city,
    hook: "js-goto-dialog js-goto-house",
    data: to("house"),
  });

/**
 * Homes left undefined count as an empty list, so that a ship alone can still be shown.
 */
function property(homes: ProfileInfo["homes"] = [], ship: ProfileInfo["userShip"]) {
  // The ship stands before the homes.
  const all = [ship ? yacht(ship) : nothing, homes.map(home)];
  // The way to a house appears only when there is neither a ship nor a home; a ship alone is
  // enough to hide it.
  return section(
    tr("Property"),
    card(ship || homes.length > 0 ? all : wayOn("sofa", "No home yet", "House", to("house"))),
  );
}

export function fortune({ infos, business, userCorporations }: Shown) {
  const { companies } = business;
  const { corporations } = userCorporations;
  const { homes, userShip } = infos;
  // An empty array is truthy, so `homes` of `[]` still draws the property section with its way to
  // a house. Only when both `homes` and `userShip` are missing does the section go.
  return html`
    ${section(
      tr("Companies"),
      card(
        companies.length > 0
          ? companies.map(company)
          : wayOn("factory", "No companies yet", "Companies", to("business")),
      ),
    )}
    ${corporations.length > 0 ? section(tr("Corporations"), card(corporations.map(corporation))) : nothing}
    ${homes || userShip ? property(homes, userShip) : nothing}
  `;
}
