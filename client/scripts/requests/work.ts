import { json, type RequestDescription } from "./contract";

/** The player's job; `actual_salary` gives the pay for each amount of energy on offer. */
export interface CurrentJob {
  readonly company_id: number;
  readonly profession_type_id: number;
  readonly actual_salary: Readonly<Record<string, number>>;
}

export const work = {
  "work.current": { url: "/users/user_work.json", cache: false, reply: json<CurrentJob> },
  "work.work": {
    url: "/users/begin_work.json",
    method: "POST",
    data: { "data[User][energy]": "energy", "data[Company][id]": "companyId" },
    required: ["energy", "companyId"],
    cache: false,
    invalidate: ["work.current", "user.info.profession"],
    after: { menu: "quiet", energy: "energy", header: "quiet" },
    showLoader: false,
  },
  "user.search": {
    url: [
      "/users/search.json?page={page=1}&name={name=-}",
      "/users/search.json?page={page=1}&name={name=-}&online=1",
    ],
    choose: ({ onlyOnline }) => (onlyOnline === true ? 1 : 0),
    options: ["onlyOnline"],
    required: ["page"],
    cache: false,
  },
} as const satisfies Record<string, RequestDescription>;
