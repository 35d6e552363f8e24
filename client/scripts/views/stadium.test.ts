/*
 * Runs the stadium and the dialogs around it in a started app, with scripted server replies. A
 * shared start function opens the screen, watches the calls to the server and collects what is
 * announced on the vent; the tests then tap through the page and compare three things: the
 * requests sent, the injuries announced and the stack of open screens. The first group covers
 * training alone and the level gates, the second covers choosing, using and dropping a trainer.
 */
import { describe, expect, it, vi } from "vitest";
import { later, refusal, type Script } from "../controllers/test-server";
import type { Trained, Trainer } from "../requests/replies/stadium";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * The skills get the ids 1 and 2 in this order, so a request with skill 2 proves a choice, while 1
 * is what an untouched page sends. The level of 5 matters to the test of the gates.
 */
const sport = (energy: number) => ({
  currentLevel: 5,
  basic_practice_energy: 100,
  user: {
    User: { energy },
    UserSportSkill: ["Strength", "Agility"].map((title, index) => ({
      sport_skill_type_id: index + 1,
      title,
      level: 2,
      experience: 5,
      nextLevelExp: 20,
    })),
  },
});

/**
 * Any effect above zero counts as an injury when the player trains alone; the default of 0 leaves
 * the player unhurt.
 */
const trained = (traumasEffect = 0): Trained => ({
  traumasEffect,
  practice_report: { experience: 10, skill_exp: 50 },
});

/**
 * At 50 energy the coefficient of 1.5 makes 75 experience, and the price of 20 for each 100 energy
 * makes 10.00.
 */
const program = { id: 7, licence_id: 8, price: 20, currency: "zg", coefficient: 1.5 } as const;
const trainer = (username: string): Trainer => ({
  User: { id: 3, username, avatar: "3", energy: 80 },
  UserLicense: { licence_level: 2 },
  CoachProgram: program,
});

/**
 * The script is spread last, so a test replaces the replies to a pointer as a whole. The header's
 * own load is refused by default, which keeps its data out of these tests.
 */
async function startAtStadium(energy: number, script: Script = {}) {
  const client = await startApp({
    "user.info.short": [refusal()],
    "user.info.sport": [{ body: sport(energy) }],
    "stadium.train": [{ body: trained() }],
    "stadium.trainWithTrainer": [{ body: trained(5) }],
    "stadium.coefficientsAndMinPrice": [
      {
        body: {
          user_coefficient: { CoachProgram: program },
          result: [[{ coefficient: 1.5, min: 20, currency: "zg" }]],
        },
      },
    ],
    "stadium.trainersByParam": [
      { body: { SportActivities: { programs: [trainer("Mira")] }, has_next: true } },
      { body: { SportActivities: { programs: [trainer("Jonas")] } } },
    ],
    ...script,
  });
  const { app } = client;
  // The spy has to be in place before the screen opens, or the first calls would be missing from
  // what sentWith finds.
  const call = vi.spyOn(app.server, "call");
  app.shortInfo.init();
  app.screens.main("stadium");
  await everythingOpened();
  /** With what the client has sent this. */
  const sentWith = (wanted: string) =>
    call.mock.calls.filter(([pointer]) => pointer === wanted).map(([, options]) => options);
  const heard: unknown[] = [];
  // Each finished training adds one entry, so an empty list means that none was announced and
  // [false] that one passed without injury.
  app.vent.on("stadium:trained", ({ injured }) => heard.push(injured));
  return { ...client, sentWith, heard };
}

const figures = () => texts(".js-experience-value, .js-coefficient, .js-price");

describe("training", () => {
  it("takes what the energy allows of what was chosen, for the chosen skill", async () => {
    // With 40 energy the first choice of 50 is out of reach, so the page falls back to 10, which
    // is what the request carries too.
    const { sentWith, heard, open } = await startAtStadium(40);
    await tap("[data-skill-id='2']");
    expect(figures()).toEqual(["10"]);
    await tap(".js-train");
    expect(sentWith("stadium.train")).toEqual([{ skillId: 2, energy: 10 }]);
    expect(heard).toEqual([false]);
    expect(open()).toEqual(["stadium", "stadium/training-popup"]);
    await tap(".js-repeat");
    expect(sentWith("stadium.train")).toHaveLength(2);
  });

  it("sends nothing without enough energy for the least", async () => {
    // One less than the least choice of 10.
    const { actions } = await startAtStadium(9);
    await tap(".js-train");
    expect(texts(".js-msg")).toEqual(["Not enough energy"]);
    expect(actions()).toEqual([]);
  });

  it("tells of an injury below the result", async () => {
    // Trained alone, an effect of 5 is an injury, unlike in the test with a trainer further down.
    const { heard, open } = await startAtStadium(100, { "stadium.train": [{ body: trained(5) }] });
    await tap(".js-train");
    expect(heard).toEqual([true]);
    // Closing the result uncovers the injury popup, which was opened first and lay below it.
    await tap("[data-reset-energy]");
    expect(open()).toEqual(["stadium", "stadium/injury-short-popup"]);
    expect(texts(".c-gain strong")).toEqual(["-5%", "-5%", "-5%"]);
  });

  it("tells why it was refused, and of no result", async () => {
    const { heard, open } = await startAtStadium(100, { "stadium.train": [refusal("Closed")] });
    await tap(".js-train");
    expect(texts(".js-msg")).toEqual(["Closed"]);
    expect([heard, open()]).toEqual([[], ["stadium", "common/info-popup"]]);
  });

  it("tells somebody who has left of the result, and lets them train again from there", async () => {
    // The reply is held back until the player has moved to the guide, so that it arrives at a
    // screen that is no longer the stadium.
    const answer = later<"stadium.train">();
    const client = await startAtStadium(100, { "stadium.train": [answer.said] });
    await tap(".js-train");
    client.app.screens.main("guide");
    await everythingOpened();
    answer.say({ body: trained(0) });
    await everythingOpened();
    expect(client.open()).toEqual(["guide", "stadium/training-popup"]);
    // The popup still holds the function of the view that was left, so the second request goes out
    // without a return to the stadium.
    await tap(".js-repeat");
    expect(client.sentWith("stadium.train")).toHaveLength(2);
    expect(client.open()).toEqual(["guide", "stadium/training-popup"]);
  });

  it("opens at its level, and trainers at theirs", async () => {
    const { app } = await startAtStadium(100);
    const from = vi.spyOn(app.levelAccessConfig, "availableFrom");
    // The player is at level 5: training opens exactly at its level, while every other action, the
    // trainers included, asks for 6 and stays closed.
    from.mockImplementation((action) => (action === "UserTraining" ? 5 : 6));
    app.screens.main("stadium");
    await everythingOpened();
    expect(shown(".js-train")).toHaveLength(1);
    expect(shown(".js-goto-choose-trainer")).toEqual([]);
    // Replaces the implementation above, so training now asks for level 6 as well and a notice
    // stands in for the page.
    from.mockReturnValue(6);
    app.screens.main("stadium");
    await everythingOpened();
    expect([shown(".js-train"), texts(".c-stand-in__title")]).toEqual([[], ["Access is denied"]]);
  });
});

describe("a trainer", () => {
  async function open(script?: Script) {
    const client = await startAtStadium(100, script);
    await tap(".js-goto-choose-trainer");
    return client;
  }

  it("comes back to the stadium with the player, trains for a price and hurts nobody", async () => {
    const header = later();
    // The first load of the header is refused at the start; the second, which the paid training
    // sets off, waits until the test answers it.
    const said = { "user.info.short": [refusal(), header.said] };
    const { heard, open: stack, sentWith } = await open(said);
    await tap(".js-select-coef");
    expect(stack()).toHaveLength(3);
    await tap(".js-choose-program");
    expect(stack()).toEqual(["stadium"]);
    // Experience, coefficient and price: 50 energy times 1.5 is 75, and 20 times 50/100 is 10.00.
    expect(figures()).toEqual(["75", "1.5", "10.00"]);

    await tap(".js-train");
    const options = { skillId: 1, energy: 50, programId: 7, licenseId: 8 };
    expect(sentWith("stadium.trainWithTrainer")).toEqual([options]);
    // The request is out, but nothing is announced or opened before the header has had its answer.
    expect([heard, stack()]).toEqual([[], ["stadium"]]);
    header.say(undefined);
    await everythingOpened();
    // The scripted reply has an effect of 5, yet no injury is announced, because a trainer was
    // there.
    expect(heard).toEqual([false]);
    expect(stack()).toContain("stadium/training-popup");
    expect(stack()).not.toContain("stadium/injury-short-popup");
  });

  it("can be oneself, and goes when told to", async () => {
    const { open: stack } = await open();
    // Tapped in the first dialog, without opening the list, this picks the program under
    // user_coefficient, the player's own.
    await tap(".js-choose-program");
    expect(stack()).toEqual(["stadium"]);
    await tap(".js-delete-trainer");
    // Without a trainer the coefficient and the price disappear and the experience equals the
    // energy again.
    expect(figures()).toEqual(["50"]);
  });

  it("is looked for by name, in an order that keeps the name and is remembered", async () => {
    const { open: stack, sentWith } = await open();
    const type = async (selector: string, value: string) => {
      const [field] = shown(selector) as HTMLInputElement[];
      if (!field) throw new Error(`There is no ${selector}`);
      field.value = value;
      // The event has to bubble, as the views name their hooks in a map of events and do not
      // listen on the field itself.
      field.dispatchEvent(new Event("change", { bubbles: true }));
      await everythingOpened();
    };
    // Two letters are too few to open the list, so the stack stays at the stadium and the first
    // dialog; three are enough.
    await type(".js-name", "ab");
    expect(stack()).toHaveLength(2);
    await type(".js-name", "abc");
    await tap(".js-list-load-more");
    expect(texts(".c-person b")).toEqual(["Mira", "Jonas"]);
    // The exclamation mark is dropped before the request, which asks for "Jonas".
    await type(".js-name", "Jon!as");
    await type(".js-sort-select", "price-desc");
    const asked = sentWith("stadium.trainersByParam");
    const search = { coefficient: undefined, sortField: "price" };
    // Loading more raises the page to 2, while a new name or a new order starts again at 1. The
    // name survives the change of order.
    expect(asked).toEqual([
      { ...search, page: 1, name: "abc", order: "asc" },
      { ...search, page: 2, name: "abc", order: "asc" },
      { ...search, page: 1, name: "Jonas", order: "asc" },
      { ...search, page: 1, name: "Jonas", order: "desc" },
    ]);
    await tap(".js-back");
    expect(stack()).toHaveLength(2);
    await tap(".js-select-coef");
    // This list is a new view, so the falling order can only come from the store.
    expect(sentWith("stadium.trainersByParam").at(-1)).toMatchObject({ order: "desc" });
    // Otherwise the stored order would carry over to whatever runs next in the same storage.
    localStorage.removeItem("trainers_sort");
  });
});
