import type { PatchedViews } from "../models/patched-views";
import { onServer } from "../models/server-address";
import { options as build } from "../options";
import { bridge } from "../platform/bridge";
import { loadPart, partPatience } from "../platform/late-part";
import { log } from "../platform/log";
import { inTime } from "../platform/time-limit";
import type { ViewClass } from "../screens";
import type { PatchKit } from "../views/base/patch-kit";

interface Module {
  readonly default: unknown;
}

type Source = Module | (() => Promise<Module>);

/** Where the classes of screens come from, by screen id: a module that is at hand, or what loads it. */
export type ScreenSource = Readonly<Record<string, Source>>;

/** Gives the classes of screens. Each loads when it is first asked for, and is at hand from then on. */
export class ScreenClasses {
  readonly #source: ScreenSource;
  readonly #patches: Pick<PatchedViews, "hasPatch">;
  readonly #known = new Map<string, ViewClass>();
  /** Ends with each attempt that no player waits for, in whatever way. */
  readonly #ahead = new Map<string, Promise<void>>();

  constructor(source: ScreenSource, patches: Pick<PatchedViews, "hasPatch">) {
    this.#source = source;
    this.#patches = patches;
  }

  get ids(): readonly string[] {
    return Object.keys(this.#source);
  }

  has(id: string): boolean {
    return Object.hasOwn(this.#source, id);
  }

  get(id: string): ViewClass | Promise<ViewClass> {
    const source = this.#source[id];
    if (!source) throw new Error(`There is no screen ${id}`);
    const isPatched = this.#isPatched(id);
    const key = isPatched ? `patched ${id}` : id;
    const known = this.#known.get(key);
    if (known) return known;
    const keep = (module: Module) => this.#keep(key, module);
    if (isPatched) return this.#patched(id, source).then(keep);
    return typeof source === "function" ? this.#load(id, source).then(keep) : keep(source);
  }

  /** Fetches a class before anybody asks for it. What fails is asked for anew then. */
  fetchAhead(id: string): Promise<void> {
    const source = this.#source[id];
    const isAtHand = typeof source !== "function" || this.#known.has(id);
    if (isAtHand || this.#isPatched(id)) return Promise.resolve();
    const fetching = inTime(partPatience, source).then(
      (module) => void this.#keep(id, module),
      (error: unknown) => log.info(`screen ${id} could not be fetched ahead`, error),
    );
    this.#ahead.set(id, fetching);
    return fetching;
  }

  #isPatched(id: string): boolean {
    // Without a key no patch may run.
    return Boolean(build.patcher && build.scriptKey) && this.#patches.hasPatch(id);
  }

  #keep(key: string, { default: View }: Module): ViewClass {
    this.#known.set(key, View as ViewClass);
    return View as ViewClass;
  }

  /** The server's newer module for a screen; the packaged one where that may not or cannot run. */
  async #patched(id: string, packaged: Source): Promise<Module> {
    const address = onServer(`/mobile/${build.version.value}/views/${id}.js`);
    try {
      const { loadSigned } = await import("../platform/signed-script");
      const patch = (await inTime(partPatience, () => loadSigned(address, id))) as
        | { default(kit: PatchKit): unknown }
        | undefined;
      if (patch)
        return { default: patch.default((await import("../views/base/patch-kit")).patchKit) };
    } catch (error) {
      log.error(`the patch of ${id} failed`, error);
    }
    return typeof packaged === "function" ? this.#load(id, packaged) : packaged;
  }

  async #load(id: string, load: () => Promise<Module>): Promise<Module> {
    // Some browsers never ask again for a module that has failed to load: none is asked for in vain.
    if (!navigator.onLine && !bridge.isPhoneShell) throw new Error("There is no connection");
    return loadPart(load, async () => {
      // Both would fail together, and the player has not had an attempt of their own.
      await this.#ahead.get(id);
      return load();
    });
  }
}
