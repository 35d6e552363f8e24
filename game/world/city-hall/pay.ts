import type { City } from "../city";
import type { World } from "../world";

const hour = 60 * 60_000;

/** Whoever governs a city is paid for it, as long as the city has money. */
function payMembers({ government, laws, purse }: City): void {
  for (const member of government.members) {
    const amount = member === government.mayor ? laws.mayorsPay : laws.deputysPay;
    const wage = { currency: "zd", amount } as const;
    if (purse.has(wage)) purse.pay(member.purse, wage);
  }
}

export const payForOffices = ({ calendar, cities }: World): void =>
  calendar.every(hour, () => {
    for (const city of Object.values(cities)) payMembers(city);
  });
