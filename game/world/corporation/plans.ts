import { mostManagers } from "../../../client/scripts/models/most-managers";
import { said } from "../../words/said";
import type { Company } from "../company";
import type { Corporation } from "../corporation";
import { inDollars } from "../market/dealings";
import type { Player } from "../player";
import type { Price } from "../purse";
import { Refusal } from "../refusal";
import { demandFreeName } from "./founding";
import type { Offer, Plan } from "./proposal";
import { windUp } from "./winding-up";

/** In dAdizuro. */
export const costs = { thousandShares: 500, name: 5_000 };

const names = { zd: "dAdizuro", zg: "zGold" } as const;
const inWords = ({ currency, amount }: Price) => `${amount} ${names[currency]}`;

const demandAmount = (amount: number) => {
  if (!(amount > 0)) throw new Refusal(said("The amount must be greater than zero"));
};

export function dividend(corporation: Corporation, forShare: Price): Plan {
  demandAmount(forShare.amount);
  const price = { ...forShare, amount: forShare.amount * corporation.shares };
  return {
    description: `Pay ${inWords(forShare)} for each share`,
    cost: { payer: corporation.purse, price },
    pleases: () => true,
    carryOut: (reserve) => corporation.payDividend(reserve, forShare),
  };
}

export function newShares(corporation: Corporation, count: number): Plan {
  demandAmount(count);
  const { purse, world } = corporation;
  const price = { currency: "zd", amount: (count * costs.thousandShares) / 1000 } as const;
  return {
    description: `Issue ${count} more shares: everybody gets some for those that they have`,
    cost: { payer: purse, price },
    carryOut(reserve) {
      reserve.empty(world.bank);
      corporation.issueShares(count);
    },
  };
}

export function newName(corporation: Corporation, name: string): Plan {
  const { purse, world } = corporation;
  demandFreeName(name, world);
  return {
    description: `Change the name to ${name}`,
    cost: { payer: purse, price: { currency: "zd", amount: costs.name } },
    carryOut(reserve) {
      demandFreeName(name, world);
      reserve.empty(world.bank);
      corporation.name = name;
    },
  };
}

export function newManager(corporation: Corporation, holder: Player): Plan {
  const demand = () => {
    if (corporation.managers.includes(holder)) throw new Refusal(`${holder.name} is a manager`);
    if (corporation.managers.length >= mostManagers)
      throw new Refusal(`There are ${mostManagers} managers already`);
  };
  demand();
  return {
    description: `Make ${holder.name} a manager`,
    carryOut() {
      demand();
      corporation.managers = [...corporation.managers, holder];
    },
  };
}

export function dismissal(corporation: Corporation, manager: Player): Plan {
  const others = () => {
    const rest = corporation.managers.filter((one) => one !== manager);
    if (rest.length === corporation.managers.length)
      throw new Refusal(`${manager.name} is no manager`);
    if (rest.length === 0) throw new Refusal("Somebody has to run the corporation");
    return rest;
  };
  others();
  return {
    description: `Dismiss the manager ${manager.name}`,
    carryOut() {
      corporation.managers = others();
    },
  };
}

export function liquidation(corporation: Corporation, company: Company): Plan {
  const demand = () => {
    if (company.owner !== corporation) throw new Refusal("The company has another owner");
  };
  demand();
  return {
    description: `Close ${company.name}, and take over what is left of it`,
    carryOut() {
      demand();
      windUp(company, corporation);
    },
  };
}

const isFair = ({ purse, shares }: Corporation, price: Price) =>
  inDollars(price) >= purse.zd / shares;

export function buyout(corporation: Corporation, buyer: Player, { holder, price }: Offer): Plan {
  demandAmount(price.amount);
  if (holder === buyer) throw new Refusal("These shares are yours already");
  const count = corporation.sharesOf(holder);
  if (count === 0) throw new Refusal(`${holder.name} has no shares`);
  return {
    description: `${buyer.name} wants to buy all ${count} shares of ${holder.name}`,
    offer: { holder, price },
    cost: { payer: buyer.purse, price: { ...price, amount: price.amount * count } },
    pleases: () => isFair(corporation, price),
    carryOut(reserve) {
      if (corporation.sharesOf(holder) !== count)
        throw new Refusal(`${holder.name} has traded in shares meanwhile`);
      const { lots } = corporation.world.shareMarket;
      for (const lot of lots.of(holder)) if (lot.corporation === corporation) lots.remove(lot);
      corporation.moveShares(count, holder, buyer);
      reserve.empty(holder.purse);
    },
  };
}
