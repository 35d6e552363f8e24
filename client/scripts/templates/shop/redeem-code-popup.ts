/*
 * Turns the rewards of an activated code into a popup with one line for each reward and a single
 * button that closes it.
 */
import { formatCurrency } from "../../formats/money";
import { onServer } from "../../models/server-address";
import type { CodeGifts } from "../../requests/replies/bonuses";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { figureOf, gains } from "../parts/gains";
import { picture } from "../parts/picture";
import { rewardPopup } from "../parts/reward";
import { section } from "../parts/section";

/** The picture may come along as data. */
const sourceOf = (image: string) => (image.startsWith("data:image/") ? image : onServer(image));

/**
 * `figureOf` gets the image as the server sent it, while `src` gets the address that `sourceOf`
 * has made of it. The titles are shown as they came, without `tr`.
 */
export const redeemCodePopup = ({ rewards }: CodeGifts) =>
  rewardPopup({
    sun: picture({ src: "./images/menu/menu-referrals.png", size: 112 }),
    title: tr("Code activated"),
    content: section(
      tr("Reward"),
      gains(
        rewards.map(({ title, image, quantity }) => ({
          src: sourceOf(image),
          name: title,
          amount: formatCurrency(quantity),
          figure: figureOf(image),
        })),
      ),
    ),
    actions: button({ hook: "js-back", text: tr("Well done") }),
  });
