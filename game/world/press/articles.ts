/**
 * Supplies the texts that fill the press before a player has written anything. foundNewspapers
 * opens a newspaper for each owner in the table, prints the articles from the fifth on with times
 * in the past and hands back the first four. letPressLive prints those from the last to the first,
 * one at each run of its timer, so the order of the list holds throughout. Authors and speakers
 * are plain names, looked up among the townspeople when an article is printed. Remarks and answers
 * are picked later, as comments on what players write.
 */
type Line = readonly [speaker: string, text: string];

/**
 * One article before print turns it into a Post. print takes out by, said and translation and
 * passes whatever is left to publish as the post's texts, so a field added here ends up in the
 * texts too unless print names it. The author must own a newspaper by then, or publish refuses;
 * for the names in this list that means a key in newspapers below. marketReport builds the same
 * shape while the game runs.
 */
export interface Article {
  /** Who writes it, in their own newspaper. */
  readonly by: string;
  /**
   * publish refuses a title that is blank or longer than 100 characters. The length also decides
   * how many townspeople like the article: 1 plus the remainder of length times 7 by the number of
   * townspeople less 2. "Elections: how to be heard" has 26 characters, which makes 182; with 22
   * townspeople the remainder by 20 is 2, so three like it. A reworded title can thus cross the
   * five likes that recommendedTo asks for.
   */
  readonly title: string;
  /**
   * Needs at least 52 characters, counting each line break as one. publish throws on a shorter
   * body, which would stop foundNewspapers halfway through the past articles.
   */
  readonly body: string;
  /**
   * Several tags share one string, with commas and no spaces between them. publish stores it
   * without a check.
   */
  readonly tags: string;
  /**
   * Given here for the articles that aren't in English, those of Claire. print hands it to publish
   * beside the texts, and demandTexts doesn't look at it, so the limits for title and body aren't
   * enforced on a translation. It carries no tags of its own.
   */
  readonly translation?: { readonly title: string; readonly body: string };
  /**
   * Comments in the order in which they are made; print takes a missing list as empty. The first
   * is dated 9 minutes after the article, the second 18: under an article from 120 minutes ago
   * they stand at 111 and 102 minutes ago. The author may speak too, as Rosa does about the cat.
   * None of these lines draws an answer, because the listener for comments stops at authors who
   * are townspeople.
   */
  readonly said?: readonly Line[];
}

/**
 * Maps each owner to one newspaper, as found refuses a second one to the same owner, and also a
 * name in use, whatever the case of its letters. The order of the entries sets the ids: in a fresh
 * press Old Piet's newspaper gets 1 and the slug newspaper-1, and Claire's gets 5. Two keys are
 * spelled out elsewhere too: isOfficial compares with Old Piet, and marketReport signs as Rosa. If
 * one changes only here, the first newspaper is no longer official, or the reports lack their
 * author.
 */
export const newspapers = {
  "Old Piet": "Morvanta Herald",
  Rosa: "Harbor Courier",
  Klara: "Lindholm Lantern",
  Oskar: "Greystone Bell",
  Claire: "La Gazette d'Avera",
} as const;

/** The latest first; paragraphs are lines of their own. */
export const articles: readonly Article[] = [
  {
    by: "Rosa",
    title: "Bread gets cheaper, bakers get richer",
    body: "Three ovens were lit on the quay this week, and each takes half the flour.\nA loaf now costs less than at any time since spring. Whoever still pays last month's price should look at the trade center twice.",
    tags: "bread,prices",
    said: [
      ["Emil", "And who pays the farmers?"],
      ["Rosa", "You do, every morning, with butter on top."],
    ],
  },
  {
    by: "Klara",
    title: "The tram has learned to whistle",
    body: "It began on Monday at the second lamp post. The driver says it's the brakes. The passengers say it's a waltz.\nWe rode three laps with a music student. He says it's flat.",
    tags: "tram,music",
    said: [
      ["Captain Brandt", "In my day trams kept their mouths shut."],
      ["Ida", "Please do not dance on the platform. I have only two hands."],
    ],
  },
  {
    by: "Oskar",
    title: "Iron is expensive, and here is why",
    body: "Two mines stand still for want of hands, and every smith in town knows it. I asked both owners. One blames the wages, the other blames the first.\nMy advice: sell what lies in your storage now, and buy in a week.",
    tags: "iron,mines,prices",
    said: [["Greta", "My storage is empty since your last advice, Oskar."]],
  },
  {
    by: "Claire",
    title: "Le port ne dort jamais",
    body: "À cinq heures du matin, trois bateaux attendent déjà leur place au quai. Les pêcheurs boivent leur café debout.\nLa ville promet un deuxième ponton depuis deux ans. Nous avons compté les promesses : il y en a douze.",
    tags: "port,ville",
    translation: {
      title: "The port never sleeps",
      body: "At five in the morning three boats are already waiting for their place at the quay. The fishermen drink their coffee standing.\nThe city has been promising a second pier for two years. We have counted the promises: there are twelve.",
    },
    said: [["Mathis", "Treize, depuis hier."]],
  },
  {
    by: "Old Piet",
    title: "Elections: how to be heard",
    body: "Whoever wants to change something needs others who want it too. Join a party, or found one; write down what you stand for, and say it where people listen.\nThe city hall shows who stands for what. Every vote counts the same.",
    tags: "elections,help",
    said: [["Klara", "I'd vote for anyone who repairs the tram."]],
  },
  {
    by: "Rosa",
    title: "A cat has taken over the fish market",
    body: "She is black, she is punctual, and she accepts nothing but herring. The traders call her the inspector.\nSince she came, nobody has sold an old fish. The city could learn from her.",
    tags: "cats,market",
    said: [
      ["Tomas", "She inspected my lunch as well."],
      ["Salma", "Does the inspector take bribes?"],
      ["Rosa", "Only herring."],
    ],
  },
  {
    by: "Klara",
    title: "Five jobs that nobody wants, and what they pay",
    body: "Gutting fish, counting screws, night watch at the mill, washing trams, and reading the minutes of parliament.\nThe last one pays best. I lasted until lunch.",
    tags: "jobs,wages",
    said: [["Tomas", "I did four of the five. In one week."]],
  },
  {
    by: "Oskar",
    title: "The town wall has a gate again",
    body: "For eleven years the east gate was a hole with a sign. Now it's a gate with a sign. The sign says that there is a gate.\nWe walked through it twice, once in each direction, and can recommend both.",
    tags: "wall,city",
  },
  {
    by: "Claire",
    title: "Qui a volé la cloche du marché\u00a0?",
    body: "Elle pesait quarante kilos et sonnait faux. Personne ne l'aimait, et tout le monde la cherche.\nLe maire offre une récompense. Les voisins offrent le double pour qu'on ne la retrouve pas.",
    tags: "marché",
    translation: {
      title: "Who stole the market bell?",
      body: "It weighed forty kilos and rang out of tune. Nobody loved it, and everybody is looking for it.\nThe mayor offers a reward. The neighbors offer twice as much for it not to be found.",
    },
    said: [["Old Piet", "I know nothing. I sleep very well, thank you."]],
  },
  {
    by: "Rosa",
    title: "How I lost a bakery and found another",
    body: "My first company lasted nine days. I had the best rolls in town, and no flour on the tenth.\nNow I buy on quiet evenings and keep two weeks in storage. Write that on the wall of your office, in large letters.",
    tags: "business,advice",
    said: [["Henrik", "I would add: look at the wages before you look at the curtains."]],
  },
  {
    by: "Klara",
    title: "What the sea gives back on Thursdays",
    body: "One boot, left. A bottle with a bill in it. Half a chess board, and the black queen a week later.\nCaptain Brandt keeps all of it in a shed. He is waiting for the other boot.",
    tags: "sea,port",
    said: [["Captain Brandt", "It will come. The tide is an honest woman."]],
  },
  {
    by: "Old Piet",
    title: "Newspapers for everybody",
    body: "From level 9, players can open newspapers of their own. Readers subscribe to those that they like, and many leave something for the writer.\nA good title says what the article is about. A good article says it once.",
    tags: "newspapers,help",
  },
  {
    by: "Oskar",
    title: "Night shift at the power station",
    body: "At three in the morning the whole town is a number on a dial. Somebody boils water, and the needle moves.\nThe engineers know who bakes, who reads and who can't sleep. They told me everything and let me print nothing.",
    tags: "work,power",
    said: [["Edda", "The needle at three fifteen is my tea."]],
  },
  {
    by: "Rosa",
    title: "The soup that stopped a strike",
    body: "The dockers had put down their hooks, and the owners had put on their hats. Then somebody opened the kitchen.\nBy the second bowl they had agreed on the wages. By the third, on the recipe.",
    tags: "docks,food",
    said: [["Tomas", "It was the third bowl that convinced me."]],
  },
  {
    by: "Claire",
    title: "Un dimanche chez les pêcheurs de nuit",
    body: "Ils partent quand les lampes s'éteignent et reviennent quand le pain est chaud. Entre les deux, ils se taisent.\nJ'ai tenu une heure. Le silence, lui, tient encore.",
    tags: "port,pêche",
    translation: {
      title: "A Sunday with the night fishermen",
      body: "They leave when the lamps go out and come back when the bread is warm. In between, they are silent.\nI lasted an hour. The silence still does.",
    },
  },
  {
    by: "Klara",
    title: "I tried to live on ten energy a day",
    body: "Day one: a short shift, a long nap. Day two: the nap won.\nOn the third day I ate a proper breakfast and did everything that I had planned for the week. The experiment is over, and I had seconds.",
    tags: "energy,health",
    said: [["Ida", "I have been saying this for years. Nobody quotes me."]],
  },
  {
    by: "Oskar",
    title: "A bank without a door",
    body: "The new exchange office has a counter, a clerk and a very good lock. What it doesn't have is an entrance.\nThe architect calls it safe. Customers are asked to speak loudly at the window.",
    tags: "money,city",
  },
  {
    by: "Rosa",
    title: "Who waters the flowers at the station?",
    body: "They are fresh every morning, and nobody has ever seen a can. The stationmaster swears it isn't him. His shoes are wet.\nIf you know more, keep it to yourself. Some secrets make a town.",
    tags: "city,secrets",
    said: [["Mila", "His shoes are always wet. He fishes."]],
  },
  {
    by: "Old Piet",
    title: "How districts change hands",
    body: "Cities fight over their districts, post by post. Whoever wants to help needs a weapon, some training and a friend who stands beside them.\nThose who would rather not fight can still decide where the money goes.",
    tags: "war,help",
  },
  {
    by: "Klara",
    title: "The library that is still a promise",
    body: "We asked where it is going to stand. The mayor showed us a meadow. We asked when. The mayor showed us the meadow again.\nIt's a very nice meadow. We read there on Sunday, until it rained.",
    tags: "city,books",
    said: [["Nadia", "Bring the books and I'll bring a roof."]],
  },
  {
    by: "Oskar",
    title: "Shares for beginners, by one who was",
    body: "A share is a slice of somebody else's trouble. In good months it pays you for that.\nI bought my first ones because I liked the logo. The logo is still very good.",
    tags: "shares,advice",
  },
  {
    by: "Rosa",
    title: "Two mayors and one umbrella",
    body: "They met at the border in the rain, each to open a bridge that the other one had paid for. There was a single umbrella.\nNobody remembers the speeches. Everybody remembers who held the umbrella.",
    tags: "politics,bridges",
    said: [["Henrik", "It was mine, and I never got it back."]],
  },
];

/** What townspeople say when an article leaves them with nothing else to say. */
export const remarks = [
  "Well written! I read it aloud at breakfast.",
  "I'd have said it shorter, but not better.",
  "My neighbor says the opposite, and he's usually wrong.",
  "Finally somebody says it.",
  "Is there a second part?",
  "I cut this out and put it on the wall.",
] as const;

/** To what a player says under an article. */
export const answers = [
  "That's a point. I should have asked you before I wrote this.",
  "You are the first to notice. Coffee?",
  "I'll look into it for the next issue.",
  "Half the town says so, the other half hasn't read it yet.",
  "Write it down properly, and I'll read yours!",
] as const;
