/*
 * Signs a player in at a social network and links that account to the game account in play. A tap
 * reaches linkAccount, which gets a fresh sign-in from the provider and passes it to link; link
 * sends the request and hands a good reply to the subclass through onLinked. A subclass that has a
 * network account already can call link directly, as LoginWithSocialView does.
 */
import type { OptionsOf } from "../../requests";
import type { Linked } from "../../requests/replies/social";
import type { CallError } from "../../server/call";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

/** The base of screens on which players link accounts at social networks to the one of the game. */
export abstract class LinkingView<Extra extends object = object> extends QMItemView<Extra> {
  override get events(): EventMap {
    return { "click js-provider": this.linkAccount };
  }

  protected abstract onLinked(account: Linked): unknown;

  async linkAccount({ element }: Tap) {
    this.lockUI();
    // Remembered before the first wait, so that a network account is not linked to another player
    // who has signed in meanwhile.
    const { userId } = this.app;
    const provider = await this.app.socialService.getProvider(element.dataset.type);
    if (!provider) return this.showMessage(tr("Invalid social network"));
    try {
      const signedIn = await provider.reauth(true);
      // Somebody else may play by now.
      if (userId !== this.app.userId) return;
      if (signedIn.status === "error") return this.showMessage(tr("Authentication failed"));
      await this.link({
        provider: provider.getType(),
        socialUser: { ...signedIn.user },
        token: provider.getCurrentToken(),
      });
    } finally {
      provider.close();
      this.unlockUI();
    }
  }

  protected async link(account: OptionsOf<"social.linkAccount">) {
    const { reply, error } = await this.outcomeOf("social.linkAccount", account);
    // A reply without user_id and without an error counts as a refusal too, and ends in the
    // general words.
    if (reply?.user_id) return this.onLinked(reply);
    if (error?.isConnectionError || error?.isMoot) this.showFailure(error);
    else this.showMessage(wordsOfRefusal(error), "refused");
  }
}

const said = ["ACCOUNT_LINKED", "USER_EXISTS"];

/** Only some refusals have words that help the player. */
const wordsOfRefusal = (error: CallError | undefined) =>
  said.includes(error?.error_code ?? "") && typeof error?.error_message === "string"
    ? error.error_message
    : tr("Authentication failed");
