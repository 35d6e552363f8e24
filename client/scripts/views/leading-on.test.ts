/*
 * Checks that an answer leads the player on to the next screen, but not once they have gone
 * elsewhere. Each way names the request whose answer is held back, the taps that send it and the
 * screens expected afterwards. `start` plays a way up to the waiting request and returns `say`,
 * which releases the answer. The second group sets that release against the loading of another
 * screen.
 */
import { expect, it } from "vitest";
import type { App } from "../app";
import { fine, later, type Script } from "../controllers/test-server";
import { descriptions, type Pointer } from "../requests";
import { type ScreenId, screens } from "../screens";
import { everythingOpened, startApp, tap } from "../test-app";
import { QMItemView } from "./base/item-view";

/** Where the player goes; its script comes when the test says so. */
class Elsewhere extends QMItemView {
  protected template() {
    return "Elsewhere";
  }
}

/**
 * The cast is needed because this id joins `screens` only when a test assigns it.
 */
const elsewhere = "elsewhere" as ScreenId;

/**
 * Gives every known request a plain good answer, so that a way needs a script only where the
 * content matters.
 */
const everythingFine: Script = Object.fromEntries(
  Object.keys(descriptions).map((pointer) => [pointer, [fine]]),
);

/**
 * The entries after the spread replace the plain answers for screens that need real data to offer
 * their hooks.
 */
const script: Script = {
  ...everythingFine,
  "business.corporationList": [{ body: { corporations: [{ id: 4, name: "Harbour Trust" }] } }],
  "party.info": [{ body: { party: { Party: { id: 7 } }, master: { User: { id: 1 } }, userId: 1 } }],
  "quests.check_completed": [{ body: { completed: true } }],
};

interface Way {
  readonly open: (to: App["screens"]) => void;
  readonly taps: readonly string[];
  /** The screens that follow the answer. */
  readonly next: readonly string[];
  /** What tells of it wherever the player is. */
  readonly told?: readonly string[];
}

const shares = { corporationId: 4, userId: 3, stocksCount: 150 };

/**
 * The pointer in each pair is the request whose answer the test holds back.
 */
const ways: readonly [Pointer, Way][] = [
  [
    "business.company.transfer",
    {
      open: (to) => to.dialog("business/transfer-company", { companyId: 7 }),
      taps: [".js-select", ".js-confirm"],
      next: ["business"],
      told: ["common/success-popup"],
    },
  ],
  [
    "business.proposeStocksBuyout",
    {
      open: (to) => to.dialog("business/initiative-stocks-buyout", shares),
      taps: [".js-propose"],
      next: ["business/management"],
      told: ["common/success-popup"],
    },
  ],
  [
    "quests.check_completed",
    {
      open: (to) => to.main("parties/common"),
      taps: [".js-goto-party-manage"],
      next: ["parties/common", "parties/manage"],
    },
  ],
  [
    "party.level.up.price",
    {
      open: (to) => to.main("parties/common"),
      taps: [".js-goto-party-level-up"],
      next: ["parties/common", "common/confirmation-popup"],
    },
  ],
  [
    "inventory.getEnergyDrink",
    { open: (to) => to.main("job"), taps: [".js-energy-buy"], next: ["job", "shop"] },
  ],
];

async function start(pointer: Pointer, { open, taps }: Way) {
  const answer = later();
  // The computed key comes last, so it overrides the scripted answer and leaves this one request
  // pending.
  const client = await startApp({ ...script, [pointer]: [answer.said] });
  const { app } = client;
  app.screens.main("quests");
  app.shortInfo.init();
  open(app.screens);
  await everythingOpened();
  for (const hook of taps) {
    // Header elements are looked for first and clicked directly; hooks not found there go through
    // `tap`.
    const inHeader = app.shortInfo.view?.element.querySelector<HTMLElement>(hook);
    if (inHeader) inHeader.click();
    else await tap(hook);
  }
  const say = async () => {
    // Releases the answer that the script would have given at once, then waits for whatever it
    // opens.
    answer.say(script[pointer]?.[0] as typeof fine);
    await everythingOpened();
  };
  return { ...client, say };
}

it.each(ways)("leads on from %s", async (pointer, way) => {
  const { open, say } = await start(pointer, way);
  await say();
  expect(open()).toEqual([...way.next, ...(way.told ?? [])]);
});

// The five ways, each in both orders, make ten cases.
it.each(
  ways.flatMap(([pointer, way]) => [
    [pointer, "before", way] as const,
    [pointer, "after", way] as const,
  ]),
)("follows nobody with %s to a screen that opens %s the answer", async (pointer, order, way) => {
  // The promise's executor runs at once, so `load` is the real resolver by the time it is called
  // below.
  let load = () => {};
  const loading = new Promise<object>((resolve) => {
    load = () => resolve({ default: Elsewhere });
  });
  // `screens` is a shared object, so each case overwrites the loader left by the one before.
  Object.assign(screens, { [elsewhere]: () => loading });
  const { app, open, say } = await start(pointer, way);
  app.screens.main(elsewhere);
  // With "after", the answer comes while the new screen's script is still loading; with "before",
  // the screen is already open when it comes.
  if (order === "after") await say();
  load();
  await everythingOpened();
  if (order === "before") await say();
  // The screens in `next` must not appear, whereas those in `told` still open on top of the new
  // screen.
  expect(open()).toEqual([elsewhere, ...(way.told ?? [])]);
});
