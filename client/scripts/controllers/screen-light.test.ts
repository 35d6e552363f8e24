/*
 * Runs the whole app against scripted answers and reads the place and trade that the page body
 * carries. The tests open company screens in different ways and check that the trade shows as soon
 * as any list or reply has told it, even while the screen's own data is outstanding. They also
 * check that it goes away on screens of another place or for a company not yet known.
 */
import { expect, it } from "vitest";
import { everythingOpened, startApp, tap } from "../test-app";
import { fine, later } from "./test-server";

const lights = () => {
  const { place, trade } = document.body.dataset;
  return [place, trade];
};

it("shows what a company makes before its screen has loaded, and on all screens about it", async () => {
  const company = { id: 7, img: "/business/shipyard.png" };
  // The answer to `business.companyInfo` never comes, so the trade can only be known from the
  // list.
  const { app } = await startApp({
    "business.companyList": [{ body: { companies: [company], currentLevel: 8 } }],
    "business.companyInfo": [later().said],
    "business.company.effects": [fine],
    "tradeCenter.companyItemGroups": [fine],
  });
  app.screens.main("business");
  await everythingOpened();
  expect(lights()).toEqual(["companies", undefined]);
  await tap(".js-goto-company");
  // A known trade turns the place from "companies" to "work".
  expect(lights()).toEqual(["work", "shipyard"]);

  app.screens.dialog("business/add-funds", { companyId: 7 });
  await everythingOpened();
  expect(lights()).toEqual(["work", "shipyard"]);
  app.screens.dialog("trade-center/trade-center-business", { companyId: 7 });
  await everythingOpened();
  // This screen has the same `companyId`, but the market is not among the offices, so the trade is
  // left out.
  expect(lights()).toEqual(["market", undefined]);
});

it("shows what an employer makes as soon as its screen opens", async () => {
  const job = { worker: true, company_id: 7, company_type: "Farm" };
  const { app } = await startApp({
    "work.current": [{ body: job }],
    "user.info.profession": [fine],
    "business.companyShortInfo": [later().said],
  });
  app.screens.main("job");
  await everythingOpened();
  await tap(".js-company-overview");
  expect(lights()).toEqual(["work", "farm"]);
});

it("shows what an unlisted company makes once that is known", async () => {
  const company = { id: 7, img: "/business/farm.png" };
  const { app } = await startApp({ "business.companyShortInfo": [{ body: { company } }] });
  app.screens.main("business/company-overview", { companyId: 7 });
  await everythingOpened();
  expect(lights()).toEqual(["work", "farm"]);
  // Nothing has told of company 8 yet, so the page falls back to the plain place of the `business`
  // group. The trade of company 7 must not linger.
  app.screens.main("business/company-overview", { companyId: 8 });
  expect(lights()).toEqual(["companies", undefined]);
});
