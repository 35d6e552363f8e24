import type { City } from "../city";
import type { Topic } from "../news";
import type { World } from "../world";

const openings = {
  city_bill_added: "New bill",
  city_bill_approved: "Approved",
  city_bill_rejected: "Rejected",
} as const satisfies Partial<Record<Topic, string>>;

/** Lets the players of a city know what becomes of a bill, or of what the city wanted with it. */
export function tellCitizens(
  { players }: World,
  city: City,
  topic: keyof typeof openings,
  bill: string,
  opening: string = openings[topic],
): void {
  for (const player of players)
    if (player.city === city) player.news.tell(topic, `${opening}: ${bill}`);
}
