/*
 * Makes the plans that shareholders vote on. Each function refuses at once what is impossible now,
 * and returns a description, mostly a cost, and what to do on approval. Proposal sets the cost
 * aside and later hands it to carryOut as the reserve. Since things may change during the vote,
 * most plans check again there; a Refusal at that point counts as a rejection, and whatever is
 * still in the reserve returns to the payer.
 */
import { mostManagers } from "../../../client/scripts/models/most-managers";
import { labelled, said, withFacts } from "../../words/said";
import type { Company } from "../company";
import type { Corporation } from "../corporation";
import { inDollars } from "../market/dealings";
import type { Player } from "../player";
import { inWords, type Price } from "../purse";
import { Refusal } from "../refusal";
import { freeName } from "./founding";
import type { Offer, Plan } from "./proposal";
import { windUp } from "./winding-up";

/** In dAdizuro. */
export const costs = { thousandShares: 500, name: 5_000 };

/**
 * Written as a negation so that NaN is refused too.
 */
const demandAmount = (amount: number) => {
  if (!(amount > 0)) throw new Refusal(said("The amount must be greater than zero"));
};

export function dividend(corporation: Corporation, forShare: Price): Plan {
  demandAmount(forShare.amount);
  // Fixed at today's number of shares; payDividend refuses if that has grown too large for the
  // reserve.
  const price = { ...forShare, amount: forShare.amount * corporation.shares };
  return {
    description: withFacts(
      said("Payment of dividends"),
      labelled(said("Amount per 1 share"), inWords(forShare)),
    ),
    cost: { payer: corporation.purse, price },
    pleases: () => true,
    carryOut: (reserve) => corporation.payDividend(reserve, forShare),
  };
}

export function newShares(corporation: Corporation, count: number): Plan {
  demandAmount(count);
  const { purse, world } = corporation;
  // 500 new shares cost 250, for example.
  const price = { currency: "zd", amount: (count * costs.thousandShares) / 1000 } as const;
  return {
    description: labelled(said("Issue of shares"), count),
    cost: { payer: purse, price },
    carryOut(reserve) {
      // Hands the cost to the bank; left in the reserve, it would go back to the corporation.
      reserve.empty(world.bank);
      corporation.issueShares(count);
    },
  };
}

export function newName(corporation: Corporation, typed: string): Plan {
  const { purse, world } = corporation;
  const name = freeName(typed, world);
  return {
    description: labelled(said("Change of name"), name),
    cost: { payer: purse, price: { currency: "zd", amount: costs.name } },
    carryOut(reserve) {
      // Somebody may have taken the name during the vote. Checking before the reserve is emptied
      // lets the corporation have its money back.
      corporation.name = freeName(name, world);
      reserve.empty(world.bank);
    },
  };
}

export function newManager(corporation: Corporation, holder: Player): Plan {
  // Run twice, since other votes may have appointed the same person or filled the last place
  // meanwhile.
  const demand = () => {
    if (corporation.managers.includes(holder))
      throw new Refusal(labelled(said("Manager"), holder.name));
    if (corporation.managers.length >= mostManagers)
      throw new Refusal(labelled(said("Managers"), `${mostManagers} / ${mostManagers}`));
  };
  demand();
  return {
    description: labelled(said("CORPORATION_SOLUTION_MANAGER_UP"), holder.name),
    carryOut() {
      demand();
      corporation.managers = [...corporation.managers, holder];
    },
  };
}

export function dismissal(corporation: Corporation, manager: Player): Plan {
  // Works out who would remain, and refuses if nobody would or if the person is no manager. Done
  // afresh on approval, it keeps managers who were appointed during the vote.
  const others = () => {
    const rest = corporation.managers.filter((one) => one !== manager);
    if (rest.length === corporation.managers.length)
      throw new Refusal(`${manager.name} is no manager`);
    if (rest.length === 0) throw new Refusal(said("No managers to fire"));
    return rest;
  };
  others();
  return {
    description: labelled(said("CORPORATION_SOLUTION_MANAGER_OFF"), manager.name),
    carryOut() {
      corporation.managers = others();
      // Companies are left without a manager rather than with one who no longer has a say in the
      // corporation.
      for (const company of corporation.companies)
        if (company.manager === manager) company.manager = undefined;
    },
  };
}

export function liquidation(corporation: Corporation, company: Company): Plan {
  const demand = () => {
    if (!corporation.companies.includes(company))
      throw new Refusal(said("COMPANIES_ACCESS_DENIED"));
  };
  demand();
  return {
    description: labelled(said("Liquidation of the company"), company.name),
    carryOut() {
      // Of two approved plans to end the same company, the second stops here, as the first took it
      // off the world's list.
      demand();
      windUp(company, corporation);
    },
  };
}

/**
 * Compares the price with a share's part of the money in the purse: with 240,000 and 1,000 shares,
 * it must come to at least 240. Companies and goods don't count.
 */
const isFair = ({ purse, shares }: Corporation, price: Price) =>
  inDollars(price) >= purse.zd / shares;

/**
 * Carries an offer, so the holder alone decides, and the buyer's own purse pays for all the
 * holder's shares at once.
 */
export function buyout(corporation: Corporation, buyer: Player, { holder, price }: Offer): Plan {
  demandAmount(price.amount);
  if (holder === buyer) throw new Refusal(said("EXCHANGES_ITS_YOU_STOCK"));
  const count = corporation.sharesOf(holder);
  if (count === 0) throw new Refusal(withFacts(holder.name, labelled(said("Shares"), 0)));
  return {
    description: withFacts(
      labelled(said("Stocks buyout"), count),
      `${holder.name} → ${buyer.name}`,
    ),
    offer: { holder, price },
    cost: { payer: buyer.purse, price: { ...price, amount: price.amount * count } },
    pleases: () => isFair(corporation, price),
    carryOut(reserve) {
      // The money set aside is for exactly this many shares, so a different number now calls the
      // purchase off.
      if (corporation.sharesOf(holder) !== count)
        throw new Refusal(`${holder.name} has traded in shares meanwhile`);
      const { lots } = corporation.world.shareMarket;
      // Takes the holder's lots in this corporation off the market before the shares change hands,
      // so that none offers shares which are gone.
      for (const lot of lots.of(holder)) if (lot.corporation === corporation) lots.remove(lot);
      corporation.moveShares(count, holder, buyer);
      reserve.empty(holder.purse);
    },
  };
}
