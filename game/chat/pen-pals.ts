import type { Letter } from "../world/letters";
import type { World } from "../world/world";
import { townspeople } from "./townspeople";

const second = 1000;

/** From those who are no great talkers. */
const shortNotes = [
  "Thank you for your letter. The weather here is the same as ever.",
  "How nice of you to write! I'll tell you more when we meet.",
  "Good to hear from you. Did you see the prices at the market?",
  "I read it twice. Let me think about it over a coffee.",
];

/** Lets the townspeople answer what players write to them in private, several letters in a row at once. */
export function answerLetters(world: World): void {
  const { calendar, letters, luck, now, oneOf, townspeople: people } = world;
  letters.onWritten = (letter: Letter) => {
    const { from, to, text } = letter;
    if (!people.includes(to)) return;
    const talker = townspeople.find(({ id }) => id === to.id);
    const topic = talker?.topics.find(({ about }) => about.test(text));
    const lines = topic?.says ?? talker?.smallTalk ?? shortNotes;
    const answer = oneOf(lines) ?? "";
    calendar.at(now() + (6 + 14 * luck()) * second, () => {
      if (letters.between(to, from)[0] !== letter) return;
      letters.read(to, from);
      letters.write(to, from, answer);
    });
  };
}
