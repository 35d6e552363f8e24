import type { App } from "../app";
import { tutorialProgress } from "../models/tutorial-progress";
import { detectPlatform } from "../platform/device";
import { partComes } from "../platform/late-part";
import { log } from "../platform/log";
import type { ReplyOf } from "../requests";
import type { Tutor } from "../tutorial/tutor";

/** Whether the game server wants newcomers to be taught on this kind of device. */
export function isAllowed(
  { ios_tutor, android_tutor, mobile_tutor, browser_tutor }: Partial<ReplyOf<"auth">>,
  platform = detectPlatform(),
): boolean {
  const isOn = (flag = true) => flag;
  if (platform === "ios") return ios_tutor === true && isOn(mobile_tutor);
  if (platform === "android") return isOn(android_tutor) && isOn(mobile_tutor);
  return platform === "browser" && isOn(browser_tutor);
}

/** The tutorial as everybody else knows it. What it teaches loads with the first player who needs it. */
export class TutorialController {
  readonly #app: App;
  #tutor: Tutor | undefined;
  #life = new AbortController();
  /** Whether its code and its first step are on their way. */
  isStarting = false;

  constructor(app: App) {
    this.#app = app;
  }

  isActive(): boolean {
    return this.#tutor?.isActive ?? false;
  }

  /** A step stands before the player, who can do nothing else. */
  get isTeaching(): boolean {
    return this.#tutor?.guide.scene !== undefined;
  }

  canSkipTutorial(): boolean {
    return this.#tutor?.canSkip ?? false;
  }

  /** Whether the player is just learning this, by the name of a family of steps. */
  checkInProgress(family: string): boolean {
    return this.#tutor?.isUnderWay(family) ?? false;
  }

  hasUnfinishedSteps(): boolean {
    return tutorialProgress.of(this.#app.userId) !== undefined;
  }

  /** Begins the tutorial, or goes on where the player has left it. */
  async start(): Promise<void> {
    this.stop();
    this.#life = new AbortController();
    const { signal } = this.#life;
    this.isStarting = true;
    const { Tutor, layerComes } = await partComes(() => import("../tutorial/tutor"));
    await layerComes(this.#app);
    if (signal.aborted) return;
    try {
      this.#tutor = new Tutor(this.#app, signal);
      await this.#tutor.begin();
    } catch (error) {
      log.error("The tutorial could not start", error);
    }
    if (!signal.aborted) this.isStarting = false;
  }

  /** What the player has come to stays saved. */
  stop(): void {
    this.#life.abort();
    this.isStarting = false;
    this.#tutor = undefined;
  }

  askToSkip(): void {
    this.#tutor?.guide.askToSkip();
  }
}
