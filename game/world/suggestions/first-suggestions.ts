/** What the townspeople would like: the title, and what they say about it. */
export const firstSuggestions: readonly (readonly [title: string, description: string])[] = [
  ["A tram line to the port", "I carry my fishing rod across half the town every morning."],
  ["Let us name our yachts", "Mine already has a name. It would be nice if others could read it."],
  ["A night market once a week", "Lamps, soup, and prices that are only good until sunrise."],
  ["More than one coat at a time", "It's cold at the harbor, and I own three."],
  ["Show who bought the last loaf", "I don't want to blame anybody. I just want to know."],
  ["A bench in front of the hospital", "People wait there. People have legs."],
  ["Let old weapons become tools", "A sword is a very bad spade, but it could be a good one."],
  ["Chess at the stadium", "It's a sport if you do it on one leg."],
  ["Postcards from other cities", "Whoever flies somewhere could send one to their friends."],
  ["A prize for the cleanest district", "Ours would win. That's not why I suggest it."],
  [
    "Let companies hold open days",
    "I'd like to see where my bread comes from before I buy shares.",
  ],
  ["Quieter alarm clocks in the barracks", "The whole street gets up at five now."],
  ["A lost and found office", "I have two left gloves and would like to meet somebody."],
  ["Recipes in the newspapers", "Half of what they print could be soup."],
  ["Let the mayor answer questions", "Once a week, standing up, in front of everybody."],
  ["Birthday presents for companies", "Ours turns three and nobody has said a word."],
  ["A shorter way through the mill", "There's a door. It's only locked."],
  ["Cats on the payroll", "They guard more warehouses than the guards."],
  ["A second pier", "We have counted the promises. Now we'd like to count the piers."],
  ["Weather in the status header", "I always find out about the rain from my hat."],
  ["Let us lend things to friends", "I'd get my umbrella back. I'm almost sure."],
  ["A museum of failed businesses", "I could give the first three pieces."],
  ["Music in the elevator of the town hall", "Anything but the anthem."],
  ["Free coffee for the night shift", "You would want the nurse to be awake as well."],
];

/** What they say of the suggestions of others. */
export const opinions = [
  "I'm for it. My whole street is.",
  "Nice idea, but who's going to pay for it?",
  "I suggested the same last year, with a drawing.",
  "As long as it doesn't wake me up.",
  "Tell me more! How would that work on Sundays?",
] as const;
