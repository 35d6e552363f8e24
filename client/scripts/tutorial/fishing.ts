import type { Steps } from "./step";
import type { Tutor } from "./tutor";

const goBack = (tutor: Tutor) => tutor.endInterlude();

/** Comes between the other steps when the player takes the quest for it. */
export const fishing: Steps = {
  "tutor/port-1": { says: "Go to the port to fish.", next: "tutor/port-2" },
  "tutor/port-2": {
    in: "menu",
    group: "other",
    at: ".js-tutor-port",
    says: "TUTOR_PORT_2_MSG",
    instead: ({ app }) => app.screens.main("port"),
    next: "tutor/port-3",
  },
  "tutor/port-3": { on: "port", at: ".js-fish", says: "TUTOR_PORT_3_MSG" },
  "tutor/port-4": { says: "Good catch!", instead: goBack },
};
