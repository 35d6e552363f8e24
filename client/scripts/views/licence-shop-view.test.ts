/*
 * Runs the hospital's licence shop against scripted server answers, from the tap on an offer to
 * the message that follows. `startAtShop` opens the shop and records the purchase requests, so the
 * tests can compare what was sent with what is shown. They cover silent success and failure, a
 * purchase that needs confirming, a refusal and a shop gated by level.
 */
import { expect, it, vi } from "vitest";
import { refusal, type Script } from "../controllers/test-server";
import type { LicenceShop } from "../requests/replies/licences";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * Builds a shop with doctor licences 1 and 2. With `held` set, that id is added as the current
 * licence; without it, spreading undefined adds nothing.
 */
const shop = (held?: number): LicenceShop => ({
  currentLevel: 5,
  Licenses: {
    licenseTypes: [],
    medicalLicenceTypes: [1, 2].map((id) => ({
      DoctorLicenceType: {
        id,
        name: `Doctor ${id}`,
        currency: "zd",
        cost: 1234.6,
        can_cure: 10,
        experience_coefficient: 1,
      },
    })),
    ...(held && { currentMedicalLicence: { DoctorLicenceType: { id: held } } }),
  },
});

const done = { better_licence: false };

async function startAtShop(script: Script) {
  // The given script is spread last, so a test can replace the default shop answer.
  const client = await startApp({ "work.licenses": [{ body: shop() }], ...script });
  // The spy still lets calls through to the scripted server; it is set before the shop opens.
  const call = vi.spyOn(client.app.server, "call");
  client.app.screens.main("hospital/licenses");
  await everythingOpened();
  // A function, so that each call filters the purchases made up to that moment.
  const confirmed = () =>
    call.mock.calls
      .filter(([pointer]) => pointer === "work.licenses.buyDoctorLicense")
      .map(([, options]) => options);
  return { ...client, confirmed };
}

const onSale = () => shown(".js-buy-license").map(({ dataset }) => dataset.licenseId);

// No purchase answer here carries words, so the message depends on the second shop answer: holding
// licence 1 means success, holding none means failure.
it.each([
  ["the shop tells that it worked", 1, "Well done"],
  ["the shop still offers it", undefined, "Insufficient level to purchase a license"],
])("a purchase without a message: %s", async (_, held, message) => {
  const client = await startAtShop({
    "work.licenses": [{ body: shop() }, { body: shop(held) }],
    "work.licenses.buyDoctorLicense": [{ body: done }],
  });
  expect([onSale(), texts(".js-buy-license .js-currency")]).toEqual([
    ["1", "2"],
    ["1 234.60", "1 234.60"],
  ]);
  await tap(".js-buy-license");
  // The first tap only opens the popup with the price; no action has been sent yet.
  expect([texts(".js-currency"), client.actions()]).toEqual([["1 234.60"], []]);
  await tap(".js-buy");
  expect(client.confirmed()).toEqual([{ licenseId: 1, confirm: false }]);
  expect(texts(".js-msg")).toEqual([message]);
  expect(client.open()).toEqual(["hospital/licenses", "common/info-popup"]);
  await tap(".js-ok");
  // A held licence is no longer offered, so owning 1 leaves only 2 on sale.
  expect(onSale()).toEqual(held ? ["2"] : ["1", "2"]);
  expect(shown(".c-btn__done")).toEqual([]);
});

it("asks before a better licence is lost", async () => {
  const client = await startAtShop({
    "work.licenses.buyDoctorLicense": [
      { body: { better_licence: true } },
      { body: { better_licence: true } },
      { body: { ...done, setFlash: [{ msg: "Enjoy it" }] } },
    ],
  });
  // Each run ends at the question, since the server answers the unconfirmed request with
  // `better_licence`.
  const buy = async () => {
    await tap(".js-buy-license");
    await tap(".js-buy");
    expect(client.open()).toEqual(["hospital/licenses", "common/confirmation-popup"]);
  };
  await buy();
  await tap(".js-cancel");
  // Cancelling must leave no sign of a finished purchase on the buttons.
  expect(shown(".c-btn__done")).toEqual([]);
  await buy();
  await tap(".js-confirm");
  // Two unconfirmed tries and one insisted purchase: the cancelled question sent nothing further.
  expect(client.confirmed().map(({ confirm }: { confirm?: unknown }) => confirm)).toEqual([
    false,
    false,
    true,
  ]);
  expect(texts(".js-msg")).toEqual(["Enjoy it"]);
});

it("tells why it sells nothing", async () => {
  const client = await startAtShop({ "work.licenses.buyDoctorLicense": [refusal("Too poor")] });
  await tap(".js-buy-license");
  await tap(".js-buy");
  expect(texts(".js-msg")).toEqual(["Too poor"]);
  expect(client.open()).toEqual(["hospital/licenses", "common/info-popup"]);
});

it("keeps its licences for later levels", async () => {
  const { app } = await startAtShop({});
  // Level 8 is required while the shop reports level 5, so neither licence is on sale and two
  // buttons are disabled.
  vi.spyOn(app.levelAccessConfig, "availableFrom").mockReturnValue(8);
  app.screens.main("hospital/licenses");
  await everythingOpened();
  expect([onSale(), shown(".c-btn:disabled").length]).toEqual([[], 2]);
});
