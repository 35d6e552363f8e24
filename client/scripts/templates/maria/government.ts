/*
 * Draws who governs the city, the mayor first and then parliament, and lets citizens demand new
 * elections. Parts without people are left out, and one card says so when there is nobody at all.
 */
import { html, nothing } from "lit-html";
import type { Government, Politician } from "../../requests/replies/city-hall";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { card, panel } from "../parts/card";
import { countedList } from "../parts/counted-list";
import { emptyText } from "../parts/empty-text";
import { personRow } from "../parts/person";
import { section } from "../parts/section";
import { listBones } from "../parts/skeleton";
import { answer } from "../parts/vote";

/**
 * An empty party name is treated like no party, which is why this is || and not ??.
 */
const politician = ({ User, Party }: Politician, isMayor = false) =>
  personRow({
    id: User.id,
    avatar: User.avatar,
    name: User.username,
    text: Party?.name || tr("Without a party"),
    isMayor,
  });

/** Whom citizens can demand to elect anew, and what tells whether they can and whether they have. */
const offices = [
  {
    type: "mayor",
    isElected: "voted_mayor_earlier",
    isDemanded: "you_mayor_voted",
    text: "Mayor",
    demanded: "The mayor (you vote)",
  },
  {
    type: "parliamentary",
    isElected: "voted_parliament_earlier",
    isDemanded: "you_parliament_voted",
    text: "Parliament",
    demanded: "Parliament (you vote)",
  },
] as const;

/**
 * Each office names the two flags of the reply that concern it, so one loop serves both. Nothing
 * is shown during an election, or if no office was elected earlier. Once the player has demanded a
 * new mayor, the button reads "The mayor (you vote)" and is disabled.
 */
function snapElections(shown: Government) {
  const elected = offices.filter(({ isElected }) => shown[isElected]);
  if (shown.election_is_active || elected.length === 0) return nothing;
  const buttons = elected.map(({ type, isDemanded, text, demanded }) =>
    answer({
      hook: "js-snap-election",
      text: tr(shown[isDemanded] ? demanded : text),
      disabled: shown[isDemanded],
      data: { type },
    }),
  );
  return section(
    tr("Additionally"),
    card(panel([html`<p>${tr("To demand re-elections")}</p>`, actions(buttons)])),
  );
}

export const governmentBones = () => [listBones(1, { picture: 56 }), listBones(4, { picture: 56 })];

export function government(shown: Government) {
  // Despite its plural name, councilors holds a single politician or nothing.
  const { councilors: mayor, parliamentaries: members } = shown;
  const isEmpty = !mayor && members.length === 0;
  // The members go through an arrow function because map also passes an index, which politician
  // would take for isMayor: the second member would turn into a mayor.
  return [
    isEmpty ? card(emptyText(tr("Nobody governs the city now"))) : nothing,
    mayor ? section(tr("The mayor"), card(politician(mayor, true))) : nothing,
    members.length > 0
      ? countedList(
          tr("Members of Parliament"),
          members.map((member) => politician(member)),
        )
      : nothing,
    snapElections(shown),
  ];
}
