/*
 * Follows designs and logotypes from the order to the blueprint or the author's income, through
 * the same requests that the client sends. Each group also has a table of bad orders, which must
 * be refused with the right words and leave the purse as it was. Publishing and sales depend on
 * time, so those tests move the clock by hand.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { openTown, type Town } from "../test-device";

const minute = 60_000;

let town: Town;

beforeEach(async () => {
  town = await openTown("Irina");
});

/**
 * A valid order that the tests vary. Under a property stand resource ids with amounts; 301 and 309
 * come back below as 10 Iron and 5 Gunpowder.
 */
const blade = {
  type: "Arms",
  class: "0",
  properties: { max_damage: { 301: 10, 309: 5 }, critical: {} },
  base_parameters: { strength_val: 50, max_range: null },
  title: "Bread knife",
  description: "Cuts more than bread",
  logo_id: 1,
  logo_code: null,
};

/**
 * Changes replace whole fields, not parts of them: an empty properties object removes all
 * resources. The design travels as JSON text, as the request expects.
 */
const order = (changes: object = {}) =>
  town.phone.call("blueprints.create", { blueprint: JSON.stringify({ ...blade, ...changes }) });

const refused = (msg: string) => ({ error: 1, setFlash: [{ msg }] });

/**
 * Undefined while the player has no designs, hence the fallbacks where it is used.
 */
const latest = async () => (await town.phone.call("blueprints.list", {})).list[0];

describe("a design", () => {
  it("becomes a blueprint of what it promises, for its price", async () => {
    const { irina, phone } = town;
    const { zd, zg } = irina.purse;
    expect(await order()).toEqual({});
    const design = await latest();
    expect(design).toMatchObject({
      name: "Bread knife",
      resourcesTotal: { Iron: 10, Gunpowder: 5 },
      prodItemType: { name: "Bread knife", produce_hours: 0.8, image: "/img/items/katana.png" },
    });
    expect(Number(design?.prodItemType.max_damage)).toBe(10.26);
    // Differences of decimal amounts carry tiny rounding errors, so they are compared to two
    // places.
    expect(zd - irina.purse.zd).toBeCloseTo(design?.price ?? 0, 2);
    expect(zg - irina.purse.zg).toBeCloseTo(1.5, 2);

    // A thing whose type has a product is a blueprint; it is looked for in the belongings of the
    // player.
    const blueprint = irina.belongings.things.find(({ type }) => type.product);
    if (!blueprint) throw new Error("There is no blueprint");
    expect(blueprint.type.name).toBe("Recipe for Bread knife");
    const form = await phone.call("inventory.useForm", { itemId: blueprint.id });
    expect(form).toMatchObject({ isBlueprint: true, item: { ItemType: { name: "Bread knife" } } });
    const { itemInfo } = await phone.call("inventory.itemTypeInfo", {
      itemTypeId: blueprint.type.id,
    });
    expect(itemInfo.ItemType.type).toBe("receipt");
  });

  it("can be had once more for its price", async () => {
    await order();
    const { id = 0, price = 0 } = (await latest()) ?? {};
    const { irina, phone } = town;
    const { zd } = irina.purse;
    expect(await phone.call("blueprints.duplicate", { blueprintId: id })).toEqual({});
    expect(zd - irina.purse.zd).toBeCloseTo(price, 2);
    // The copy raises the quantity of the blueprint already there, so one entry with 2 is
    // expected.
    expect(irina.belongings.things.find(({ type }) => type.product)?.quantity).toBe(2);
    expect(await phone.call("blueprints.duplicate", { blueprintId: 999 })).toMatchObject({
      error: 1,
    });
  });

  // Each row spoils the valid order in one respect. "constructor" is a name that plain objects
  // inherit, so a careless lookup would find it; 20 and -10 add up to a fair total, yet a negative
  // amount must not pass.
  it.each([
    [{ class: "9" }, "Something went wrong"],
    [{ type: "constructor" }, "Something went wrong"],
    [{ properties: { max_damage: { 301: 20, 304: -10 } } }, "Something went wrong"],
    [{ properties: {} }, "You need to use at least one resource"],
    [
      { properties: { max_damage: { 301: 4 } } },
      "You need more resources of type Metal for Damage",
    ],
    [{ base_parameters: { strength_val: 10 } }, "Select Durability within a valid range"],
    [{ title: "<b>" }, "The item title may contain only Latin letters, numbers, spaces and dots"],
    [{ logo_id: 99 }, "No logo found"],
    [{ logo_id: 4, logo_code: "wrong" }, "Password invalid"],
  ])("with %j is refused", async (changes, msg) => {
    const { zd, zg } = town.irina.purse;
    expect(await order(changes)).toEqual(refused(msg));
    expect([town.irina.purse.zd, town.irina.purse.zg]).toEqual([zd, zg]);
  });

  it("costs its player nothing who can't afford it", async () => {
    const { irina } = town;
    // Empties one currency and leaves the other. A design costs both, so this shows that neither
    // is taken when one falls short.
    irina.pay({ currency: "zd", amount: irina.purse.zd });
    const { zg } = irina.purse;
    expect(await order()).toEqual(refused("You do not have enough money for this."));
    expect(irina.purse.zg).toBe(zg);
  });
});

describe("a logotype", () => {
  // Sends a form with good defaults. The file is only zeros, so what counts for it is the declared
  // type and the size.
  const upload = async (changes: Record<string, string> = {}, type = "image/png", size = 100) => {
    const logo = new FormData();
    const fields = { price: "10", quantity: "2", category: "arms", code: "", ...changes };
    for (const [name, value] of Object.entries(fields)) logo.append(name, value);
    logo.append("image", new File([new Uint8Array(size)], "logo.png", { type }));
    return town.phone.call("blueprints.logo.create", { logo });
  };
  const own = async () => (await town.phone.call("blueprints.logo.user_list", {})).list[0];
  // Keeps only the logotypes of this player, so others on offer don't disturb the counts.
  const onOffer = async (group: string) => {
    const { list } = await town.phone.call("blueprints.logo.list", { group });
    return list.filter(({ user_id }) => user_id === town.irina.id);
  };

  it("is looked at, published, and pays its author for each use", async () => {
    const { irina, phone, clock } = town;
    // Patients would pay, too.
    irina.licences = {};
    const { zg } = irina.purse;
    expect(await upload()).toEqual({});
    // The fee for uploading is separate from the price of 10 that users pay later.
    expect(zg - irina.purse.zg).toBe(5);
    const { list } = await phone.call("blueprints.logo.moderation_list", {});
    expect(list).toMatchObject([{ status: 0, quantity: 2 }]);
    const picture = await phone.fetch(list[0]?.image ?? "");
    expect((await picture.arrayBuffer()).byteLength).toBe(100);

    clock.time += 2 * minute;
    // After two minutes the logotype is accepted, but its time of publishing lies three minutes
    // ahead, so it isn't on offer yet. The clock counts milliseconds and the reply seconds.
    expect(await own()).toMatchObject({ status: 1, published: (clock.time + 3 * minute) / 1000 });
    expect(await onOffer("arms")).toEqual([]);
    clock.time += 3 * minute;
    expect(await onOffer("arms")).toHaveLength(1);
    expect(await onOffer("furniture")).toEqual([]);

    const before = irina.purse.zg;
    clock.time += 60 * minute;
    expect(await own()).toMatchObject({ quantity: 0 });
    // Both uses are sold within the hour: 2 × 10 is 20, of which 14 reach the author and the rest
    // is commission.
    expect(irina.purse.zg - before).toBe(14);
    expect(await onOffer("arms")).toEqual([]);
  });

  it("opens by its code, which only its author sees", async () => {
    const { phone, clock } = town;
    // A quantity of 0 doesn't count as sold out: the logotype is still on offer below.
    await upload({ code: "Secret1", quantity: "0" });
    clock.time += 5 * minute;
    const { id = 0, code } = (await own()) ?? {};
    expect(code).toBe("Secret1");
    expect(await onOffer("arms")).toMatchObject([{ hasCode: true }]);
    // Others learn only that a code is needed, not what it is.
    expect((await onOffer("arms"))[0]?.code).toBeUndefined();
    const check = (typed: string) =>
      phone.call("blueprints.logo.check_code", { logoId: id, code: typed });
    // The code was set as "Secret1", so capitals don't matter when it is typed in.
    expect([(await check("secret1")).status, (await check("secret2")).status]).toEqual([
      true,
      false,
    ]);
  });

  // The last row is a single byte over 1 MB. "Infinity" is a number to JavaScript, so it has to be
  // refused apart from mere words.
  it.each([
    [{ price: "0.5" }, "image/png", 100, "Price should be more than 1"],
    [{ price: "Infinity" }, "image/png", 100, "You have entered a wrong number"],
    [{ category: "cars" }, "image/png", 100, "Select a valid category for the logo"],
    [{ code: "äöü" }, "image/png", 100, "Password must contain only digits and Latin characters"],
    [{}, "text/html", 100, "Invalid image (only PNG, JPEG or GIF, maximum 1 MB)"],
    [{}, "image/png", 1024 * 1024 + 1, "The image cannot be larger than 1 MB"],
  ])("with %j as %s of %i bytes is refused", async (changes, type, size, msg) => {
    const { zg } = town.irina.purse;
    expect(await upload(changes, type, size)).toEqual(refused(msg));
    expect(town.irina.purse.zg).toBe(zg);
  });
});
