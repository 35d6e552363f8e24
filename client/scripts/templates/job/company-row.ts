/*
 * Draws a company as a row whose type gives both the picture and the second line, and whose data
 * carries the company's id for js-company-overview.
 */
import { row } from "../parts/row";
import { tradePicture } from "./trade";

interface Company {
  readonly id: number;
  readonly name: string;
  readonly type: string | undefined;
}

/** Names a company and leads to it. */
export const companyRow = ({ id, name, type }: Company) =>
  row({
    picture: tradePicture(type),
    title: name,
    text: type,
    hook: "js-company-overview",
    data: { "company-id": id },
  });
