import { options } from "../options";
import { serverList } from "./server-list";

/** The screens that the game server has newer modules for than this version of the client. */
export class PatchedViews {
  #ids: ReadonlySet<string> = new Set();

  /** Without the list, every screen is the packaged one. */
  async fetch(): Promise<void> {
    const list = `/mobile/${options.version.value}/list.js`;
    const views = await serverList<{ id: string }>(list).catch(() => []);
    this.#ids = new Set(views.map(({ id }) => id));
  }

  hasPatch(screen: string): boolean {
    return this.#ids.has(screen);
  }
}
