/*
 * Draws the media center with one poll each under own, available and finished, and a link for
 * creating another. The polls are fixed texts and numbers written into the templates, and nothing
 * is passed in.
 */
import { html } from "lit-html";
import { tr } from "../texts";
import { card, panel } from "./parts/card";
import { goal } from "./parts/goal";
import { to } from "./parts/links";
import { money } from "./parts/money";
import { roundButton } from "./parts/person";
import { row } from "./parts/row";
import { section } from "./parts/section";
import { wayToMore } from "./parts/way-to-more";

/**
 * The question is a text key, since poll() puts it through tr().
 */
interface Poll {
  readonly question: string;
  /** What its author can do and see. */
  readonly isOwn?: boolean;
}

const gear = () =>
  roundButton({
    hook: "js-goto-dialog",
    icon: "gear",
    label: tr("Settings"),
    data: to("media-center/poll"),
  });

/**
 * An own poll gets the gear and the line on moderation. When isOwn is left out, spreading
 * undefined adds no keys, so those fields are absent from the rows.
 */
const poll = ({ question, isOwn }: Poll) =>
  card([
    row({ title: tr(question), text: "Rosa", ...(isOwn && { value: gear() }) }),
    panel(goal({ title: tr("Answers"), value: 12, needed: 14 })),
    row({
      title: tr("Award"),
      ...(isOwn && { text: tr("Moderation") }),
      value: money(10, "zd"),
    }),
  ]);

export const mediaCenter = () => html`
  ${section(
    tr("My Polls"),
    poll({ question: "Who will win the next parliamentary election?", isOwn: true }),
  )}
  ${section(tr("poll:Available"), poll({ question: "Do you like the new mayor?" }))}
  ${section(tr("poll:Finished"), poll({ question: "Why are the polls? Interview." }))}
  ${wayToMore({ text: "Create Poll", link: to("media-center/create-poll") })}
`;
