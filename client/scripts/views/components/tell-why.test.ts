/*
 * Runs five actions that take energy against a server that refuses each of them, and looks at the
 * popup that tells the player why. Every case names the screen to open, the button to tap and the
 * replies it needs. Each is played twice, with too little energy and with plenty, since only the
 * first may offer a way to more.
 */
import { expect, it } from "vitest";
import type { App } from "../../app";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { everythingOpened, shown, startApp, tap } from "../../test-app";

const tired = [refusal("You are tired")];
const gang = { bands: [{ id: 7 }], progress: [{ availableRank: 1, ranks: [{ energy: 10 }] }] };

it.each<[string, (screens: App["screens"]) => void, string, Script]>([
  [
    "fishing",
    (to) => to.main("port"),
    ".js-fish",
    { port: [{ body: { currentLevel: 9, fishing: { energy: 10 } } }], "port.fish": tired },
  ],
  [
    "a fight against a gang",
    (to) => to.main("military-base/gangs"),
    ".js-fight",
    { "military.pve.gangs": [{ body: gang }], "military.pve.fight": tired },
  ],
  [
    "a duel",
    (to) => to.main("military-base/pvp"),
    ".js-fight",
    { "military.pvp.info": [{ body: { energyCost: 10 } }], "military.pvp.fight": tired },
  ],
  [
    "a flight",
    (to) => to.modal("airport/popup", { cityId: 2, fromCityId: 1 }),
    ".js-fly",
    { "airport.price": [{ body: { toCity: { energy: 10 } } }], "airport.flyToCity": tired },
  ],
  [
    "work for a corporation",
    (to) => to.dialog("corporative_companies/common", { companyId: 3 }),
    ".js-begin-work",
    {
      "business.companyInfo": [{ body: { managerJobInfo: { profession_name: "Baker" } } }],
      "business.company.effects": [fine],
      "work.beginWork": tired,
    },
  ],
])("leads whoever is too tired for %s to more energy", async (_, open, hook, script) => {
  // The refusal is the same in both rounds. With a cost of 10, an energy of 5 lacks some and shows
  // one way to buy more; 50 is enough and shows none.
  for (const [energy, ways] of [
    [5, 1],
    [50, 0],
  ] as const) {
    // The case's own replies come last, so they would win over the shared ones.
    const { app } = await startApp({
      "military.info": [{ body: { level: 9 } }],
      "user.info.short": [{ body: { user: { User: { energy } } } }],
      ...script,
    });
    // The header must know the player's energy before the tap: without it tellWhy puts the cost in
    // its place, and 10 < 10 never finds a lack.
    app.shortInfo.init();
    open(app.screens);
    await everythingOpened();
    await tap(hook);
    expect([shown(".js-ok").length, shown(".js-energy-buy").length]).toEqual([1, ways]);
  }
});
