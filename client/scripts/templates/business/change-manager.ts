/*
 * Lets the player look for somebody and make them the manager of a company. The search field stays
 * on top; the card below shows a hint until a search has been made, and the paged candidates after
 * that.
 */
import { html, nothing } from "lit-html";
import type { Candidate } from "../../requests/replies/staff";
import { tr } from "../../texts";
import { card, panel } from "../parts/card";
import { type Pages, pagedList } from "../parts/paged-list";
import { personRow, roundButton } from "../parts/person";
import { searchField } from "../parts/search-field";
import { standIn } from "../parts/stand-in";

interface Shown {
  readonly list: Pages<Candidate>;
  /** The user id of who runs the company now. */
  readonly managerId: number;
  /** False while the player has not looked for anybody. */
  readonly hasSearched: boolean;
}

export function changeManager({ list, managerId, hasSearched }: Shown) {
  // The button is off in two cases: for players who may not run a company, whose row also says
  // why, and for the present manager, whose row gives no reason.
  const candidate = ({ User: user, City }: Candidate) =>
    personRow({
      id: user.id,
      avatar: user.avatar,
      isOnline: user.online,
      name: user.username,
      text: html`
        ${City.name}
        ${user.createCompanyAccess ? nothing : html`<br />${tr("Player level is to low")}`}
      `,
      buttons: roundButton({
        hook: "js-set-manager",
        icon: "add-amount",
        label: tr("Change manager"),
        isMain: true,
        disabled: !user.createCompanyAccess || user.id === managerId,
        data: { id: user.id },
      }),
    });
  // Serves twice: in place of the list before any search, and as what the list is given for having
  // no candidates.
  const none = standIn({
    picture: "telescope",
    title: tr("You need to find someone"),
    text: tr("Please enter the name of the player"),
  });
  return [
    card(
      panel(searchField({ label: tr("People Search"), hook: "js-name", needsThreeLetters: true })),
    ),
    card(hasSearched ? pagedList(list, { item: candidate, none }) : none),
  ];
}
