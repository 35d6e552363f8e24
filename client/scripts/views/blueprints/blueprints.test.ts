/*
 * Plays the blueprint and logotype screens in a started app: it taps and types like a player and
 * reads the drawn texts, while scripted answers stand for the server. The design tests open the
 * create screen through `design`; `finish` goes a step further, to where the design gets its name
 * and logotype. The logotype tests fill in their form through `fillIn`, with the picture picker
 * and the sending mocked. Answers to one pointer are used in order, so they follow the steps of
 * the test.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { fine, refusal, type Script } from "../../controllers/test-server";
import { bridge, type PickedPicture } from "../../platform/bridge";
import type { Logotype } from "../../requests/replies/blueprints";
import { everythingOpened, shown, startApp, tap, texts } from "../../test-app";

/**
 * The formulas are texts, named by `fn`. Steel, item 7 of category 1, adds 3.11 a piece to
 * `max_damage`, which takes 2 to 5 of that category and at most 10 in all. The price is 0 until
 * there is a `max_damage`, then 1234.5.
 */
const config = {
  types: { Arms: "Weapons" },
  config: {
    Arms: [
      {
        title: "Rifle",
        base_parameters: { strength_val: 50, max_range: null },
        item_type_attributes: { 3: { title: "Warm for", type: "duration", value: "90000" } },
        properties: {
          max_damage: {
            title: "<b>Damage</b>",
            fn: "sum",
            fn_args: 1,
            resources_category_id: [1],
            quantity_by_category_id: { 1: [2, 5] },
            quantity_total: [0, 10],
          },
        },
      },
    ],
  },
  itemTypes: { 7: { id: 7, name: "Steel", category_id: 1, level: 1, image: "/steel.png" } },
  itemCategories: { 1: "Metal" },
  relations: {
    sum: "(factor, chosen) => (chosen[7] || 0) * 3.11",
    productionPointsRelation: "() => 37",
    priceRelation: "(all) => all.max_damage ? 1234.5 : 0",
  },
};

const logotype = (id: number, more: Partial<Logotype> = {}) => ({
  id,
  image: `/${id}.png`,
  quantity: 4,
  initial_quantity: 10,
  user_id: 9,
  currency: 1,
  price: 8,
  comission: 2.4,
  status: 1,
  ...more,
});

/**
 * `design` spreads a test's answers over these, so those for the same pointer replace them whole.
 */
const script: Script = {
  "blueprints.get_config": [{ body: config }],
  "blueprints.logo.list": [{ body: { list: [logotype(1), logotype(2, { hasCode: true })] } }],
};

/** Types like a player who has not left the field yet. */
function type(selector: string, text: string) {
  const [input] = shown(selector) as HTMLInputElement[];
  if (!input) throw new Error(`There is no ${selector}`);
  input.value = text;
  // Bubbles, because screens hear events at their root; without a "change" the field counts as not
  // yet left.
  input.dispatchEvent(new Event("input", { bubbles: true }));
  return input;
}

async function choose(selector: string, value: string) {
  await tap(selector);
  await tap(`[data-id="${value}"]`);
}

const openGroup = () => shown(".js-blueprint-group-toggle")[0]?.click();

describe("a design", () => {
  async function design(more: Script = {}) {
    const client = await startApp({ ...script, ...more });
    client.app.userId = 5;
    client.app.screens.main("blueprints/create");
    await everythingOpened();
    return client;
  }

  async function finish(more: Script = {}) {
    const client = await design(more);
    openGroup();
    // Five is the most that category 1 allows, so `js-next` lets the design pass.
    await choose("[data-item]", "5");
    await tap(".js-next");
    return client;
  }

  it("shows with each choice what comes of it", async () => {
    const { open } = await design();
    expect(texts(".c-cost")).toEqual(["Cost 7.40 0"]);
    expect(texts(".js-blueprint-group-toggle")).toEqual(["<b>Damage</b> 0"]);
    // 90000 seconds are 25 hours: one day, one hour and no minutes.
    expect(texts(".c-row").join()).toContain("Warm for: 1:01:00");
    openGroup();
    expect(texts(".c-panel p")).toEqual([
      "Add materials to increase parameter (Metal: min 2, max 5; Resources total: max 10)",
    ]);
    await choose("[data-item]", "5");
    expect(texts(".c-cost")).toEqual(["Cost 7.40 1 234.50"]);
    // Five pieces at 3.11 make 15.55, the upper end; the lower one is half of that.
    expect(texts(".js-blueprint-group-toggle strong")).toEqual(["7.77 - 15.55"]);
    await choose("[data-type=strength_val]", "100");
    // Twice the strength, 100 for 50, halves both ends, up to rounding.
    expect(texts(".js-blueprint-group-toggle strong")).toEqual(["3.89 - 7.78"]);
    // Six can be chosen, though the category ends at 5; the step to the next screen is what
    // refuses it.
    await choose("[data-item]", "6");
    await tap(".js-next");
    expect(texts(".js-msg")).toEqual([
      "You selected too many resources of type Metal for <b>Damage</b>",
    ]);
    expect(open()).toEqual(["blueprints/create", "common/info-popup"]);
  });

  it("is told of what can't be worked out", async () => {
    // This text is no function like the others, so no price can be worked out: the cost stays 0
    // and the design cannot go on.
    const relations = { ...config.relations, priceRelation: "alert(1)" };
    await design({ "blueprints.get_config": [{ body: { ...config, relations } }] });
    expect(texts(".c-cost")).toEqual(["Cost 7.40 0"]);
    await tap(".js-next");
    expect(texts(".js-msg")).toEqual(["Something went wrong"]);
  });

  it("keeps its name while its picture is chosen, and is sent as it stands", async () => {
    // The refusal comes first, so the same design is sent twice without being typed anew.
    const { app, open, actions } = await finish({
      "blueprints.create": [refusal("No ink"), fine],
      "blueprints.logo.check_code": [{ body: { status: false } }, { body: { status: true } }],
      "user.info.short": [fine],
    });
    const ask = vi.spyOn(app.server, "ask");
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual(["Item title is empty"]);
    await tap(".js-ok");
    type(".js-item-title", "Old-timer");
    type(".js-item-description", "It shoots. ");
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual([
      "Item title must contain only latin characters, space and dot",
    ]);
    await tap(".js-ok");
    // The hyphen was what the former title failed on; a leading space passes and is sent along
    // untrimmed.
    type(".js-item-title", " Old timer");

    await tap(".js-select-logo");
    // Logotype 2 has a code and is not offered until the right one is given.
    expect(shown(".js-buy-logo").map(({ dataset }) => dataset.id)).toEqual(["1"]);
    for (const [code, offers] of [
      ["wrong", 1],
      ["right", 2],
    ] as const) {
      const input = type(".js-logo-code", code);
      input.dispatchEvent(new Event("change", { bubbles: true }));
      await everythingOpened();
      if (offers === 1) expect(texts(".js-msg")).toEqual(["Invalid logotype code"]);
      if (offers === 1) await tap(".js-ok");
      expect(shown(".js-buy-logo")).toHaveLength(offers);
    }
    await tap(".js-buy-logo[data-id='2']");
    expect(open()).toEqual(["blueprints/create", "blueprints/create-finish"]);
    expect((shown(".js-item-title")[0] as HTMLInputElement).value).toBe(" Old timer");

    await tap(".js-create");
    expect(texts(".js-msg")).toEqual(["No ink"]);
    await tap(".js-ok");
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual(["Blueprint created"]);
    expect(actions()).toEqual(["blueprints.create", "blueprints.create"]);
    const [, sent] = ask.mock.lastCall ?? [];
    // The blueprint travels as JSON text. Its 7: 5 stands for five pieces of steel, and the code
    // goes along with the logotype that needed it.
    expect(JSON.parse(String((sent as { blueprint?: string }).blueprint))).toEqual({
      type: "Arms",
      class: "0",
      properties: { max_damage: { 7: 5 } },
      base_parameters: { strength_val: 50, max_range: null },
      title: " Old timer",
      description: "It shoots. ",
      logo_id: 2,
      logo_code: "right",
    });
  });

  // Player 5 is the designer: for an own logotype the commission of 2.40 is due instead of the
  // price of 8.
  it.each([
    [9, "8.00"],
    [5, "2.40"],
  ])("pays for the logotype of player %i %s", async (user_id, price) => {
    await finish({ "blueprints.logo.list": [{ body: { list: [logotype(1, { user_id })] } }] });
    await tap(".js-select-logo");
    await tap(".js-buy-logo");
    expect(texts(".c-row").find((text) => text?.startsWith("Logo Price"))).toBe(
      `Logo Price ${price}`,
    );
  });
});

it("tells why logotypes could not be had", async () => {
  const { app } = await startApp({ "blueprints.logo.user_list": [refusal("We are moving")] });
  app.screens.main("blueprints/logotypes/user-list");
  await everythingOpened();
  expect(texts(".c-stand-in__title")).toEqual(["We are moving"]);
});

describe("a logotype", () => {
  const send = vi.fn<PickedPicture["send"]>();

  const picture = (size: number, kind = "image/png"): PickedPicture => ({
    path: "logo.png",
    file: new File([new Uint8Array(size)], "logo", { type: kind }),
    send,
  });

  // Clears the calls and the answers left from the test before, on which `not.toHaveBeenCalled`
  // relies.
  beforeEach(() => send.mockReset());

  async function fillIn(picked: PickedPicture) {
    const settings = { categories: { arms: "Arms" }, create_price: 50, create_currency: 1 };
    const header = { user: { User: { zg_balance: 60 } } };
    const client = await startApp({
      "blueprints.logo.get_config": [{ raw: { config: settings } }],
      "blueprints.logo.user_list": [fine],
      "user.info.short": [{ body: header }],
    });
    client.app.shortInfo.init();
    client.app.screens.main("blueprints/logotypes/create");
    await everythingOpened();
    type("[name=price]", "10");
    type("[name=quantity]", "0");
    type("[name=code]", "abcd");
    await choose(".js-select-group", "arms");
    // Has to stand before the tap on `js-select-image`, which would ask the real picker otherwise.
    vi.spyOn(bridge, "pickPicture").mockResolvedValue(picked);
    await tap(".js-select-image");
    return client;
  }

  const typed = () => (shown(".js-user-data") as HTMLInputElement[]).map(({ value }) => value);

  it("keeps what was typed, and tells at once what its author gets", async () => {
    await fillIn(picture(5));
    expect(typed()).toEqual(["0", "10", "abcd"]);
    // 30% of 10 is 3, which leaves 7; of 1.1 it leaves 0.77.
    expect(texts(".c-field__hint")[1]).toBe("Comission 30%. You will get 7");
    type("[name=price]", "1.1");
    expect(texts(".c-field__hint")[1]).toBe("Comission 30%. You will get 0.77");
    await tap(".js-reset");
    expect(typed()).toEqual(["", "", ""]);
    // The reset has dropped the picture too, so sending stops at the check of the image.
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual(["Select valid image for logotype"]);
  });

  // 1,048,577 bytes are one more than 1 MiB; the second file is small enough but no image.
  it.each([
    [picture(1_048_577), "Image file is too big"],
    [picture(5, "text/plain"), "Select valid image for logotype"],
  ])("is not sent as %j", async (picked, msg) => {
    await fillIn(picked);
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual([msg]);
    expect(send).not.toHaveBeenCalled();
  });

  it("joins the list to which its author has gone meanwhile", async () => {
    const { app, sent } = await fillIn(picture(5));
    let answer = (_: { status: number; text: string }) => {};
    // The promise is kept open, and its `resolve` is stored as soon as the promise is made, so the
    // test decides when the upload ends.
    send.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await tap(".js-create");
    app.screens.main("blueprints/logotypes/user-list");
    await everythingOpened();
    answer({ status: 200, text: "{}" });
    await everythingOpened();
    const lists = sent.filter((pointer) => pointer === "blueprints.logo.user_list");
    expect(lists).toHaveLength(2);
  });

  it("stays with its form when it is refused, and is paid when it is not", async () => {
    const { app, open } = await fillIn(picture(5));
    // The status is 200 all the same: the refusal is told by `error` in the body.
    send.mockResolvedValueOnce({ status: 200, text: '{"error":1,"setFlash":[{"msg":"Ugly"}]}' });
    await tap(".js-create");
    expect(texts(".js-msg")).toEqual(["Ugly"]);
    await tap(".js-ok");
    expect(typed()).toEqual(["0", "10", "abcd"]);
    expect(app.shortInfo.view?.info?.user.User.zg_balance).toBe(60);

    // Keeps a fresh header, which would say 60 again, from covering what the client reckons
    // itself: 60 less the 50 for creating makes 10.
    vi.spyOn(app.shortInfo, "refresh").mockReturnValue();
    send.mockResolvedValueOnce({ status: 200, text: "{}" });
    await tap(".js-create");
    expect(send.mock.lastCall?.[1]).toEqual({
      part: "image",
      mimeType: "image/png",
      fields: { price: "10", quantity: "0", category: "arms", code: "abcd" },
    });
    expect(app.shortInfo.view?.info?.user.User.zg_balance).toBe(10);
    expect(texts(".js-msg")).toEqual(["Logotype created"]);
    expect(open()).toEqual(["blueprints/logotypes/user-list", "common/success-popup"]);
  });
});
