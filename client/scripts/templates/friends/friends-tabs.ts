import { html, nothing } from "lit-html";
import { to } from "../parts/links";
import type { Tab } from "../parts/tabs";

const count = (requests: number) =>
  requests > 0 ? html`<span class="c-badge js-requests-count">${requests}</span>` : nothing;

/** The requests tab counts what waits for an answer, except on itself. */
export const friendsTabs = (requests = 0): readonly Tab[] => [
  { text: "Friends", to: to("friends") },
  { text: "Requests", to: to("friends/requests"), sign: count(requests) },
  { text: "Search", to: to("friends/search") },
];
