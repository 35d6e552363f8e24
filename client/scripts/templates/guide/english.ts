import type { Guide } from "../guide";

/** Every figure and every name of a button is as the player finds it. */
export const english: Guide = {
  folder: "./images/guide",
  title: "Welcome to the city!",
  introduction:
    "You arrive with two loaves of bread, a motorcycle helmet, an armchair and 100 dAdizuro. What becomes of you is up to you: a baker or an engineer, a quiet angler or the talk of the town. These pages take you through your first days.",
  sections: [
    {
      title: "Install the game",
      texts: [
        "There is nothing to install: the game runs in your browser, on a computer or a phone. The phone app takes you to the same city, with the same name and password.",
        "Tap “New player” to move in. In the app, “Quick start” lets you in at once, and you choose a name and a password later, in the settings.",
      ],
      pictures: { start: "The sign-in", "sign-up": "The form for new players" },
    },
    {
      title: "First steps",
      texts: [
        "Choose a face, a name and a city. Most people in a city speak one language, so take a city where you understand your neighbors.",
        "A welcome present waits behind the door: 500 dAdizuro for everyday use, 5 zGold, which is hard to come by, and two energy drinks.",
        "The bar at the top shows your health, your energy, your money and your level. Everything else is in the menu, at the top left.",
      ],
      pictures: { bonus: "The welcome present", menu: "The menu" },
    },
    {
      title: "What a newcomer can do",
      texts: [
        "Work, train, fish: nearly everything takes energy. You have 100, and a point comes back every six seconds. After ten minutes you are as good as new.",
        "Nearly everything brings experience, too, and with it new levels. Level 2 brings you 100 energy, 100 dAdizuro and an award that you choose yourself. Each level after it pays more.",
        "New levels open new places: the stadium at level 2, fishing at level 3, flights to other cities at level 5.",
        "Stuck? Ask in the chat, at the top right. Somebody always knows.",
        "Stay in touch with people you like: in the menu, “Communication” leads to your friends, and to messages that wait for those who are away.",
      ],
      pictures: { "level-up": "A new level", chat: "The chat" },
    },
    {
      title: "Quests, and one for every day",
      texts: [
        "People here need your help, and they pay for it. Begin with “Your first job”, which brings 100 dAdizuro, and “Meet the neighbors”, which brings 1 zGold.",
        "Take a quest before you set to work: what you did earlier rarely counts. And when it is finished, tap “Get the award”. Nobody pays you before that.",
        "After your first award, each day brings a quest of its own: train, work, fight and eat before the time is over. Do it day after day, and its prize grows from 100 dAdizuro to 700.",
      ],
      pictures: { quest: "A quest", daily: "The quest of the day" },
    },
    {
      title: "Your inventory",
      texts: [
        "Tap your face at the top left to see what you wear and what you carry. Tap a thing to see what it is good for.",
        "Put on the helmet: it gives you 10 more health. Then open the parcel from home. Somebody has hidden 120 dAdizuro between the socks.",
        "Tired? A loaf of bread gives you 5 energy at once, and for half an hour the rest comes back faster. An energy drink gives you 50.",
      ],
      pictures: { backpack: "The inventory", item: "What bread is good for" },
    },
    {
      title: "Buy and sell",
      texts: [
        "Open the menu, then “Economy” and “Trade center”. Under “Buy” you find everything that people in all cities sell, from bread to grand pianos. Compare what each of them asks, tap the cart and say how many you want.",
        "Under “Sale” you offer things of your own. The form shows what others ask for the same thing. Ask about as much, and somebody usually buys within minutes; at one and a half times as much nobody does.",
        "Putting up a lot costs 5 percent of its price, and it stays for a week. You don't have to wait beside it: the menu counts in “Feed” what has been sold.",
        "Look at “City purchases”, too. There your city says what it needs, and it pays at once.",
      ],
      pictures: { lots: "What bread costs", "new-lot": "A new lot" },
    },
    {
      title: "Jobs and professions",
      texts: [
        "Open the menu, then “Economy” and “Job”. The labor exchange lists seven professions, and each has a job for a complete beginner.",
        "You see beforehand what work brings: at first, about 100 to 140 dAdizuro for 100 energy. Don't look at the wage alone, since good machines help you to make more.",
        "Practice pays. Your first 100 energy take you to the next level of your profession: you make a tenth more, and better jobs are open to you. You can quit at any time and keep what you have learned.",
      ],
      pictures: { vacancies: "Open places for engineers", job: "Your job" },
    },
    {
      title: "Stadium, port and hospital",
      texts: [
        "At the stadium you get stronger, quicker and tougher. But whoever trains more than 100 energy without a rest gets hurt. A minor injury heals by itself in 20 minutes, or at once in the hospital for 15 dAdizuro.",
        "From level 4 you can train with a coach, from 12 dAdizuro for 100 energy. You learn faster, and you don't get hurt.",
        "At the port, 10 energy bring you one to three fish, and more of them with practice. Each fish that you eat gives 4 energy back.",
        "From level 8 you can buy a license and earn money as a coach or a doctor yourself.",
      ],
      pictures: { stadium: "The stadium", catch: "A good catch" },
    },
    {
      title: "The military base",
      texts: [
        "Gangs trouble every city, and from level 2 you can do something about it: in the menu, “Military” and “Military base”, then “Urban gangs”. The first bandit takes 10 energy and carries 12 dAdizuro. Beat him three times, and a tougher one comes.",
        "From level 3 you can test yourself against others: in the menu, “Military” and “Military base”. A fight takes 10 energy. Your opponent is whoever looks for one at the same time, or else one of the townspeople near your level.",
        "If you win, you get 5 combat tokens, and 1 if you lose. Spend them in the “Shop” beside it on what you need next time: 50 bullets for 3, two first-aid kits for 4. The battle log shows what your opponent did better.",
        "Whoever hits hard rises in rank, and each new rank brings 5 points for your combat skills. If your health is below 20, nobody lets you fight: go to the hospital first.",
      ],
      pictures: { gangs: "Bandits who wait for you", duel: "Two who have fought" },
    },
    {
      title: "How to get rich quickly",
      texts: [
        "Don't let your energy rest at 100, where no more comes back. Look in often and use it up.",
        "Stay with one profession. At its level 3, most of them pay 50 percent more.",
        "Bring your friends: in the menu, below “Communication”, “Referrals” has a link for them. Each level that one of them reaches brings you money, too, 40 dAdizuro for level 2 and 60 for level 3.",
        "And when you are tired of your friend's sofa: the apartment above the bakery costs 4 zGold. You have had 5 since your first day.",
      ],
      pictures: { pay: "Pay for 100 energy", house: "Homes on sale" },
    },
    {
      title: "Your first business",
      texts: [
        "From level 6 you can open a company of your own: in the menu, “Economy” and “Business”. A bakery costs 600 dAdizuro, and with it comes flour for 30 loaves of bread.",
        "Work there yourself at first. Nobody pays you for it, but 50 energy make about five loaves, and all of them are yours to sell: in the company's storage, “Sale” leads to the market.",
        "Later others can work for you. People want 12 dAdizuro for each production point, so put some money into the company before you look for them.",
        "Does it pay? “Company reports” tells you for 20 dAdizuro how much was made and sold. A loaf costs 12 dAdizuro in wages and 1 in flour. Sell it for 15, and you have earned something; as long as it lies in the storage, you have not.",
        "Do you have an idea for a better bread? Open the menu, then “Economy” and “Laboratory”, and tap “Recipe”. With each ingredient you see what it will be good for, and what the recipe costs.",
        "The recipe goes into your inventory. Use it there for a company that makes such things, and from then on it makes yours.",
        "Corporations own many companies and belong to their shareholders. Under “Shares” in the trade center you can buy some at any level. Whenever the corporation pays a dividend, you get your part for each of them.",
        "In the menu, “Economy”, “Business” and “My corporations” show you which ones you have a share in. Under “Management” everybody can suggest something and vote: one share is one vote, and more than half of them decide at once.",
        "From level 12 you can found a corporation yourself, for 100 zGold. All its 1000 shares are yours then, until you sell some.",
      ],
      pictures: {
        company: "A bakery",
        report: "What a company has made and sold",
        corporation: "A corporation's money",
      },
    },
    {
      title: "The big fights",
      texts: [
        "Every ten minutes two cities meet in the Big Fight. The menu says when, and from level 6 you can take part: each punch brings your city points. The first costs 20 dAdizuro, each one after it 20 more, and from the fifth on 1 zGold.",
        "If your city wins, everybody who has fought for it gets 300 dAdizuro and two energy drinks, and the best of them 5 zGold, too. So one punch always pays, as long as your city wins.",
        "Cities also fight for each other's districts. When yours attacks or is attacked, the menu says so, and from level 8 you can help: at the military base, “Capture districts” and “To battle” open the map.",
        "Red posts with a triangle belong to the city that attacks, blue ones with a shield to the city that defends. Tap a yellow one: nobody holds it, and both can send clones there. Each clone takes 20 energy and fights with what you wear.",
        "When the time at the foot of the map is up, the clones fight. Whoever wins a post threatens those next to it. After eight rounds the district goes to the city with more posts.",
      ],
      pictures: {
        "big-fight": "A Big Fight",
        "district-map": "A district that two cities fight for",
      },
    },
    {
      title: "Politics",
      texts: [
        "Each city is ruled by those who live there. In the menu, “Politics” and “City Hall” show what your city earns, what it pays for work, and what its government is voting on right now.",
        "From level 5 you can join a party: “Parties” is just above. Somebody there has to let you in, unless the party takes everybody. From level 10 you can found one yourself, for 20 zGold.",
        "When your city elects its parliament or a mayor, the menu says so. You have one vote, whatever your level. From level 10 people can vote for you, too: standing for mayor costs 500 dAdizuro.",
      ],
      pictures: { parties: "The parties of a city", election: "An election" },
    },
    {
      title: "Newspapers",
      texts: [
        "What you read here was written by players. In the menu, “Communication” and “News” show the newspapers that you have subscribed to, and “Latest news” all others.",
        "If you like an article, let its writer know. From level 4 you can also write what you think of it. You can leave some money for the next one, too.",
        "From level 9 you can open a newspaper of your own, for 5000 dAdizuro. Write about what others would like to know: prices, wars, whom to vote for.",
      ],
      pictures: { news: "What is new", article: "An article" },
    },
  ],
};
