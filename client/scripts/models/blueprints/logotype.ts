import { round } from "../../formats/numbers";
import type { LogotypeConfig } from "../../requests/replies/blueprints";
import { sumIn, withPoint } from "../amount";

/** What the player has typed. */
export interface LogotypeForm {
  readonly quantity: string;
  readonly price: string;
  readonly code: string;
}

const isNumeric = /^[\d.-]+$/;

/** 0 for whatever is no price. */
export const priceIn = ({ price }: LogotypeForm): number =>
  isNumeric.test(withPoint(price)) ? sumIn(price) || 0 : 0;

/** How often others can use the logotype; nothing where that can't be read. */
export function quantityIn({ quantity }: LogotypeForm): number | undefined {
  const whole = isNumeric.test(quantity) ? Number.parseInt(quantity, 10) : -1;
  return whole >= 0 ? whole : undefined;
}

const leastCommission = 0.01;

/** What the author gets of a price. */
export const payout = (price: number, rate: number): number =>
  round(price - Math.max(leastCommission, round(price * rate)));

interface Picture {
  isImage(): boolean;
  getSize(): number;
}

const mostBytes = 1024 * 1024;

/** Why nobody can sell such a logotype: the first reason, as the key of a text. */
export function logotypeProblem(
  form: LogotypeForm,
  picture: Picture | undefined,
  category: string,
  { categories, min_price: least, create_max_quantity: most }: LogotypeConfig,
): string | undefined {
  const quantity = quantityIn(form);
  const { code } = form;
  const isLimited = most > 0;
  const problems = {
    "Select valid image for logotype": !picture?.isImage(),
    "Image file is too big": (picture?.getSize() ?? 0) > mostBytes,
    "Select valid category for logotype": !Object.hasOwn(categories, category),
    "Set valid price for logotype": priceIn(form) < least,
    "Set valid quantity for logotype":
      quantity === undefined || (isLimited && (quantity > most || quantity < 1)),
    "Code must be at least 4 characters long": code !== "" && code.length < 4,
    "Code must be less than 8 characters long": code.length > 8,
    "Code must contain only digits and latin characters": !/^[A-Za-z\d]*$/.test(code),
  };
  return Object.entries(problems).find(([, applies]) => applies)?.[0];
}
