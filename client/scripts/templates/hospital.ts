/*
 * Draws a card for first aid and one for each injury. Both are first brought into the shape of a
 * `Treatment`, so a single function draws them all, and what sets them apart is the hook and the
 * data on the pay button.
 */
import { actionPicture } from "../formats/pictures";
import type { HospitalService } from "../requests/replies/hospital";
import { tr } from "../texts";
import { actions } from "./parts/actions";
import { card, panel } from "./parts/card";
import type { Content } from "./parts/content";
import { money } from "./parts/money";
import { picture } from "./parts/picture";
import { payButton } from "./parts/price";
import { row } from "./parts/row";

interface Shown {
  readonly service: HospitalService;
}

interface Treatment {
  readonly sign: "aid" | "injury";
  readonly title: Content;
  readonly text: Content;
  readonly cost: number;
  readonly hook: string;
  readonly disabled?: boolean;
  readonly data?: { readonly "trauma-id": string };
}

/**
 * Whatever isn't named here, now `hook`, `disabled` and `data`, goes on to the pay button as it
 * is; a field added to `Treatment` would go there too.
 */
const treatment = ({ sign, title, text, cost, ...rest }: Treatment) =>
  card([
    row({ picture: picture({ src: actionPicture(sign), size: 64 }), title, text }),
    panel(
      actions(payButton({ text: tr("Recover"), currency: "zd", cost: money(cost, "zd"), ...rest })),
    ),
  ]);

export function hospital({ service: { heal_hp_cost, User } }: Shown) {
  // The card stays even when health isn't low, but its button is then disabled and has no hook.
  const firstAid: Treatment = {
    sign: "aid",
    title: tr("First aid"),
    text: tr("Restore 100% health"),
    cost: heal_hp_cost.HealCost.heal_hp_price,
    hook: User.low_hp ? "js-heal-full-hp js-tutor-heal" : "",
    disabled: !User.low_hp,
  };
  // The ids are object keys and so strings. They are compared as numbers, which puts 9 before 10;
  // as text, "10" would come first.
  const injuries = Object.entries(User.traumas)
    .toSorted(([one], [other]) => Number(one) - Number(other))
    .map(
      ([id, { msg, healCost }]): Treatment => ({
        sign: "injury",
        title: msg,
        text: tr("Service"),
        cost: healCost,
        hook: "js-heal-trauma js-tutor-trauma",
        data: { "trauma-id": id },
      }),
    );
  return [firstAid, ...injuries].map(treatment);
}
