/*
 * Follows quests from the offer to the prize. Quests are taken, completed and listed by requests,
 * while the deeds that advance them are reported directly with `did`. Each test has a new town
 * with Anna signed in, and moves the clock by whole days to reach the next period. Live events are
 * drained from her mailbox and shortened to strings, so that their order can be compared too.
 */
import { beforeEach, describe, expect, it } from "vitest";
import type { LiveEvent } from "../../client/scripts/requests/live-events";
import { openTown, type Town } from "../test-device";
import { itemTypes } from "../world/item-types";

const day = 24 * 60 * 60 * 1000;

let clock: Town["clock"];
let phone: Town["phone"];
let anna: Town["anna"];

beforeEach(async () => {
  ({ clock, phone, anna } = await openTown());
});

/** The quests of a list by their codes. */
async function list() {
  const { newQuests, npcQuestsInProgress, completedQuests, daily } = await phone.call("quests", {});
  // A list that is missing from the reply counts as empty.
  const codes = (cards: typeof newQuests = []) => cards.map(({ Quest }) => Quest.cid);
  return {
    daily,
    onOffer: codes(newQuests),
    active: codes(npcQuestsInProgress),
    ended: codes(completedQuests),
  };
}

/**
 * Searches the offers only, so a code that is taken, completed or not yet open stops the test with
 * its name in the message.
 */
async function idOf(cid: string): Promise<number> {
  const { newQuests = [] } = await phone.call("quests", {});
  const id = newQuests.find(({ Quest }) => Quest.cid === cid)?.Quest.id;
  if (!id) throw new Error(`The quest ${cid} is not on offer`);
  return id;
}

/**
 * Returns the id because `idOf` can't find the quest any more once it is taken.
 */
async function take(cid: string): Promise<number> {
  const questId = await idOf(cid);
  expect(await phone.call("quests.takeQuest", { questId })).toEqual({});
  return questId;
}

/** Everything that the player's client has been told since the last time. */
function news(): LiveEvent[] {
  const events: LiveEvent[] = [];
  // Signs on again after each event, so that the next one in the mailbox is heard as well. This
  // has to happen within `listen`, since the events are returned without waiting.
  const hear = (event: LiveEvent) => {
    events.push(event);
    anna.mailbox.listen(hear);
  };
  anna.mailbox.listen(hear);
  // Signs off at the end, so that later events wait for the next call and don't end up in this
  // array.
  anna.mailbox.leave(hear);
  return events;
}

const brief = (event: LiveEvent) => {
  // A popup becomes its condition and count, such as "Work 1/1". One without data falls through to
  // its bare type.
  if (event.type === "quest_popup" && event.data) {
    const { subcondition, current_value, need_value } = event.data;
    return `${subcondition} ${current_value}/${need_value}`;
  }
  const isQuest = event.type === "quest_finished" || event.type === "quest_available";
  return isQuest ? `${event.type} ${event.data.quest.cid}` : event.type;
};

describe("a quest", () => {
  it("leads from the offer over what the player does to a prize that is paid once", async () => {
    expect(await list()).toMatchObject({
      daily: undefined,
      onOffer: ["tutorial_job", "first_words"],
      active: [],
    });
    const questId = await take("tutorial_job");
    expect(await list()).toMatchObject({ onOffer: ["first_words"], active: ["tutorial_job"] });

    // Each report meets one condition, and the end is announced after the second. The energy spent
    // is no condition of this quest and brings no popup.
    anna.did({ hired: 1 });
    anna.did({ worked: 1, energySpent: 10 });
    expect(news().map(brief)).toEqual([
      "Find a job 1/1",
      "Work 1/1",
      "quest_finished tutorial_job",
    ]);
    expect(await list()).toMatchObject({ active: [], ended: ["tutorial_job"] });
    // A finished quest stays in the badges for as long as its prize has not been fetched.
    const { completedQuests } = await phone.call("user.notification_badges", {});
    expect(completedQuests).toMatchObject({ completed: 1, list: [{ id: questId }] });

    const {
      purse: { zd },
      experience,
    } = anna;
    // The three requests are sent without waiting for each other. One may succeed, and the gains
    // of 100 and 40 show that the prize came once.
    const replies = await Promise.all(
      [1, 2, 3].map(() => phone.call("quests.completeQuest", { questId })),
    );
    expect(replies.filter(({ error }) => !error)).toHaveLength(1);
    expect([anna.purse.zd - zd, anna.experience - experience]).toEqual([100, 40]);
    expect(news().map(brief)).toEqual([
      "User.Feed.newMessageCount.update",
      "quest_available strong_hands",
      "quest_available growing_up",
    ]);
    // The quest of the day was missing from the first list and appears now that the tutorial is
    // completed.
    expect(await list()).toMatchObject({
      daily: { day: 1 },
      onOffer: ["first_words", "strong_hands", "growing_up"],
      ended: [],
    });
  });

  it("counts what is done after it was taken, and states that were reached before", async () => {
    // Done before the quest is taken: having a job is a state and counts at once, while the four
    // times of work don't.
    anna.did({ hired: 1, worked: 4 });
    await take("tutorial_job");
    const { npcQuestsInProgress = [] } = await phone.call("quests", {});
    expect(npcQuestsInProgress[0]?.conditions).toEqual([
      { title: "Find a job", currentValue: 1, completeValue: 1 },
      { title: "Work", currentValue: 0, completeValue: 1 },
    ]);
  });

  it("is refused where it is not on offer or not finished", async () => {
    const questId = await take("tutorial_job");
    const { zd } = anna.purse;
    // Quest 4 is neither on offer to this player nor taken, and the last id is not a number at
    // all.
    const refusals = [
      await phone.call("quests.takeQuest", { questId }),
      await phone.call("quests.takeQuest", { questId: 4 }),
      await phone.call("quests.completeQuest", { questId }),
      await phone.call("quests.completeQuest", { questId: 4 }),
      await phone.call("quests.info", { questId: 4 }),
      await phone.call("quests.info", { questId: "__proto__" }),
    ];
    expect(refusals.map(({ error }) => error)).toEqual(refusals.map(() => 1));
    expect(anna.purse.zd).toBe(zd);
    expect(await list()).toMatchObject({ active: ["tutorial_job"] });
  });

  it("comes back in the next period when it repeats", async () => {
    // A newcomer without this experience is not offered `morning_paper`.
    anna.gainExperience(100 + 200);
    const questId = await take("morning_paper");
    anna.did({ chatted: 5 });
    await phone.call("quests.completeQuest", { questId });
    // Completed within the current day, so it is gone from the offers until the clock passes into
    // the next one.
    expect((await list()).onOffer).not.toContain("morning_paper");
    clock.time += day;
    expect((await list()).onOffer).toContain("morning_paper");
  });
});

describe("the quest of the day", () => {
  beforeEach(() => {
    // Stands in for playing the tutorial, without which there is no quest of the day.
    anna.quests.completed.set("tutorial_job", clock.time);
  });

  // Meets all four goals in one report: three fights, and once each of the others.
  const aFullDay = { trained: 1, worked: 1, fought: 3, ate: 1 };
  const prizes = async () => {
    // Quest 1 is the quest of the day, and its prizes are asked for anew because they change with
    // the day reached.
    const { quest } = await phone.call("quests.info", { questId: 1 });
    return Object.values(quest.QuestPrize.finishPrizes).map(({ title }) => title);
  };

  it("ends at midnight with all that was done for it", async () => {
    anna.did({ ...aFullDay, ate: 0 });
    const { daily } = await list();
    // The clock of a new town leaves twelve hours until midnight.
    expect(daily).toMatchObject({ day: 1, toEnd: "12:00" });
    expect(daily?.conditions?.map(({ completed }) => completed)).toEqual([true, true, true, false]);

    clock.time += day;
    // No request comes between midnight and this report, yet it must count for the new day: the
    // three goals met yesterday are back at 0.
    anna.did({ ate: 1 });
    const { daily: next } = await list();
    expect(next?.conditions?.map(({ currentValue }) => currentValue)).toEqual([0, 0, 0, 1]);
  });

  it("pays more to those who miss no day", async () => {
    // Each round ends by moving to the next day, so the second one is day 2 with the higher prize.
    for (const prize of ["100 dAdizuro", "200 dAdizuro"]) {
      expect(await prizes()).toContain(prize);
      anna.did(aFullDay);
      expect(await phone.call("quests.completeQuest", { questId: 1 })).toEqual({});
      expect((await list()).daily).toBeUndefined();
      clock.time += day;
    }
    expect((await list()).daily).toMatchObject({ day: 3 });
    // This day passes without the quest being done, so the row breaks and counting starts again at
    // 1.
    clock.time += day;
    expect((await list()).daily).toMatchObject({ day: 1 });
  });

  it("pays by itself whoever was done before midnight, and only once", async () => {
    anna.did(aFullDay);
    // Counted before midnight, because the prize arrives without being asked for.
    const drinks = anna.belongings.count(itemTypes.energyDrink);
    clock.time += day;
    // Both requests get an empty reply and not a refusal, but neither may add a second drink.
    expect(await phone.call("quests.completeQuest", { questId: 1 })).toEqual({});
    expect(await phone.call("quests.completeQuest", { questId: 1 })).toEqual({});
    expect((await list()).daily).toMatchObject({ day: 2 });
    expect(anna.belongings.count(itemTypes.energyDrink)).toBe(drinks + 1);
  });
});

it("tells who may pass where a completed quest is asked for", async () => {
  const check = (cid: string) => phone.call("quests.check_completed", { cid });
  expect(await check("social_passport")).toEqual({
    completed: false,
    message: "The quest is not completed yet (Social passport)",
  });
  // Noted as completed directly, since only the check is tested here.
  anna.quests.completed.set("social_passport", clock.time);
  expect(await check("social_passport")).toEqual({ completed: true });
});

it("gets a newcomer ready for the first fights, with a certificate for a company", async () => {
  // From here on the phone speaks for another player, so Anna's variables are of no use and the
  // trader is looked up by name.
  await phone.call("auth", { login: "Trader", password: "lesson" });
  await phone.call("user.take_tutorial", {});
  const questId = await take("tutorial_tradecenter");
  const trader = anna.world.playerNamed("Trader");
  // Being armed is the deed this quest waits for, and completing it has to be enough for the fight
  // that follows.
  trader?.did({ armed: 1 });
  await phone.call("quests.completeQuest", { questId });
  const fight = await phone.call("military.pve.fight", { bandId: 1, complexity: 1, rank: 1 });
  expect(fight).not.toHaveProperty("error");

  const { storage } = await phone.call("inventory", {});
  // The reply to completing a quest is empty, so the certificate has to be found in the storage by
  // its name.
  const certificate = storage.itemsArray.find(({ ItemType }) => /certificate/.test(ItemType.name));
  const itemId = certificate?.UserItem.id ?? 0;
  const reply = await phone.call("inventory.use", { itemId, typeId: 1, cityId: 1 });
  expect(reply).toMatchObject({ add_free_company: true });
  const { companies } = await phone.call("business.companyList", { page: 1 });
  expect(companies).toHaveLength(1);
});
