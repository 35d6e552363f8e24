/*
 * Builds the two popups that open for a post on the map: one offers to attack or scout it, the
 * other says why it can't be attacked. The first grows with what is known: the numbers of the last
 * scouting join it once there is a date, and the rebels' panel once rebels are given. Both get
 * their whole state as arguments and keep none, so a newly typed count shows after the popup is
 * built again.
 */
import { html, nothing } from "lit-html";
import { reportTime } from "../../formats/dates";
import { replace } from "../../formats/strings";
import type { RebelWar } from "../../requests/replies/rebel-war";
import type { PostInfo, Scouting } from "../../requests/replies/takeovers";
import { tr } from "../../texts";
import { actions } from "../parts/actions";
import { amountField } from "../parts/amount-field";
import { button } from "../parts/button";
import { card, panel } from "../parts/card";
import type { Content } from "../parts/content";
import { icon } from "../parts/icon";
import { money } from "../parts/money";
import { popup } from "../parts/popup";
import { payButton } from "../parts/price";
import { progressBar } from "../parts/progress-bar";
import { row } from "../parts/row";
import { postSign } from "./post-sign";

type Rebels = RebelWar["info"]["data"];

interface Shown {
  readonly post: PostInfo;
  /** For the mayor who wages the rebel war. */
  readonly rebels: Rebels | undefined;
  /** How many of them the player would send, as it was typed. */
  readonly count: string;
}

/**
 * The text is translated with its placeholder still in it and filled afterwards, so one
 * translation serves all posts.
 */
const nameOf = ({ nameRu }: PostInfo) => replace({ "{post}": nameRu }, tr("Post #{post}"));

const scouting = ({ scoutPrice, scoutPriceCurrency: currency }: PostInfo) =>
  payButton({
    hook: "js-scout",
    text: tr("Exploration"),
    currency,
    cost: money(scoutPrice, currency),
  });

/** The popup may cover the post on the map, so the numbers stand here, too. */
const lastScouting = (date: number, seen: Scouting) =>
  card(
    row({
      hook: "js-last-scout",
      title: `${tr("Data on")} ${reportTime(date)}`,
      text: `${tr("Defends")} ${seen.defendersClonesNumber} · ${tr("Attacks")} ${seen.assailantsClonesNumber}`,
    }),
  );

function partisans(
  { alive_rebels_count: alive, sent_to_post_count: sent }: Rebels,
  count: string,
): Content {
  // With 50 alive and 20 sent, 30 are left, and that is also the most the field accepts. At 0 or
  // below a plain message takes the place of the field, whose range from 1 would be empty.
  const left = alive - sent;
  if (left <= 0) return card(panel(tr("Has't left rebels")));
  return card(
    panel([
      amountField({
        label: tr("Rebels send"),
        name: "rebels-count",
        hook: "js-rebels-count",
        value: count,
        min: 1,
        max: left,
      }),
      progressBar({ value: sent + (Number.parseInt(count, 10) || 0), max: alive }),
      html`<p>${tr("Alive")} - ${alive}<br />${tr("Left")} - ${left}</p>`,
      actions(button({ hook: "js-send-rebels", text: tr("Send clones to battle") })),
    ]),
  );
}

/**
 * The date decides whether the scouting numbers are read at all: without one, lastScoutingResult
 * is not touched. The rebels' panel goes by whether the record is there, so a mayor whose rebels
 * are all sent still sees the panel with its message.
 */
export const blockpostPopup = ({ post, rebels, count }: Shown) =>
  popup({
    icon: postSign("neutral"),
    title: tr("Want to attack?"),
    content: [
      html`<p class="c-popup__message">${nameOf(post)}</p>`,
      actions(
        button({ hook: "js-attack", text: html`${icon("sword")} ${tr("To battle")}`, isBig: true }),
      ),
      actions(scouting(post)),
      post.lastScoutingDate
        ? lastScouting(post.lastScoutingDate, post.lastScoutingResult)
        : nothing,
      rebels ? partisans(rebels, count) : nothing,
    ],
    actions: button({ hook: "js-close", text: tr("Close"), kind: "secondary" }),
  });

/** Only posts that nobody holds can be attacked. */
export const blockpostErrorPopup = (post: PostInfo, isOwn: boolean) =>
  popup({
    icon: icon("lock"),
    title: nameOf(post),
    content: html`
      <p class="c-popup__message">
        ${tr("Post cannot be attacked")}.
        ${tr(isOwn ? "Your city holds it already" : "Need to grab one of the connecting posts")}.
      </p>
    `,
    actions: button({ hook: "js-back", text: tr("Close") }),
  });
