/*
 * Plays through the bills of a city: the list with its votes, the discussion of one bill with its
 * comments, and the form for a new bill. Most tests take their replies from a common script and
 * replace only the pointers that matter to them. Where a pointer has several replies, they are
 * given in order, so a refusal can be followed by a success, or an old list by a new one.
 */
import { describe, expect, it } from "vitest";
import { fine, later, type Part, refusal, type Script } from "../../controllers/test-server";
import type { DiscussedBill } from "../../requests/replies/city-bills";
import { everythingOpened, shown, startApp, tap, texts, type, valueIn } from "../../test-app";

/**
 * One shape serves for all kinds of votes. A true check_vote means that the player has voted
 * already, the markup in the description must come out as plain text, and 11.9 shows how a value
 * is cut.
 */
const vote = (id: number, check_vote = false) => ({
  id,
  description: `<b>Tax ${id}</b>`,
  value: 11.9,
  measure: "%",
  check_vote,
  positive_votes: 3,
  negative_votes: 1,
  user_name: "Ada",
  comment_count: 5,
});

/**
 * Holds one vote of each kind that is still open, and besides them bill 9, which has been voted
 * on, and bill 10, which is in the archive.
 */
const all: Script = {
  "cityHall.bills": [
    {
      body: {
        bills: {
          initiative: [vote(7)],
          active: [vote(8), vote(9, true)],
          archive: [{ ...vote(10), state: "declined", stateDescription: "Declined" }],
        },
      },
    },
  ],
  "cityHall.itemsBills": [
    {
      body: {
        itemsBills: [{ ...vote(0), CityItemProposal: { id: 3, proposal_type_str: "Wool" } }],
      },
    },
  ],
  "cityHall.areasTakeover.bills": [{ body: { areasTakeoverBills: { active: [vote(4)] } } }],
  "cityHall.evolutionVotes": [
    {
      body: {
        evolutionVoted: false,
        cityEvolutionVoted: [
          { Evolution: { title: "Ovens" }, CityEvolution: { id: 5 }, CityEvolutionVote: vote(0) },
        ],
      },
    },
  ],
};

/**
 * The role is set first, and the script of a test comes last and so wins over both the role and
 * the common replies.
 */
async function start(userStatus: string, script: Script = {}) {
  const client = await startApp({
    "user.status": [{ body: { userStatus } }],
    ...all,
    ...script,
  });
  client.app.screens.main("maria/bills");
  await everythingOpened();
  return client;
}

describe("the bills of a city", () => {
  it.each([
    ["DEPUTY", 5, 1],
    ["CITIZEN", 0, 0],
  ])("ask those who govern it: %s", async (role, questions, footers) => {
    await start(role);
    // A deputy is asked about initiative 7, bill 8, the wool, takeover 4 and the ovens, which
    // makes five. A citizen sees the same bills without any buttons.
    expect(shown(".c-vote")).toHaveLength(questions);
    expect(shown(".js-new-law")).toHaveLength(footers);
    // Takeovers don't count, nor do votes on research while the game server says that there are none.
    expect(texts(".c-title__count")).toEqual(["(1)", "(3)", "(1)"]);
    // The tags are still readable in the text, so they were not taken for markup, and 11.9 has
    // become 11.
    expect(texts(".c-bill__text")).toContain("<b>Tax 7</b> 11%");
  });

  // The list of purchases is empty at first and holds the wool the second time. It can only appear
  // if opening the screen after the purchase asks the game server again.
  it("show a purchase as soon as it is proposed", async () => {
    const { app } = await start("MAYOR", {
      "cityHall.itemsBills": [{ body: { itemsBills: [] } }, ...(all["cityHall.itemsBills"] ?? [])],
      "cityHall.buyout": [fine],
    });
    expect(texts(".c-bill__text")).not.toContain("Wool");
    const order = { itemTypeId: 1, amount: 1, price: 1, currency: "zd" };
    // The request goes straight to the server object, without the screen on which a purchase is
    // normally proposed.
    await app.server.ask("cityHall.buyout", order);
    app.screens.main("maria/bills");
    await everythingOpened();
    expect(texts(".c-bill__text")).toContain("Wool");
  });

  // The last column is the message after a refusal. It is empty for the two votes that fail
  // silently.
  it.each([
    ["js-vote-initiative-for", "cityHall.voteForInitiative", []],
    ["js-vote-initiative-against", "cityHall.voteAgainstInitiative", ["Too late"]],
    ["js-vote-for-takeover", "cityHall.areasTakeover.vote", ["Too late"]],
    ["js-evolution-vote-against", "cityHall.evolutionVote", ["Too late"]],
    ["js-vote-for", "cityHall.voteForBill", ["Too late"]],
    ["js-vote-against", "cityHall.voteAgainstBill", []],
    ["js-vote-for-itemBill", "cityHall.voteForItemBill", ["Too late"]],
  ] as const)("can be voted on again after a refusal: %s", async (hook, pointer, said) => {
    const { actions } = await start("MAYOR", { [pointer]: [refusal("Too late")] });
    await tap(`.${hook}`);
    expect(texts(".js-msg")).toEqual(said);
    // A message lies over the list and has to be closed before the button is tapped again; a
    // silent failure leaves nothing to close.
    if (said.length > 0) await tap(".js-ok");
    await tap(`.${hook}`);
    // Two entries show that the refusal didn't leave the button locked.
    expect(actions()).toEqual([pointer, pointer]);
  });
});

/**
 * User 1 is the reader, the author of the bill and the author of the first comment. The second
 * comment is by somebody else and is censored.
 */
const discussed = (changes: Part<DiscussedBill> = {}) => ({
  body: {
    Bill: { ...vote(7), state: "initiative" as const, user_id: 1, User: { username: "Ada" } },
    userId: 1,
    is_initiative: true,
    bill_comments_count: 2,
    BillComment: [
      { id: 1, user_id: 1, body: "Yes", censored: false, updated: 1, User: { username: "Ada" } },
      { id: 2, user_id: 2, body: "Rude", censored: true, updated: 1, User: { username: "Bo" } },
    ],
    ...changes,
  },
});

describe("the discussion of a bill", () => {
  // The counts follow the order of the controls below: changing the bill, voting, changing a
  // comment, adding one. Only one comment can be changed, because the other isn't the reader's
  // own.
  it.each([
    ["while it is an initiative", {}, [1, 1, 1, 1]],
    ["and nothing more later", { is_initiative: false }, [0, 0, 0, 0]],
  ])("lets its author change it %s", async (_, changes, counts) => {
    await start("MAYOR", { "cityHall.initiative": [discussed(changes)] });
    await tap(".js-discuss");
    const controls = [".js-edit-bill", ".c-vote", ".js-edit", ".js-add-comment"];
    expect(controls.map((control) => shown(control).length)).toEqual(counts);
    // The body "Rude" must not appear; a fixed word takes its place.
    expect(texts(".c-comment__text")).toEqual(["Yes", "Censored"]);
  });

  // The first update is refused and the second accepted, and the list of bills has the new value
  // only in its second reply.
  it("keeps what its author wants instead until that is accepted", async () => {
    const changed = { ...vote(7), value: 99 };
    const { open } = await start("MAYOR", {
      "cityHall.bills": [
        { body: { bills: { initiative: [vote(7)] } } },
        { body: { bills: { initiative: [changed] } } },
      ],
      "cityHall.initiative": [discussed()],
      "cityHall.initiative.update": [refusal("Too much"), fine],
    });
    await tap(".js-discuss");
    await tap(".js-edit-bill");
    await type(".js-new-value", "99");
    await tap(".js-save");
    expect(texts(".js-msg")).toEqual(["Too much"]);
    await tap(".js-ok");
    // The refusal must not bring back the old value of 11.9.
    expect(valueIn(".js-new-value")).toBe("99");
    await tap(".js-save");
    expect(open()).toEqual(["maria/bills", "maria/initiative"]);
    await tap(".js-back");
    // Going back has to show 99%, which takes a fresh loading of the list below.
    expect(texts(".c-bill__text")).toContain("<b>Tax 7</b> 99%");
  });

  it("takes one vote, and shows at once what has come of it", async () => {
    // This holds back the second loading of the discussion, so the time between the accepted vote
    // and the new view can be looked at.
    const answer = later<"cityHall.initiative">();
    const { actions } = await start("MAYOR", {
      "cityHall.initiative": [discussed(), answer.said],
      "cityHall.voteForInitiative": [fine],
    });
    await tap(".js-discuss");
    await tap(".js-vote-initiative-for");
    expect(texts(".c-vote [aria-busy] .c-btn__loader")).toEqual(["Voting"]);
    // The button still shows its loader, so this tap has to be ignored; a second vote would show
    // up in the list of actions.
    await tap(".js-vote-initiative-for");
    // The bill comes back with check_vote set, and that is what removes the buttons.
    answer.say(discussed({ Bill: { ...discussed().body.Bill, check_vote: true } }));
    await everythingOpened();
    expect([shown(".c-vote").length, actions()]).toEqual([0, ["cityHall.voteForInitiative"]]);
  });

  // Both ways end on the discussion, the second entry of the stack; only deleting says something.
  it.each([
    [".js-save", "cityHall.comment.update", []],
    [".js-delete", "cityHall.comment.delete", ["Well done"]],
  ] as const)("leads back from its comments: %s", async (button, pointer, said) => {
    const { open } = await start("CITIZEN", {
      "cityHall.initiative": [discussed()],
      "cityHall.comment.edit": [{ body: { comment: { BillComment: { body: "Yes" } } } }],
      [pointer]: [fine],
    });
    await tap(".js-discuss");
    await tap(".js-edit");
    await tap(button);
    expect([open()[1], texts(".js-msg")]).toEqual(["maria/initiative", said]);
  });

  // An empty comment is stopped before any request. A refused one stays in the box, and only the
  // accepted one empties it.
  it("keeps a refused comment, and sends no empty one", async () => {
    const { actions } = await start("CITIZEN", {
      "cityHall.initiative": [discussed()],
      "cityHall.initiative.addComment": [refusal("Slow down"), fine],
    });
    await tap(".js-discuss");
    await tap(".js-add-comment");
    expect([texts(".js-msg"), actions()]).toEqual([["Comment cannot be empty"], []]);
    await tap(".js-ok");
    await type("textarea", "Why?");
    await tap(".js-add-comment");
    expect(texts(".js-msg")).toEqual(["Slow down"]);
    await tap(".js-ok");
    expect(valueIn("textarea")).toBe("Why?");
    await tap(".js-add-comment");
    expect(valueIn("textarea")).toBe("");
  });
});

it("proposes a bill, and keeps the form for the next one", async () => {
  const type15 = { id: 15, description: "", description_en: "Pension", measure: "zd" };
  // The check for a takeover refuses once and then agrees, so the form opens only at the second
  // tap.
  const { app, actions } = await start("MAYOR", {
    "military.at.checkActiveTakeover": [refusal("There is a war"), fine],
    "cityHall.billList": [
      { body: { bills: [{ CityValueType: type15, CityValue: { value: "15.5" } }] } },
    ],
    "cityHall.newBill": [refusal("Too much"), fine],
  });
  await tap(".js-new-law");
  expect(texts(".js-msg")).toEqual(["There is a war"]);
  await tap(".js-ok");
  await tap(".js-new-law");
  await type(".js-new-value", "20");
  // The limit is 50 characters: 51 give one field error and no request, while 50 are sent.
  await type(".js-description", "x".repeat(51));
  await tap(".js-select");
  await tap(".js-select");
  // The present value of the chosen project is shown uncut here, unlike the values in the list of
  // bills.
  expect(texts(".c-sum b")).toEqual(["15.5 zd"]);
  await tap(".js-create-bill");
  expect([shown(".c-field__error").length, actions()]).toEqual([1, []]);
  await type(".js-description", "x".repeat(50));
  // The same form is sent twice, first refused and then accepted, and it stays open both times.
  for (const answer of ["Too much", "Project has been accepted"]) {
    await tap(".js-create-bill");
    expect(texts(".js-msg")).toEqual([answer]);
    await tap(".js-ok");
  }
  expect(valueIn(".js-new-value")).toBe("20");
  expect(app.screens.stack.at(-1)?.id).toBe("maria/new-bill");
});

// The list of projects arrives once and is lost the next time, and so is the answer to the new
// bill. What was typed must survive both.
it("leaves a bill in view when the connection breaks", async () => {
  const project = { id: 15, description: "Pension", description_en: "", measure: "zd" };
  await start("MAYOR", {
    "military.at.checkActiveTakeover": [fine],
    "cityHall.billList": [
      { body: { bills: [{ CityValueType: project, CityValue: { value: "15" } }] } },
      undefined,
    ],
    "cityHall.newBill": [undefined],
  });
  await tap(".js-new-law");
  await type(".js-new-value", "20");
  await tap(".js-create-bill");
  // More than one message may be open, so they are closed one after another until none is left.
  while (shown(".js-ok").length > 0) await tap(".js-ok");
  expect(valueIn(".js-new-value")).toBe("20");
});
