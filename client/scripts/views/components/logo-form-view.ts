import { requests } from "../../requests";
import { uploadedLogo } from "../../requests/replies/uploaded-logo";
import { fileService } from "../../services/file";
import { tr } from "../../texts";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

/** The base of forms with a logo, which is uploaded as soon as the player has picked it. */
export abstract class LogoFormView extends QMItemView {
  override get events(): EventMap {
    return { "click js-select-image": this.selectAndUploadImage };
  }

  /** The request that takes the picture. */
  protected abstract readonly logoRequest: "business.corporationLogo" | "party.logo";
  /** The file of the picture that the player has uploaded. */
  protected logo: string | undefined;

  async selectAndUploadImage() {
    const picture = await fileService.selectFile();
    if (!picture) return this.showMessage(tr("Image is not chosen"));
    const upload = () => fileService.upload(picture, requests[this.logoRequest]);
    const { reply, error } = await this.act(() => this.app.server.inSession(upload));
    picture.destroy();
    if (error) return this.showFailure(error);
    const { image } = uploadedLogo(reply);
    if (!image) return;
    this.logo = image;
    this.render();
  }
}
