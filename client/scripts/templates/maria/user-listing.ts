/*
 * Lists the players who registered lately, or shows a notice with a way to the labor exchange when
 * there are none.
 */
import type { Newcomers } from "../../requests/replies/city-hall";
import { tr } from "../../texts";
import { button } from "../parts/button";
import { card } from "../parts/card";
import { to } from "../parts/links";
import { personRow } from "../parts/person";
import { section } from "../parts/section";
import { standIn } from "../parts/stand-in";

/**
 * A function, so the button is built only when the list is empty.
 */
const toWork = () =>
  button({
    hook: "js-goto-tab",
    text: tr("Labor exchange"),
    isBig: true,
    data: to("job/job-center"),
  });

/**
 * The number on the section is the length of the list itself and not a total sent along with it.
 */
export const userListing = ({ last_users: users }: Newcomers) =>
  users.length > 0
    ? section(
        tr("At last 24 hours regestered"),
        card(
          users.map(({ User: { id, avatar, username } }) =>
            personRow({ id, avatar, name: username }),
          ),
        ),
        users.length,
      )
    : card(
        standIn({
          picture: "bench",
          title: tr("No one registered last 24 ours"),
          action: toWork(),
        }),
      );
