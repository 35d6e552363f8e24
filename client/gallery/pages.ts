/*
 * Lists screens that the gallery shows in place of itself, each as a function called when it is
 * chosen.
 */
import { login } from "../scripts/templates/login";
import type { Content } from "../scripts/templates/parts/content";
import { stopped } from "../scripts/templates/stopped";

/** Screens that stand outside the game, with the class of their element. */
export const pages: Readonly<Record<string, { className: string; page: () => Content }>> = {
  "Sign-in": {
    className: "sign-in-layout",
    page: () => login({ isPhone: true, networks: ["vk", "fb", "google"] }),
  },
  Maintenance: {
    className: "l-gap sign-in-layout",
    // The time is taken anew on each call, so a redraw shows the current moment and not that of
    // loading.
    page: () => stopped({ title: "Server maintenance mode", time: new Date(), reconnects: true }),
  },
  "Old client": {
    className: "l-gap sign-in-layout",
    page: () => stopped({ title: "Old client version", text: "Update client and come back" }),
  },
};
