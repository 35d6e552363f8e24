/*
 * Holds what the townspeople can say and builds the talkers from the residents of the world.
 * `SmallTalk` tests a player's message against the patterns of each of them and draws an answer
 * from the list that belongs to the match; the conversations it plays line by line when players
 * are around. Names tie it all together: a resident's name finds the entry in `talkers`, becomes
 * the username in the chat and marks the speaker of a line.
 */
import type { Person } from "../../client/scripts/chat/frames";
import { residents } from "../world/townspeople";

interface Topic {
  /**
   * Tested against the whole message, again and again. It must not have the `g` flag, with which
   * `test` would go on from where the last match ended and miss every other message.
   */
  readonly about: RegExp;
  /**
   * `SmallTalk` keeps one deck for each list, found by the list itself and not by its contents.
   * Nothing in it comes again until all of it has been said.
   */
  readonly says: readonly string[];
}

/** Somebody who lives here and likes to talk. */
export interface Townsperson extends Person {
  /**
   * When this matches for anybody, those who are not named keep silent, even if the message is
   * about one of their topics.
   */
  readonly calledBy: RegExp;
  /**
   * The first topic that matches gives the answer, so their order matters where patterns overlap.
   */
  readonly topics: readonly Topic[];
  /** Said when spoken to about anything else. */
  readonly smallTalk: readonly string[];
}

/**
 * Shared by everybody who talks, lists included, so they also share the decks: the four greetings
 * are all used once before one returns, whoever says them. The greeting must open the message,
 * apart from punctuation, while a farewell or thanks may stand anywhere in it.
 */
const manners: readonly Topic[] = [
  {
    about: /^\W*(hi|hello|hey|good (morning|day|evening)|greetings)\b/i,
    says: [
      "Hello there! You picked a good day.",
      "Good to see you! New in town?",
      "Welcome! Pull up a chair.",
      "Hello! Had breakfast yet?",
    ],
  },
  {
    about: /\b(bye|good night|see you|gotta go)\b/i,
    says: ["See you soon!", "Take care!", "Bye! You know where to find us."],
  },
  {
    about: /\b(thanks|thank you|thx)\b/i,
    says: ["You're welcome!", "Don't mention it.", "That's what neighbors are for."],
  },
];

const talkers: Readonly<Record<string, Pick<Townsperson, "topics" | "smallTalk">>> = {
  Rosa: {
    topics: [
      {
        about: /\b(hungry|eat|eating|food|bread|rolls|buns|cake|breakfast|lunch)\b/i,
        says: [
          "Hungry? The rolls are warm until noon.",
          "Nobody works well on an empty stomach. Come by!",
          "Poppy seed or plain? Plain is gone already.",
        ],
      },
    ],
    smallTalk: [
      "I'd love to chat, but there's a line at the counter.",
      "Oh, ask me again when the bread is out of the oven!",
      "You always say such things. I like that.",
    ],
  },
  Tomas: {
    topics: [
      {
        about: /\b(jobs?|work|working|vacanc\w*|salary|wages?|boss|hire\w*)\b/i,
        says: [
          "Work? Menu, Economy, Job. The exchange lists every open place.",
          "Compare the wages before you sign anything. I didn't, and I'm still sorry.",
          "Short shifts count too. Ten energy and you have earned something.",
          "If the boss pays badly, quit and find a better one. Nobody's offended here.",
        ],
      },
    ],
    smallTalk: [
      "Can't talk, crane's moving.",
      "Hm. Tell me more at the end of my shift.",
      "You should say that louder, it's noisy at the docks.",
    ],
  },
  Ida: {
    topics: [
      {
        about: /\b(energy|tired|exhausted|health|hurt|injur\w*|sick|doctor|drinks?)\b/i,
        says: [
          "Energy comes back by itself. Take a break, you have earned it.",
          "An energy drink helps at once, but sleep is cheaper.",
          "Out of energy? Ten minutes on a bench and you're as good as new.",
          "Don't work yourself to the bone. I see enough of those at the ward.",
        ],
      },
    ],
    smallTalk: [
      "Interesting! But have you had enough water today?",
      "I'm on the night shift, be kind to me.",
      "Ha, that's what my patients say as well.",
    ],
  },
  "Captain Brandt": {
    topics: [
      {
        about: /\b(money|rich|gold|zgold|dadizuro|bank|buy|cheap|expensive)\b/i,
        says: [
          "Money? Earn first, spend later. I did it the other way around.",
          "Quests pay better than they look. The foreman is generous, between us.",
          "Keep your zGold for a rainy day. It rains a lot here.",
        ],
      },
      {
        about: /\b(fish\w*|ships?|yachts?|sea|harbou?r|port)\b/i,
        says: [
          "The sea! Don't get me started, I have a shift to finish.",
          "I lost the eye to a swordfish. Or to a door. It depends on who asks.",
        ],
      },
    ],
    smallTalk: [
      "Aye.",
      "In my day we'd have written a letter about that.",
      "I have heard worse at sea.",
    ],
  },
  Klara: {
    topics: [
      {
        about: /\b(quests?|levels?|prize|experience|xp|awards?)\b/i,
        says: [
          "Take every quest you can carry, they don't run out on you.",
          "A new level brings an award. I always take the drink.",
          "Look at your quest list, the finished ones have a prize waiting.",
        ],
      },
      {
        about: /\b(election\w*|mayor|vote|voting|politic\w*|part(y|ies))\b/i,
        says: [
          "I'd vote for anyone who repairs the tram.",
          "The mayor promised us a library. It's still a very nice promise.",
        ],
      },
      {
        about: /\b(help|how do i|how can i|what should i do)\b/i,
        says: [
          "Start with your quest list. It tells you what to do next.",
          "Find a job first, everything else follows. That's how we all began.",
        ],
      },
    ],
    smallTalk: [
      "May I quote you in the student paper?",
      "I have an exam tomorrow and I'm reading the chat. Tells you everything.",
      "Good point! I think.",
    ],
  },
};

/** The residents who talk, each under the name and with the face that they have everywhere. */
export const townspeople: readonly Townsperson[] = residents.flatMap(({ id, name, avatar }) => {
  const talk = talkers[name];
  // Residents without an entry above are left out, and so they neither enter the room nor count as
  // talkers there.
  if (!talk) return [];
  // Either part of a name will do: "Captain Brandt" gives `\b(Captain|Brandt)\b`, in capitals or
  // not. Only the first space is replaced, so this suits names of one or two words. The word
  // boundaries keep "Friday" from calling Ida. A person's own topics come before the manners, so
  // "Tomas, thanks for the work" gets an answer about work.
  return {
    id,
    username: name,
    avatar,
    calledBy: new RegExp(`\\b(${name.replace(" ", "|")})\\b`, "i"),
    topics: [...talk.topics, ...manners],
    smallTalk: talk.smallTalk,
  };
});

/**
 * The speaker is looked up by the full username, and a line whose speaker isn't found is skipped
 * without a word, so "Brandt" alone would not do. Each line follows the one before after the time
 * it takes to type: "Count me in." has 12 characters and takes 2000 + 60 * 12 = 2720 ms.
 * Townspeople don't react to each other's messages, so a line may mention any topic or name.
 */
type Line = readonly [speaker: string, text: string];

/** What they talk about among themselves. */
export const conversations: readonly (readonly Line[])[] = [
  [
    ["Rosa", "The rye bread is out of the oven, first come, first served!"],
    ["Tomas", "Keep one for me, I'm off at four."],
    ["Rosa", "You still owe me for the last two."],
  ],
  [
    ["Klara", "Does anybody know why the tram stops at every single lamp post?"],
    ["Captain Brandt", "It's old. It needs to catch its breath, like me."],
  ],
  [
    ["Tomas", "They are looking for people at the docks again."],
    ["Ida", "Is the pay any better than last month?"],
    ["Tomas", "The coffee is."],
  ],
  [
    ["Ida", "Quiet night at the ward. I shouldn't have said that."],
    ["Rosa", "I'll send you some buns, just in case."],
  ],
  [
    ["Captain Brandt", "Fog over the harbor. My knee told me yesterday."],
    ["Klara", "Your knee should read the news on the radio."],
    ["Captain Brandt", "It has been asked."],
  ],
  [
    ["Klara", "Three finished quests in one morning! Who's next?"],
    ["Tomas", "I finished one. It was breakfast."],
  ],
  [
    ["Rosa", "Flour has gone up again. I blame the mayor."],
    ["Captain Brandt", "You blamed him for the weather as well."],
    ["Rosa", "And was I wrong?"],
  ],
  [
    ["Ida", "Whoever left an umbrella at the hospital: it's a very nice umbrella."],
    ["Klara", "Green handle? That's mine!"],
    ["Ida", "It's at the desk until Friday. After that it's mine."],
  ],
  [
    ["Tomas", "Somebody painted a mustache on the statue in the square."],
    ["Klara", "It suits him."],
  ],
  [
    ["Ida", "The leaflet from the shop says that the code BLACK-CAT is good for a present."],
    ["Tomas", "Mine said NIGHT-TRAM. I thought that was a timetable."],
  ],
  [
    ["Captain Brandt", "Cards at my place tonight. Bring your own luck."],
    ["Tomas", "Count me in."],
    ["Ida", "Working, as always. Don't let him deal!"],
  ],
];
