/*
 * Opens the harbour, the houses and the airport on scripted replies and checks what the player
 * sees, what is sent and which screens are open afterwards. A shared opener starts the app with
 * the header and the place; small builders make the bodies of the replies. Where a list holds
 * several replies for one pointer, they stand for successive requests, so their order matters.
 * Some tests hold a reply back to look at the moment in between.
 */
import { expect, it, vi } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../controllers/test-server";
import type { Homes } from "../requests/replies/house";
import type { Harbour } from "../requests/replies/port";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * The header is refused unless a test scripts it, so by default the place has to manage with the
 * level it tells itself.
 */
const frame: Script = { "user.info.short": [refusal()] };

/** Opens a screen as its place in the city, under a header. */
async function openPlace(id: "port" | "house" | "airport" | "port/rename-yacht", script: Script) {
  const client = await startApp({ ...frame, ...script });
  client.app.shortInfo.init();
  client.app.screens.main(id);
  await everythingOpened();
  return client;
}

/**
 * Without further arguments the player has no yacht. The level is the place's own, which may
 * differ from the header's.
 */
const harbour = (level: number, ...yachts: Part<Harbour["user"]["UserShip"]>) => ({
  body: {
    currentLevel: level,
    user: { UserShip: yachts, UserProfession: { level: 1, experience: 0, nextLevelExp: 10 } },
    fishing: { energy: 10 },
    new_yacht: { price: 12_999.5, currency: "zd" },
  },
});
const caught = { body: { fishing_report: { fish_count: 3, experience: 4, fishing_exp: 2 } } };

// The second half forbids buying alone and draws again: the button is disabled then, but must
// still read 12 999.50.
it("tells the whole price of a yacht, also to those who can't buy one yet", async () => {
  const { app } = await openPlace("port", { port: [harbour(9)] });
  expect(texts(".js-buy-ship .js-currency")).toEqual(["12 999.50"]);
  app.levelAccessConfig.isAvailable = (_, action) => action !== "UserBuyShip";
  app.screens.current?.render();
  expect(texts(".c-btn:disabled .js-currency")).toEqual(["12 999.50"]);
});

// An empty array stands where the profession would be. No level may be shown for it, yet fishing
// is offered.
it("calls nobody a fisher of level 0 who has never been one", async () => {
  const { body } = harbour(9);
  const newcomer = { ...body, user: { UserShip: [], UserProfession: [] } };
  await openPlace("port", { port: [{ raw: newcomer }] });
  expect([texts(".c-level"), shown(".js-fish").length]).toEqual([[], 1]);
});

// Fishing needs level 5 here and the header tells 5 in both rows. A place loaded at level 4
// therefore opens its gate, while one that tells 0 keeps it shut whatever the header says.
it.each([
  ["lets players in who have reached the level since the place was loaded", 4, 1],
  ["lets nobody in where the place tells no level", 0, 0],
])("%s", async (_, level, buttons) => {
  const { app } = await openPlace("port", {
    port: [harbour(level)],
    "user.info.short": [{ body: { currentLevel: 5 } }],
  });
  // The rule is replaced after the screen was drawn, so it takes effect with the next `render`.
  app.levelAccessConfig.isAvailable = (level) => level >= 5;
  app.screens.current?.render();
  expect(shown(".js-fish")).toHaveLength(buttons);
});

it("tells what was caught once the header has loaded, though that failed", async () => {
  const header = later();
  // The first header reply serves the opening, the second the load that follows the catch. That
  // one is held back, so the popup has something to wait for.
  const { app, open } = await openPlace("port", {
    port: [harbour(9)],
    "port.fish": [caught],
    "user.info.short": [refusal(), header.said],
  });
  const completed = vi.fn();
  app.vent.on("port:fishing_completed", completed);
  await tap(".js-fish");
  expect(open()).toEqual(["port"]);
  // Nothing but the harbour may be open before this answer, although the catch is already known.
  header.say(undefined);
  await everythingOpened();
  expect(open()).toContain("port/fishing-popup");
  expect(completed).toHaveBeenCalledOnce();
});

// An empty name is stopped before anything is sent and the dialog stays. "Gull" is sent, and the
// dialog closes with the words of the reply.
it.each([
  ["", "Specify the name", [], true],
  ["Gull", "Painted", ["port.ship.rename"], false],
] as const)("names a yacht %j", async (name, said, sent, stays) => {
  // The error arrives as the string "0" while the view compares with the number 0, so this row
  // also covers the conversion on the way.
  const { app, open, actions } = await openPlace("port", {
    port: [harbour(9, { id: 4, name: "", prestige: 100 })],
    "port.ship.rename": [{ raw: { error: "0", setFlash: [{ msg: "Painted" }] } }],
  });
  app.screens.dialog("port/rename-yacht");
  await everythingOpened();
  const [field] = shown("input[name=name]");
  (field as HTMLInputElement).value = name;
  await tap(".js-save-changes");
  expect(texts(".js-msg")).toEqual([said]);
  expect(actions()).toEqual(sent);
  expect(open().includes("port/rename-yacht")).toBe(stays);
});

/**
 * A pair of key and value, as `Object.fromEntries` takes it, so the offers become an object keyed
 * by id.
 */
const offer = (id: number, type_name: string, currency: string, price: number) => [
  id,
  { UserHomeType: { id, name: `Home ${id}`, type_name, icon: "", currency, price } },
];
const homes = (flatExchange: Part<Homes["flatExchange"]>) => ({
  body: {
    userHomes: [],
    homeTypeOffers: Object.fromEntries([offer(1, "flat", "zg", 4), offer(2, "house", "zd", 9500)]),
    flatExchange,
  },
});
/**
 * By default another player sells a flat as lot 77 for 25 000.50. Passing `{}` leaves nothing on
 * sale, since a default applies to `undefined` alone.
 */
const house = (
  flatExchange: Part<Homes["flatExchange"]> = { id: 77, price: 25_000.5 },
): Script => ({
  "house.info": [homes(flatExchange)],
  "inventory.furniture": [{ body: { furniture: { itemsArray: [] } } }],
  "house.buy": [fine],
});

// Home 1 costs 4 zgold, or 25 000.50 zdollars after one click on its switch. Home 2 keeps its 9
// 500 zdollars with the switch on, and its request has "zg" and no lot.
it.each([
  ["a flat", 1, 0, "4", "zg", { currency: "zg", exchangeId: 77 }],
  ["another player's flat", 1, 1, "25 000.50", "zd", { currency: "zd", exchangeId: 77 }],
  [
    "a house, though the flat's switch is on",
    2,
    1,
    "9 500",
    "zd",
    { currency: "zg", exchangeId: undefined },
  ],
])(
  "buys %s for what its own card shows",
  async (_, homeTypeId, switches, amount, currency, sent) => {
    const { app } = await openPlace("house", house());
    // Watched from here on, so that the loads made while opening are not among the calls.
    const ask = vi.spyOn(app.server, "ask");
    for (let count = 0; count < switches; count += 1) shown(".o-switcher")[0]?.click();
    await tap(`.js-buy[data-home-type-id="${homeTypeId}"]`);
    expect(texts(".js-msg")[0]).toContain(`Home ${homeTypeId} per ${amount}`);
    expect(shown(`.js-msg .o-icon--${currency === "zg" ? "zgold" : "zdollar"}`)).toHaveLength(1);
    await tap(".js-confirm");
    // `toEqual` treats a key that is `undefined` like one that is absent, so the row for the house
    // passes either way.
    expect(ask.mock.calls).toEqual([["house.buy", { homeTypeId, ...sent }, expect.anything()]]);
  },
);

it("has no other price for a flat that nobody sells", async () => {
  await openPlace("house", house({}));
  await tap(".o-switcher");
  expect(texts(".js-msg")).toEqual(["No zdollars lots in trade center"]);
});

// The first load of the furniture fails with status 500, and the tap leaves the house open alone.
// The second tap must ask again rather than keep the failure, and then finds the chair.
it("looks again for furniture where that could not be loaded", async () => {
  const home = { UserHome: { id: 1, home_type_id: 1 }, furniture_slots_count: 1 };
  const chair = { UserItem: { id: 5 }, ItemType: { name: "Chair" } };
  const { open } = await openPlace("house", {
    "house.info": [{ body: { userHomes: [home] } }],
    "inventory.furniture": [{ status: 500 }, { body: { furniture: { itemsArray: [chair] } } }],
  });
  await tap(".js-put-furniture");
  expect(open()).toEqual(["house"]);
  await tap(".js-put-furniture");
  expect(texts(".js-select")).toEqual(["Chair"]);
});

const flights = (city_name: string) => ({
  body: { currentLevel: 9, city_id: 1, city_name, flights: [{ city_id: 2, name: "Port Avera" }] },
});
const price = {
  body: { toCity: { current: "Lindholm", name: "Port Avera", price: 60, energy: 20 } },
};

// The reply to the flight is held back: until it comes the popup stays open, and afterwards the
// success popup has taken its place. The flight must have been sent once.
it("lets nobody pay for a second flight, and shows the new city in its language", async () => {
  const arrival = later<"airport.flyToCity">();
  // Two replies for the flights: one for opening the airport, one with the new city's name for the
  // load after arrival.
  const { app, open, actions } = await openPlace("airport", {
    "airport.flights": [flights("Lindholm"), flights("Port Avera")],
    "airport.price": [price],
    "airport.flyToCity": [arrival.said],
  });
  const setLocale = vi.spyOn(app.translations, "setLocaleAndFetch").mockResolvedValue();
  const reconnect = vi.spyOn(app.chat, "reconnect").mockReturnValue();
  await tap(".js-select-flight");
  await tap(".js-fly");
  expect(open()).toEqual(["airport", "airport/popup"]);
  arrival.say({ body: { locale: "fr" } });
  await everythingOpened();
  expect(actions()).toEqual(["airport.flyToCity"]);
  expect(open()).toEqual(["airport", "common/success-popup"]);
  // The language is set once, to the "fr" of the reply, and the chat reconnects once, called
  // without arguments.
  expect([setLocale, reconnect].map(({ mock }) => mock.calls)).toEqual([[["fr"]], [[]]]);
  await tap(".js-ok");
  expect(texts(".js-select-flight")[0]).toMatch(/^Port Avera/);
});

// The counterpart of the test above: the refusal's words appear over the airport, and the chat
// keeps its connection.
it("stays in the city when the flight is refused", async () => {
  const { app, open } = await openPlace("airport", {
    "airport.flights": [flights("Lindholm")],
    "airport.price": [price],
    "airport.flyToCity": [refusal("Fog")],
  });
  const reconnect = vi.spyOn(app.chat, "reconnect").mockReturnValue();
  await tap(".js-select-flight");
  await tap(".js-fly");
  expect([open(), texts(".js-msg")]).toEqual([["airport", "common/info-popup"], ["Fog"]]);
  expect(reconnect).not.toHaveBeenCalled();
});
