import { picture } from "../parts/picture";
import { row } from "../parts/row";

interface Company {
  readonly id: number;
  readonly name: string;
  readonly type: string | undefined;
}

/** Names a company and leads to it. */
export const companyRow = ({ id, name, type }: Company) =>
  row({
    picture: picture({ src: "./images/menu/menu-business.png" }),
    title: name,
    text: type,
    hook: "js-company-overview",
    data: { "company-id": id },
  });
