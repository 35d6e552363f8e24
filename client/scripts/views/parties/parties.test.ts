/*
 * Runs the party views in a started app whose game server answers from a script. The tests open
 * screens, tap and type, then check the texts, the open screens and the requests that were sent.
 * `start` puts common replies under those of the test and watches `call`, from which `sentTo`
 * picks the options for one pointer. Several replies to one pointer are used in turn, which is how
 * a refusal is followed by a success or a list by a changed one.
 */
import { describe, expect, it, vi } from "vitest";
import { fine, type Part, refusal, type Script } from "../../controllers/test-server";
import type { PartyMembers } from "../../requests/replies/parties";
import { fileService } from "../../services/file";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

const party = (id: number, name: string) => ({ Party: { id, name, members_count: 2 } });

/**
 * Answers the check as completed, so that the actions behind `withPassport` go ahead.
 */
const passport: Script = { "quests.check_completed": [{ body: { completed: true, message: "" } }] };

/**
 * The test's script is spread last, so its replies for a pointer replace the common ones whole. A
 * test with its own `party.list`, for example, has no `memberOfParty` unless it names one.
 */
async function start(script: Script) {
  const client = await startApp({
    "party.list": [{ body: { parties: [], memberOfParty: party(7, "Lights") } }],
    "party.requests.count": [{ body: { count: 1 } }],
    ...passport,
    ...script,
  });
  // The spy still lets the calls through. It is set once the app has started, so requests made
  // during the start aren't counted.
  return { ...client, call: vi.spyOn(client.app.server, "call") };
}

/**
 * Keeps the order of the calls; an empty array means that nothing was sent to the pointer.
 */
const sentTo = (call: Awaited<ReturnType<typeof start>>["call"], pointer: string) =>
  call.mock.calls.filter(([name]) => name === pointer).map(([, options]) => options);

// "no" is too short to filter, so all three parties stay. "NUR" and "nur" are one letter away from
// "Nor" and still match, in either case; "nub" and "noes" are two letters off and find nothing.
it.each([
  ["no", ["Northern Lights", "Workers", "No"]],
  ["nort", ["Northern Lights"]],
  ["NUR", ["Northern Lights"]],
  ["nur", ["Northern Lights"]],
  ["nub", []],
  ["noes", []],
])("finds parties by the beginning of their names: %s", async (typed, found) => {
  const parties = ["Northern Lights", "Workers", "No"].map((name, id) => party(id, name));
  const { app } = await start({ "party.list": [{ body: { parties } }] });
  app.screens.main("parties");
  await everythingOpened();
  await type(".js-search", typed);
  expect(texts(".js-show-info .c-row__title")).toEqual(found);
  // The render that filters the list must leave the typed text in its field.
  expect(valueIn(".js-search")).toBe(typed);
});

// The list is empty both times. The text changes because "nort" is long enough to count as a
// filter.
it("says that no party has such a name only where the player looks for one", async () => {
  const { app } = await start({});
  app.screens.main("parties");
  await everythingOpened();
  expect(texts(".c-stand-in__title")).toEqual(["No parties yet"]);
  await type(".js-search", "nort");
  expect(texts(".c-stand-in__title")).toEqual(["No party has such a name"]);
});

// The first request is refused and the second accepted. Both must carry the same values, which
// shows that the refusal lost nothing of the form.
it("keeps name, motto and logo of a new party until it is founded", async () => {
  const { app, call, open } = await start({
    "party.create.price": [{ body: { price: { currency: "zg", amount: "20" } } }],
    "party.create": [refusal("Another party has this name"), fine],
  });
  // The picture needs no more than a `destroy` method here; the cast stands in for the rest of its
  // type.
  const picture = { destroy() {} } as Awaited<ReturnType<typeof fileService.selectFile>>;
  vi.spyOn(fileService, "selectFile").mockResolvedValue(picture);
  vi.spyOn(fileService, "upload").mockResolvedValue({
    status: 200,
    reply: { image: "5" } as object,
  });
  app.screens.main("parties");
  app.screens.dialog("parties/create-party");
  await everythingOpened();
  // Each round first taps with the field still empty, then fills it in. This fixes the order of
  // the checks: name, motto and, after the loop, the logo.
  for (const [field, missing] of [
    ["name", "Specify the name"],
    ["motto", "Specify the party's motto"],
  ] as const) {
    await tap(".js-create-party");
    expect(texts(".js-msg")).toEqual([missing]);
    await tap(".js-ok");
    await type(`[name=${field}]`, `Our ${field}`);
  }
  await tap(".js-create-party");
  expect(texts(".js-msg")).toEqual(["Upload the logo"]);
  await tap(".js-ok");
  await tap(".js-select-image");
  await tap(".js-create-party");
  expect(texts(".js-msg")).toEqual(["Another party has this name"]);
  await tap(".js-ok");
  await tap(".js-create-party");
  // The "5" is the image that the faked upload answered with, and it has to end up in the logo's
  // address.
  const logo = expect.stringMatching(/\/attachments\/partylogo\/5$/);
  const sent = { name: "Our name", description: "Our motto", logo };
  expect(sentTo(call, "party.create")).toEqual([sent, sent]);
  // The dialog has gone after the success, and the list of parties is left.
  expect(open()).toEqual(["parties"]);
});

it("gets room for more members once its leader agrees to the price", async () => {
  const leader = { User: { id: 1, username: "Ida" } };
  // The player's `userId` equals the id of the `master`, so the page is that of the party's
  // leader.
  const { app, call, open } = await start({
    "party.info": [{ body: { party: party(7, "Lights"), master: leader, userId: 1 } }],
    "party.friends": [fine],
    "party.level.up.price": [{ body: { price: { price: 50, currency: "zg" } } }],
    "party.level.up": [fine],
  });
  app.screens.main("parties");
  app.screens.dialog("parties/common");
  await everythingOpened();
  await tap(".js-goto-party-level-up");
  expect(texts(".js-msg")).toEqual([expect.stringContaining("+25 seats in the party for 50")]);
  // By now the price has been fetched and the question is open, but nothing may be bought before
  // the answer.
  expect(sentTo(call, "party.level.up")).toEqual([]);
  await tap(".js-confirm");
  expect(sentTo(call, "party.level.up")).toEqual([{ partyId: 7 }]);
  expect(open()).toEqual(["parties"]);
});

describe("the members", () => {
  // The player's id is the membership's plus 100, so a mix-up of the two shows: membership 2
  // belongs to player 102.
  const member = (id: number, status = "") => ({
    PartyMember: { id, status },
    User: { id: 100 + id, username: `Member ${id}` },
  });
  // `changes` replaces whole keys, so a test that passes `members` has to give both the `online`
  // and the `offline` list.
  const members = (changes: Part<PartyMembers>) => ({
    body: {
      party_name: { Party: { name: "Lights", master_id: 101 } },
      is_member: true,
      members: { online: [member(1, "master")], offline: [member(2)] },
      ...changes,
    },
  });
  const info = {
    member: { User: {}, PartyMember: { id: 2, user_id: 102 }, Party: { master_id: 101 } },
  };
  const cards = () => shown("[id^=js-member-]").map(({ id }) => id);

  // Player 101 is the master and gets a button on both members' rows, as does player 102 with the
  // right to remove members. The right to edit the party gives none.
  it.each([
    [{ userId: 101 }, 2],
    [{ userId: 102, rights: { remove_member: true } }, 2],
    [{ userId: 102, rights: { party_edit: true } }, 0],
  ])("can be managed by whoever may do so: %j", async (player, gears) => {
    const { app } = await start({ "party.members": [members(player)] });
    app.screens.main("parties/members");
    await everythingOpened();
    expect(shown(".js-member-settings")).toHaveLength(gears);
  });

  // The second reply to `party.members` lacks member 2. It is used when the list loads again after
  // the exclusion, so the card goes without the test touching the list.
  it("lose one who is excluded", async () => {
    const { app, open } = await start({
      "party.members": [
        members({ userId: 101 }),
        members({ userId: 101, members: { online: [member(1, "master")], offline: [] } }),
      ],
      "party.member": [{ body: { ...info, userId: 101 } }],
      "party.member.remove": [fine],
    });
    app.screens.main("parties/members");
    await everythingOpened();
    await tap("#js-member-2 .js-member-settings");
    expect(open()).toEqual(["parties/members", "parties/member-settings"]);
    await tap(".js-remove-from-members");
    await tap(".js-confirm");
    expect(cards()).toEqual(["js-member-1"]);
  });

  // The screen is opened without a party, so the id 7 can come only from the common `party.list`
  // reply.
  it("are found by name in the player's own party, too", async () => {
    const { app, call } = await start({ "party.members": [members({ userId: 101 })] });
    app.screens.main("parties/members");
    await everythingOpened();
    await type(".js-search", "Anna");
    // The last request counts, since the first load went out before a name was typed.
    expect(sentTo(call, "party.members").at(-1)).toEqual({ partyId: 7, userName: "Anna" });
    expect(valueIn(".js-search")).toBe("Anna");
  });
});

it("uploads no logo that was picked for a form which has gone", async () => {
  const { app } = await start({
    "party.create.price": [{ body: { price: { currency: "zg", amount: "20" } } }],
  });
  // An earlier test spies on the same method of the shared service, so calls counted until now are
  // wiped.
  const upload = vi.spyOn(fileService, "upload").mockClear();
  // Goes back while the file is being chosen, so the picture arrives when its form is no longer
  // there.
  vi.spyOn(fileService, "selectFile").mockImplementation(async () => {
    app.screens.back();
    return { destroy() {} } as Awaited<ReturnType<typeof fileService.selectFile>>;
  });
  app.screens.main("parties");
  app.screens.dialog("parties/create-party");
  await everythingOpened();
  await tap(".js-select-image");
  expect(upload).not.toHaveBeenCalled();
});

describe("the parliamentary list", () => {
  // Builds the reply from ids in the order given; membership 1 belongs to player 101, named
  // "Member 1".
  const listed = (...ids: number[]) => ({
    body: {
      parliamentaries: ids.map((id) => ({
        PartyParliamentary: { id },
        User: { id: 100 + id, username: `Member ${id}` },
      })),
    },
  });
  // Leaves out the bold text that shows a row's place, so that just the names remain.
  const names = () => texts(".c-sortable b:not(.c-sortable__place)");

  // A script with its own `party.parliamentary` replaces the list of 1, 2 and 3.
  async function open(script: Script) {
    const client = await start({
      "party.parliamentary": [listed(1, 2, 3)],
      ...script,
    });
    client.app.screens.main("parties/parlament");
    await everythingOpened();
    return client;
  }

  /** Moves the first row down by a key, and lets the order be saved. */
  async function sort() {
    // Faked before the key is pressed, because the move sets its timer at that moment. Nothing but
    // the two timeout functions is faked.
    vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
    const key = new KeyboardEvent("keydown", { key: "ArrowDown", bubbles: true });
    shown(".c-sortable .js-profile")[0]?.dispatchEvent(key);
    // The row has moved although the timer hasn't run, so the new order shows before it is saved.
    expect(names()).toEqual(["Member 2", "Member 1", "Member 3"]);
    // Fires the waiting save without spending the 800 ms.
    vi.runAllTimers();
    vi.useRealTimers();
    await everythingOpened();
  }

  /** Draws a finger over a row, to the right. */
  async function swipe(row: HTMLElement | undefined) {
    // The height stays 0, so the finger moves purely sideways, here by 60 pixels.
    const to = (type: string, clientX: number) =>
      row?.dispatchEvent(
        new PointerEvent(type, { clientX, clientY: 0, isPrimary: true, bubbles: true }),
      );
    to("pointerdown", 0);
    to("pointermove", 60);
    to("pointerup", 60);
    await everythingOpened();
  }

  // The move sends [2, 1, 3]. After the refusal the view drops that order, and the loaded one
  // shows again.
  it("is sorted by the arrow keys, and back when the order can't be saved", async () => {
    const { call } = await open({ "party.parliament.reorder": [refusal("No")] });
    await sort();
    expect(sentTo(call, "party.parliament.reorder")).toEqual([{ ids: [2, 1, 3] }]);
    expect(texts(".js-msg")).toEqual(["No"]);
    await tap(".js-ok");
    expect(names()).toEqual(["Member 1", "Member 2", "Member 3"]);
  });

  // The refused request leaves a tapped button behind. Neither the saved order nor the removal may
  // then put its mark of success on that button.
  it("shows by no button that was tapped earlier what comes of sorting and swiping", async () => {
    // `has_request` is set so that the button for withdrawing the request is there to tap.
    const { body } = listed(1, 2, 3);
    await open({
      "party.parliamentary": [{ body: { ...body, has_request: true } }],
      "party.parliament.remove": [refusal("No")],
      "party.parliament.reorder": [fine],
      "party.member.parliament.remove": [fine],
    });
    await tap(".js-remove-request");
    await tap(".js-ok");
    await sort();
    expect(shown(".c-btn__done")).toEqual([]);
    await swipe(shown(".c-sortable .js-list-element")[1]);
    await tap(".js-confirm");
    expect(shown(".c-btn__done")).toEqual([]);
  });

  // The player's order is 2, 1, 3, but the list loaded after the save says 3, 1, 2. The view must
  // follow the loaded one, and the swiped row must still lead to the right person.
  it("loses who was swiped, though the server has saved another order", async () => {
    const { call } = await open({
      "party.parliamentary": [listed(1, 2, 3), listed(3, 1, 2)],
      "party.parliament.reorder": [fine],
      "party.member.parliament.remove": [fine],
    });
    await sort();
    expect(names()).toEqual(["Member 3", "Member 1", "Member 2"]);
    // Index 1 is Member 1 in the list on show, whereas it was Member 2 at the start. The question
    // and the request, with user id 101, must both mean Member 1.
    await swipe(shown(".c-sortable .js-list-element")[1]);
    expect(texts(".js-msg")).toEqual([expect.stringMatching(/^Member 1:/)]);
    await tap(".js-confirm");
    expect(sentTo(call, "party.member.parliament.remove")).toEqual([{ userId: 101 }]);
  });

  it("loses a member only once the player is sure", async () => {
    const { call } = await open({ "party.member.parliament.remove": [fine] });
    await tap("[data-user-id='102'].js-remove-from-parliament-list");
    // The tap has only opened the question; the request waits for the confirmation.
    expect(sentTo(call, "party.member.parliament.remove")).toEqual([]);
    await tap(".js-confirm");
    expect(sentTo(call, "party.member.parliament.remove")).toEqual([{ userId: 102 }]);
  });
});
