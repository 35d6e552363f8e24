import { type Said, said } from "../../words/said";
import type { City } from "../city";
import type { Topic } from "../news";
import type { World } from "../world";

const keys = {
  city_bill_added: "CITY_{{city}}_BILL_ADDED_{{bill}}",
  city_bill_approved: "CITY_{{city}}_BILL_APPROVED_{{bill}}",
  city_bill_rejected: "CITY_{{city}}_BILL_REJECTED_{{bill}}",
} as const satisfies Partial<Record<Topic, string>>;

/** Lets the players of a city know what happens there. */
export function tellCitizens({ players }: World, city: City, topic: Topic, news: Said): void {
  for (const player of players) if (player.city === city) player.news.tell(topic, news);
}

/** Lets them know what becomes of a bill, or of what the city wanted with it. */
export const tellOfBill = (world: World, city: City, topic: keyof typeof keys, bill: Said) =>
  tellCitizens(world, city, topic, said(keys[topic], { city: city.name, bill }));
