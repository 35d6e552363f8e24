/*
 * Shows the player's invitation, and copies its address or shares it through a social network.
 * Both actions read the share from the loaded reply, which may have none. Copying leaves its
 * outcome in a flag that the template reads at the next render; sharing changes nothing on the
 * screen.
 */
import { section } from "../templates/parts/section";
import { buttonBones, textBone } from "../templates/parts/skeleton";
import { referrals } from "../templates/referrals";
import { referralsTabs } from "../templates/referrals/referrals-tabs";
import { translations } from "../texts";
import { load } from "./base/data-map";
import { QMItemView } from "./base/item-view";
import type { EventMap, Tap } from "./base/taps";

/** Friends are received in the player's language. */
const inLanguage = (address: string) =>
  `${address}${address.includes("?") ? "&" : "?"}ln=${translations.getLn()}`;

/** Invites others to the game, by an address that tells who has sent them. */
export default class Referrals extends QMItemView {
  override title = "Referrals";
  override readonly hasLowScene = true;
  override readonly tabs = referralsTabs;
  override readonly data = load({ ref_data: "user.get_referrals_share_data" });
  override get events(): EventMap {
    return { "click js-copy-code": this.copyReflink, "click js-share": this.share };
  }

  #isCopied = false;

  protected template() {
    return referrals({
      data: this.loaded.ref_data,
      isCopied: this.#isCopied,
      networks: this.app.socialService.networks,
    });
  }

  protected override skeleton() {
    return section(textBone(70), buttonBones());
  }

  async copyReflink() {
    const { share } = this.loaded.ref_data;
    // Without a share the bridge is not asked and the flag is false. A failed copy after a good
    // one takes the flag back as well. The address is copied as it came, without a language.
    this.#isCopied = share !== undefined && (await this.app.bridge.copy(share.url));
    this.render();
  }

  async share({ element }: Tap) {
    const { share } = this.loaded.ref_data;
    const provider = await this.app.socialService.getProvider(element.dataset.type);
    // A copy of the share gets the changed address, so the loaded one stays as it was: join?id=7
    // goes out as join?id=7&ln=en. The provider is closed after this has ended, or at once if
    // there is nothing to share.
    if (share) await provider?.share({ ...share, url: inLanguage(share.url) });
    provider?.close();
  }
}
