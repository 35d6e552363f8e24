/*
 * Builds the proposal to hire or dismiss managers of a corporation. The holders are split by
 * status into two sections, and the same row function draws both, choosing the hook and icon by
 * status.
 */
import { nothing } from "lit-html";
import { mostManagers } from "../../models/most-managers";
import type { Shareholders } from "../../requests/replies/corporations";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { emptyText } from "../parts/empty-text";
import { personRow, roundButton } from "../parts/person";
import { section } from "../parts/section";
import { proposalForm } from "./proposal-form";
import { roleOf } from "./shareholders";

type Holder = Shareholders["listStockholders"][number];

interface Shown {
  readonly holders: readonly Holder[];
  /** The id of the one whom the proposal is about. */
  readonly chosen: number;
}

export function changeManagers({ holders, chosen }: Shown) {
  const managers = holders.filter(({ status }) => status === "manager");
  const others = holders.filter(({ status }) => status !== "manager");

  const person = (holder: Holder) => {
    // The last manager can't be dismissed: with one manager the button is off, with two both
    // buttons work.
    const isManager = holder.status === "manager";
    // The chosen one's button is always the main one, but the check mark is for those to be hired;
    // a chosen manager keeps the cross.
    const isChosen = holder.id === chosen;
    return personRow({
      id: holder.id,
      avatar: holder.avatar,
      name: holder.username,
      text: roleOf(holder),
      buttons: roundButton({
        hook: isManager ? "js-fire" : "js-hire",
        icon: isManager ? "close" : isChosen ? "check-green" : "add-amount",
        label: tr(isManager ? "Dismiss" : "Accept"),
        isMain: isChosen,
        disabled: isManager && managers.length < 2,
        data: { "user-id": holder.id },
      }),
    });
  };
  const people = (all: readonly Holder[], none: string) =>
    card(all.length > 0 ? all.map(person) : emptyText(tr(none)));

  // Once there are `mostManagers` managers, the section for hiring is left out altogether, and
  // only dismissing remains.
  return proposalForm([
    section(tr("Managers"), people(managers, "No managers to fire")),
    managers.length < mostManagers
      ? section(tr("Shareholders"), people(others, "No shareholders to Hire"))
      : nothing,
  ]);
}
