/*
 * Describes, as plain data, the requests behind city bills, initiatives, takeover bills, item
 * purchases and the comments under an initiative. Nothing is sent from here: the client looks an
 * entry up by its key, fills the address and form from the caller's options, and hands the reply
 * to the reader named there. Each POST lists in `invalidate` the keys whose replies it puts out of
 * date, which is how a vote or a comment leads to fresh lists.
 */
import type { RequestDescription } from "./contract";
import { lazy } from "./read";

/**
 * The import sits inside a function, so building the table does not in itself load the readers.
 * The string passed to `replies` picks one reader of that module, and that reader also gives the
 * entry its reply type.
 */
const replies = lazy(() => import("./replies/city-bills"));

/**
 * `as const` keeps each address and option name as a literal type, from which `Options` works out
 * what a caller may pass; `satisfies` checks the shape without widening it. In `data` the form
 * field is on the left and the option on the right: for `cityHall.newBill`, `billId` 4 and
 * `amount` 15 become `data[CityValue][id]` 4 and `data[CityValue][value]` 15, while `description`
 * may be left out. `cityHall.comment.edit` and `cityHall.comment.update` share one address, so
 * `method` alone separates reading from saving.
 */
export const cityBills = {
  "cityHall.bills": { url: "/city_bills/all.json", cache: false, reply: replies("bills") },
  "cityHall.areasTakeover.bills": {
    url: "/areas_takeover/bills/all.json",
    cache: false,
    reply: replies("takeoverBills"),
  },
  "cityHall.voteForBill": {
    url: "/city_bills/vote_positive/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.bills", "cityHall"],
  },
  "cityHall.voteForInitiative": {
    url: "/city_bills/vote_initiative_positive/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.bills", "cityHall", "cityHall.initiative"],
  },
  "cityHall.areasTakeover.vote": {
    url: "/areas_takeover/bills/vote.json",
    method: "POST",
    data: { "data[AreasTakeoverBill][id]": "billId", "data[AreasTakeoverBill][vote]": "vote" },
    required: ["billId", "vote"],
    invalidate: ["cityHall.areasTakeover.bills", "cityHall"],
  },
  "cityHall.voteAgainstBill": {
    url: "/city_bills/vote_negative/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.bills", "cityHall"],
  },
  "cityHall.voteAgainstInitiative": {
    url: "/city_bills/vote_initiative_negative/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.bills", "cityHall", "cityHall.initiative"],
  },
  "cityHall.itemsBills": {
    url: "/city_hall/city_items_consideration.json",
    reply: replies("purchases"),
  },
  "cityHall.voteForItemBill": {
    url: "/city_item_proposal_votes/vote_positive/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.itemsBills", "cityHall"],
  },
  "cityHall.voteAgainstItemBill": {
    url: "/city_item_proposal_votes/vote_negative/{billId}.json",
    method: "POST",
    required: ["billId"],
    invalidate: ["cityHall.itemsBills", "cityHall"],
  },
  "cityHall.billList": {
    url: "/city_bills/bill_list.json",
    cache: false,
    reply: replies("projects"),
  },
  "cityHall.newBill": {
    url: "/city_bills/add.json",
    method: "POST",
    data: {
      "data[CityValue][id]": "billId",
      "data[CityValue][value]": "amount",
      "data[CityValue][short_description]": "description",
    },
    required: ["billId", "amount"],
    invalidate: ["cityHall", "cityHall.bills"],
    showLoader: false,
  },
  "cityHall.initiative": {
    url: "/city_bills/view_bill/{billId}.json",
    required: ["billId"],
    reply: replies("discussedBill"),
  },
  "cityHall.initiative.addComment": {
    url: "/city_bill_comments/add_comment.json",
    method: "POST",
    data: { "data[BillComment][bill_id]": "billId", "data[BillComment][body]": "body" },
    required: ["billId", "body"],
    invalidate: ["cityHall.initiative", "cityHall.bills"],
    showLoader: false,
  },
  "cityHall.initiative.update": {
    url: "/city_bills/edit_initiative/{billId}.json",
    method: "POST",
    data: { "data[Bill][value]": "amount", "data[Bill][short_description]": "description" },
    required: ["billId", "amount"],
    invalidate: ["cityHall.initiative", "cityHall.bills"],
  },
  "cityHall.comment.delete": {
    url: "/city_bill_comments/delete_comment/{billId}/{commentId}.json",
    method: "POST",
    required: ["billId", "commentId"],
    invalidate: ["cityHall.initiative", "cityHall.bills"],
  },
  "cityHall.comment.edit": {
    url: "/city_bill_comments/edit_comment/{billId}/{commentId}.json",
    required: ["billId", "commentId"],
    reply: replies("ownComment"),
  },
  "cityHall.comment.update": {
    url: "/city_bill_comments/edit_comment/{billId}/{commentId}.json",
    method: "POST",
    data: { "data[BillComment][body]": "body" },
    required: ["billId", "commentId", "body"],
    invalidate: ["cityHall.initiative"],
  },
} as const satisfies Record<string, RequestDescription>;
