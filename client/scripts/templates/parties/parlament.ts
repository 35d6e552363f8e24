/*
 * Draws a party's side of the parliamentary elections: the state of the registration on top, and
 * below it the party's own list of candidates, which can be sorted. `election` decides whether the
 * viewer may act at all, and `registration` which button that is. An empty list points to the
 * members instead, whose settings popup can add a candidate.
 */
import { html, nothing } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import { replace } from "../../formats/strings";
import type { ParliamentaryList } from "../../requests/replies/parties";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { to } from "../parts/links";
import { money } from "../parts/money";
import { face, personRow, roundButton } from "../parts/person";
import { payButton } from "../parts/price";
import { row } from "../parts/row";
import { section } from "../parts/section";
import { sortable } from "../parts/sortable";

interface Shown extends ParliamentaryList {
  /**
   * Taken from the parameter of `sortable` itself, so that the two types can't drift apart.
   */
  readonly sorting: Parameters<typeof sortable>[0];
}

/**
 * Standing already, the party can withdraw; otherwise it can apply, with a button that pays in
 * "zg". The caller checks first that the viewer may do either.
 */
function registration({ has_request: stands }: Shown) {
  return stands
    ? button({ hook: "js-remove-request", text: tr("Cancel the request"), kind: "secondary" })
    : payButton({ hook: "js-add-request", text: tr("Apply request"), currency: "zg" });
}

function election(shown: Shown) {
  // A running election means that the registration is closed, hence the new name.
  const { is_election: isClosed, election_status: times, price, party, userId, rights } = shown;
  // The leader needs no right of their own for this; others need "parliamentary_request".
  const mayStand = party.Party.master_id === userId || rights.parliamentary_request;
  // The time at which the present state ends: an open registration lasts until the election
  // starts, a closed one until it ends.
  const until = isClosed ? times.end : times.start;
  return section(
    tr("Parliamentary elections"),
    card([
      row({
        title: tr(isClosed ? "Registration is closed" : "Registration is open"),
        text: replace({ "{time}": until }, tr("until {time}")),
      }),
      row({ title: tr("The cost of participation"), value: money(price, "zg") }),
      !isClosed && mayStand ? panel(actions(registration(shown))) : nothing,
    ]),
  );
}

/**
 * Index counts from 0 and the place shown from 1, so the first candidate has a 1. The user's id
 * stands on the element as well as on its button.
 */
const candidate = ({ User: user }: ParliamentaryList["parliamentaries"][number], index: number) =>
  html`
    <div class="js-list-element" data-user-id=${user.id}>
      ${personRow({
        id: user.id,
        picture: html`<b class="c-sortable__place">${index + 1}</b> ${face({
          avatar: user.avatar,
          size: 56,
        })}`,
        name: user.username,
        buttons: roundButton({
          hook: "js-remove-from-parliament-list",
          icon: "close",
          label: tr("Exclude from the parliamentary list"),
          data: { "user-id": user.id },
        }),
      })}
    </div>
  `;

/**
 * Shown when the list is empty, as a way to the tab where candidates are found.
 */
const findPeople = () =>
  button({ hook: "js-goto-tab", text: tr("Participants"), data: to("parties/members") });

export function parliamentaryList(shown: Shown) {
  // Rows are keyed by the id of the candidacy, so `repeat` moves an element along with its
  // candidate when the order changes. Keys must therefore be unique, and an index would not do: it
  // stays with the place, not with the person.
  const { parliamentaries: people, sorting } = shown;
  return html`
    ${election(shown)}
    ${section(
      tr("Parliamentary list"),
      card(
        people.length > 0
          ? html`
            <div class="c-sortable" ${sortable(sorting)}>
              ${repeat(people, ({ PartyParliamentary: { id } }) => id, candidate)}
            </div>
          `
          : emptyText(tr("Nobody stands for the party yet"), undefined, findPeople()),
      ),
      people.length,
    )}
  `;
}
