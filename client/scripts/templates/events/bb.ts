/*
 * Draws the page of a fight between two cities: its stage, both sides, the prizes and the top
 * players. `bigFight` hands the whole record to `stageOf` and `sideOf`, which read the same flags,
 * so the stage text and the kick button change together. `ended` covers the gap between the end of
 * the fight and its result: the countdown and the button are gone, but scores and winner don't
 * show yet.
 */
import { html } from "lit-html";
import { media } from "../../formats/pictures";
import { onServer } from "../../models/server-address";
import type { BigFight, CityPrize } from "../../requests/replies/events";
import { tr } from "../../texts";
import { card } from "../parts/card";
import { money } from "../parts/money";
import { picture } from "../parts/picture";
import { payButton } from "../parts/price";
import { sides } from "../parts/sides";
import { course } from "./course";
import { digits } from "./digits";
import { moneyPrize, prizes } from "./prizes";
import { topPlayers } from "./top-players";
import { victory } from "./victory";

interface Shown extends BigFight {
  /** When the fight begins or ends, in Unix seconds. */
  readonly until: number;
}

/**
 * Stands for research points even if the prize brings an image.
 */
const research = "./images/menu/menu-laboratory.png";
/**
 * Stands for other prizes that have no image of their own.
 */
const parcel = "./images/menu/menu-referrals.png";

/**
 * The order counts: `ended` is looked at last, so a fight that has both ended and got its result
 * says "Finished".
 */
function stageOf({ bigFight: { BigFight: fight }, ended }: Shown): string {
  if (fight.is_announce) return tr("Before the start");
  if (fight.is_result) return tr("Finished");
  return tr(ended ? "Calculations are made of the results" : "Ends");
}

const kickButton = ({ bigFight, price }: Shown) =>
  payButton({
    hook: "js-kick",
    text: tr("Participate"),
    busyText: tr("Kick"),
    currency: price.currency,
    cost: money(price.cost, price.currency),
    data: { id: bigFight.BigFight.id },
  });

/** A city with its score once the fight is over; until then the player can add to that of their own. */
function sideOf(city: BigFight["bigFight"]["City1"], shown: Shown) {
  // The city's record is compared by id with the member's city and with the winner, so the same
  // function serves both sides.
  const { bigFight, bigFightMember, winner, ended } = shown;
  const { is_announce, is_result } = bigFight.BigFight;
  // The button needs a running fight and the player's own city: with a `city_id` of 3, it stands
  // on the side whose id is 3 and not on the other.
  const canKick =
    !is_result && !is_announce && !ended && bigFightMember.BigFightMember.city_id === city.id;
  // A winner counts only once the result is out.
  const hasWon = is_result && winner === city.id;
  return {
    picture: picture({ src: media(`img/cities/${city.emblem}`), size: 96 }),
    content: [
      is_result ? digits(city.damage) : null,
      hasWon ? victory() : null,
      canKick ? kickButton(shown) : null,
    ],
  };
}

/**
 * `for_top_damager` matters only for prizes that go to players; one for the city ignores it.
 */
function receiverOf({ is_user, for_top_damager }: CityPrize): string {
  if (!is_user) return tr("City");
  return tr(for_top_damager ? "To best participant" : "event:Participants");
}

/**
 * Gives prizes of different types one shape, so that `prizes` can group them by receiver.
 */
function prizeOf(prize: CityPrize) {
  const { type, value, params, prize_title: title, prize_image: image } = prize;
  const receiver = receiverOf(prize);
  // Any other `params` gives "zg". Money leaves here with its value unrounded, while the types
  // below use the rounded count.
  if (type === "money") return moneyPrize(receiver, value, params === "dadizuro" ? "zd" : "zg");
  const count = Math.round(value);
  if (type === "evolution_points")
    return { receiver, src: research, name: tr("Research"), amount: count };
  // One piece shows no amount, 3 show "x3", and 1.4 rounds to 1 and shows none. In the title only
  // the first "%%" becomes "%".
  return {
    receiver,
    src: image ? onServer(image) : parcel,
    name: title.replace("%%", "%"),
    amount: count > 1 ? `x${count}` : undefined,
  };
}

export const bigFight = (shown: Shown) => html`
  ${card([
    course({
      name: shown.bigFight.BigFight.name,
      stage: stageOf(shown),
      until: shown.ended ? undefined : shown.until,
    }),
    sides(sideOf(shown.bigFight.City1, shown), sideOf(shown.bigFight.City2, shown)),
  ])}
  ${prizes(
    tr("Awards to the winners"),
    shown.prizes.map(({ BigFightPrize: prize }) => prizeOf(prize)),
  )}
  ${topPlayers(
    shown.top.map(({ User: user, BigFightMember: member }) => ({
      avatar: user.avatar,
      name: user.username,
      isOwn: member.current_user,
      score: digits(member.full_damage),
    })),
  )}
`;
