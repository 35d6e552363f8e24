/*
 * Draws the search for friends: the name field, the found people once a search has begun, and a
 * fold for each social network. The results and the open fold draw people with the same function
 * and the same set of asked ids, so somebody who turns up in both looks alike there.
 */
import { html, nothing } from "lit-html";
import { type NetworkName, networkTitle } from "../../models/social-networks";
import type { Stranger } from "../../requests/replies/friends";
import { tr, withColon } from "../../texts";
import { card, panel } from "../parts/card";
import { fold } from "../parts/fold";
import { type Pages, pagedList } from "../parts/paged-list";
import { personRow, roundButton } from "../parts/person";
import { searchField } from "../parts/search-field";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";

interface Shown {
  readonly list: Pages<Stranger>;
  readonly networks: readonly NetworkName[];
  /** The network whose friends show, and those of them who play. */
  readonly open: { readonly network: NetworkName; readonly users: readonly Stranger[] } | undefined;
  /** Whom the player has just asked. */
  readonly asked: ReadonlySet<number>;
}

/**
 * Takes the asked ids first and gives back a function of one person, which can serve as `item` of
 * the paged list and in a plain `map`.
 */
const stranger =
  (asked: ReadonlySet<number>) =>
  ({ User: user, City: city, ...known }: Stranger) => {
    // Any one of the three is enough. A person with both flags false whose id is in `asked` gets
    // the check mark and a disabled button without a hook, even though the reply itself doesn't
    // say so.
    const isKnown = known.is_requested || known.is_friend || asked.has(user.id);
    return personRow({
      id: user.id,
      avatar: user.avatar,
      name: known.social_name ? `${user.username} (${known.social_name})` : user.username,
      text: city.name,
      buttons: roundButton({
        hook: isKnown ? "" : "js-add-friend",
        icon: isKnown ? "check-green" : "add-amount",
        label: tr("Add to friends"),
        isMain: !isKnown,
        disabled: isKnown,
        data: { id: user.id },
      }),
    });
  };

const network = (name: NetworkName, { open, asked }: Shown) => {
  // Undefined means that this fold is closed; an empty array means that it is open and nobody was
  // found, and the title then ends in 0.
  const users = open?.network === name ? open.users : undefined;
  return fold({
    title: users
      ? `${withColon(tr("Users found"))} ${users.length}`
      : `${tr("Search frends with")} ${networkTitle(name)}`,
    hook: "js-provider",
    data: { type: name },
    isOpen: users !== undefined,
    content: () => (users?.length ? users.map(stranger(asked)) : panel(nobody())),
  });
};

const nobody = () => standIn({ picture: "telescope", title: tr("No users found") });

/** Before the first search there is no list, and the networks have its place. */
const hasSearched = ({ pages, isLoading, failure }: Shown["list"]) =>
  isLoading || failure || pages.length > 0;

export const search = (shown: Shown) => html`
  ${searchField({ label: tr("Friend Name or Email"), hook: "js-name", needsThreeLetters: true })}
  ${
    hasSearched(shown.list)
      ? card(
          pagedList(shown.list, {
            item: stranger(shown.asked),
            shows: shown.asked,
            none: nobody(),
          }),
        )
      : nothing
  }
  ${section(
    tr("Find with social services"),
    card(shown.networks.map((name) => network(name, shown))),
  )}
`;
