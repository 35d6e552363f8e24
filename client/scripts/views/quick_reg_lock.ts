import type { ShortInfo } from "../requests/player";
import { quickRegLock } from "../templates/quick_reg_lock";
import { tr } from "../texts";
import type { EventMap } from "./base/taps";
import { LinkingView } from "./login/linking-view";

/** The quest whose prize is the passport. */
const passport = { questId: 100 };

/** A guest has come far: the game asks for an account that outlives the phone. */
export default class QuickRegLockView extends LinkingView {
  override className = "l-gap";
  override hidesFrame = true;
  override readonly popups = "own";
  override get events(): EventMap {
    return { "click js-quick-reg-unlock": this.quickRegUnlock };
  }

  #info: ShortInfo | undefined;

  protected template() {
    const { networks } = this.app.socialService;
    return quickRegLock({ info: this.#info, networks });
  }

  override initialize() {
    super.initialize();
    this.app.page.hideCover();
    void this.#showPlayer();
  }

  /** The ways out don't wait for it: the server may refuse this, too, until the guest has taken one. */
  async #showPlayer() {
    const { reply } = await this.app.server.ask("user.info.short", {});
    this.#info = reply;
    this.render();
  }

  async quickRegUnlock() {
    if (await this.send("quick_reg_unlock", {})) this.app.screens.main("quests");
  }

  protected onLinked() {
    void this.#completeQuest();
    this.app.screens.main("quests");
    this.showMessage(tr("You get password"));
  }

  /** The player has no part in it, so a failure stays silent. */
  async #completeQuest() {
    const { server, shortInfo } = this.app;
    const taken = await server.ask("quests.takeQuest", passport, { skipAfter: true });
    const how = { skipAfter: taken.reply !== undefined };
    const { reply } = await server.ask("quests.completeQuest", passport, how);
    if (reply) shortInfo.view?.reload(false);
  }
}
