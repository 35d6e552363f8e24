import { nothing } from "lit-html";
import { wikiAddress } from "../formats/wiki";
import { listenToDrags } from "../platform/drag";
import { QMItemView } from "../views/base/item-view";
import type { EventMap, Tap } from "../views/base/taps";
import type { Guide } from "./guide";
import { type Stand, standBeside } from "./stand";
import type { Step } from "./step";
import { stepOverlay } from "./step-overlay";

/** After so many taps beside the target the player is asked whether they want to go on. */
const patience = 7;

const takesAnyTap = ({ at, goesOnAnywhere }: Step) => !at || goesOnAnywhere === true;

/** Lies over the whole page and shows the step that the guide has come to. */
export default class TutorView extends QMItemView<{ readonly guide: Guide }> {
  override className = "o-tutor";
  override get events(): EventMap {
    return {
      "click js-goto-url-wiki": this.openWiki,
      "click js-next-screen": this.tapTarget,
      "click js-skip-tutor": this.skip,
      "click o-click-area": this.tapAnywhere,
    };
  }

  #stand: Stand | undefined;
  #strayTaps = { id: "", count: 0 };

  override initialize() {
    super.initialize();
    addEventListener("resize", () => this.render(), { signal: this.signal });
    addEventListener("keydown", (event) => this.#pressKey(event), {
      capture: true,
      signal: this.signal,
    });
    this.#scrollBelow();
  }

  protected template() {
    const { scene } = this.options.guide;
    return scene ? stepOverlay({ ...scene, stand: this.#stand }) : nothing;
  }

  /** How much room the guide needs shows once she stands anywhere. */
  override render() {
    this.#stand = undefined;
    this.element.classList.toggle("is-under-way", this.app.tutorial.isActive());
    super.render();
    const { guide } = this.options;
    const speaker = this.element.querySelector<HTMLElement>(".c-tutor");
    if (!guide.scene || !speaker) return;
    const height = speaker.offsetHeight;
    this.#stand = standBeside(guide.makeRoom(height), height);
    super.render();
  }

  /** Some of the targets may be out of sight, and the layer keeps fingers and wheels from the page. */
  #scrollBelow(): void {
    const { guide } = this.options;
    let scrolled = 0;
    listenToDrags(this.element, {
      starts() {
        scrolled = 0;
        return true;
      },
      moves({ y }) {
        guide.scroll(scrolled - y);
        scrolled = y;
      },
    });
    const turn = ({ deltaY }: WheelEvent) => guide.scroll(deltaY);
    this.element.addEventListener("wheel", turn, { passive: true });
  }

  /** Each step tells analytics of itself. */
  protected override sendGAView() {}

  tapTarget({ element, event }: Tap) {
    event.stopPropagation();
    this.options.guide.tap(Number(element.dataset.nth));
  }

  tapAnywhere() {
    const { guide } = this.options;
    const { scene } = guide;
    if (!scene) return;
    const { id, step } = scene;
    if (takesAnyTap(step)) return guide.tap();
    const count = this.#strayTaps.id === id ? this.#strayTaps.count + 1 : 1;
    this.#strayTaps = { id, count };
    if (count > patience) guide.askToSkip();
  }

  /** Enter is as good as a tap, unless the focus is where it has an effect that the step lets happen. */
  #pressKey(event: KeyboardEvent) {
    const { guide } = this.options;
    const { target } = event;
    if (event.key !== "Enter" || !guide.scene || !(target instanceof HTMLElement)) return;
    const hasOwnEffect = takesAnyTap(guide.scene.step)
      ? target.closest(".c-tutor, .c-skip-tutor-btn") !== null
      : target.tabIndex >= 0;
    if (hasOwnEffect) return;
    event.preventDefault();
    event.stopPropagation();
    guide.tap();
  }

  skip({ event }: Tap) {
    event.stopPropagation();
    this.options.guide.askToSkip();
  }

  openWiki({ event }: Tap) {
    event.stopPropagation();
    const address = wikiAddress();
    this.app.attribution.milestone("tutorial_wiki");
    if (address) this.app.bridge.openOutside(address);
  }
}
