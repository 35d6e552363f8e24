/*
 * Fills the world with suggestions from townspeople, already voted on and talked about, and then
 * has them react to new ones. The reactions are hooked up only after the first suggestions are
 * made, so those set off no answers. Later answers and votes go through the calendar and arrive
 * one by one.
 */
import { said } from "../../words/said";
import type { World } from "../world";
import { firstSuggestions, opinions } from "./first-suggestions";
import type { Suggestion } from "./suggestions";

const second = 1000;
const hour = 60 * 60 * second;

/** Lets townspeople suggest things, and vote and talk about what players suggest. */
export function letTownSuggest(world: World): void {
  const { calendar, now, oneOf, suggestions, townspeople } = world;
  const grown = townspeople.filter(({ level }) => level >= 5);
  // Three out of four remainders mean yes: a title of 10 letters gets a no from voter 2, as 12
  // divides by 4, and a yes from voter 3.
  const opinionOn = ({ title }: Suggestion, index: number) => (title.length + index) % 4 > 0;

  for (const [index, [title, description]] of firstSuggestions.entries()) {
    const author = grown[index % grown.length];
    if (!author) return;
    // The first is the oldest: with 24 suggestions it is 168 hours old and the last 7, which suits
    // a list kept latest first.
    const age = (firstSuggestions.length - index) * 7 * hour;
    const suggestion = suggestions.make(author, title, description, now() - age);
    for (const [at, voter] of townspeople.slice((index * 5) % 12).entries())
      suggestion.votes.set(voter, opinionOn(suggestion, at));
    for (let said = 0; said < index % 4; said += 1) {
      const speaker = townspeople[(index + 3 * said + 1) % townspeople.length];
      const text = opinions[(index + said) % opinions.length] ?? "";
      if (speaker) suggestions.comments.say(speaker, suggestion, text, now() - age + said * hour);
    }
  }

  const answer = (suggestion: Suggestion) =>
    calendar.at(now() + (5 + 10 * world.luck()) * second, () => {
      const speaker = oneOf(townspeople);
      if (speaker) suggestions.comments.say(speaker, suggestion, oneOf(opinions) ?? "");
    });

  suggestions.onMade = (suggestion) => {
    answer(suggestion);
    for (const [index, voter] of townspeople.entries())
      calendar.at(now() + (index + 1) * 15 * second, () =>
        suggestion.votes.set(voter, opinionOn(suggestion, index)),
      );
  };
  suggestions.comments.onSaid = ({ author, subject }) => {
    if (author !== subject.author)
      subject.author.news.tell(
        "personal_suggestion_commented",
        said("SUGGESTION_{{title}}_COMMENTED", { title: subject.title }),
      );
    // Townspeople's own comments get no answer, or each answer would call for another without end.
    if (!townspeople.includes(author)) answer(subject);
  };
}
