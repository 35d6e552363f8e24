import { html } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import type { Friend } from "../../requests/replies/friends";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import type { Content } from "../parts/content";
import { to } from "../parts/links";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { type StandIn, standIn } from "../parts/stand-in";

interface Group<Person extends Friend> {
  /** A text key. */
  readonly title: string;
  readonly people: readonly Person[];
}

interface Shown<Person extends Friend> {
  /** How many there are, whatever name is looked for. */
  readonly total: number;
  /** Says so when there are none. */
  readonly none: StandIn;
  readonly groups: readonly Group<Person>[];
  readonly row: (person: Person) => Content;
}

const findFriend = () =>
  button({
    hook: "js-goto-tab",
    text: tr("Find friend"),
    isBig: true,
    data: to("friends/search"),
  });

/**
 * People under a title for each group that has any; a name narrows them all. That happens as a tap leaves
 * the field, so a row stays with its person: else the tap would end on somebody else.
 */
export function peopleGroups<Person extends Friend>({ total, none, groups, row }: Shown<Person>) {
  if (total === 0) return card(standIn({ ...none, action: findFriend() }));
  const rows = (people: readonly Person[]) => html`${repeat(people, ({ User }) => User.id, row)}`;
  return html`
    ${searchField({ label: tr("name"), hook: "js-name", needsThreeLetters: true })}
    <div id="list-container">
      ${groups
        .filter(({ people }) => people.length > 0)
        .map(({ title, people }) => section(tr(title), card(rows(people)), `${people.length}`))}
    </div>
  `;
}
