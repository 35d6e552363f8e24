import { type Configuration, options } from "../options";
import type { RequestValue } from "../requests/contract";
import { bridge } from "./bridge";
import type { PhoneServices, Revenue } from "./phone-services";
import { reportTo } from "./reporting";

/** Steps of a player that campaigns are measured by; a build gives each its event token. */
export type Milestone =
  | "registration"
  | "social_account"
  | "tier_1_scroll"
  | "home"
  | "coached_training"
  | "gang_fight"
  | "doctor_licence"
  | "lot"
  | "zgold_chosen"
  | "zgold_bought"
  | "goods_ordered"
  | "goods_not_bought"
  | "tutorial_wiki"
  | "tutorial_job_award"
  | "tutorial_trade_award"
  | "tutorial_fight_award"
  | "tutorial_healed"
  | "tutorial_training_award"
  | "tutorial_finished"
  | "tutorial_skipped"
  | `level_${2 | 3 | 4 | 5 | 10 | 20}`;

/** Install attribution; does nothing unless the build has settings for it and the phone its SDK. */
export class Attribution {
  /** What brought this install, once that is known. */
  latest: RequestValue;

  readonly #options: Partial<Configuration>;
  readonly #phone: PhoneServices;

  constructor(settings: Partial<Configuration>, phone: PhoneServices) {
    this.#options = settings;
    this.#phone = phone;
  }

  start(attributed: (attribution: RequestValue) => void): void {
    const { adjustEnabled, adjustApiKey: appToken } = this.#options;
    if (!adjustEnabled || !appToken) return;
    void reportTo("attribution", () =>
      this.#phone.attribution?.start({
        appToken,
        environment: "production",
        attributed: (attribution) => {
          this.latest = attribution;
          attributed(attribution);
        },
      }),
    );
  }

  milestone(name: Milestone, revenue?: Revenue): void {
    const token = this.#options.adjustEnabled && this.#options.adjustTokens?.[name];
    if (!token) return;
    const partnerParameters = { event_key: token };
    const event = { token, partnerParameters, ...(revenue && { revenue }) };
    void reportTo("attribution", () => this.#phone.attribution?.track(event));
  }
}

export const attribution = new Attribution(options, bridge.phone);
