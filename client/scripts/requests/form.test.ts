import { expect, it } from "vitest";
import type { RequestValues } from "./contract";
import { formOf } from "./form";
import { descriptions, type Pointer } from "./index";

const clientToken = "BUILD";
const cases: [Pointer, RequestValues, [string, string][]][] = [
  [
    "auth_token",
    { auth_token: "a+b c" },
    [
      ["auth_token", "a+b c"],
      ["token", "BUILD"],
    ],
  ],
  [
    "work.trainerLicense.stop",
    { licenseId: 0 },
    [
      ["data[CoachProgram][licence_id]", "0"],
      ["data[CoachProgram][active]", "false"],
    ],
  ],
  [
    "business.saveVacancy",
    { companyId: 1, salary: null, is_hiring: false },
    [
      ["data[CompanyVacancy][company_id]", "1"],
      ["data[CompanyVacancy][salary]", ""],
      ["data[CompanyVacancy][level]", ""],
      ["data[CompanyVacancy][is_hiring]", "false"],
    ],
  ],
  [
    "shop.buy",
    { id: 8, quantity: 0 },
    [
      ["data[ShopGoods][id]", "8"],
      ["data[ShopGoods][quantity]", "1"],
      ["data[ShopGoods][currency]", "1"],
    ],
  ],
  [
    "party.parliament.reorder",
    { ids: [3, 1] },
    [
      ["data[list][]", "3"],
      ["data[list][]", "1"],
    ],
  ],
  [
    "military.saveCustomTactics",
    {
      associationsData: [
        { Association: { id: 1, parameter_value: "" } },
        { Association: { id: 2 } },
      ],
    },
    [
      ["data[associationsData][0][Association][id]", "1"],
      ["data[associationsData][0][Association][parameter_value]", ""],
      ["data[associationsData][1][Association][id]", "2"],
    ],
  ],
];

it.each(cases)("%s with %j sends its fields", (pointer, options, fields) => {
  const form = formOf(descriptions[pointer], options, { clientToken });
  expect(form && [...form]).toEqual(fields);
});

it("sends a body that the caller built as it stands", () => {
  const logo = new FormData();
  expect(formOf(descriptions["blueprints.logo.create"], { logo }, { clientToken })).toBe(logo);
});
