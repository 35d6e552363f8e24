/*
 * Lets the townspeople in a city's government take part in its politics. At the start each city
 * gets two bills that are already decided and one new proposal, and a timer then has every city
 * propose again every ten minutes. A new bill draws a remark after five seconds, and a player's
 * comment draws an answer after four. Both go through the same delayed step, which looks at the
 * government and the bill again before anybody speaks.
 */
import type { City } from "../city";
import type { Player } from "../player";
import type { World } from "../world";
import type { Bill, Draft } from "./bill";
import { type LawName, lawNames, laws } from "./laws";

const second = 1000;
const proposeEvery = 10 * 60 * second;

/** What townspeople say for more and for less. */
const reasons = {
  tax: {
    more: ["The streets need mending", "A new school costs money", "The harbor wall leaks"],
    less: ["People should keep what they earn", "Shops stand empty", "The treasury is full enough"],
  },
  pay: {
    more: ["Good work deserves good pay", "Nobody wants the office anymore"],
    less: ["Let us begin by saving ourselves", "The money is needed elsewhere"],
  },
} as const;

const remarks = [
  "Somebody has to pay for the lamps.",
  "My neighbors won't like this.",
  "Let's try it, we can always change it back.",
  "I have waited for this for years.",
];

const answers = [
  "I hadn't seen it that way.",
  "Then vote, before the others do!",
  "That's easily said. Who pays for it?",
  "You are right, and I'll tell the others.",
  "We shall see what parliament makes of it.",
];

/** The townspeople in politics: they propose bills now and then, and talk about those of others. */
class Politicians {
  readonly #world: World;

  constructor(world: World) {
    this.#world = world;
  }

  /** Those of a city whom nobody plays. */
  #membersOf({ government }: City): readonly Player[] {
    // Looked up at each call, as members can change with time.
    return government.members.filter((one) => this.#world.townspeople.includes(one));
  }

  /** A little more or less than usual. */
  #draft(city: City, law: LawName): Draft {
    const { first, most, kind } = laws[law];
    const step = kind === "pay" ? 10 : 1;
    // Runs from minus to plus a tenth of the law's upper limit. For the pension, with a limit of
    // 300, luck of 0.8 gives 0.6 * 30 = 18.
    const change = (this.#world.luck() * 2 - 1) * (most / 10);
    // Starts from the law's first figure, not from the present one, so repeated bills don't drift
    // away. A change of 18 in steps of 10 rounds to 2 steps, which makes a pension of 30 + 20 =
    // 50.
    const wanted = first + step * Math.round(change / step);
    const now = city.laws[law];
    // A bill has to change something: if the pension is 50 already, 60 is proposed instead.
    const value = wanted === now ? now + step : wanted;
    const explanation =
      this.#world.oneOf<string>(reasons[kind][value > now ? "more" : "less"]) ?? "";
    return { law, value, explanation };
  }

  propose(city: City): void {
    const { bills } = this.#world;
    // Keeps a second bill on the same law from being proposed while one is not yet in the archive.
    const isWaiting = (law: LawName) =>
      bills.of(city).some(({ state, draft }) => state !== "archive" && draft.law === law);
    const author = this.#world.oneOf(this.#membersOf(city));
    const law = this.#world.oneOf(lawNames.filter((name) => !isWaiting(name)));
    // A city sits this round out when no townsperson is in its government or when every law has a
    // bill waiting.
    if (!author || !law) return;
    const bill = bills.propose(author, this.#draft(city, law));
    this.#speak(bill, remarks, 5 * second);
  }

  /** Players always get an answer. */
  answer(bill: Bill, player: Player): void {
    // Only players set off an answer, so townspeople don't go on answering one another.
    if (this.#world.players.includes(player)) this.#speak(bill, answers, 4 * second);
  }

  #speak(bill: Bill, sentences: readonly string[], delay: number): void {
    const { bills, calendar, now } = this.#world;
    calendar.at(now() + delay, () => {
      // Chosen when the time has come, not when the delay begins, since the government may have
      // changed by then. The author is left out, so that nobody replies to their own bill.
      const speaker = this.#world.oneOf(
        this.#membersOf(bill.city).filter((one) => one !== bill.author),
      );
      const sentence = this.#world.oneOf(sentences);
      // Nothing is said if the bill was closed during the delay or if no other townsperson is left
      // to speak.
      if (speaker && sentence && bill.isOpen) bills.comments.say(speaker, bill, sentence);
    });
  }
}

/** What was decided before the players came. */
const past = [
  { law: "tradeFee", value: 9, explanation: "The market square needs new stones", yes: 1, no: 2 },
  { law: "mayorsPay", value: 250, explanation: "As much as a good baker earns", yes: 3, no: 0 },
] as const;

export function startPolitics(world: World): void {
  const politicians = new Politicians(world);
  const { bills, calendar } = world;
  const cities = Object.values(world.cities);
  bills.comments.onSaid = ({ subject, author }) => politicians.answer(subject, author);
  for (const city of cities) {
    // The votes are split off, so that the draft holds just law, value and explanation. By their
    // tallies the first bill fails with 1 to 2 and the second passes with 3 to 0.
    for (const { yes, no, ...draft } of past) {
      const [author] = city.government.deputies;
      if (author) bills.record(author, draft).decide({ isAccepted: yes > no, tally: { yes, no } });
    }
    // Gives each city a bill at once, instead of only after the first ten minutes.
    politicians.propose(city);
  }
  calendar.every(proposeEvery, () => {
    for (const city of cities) politicians.propose(city);
  });
}
