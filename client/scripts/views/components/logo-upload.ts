import { requests } from "../../requests";
import { uploadedLogo } from "../../requests/replies/uploaded-logo";
import { fileService } from "../../services/file";
import { tr } from "../../texts";
import type { QMItemView } from "../base/item-view";

type Screen = Pick<
  QMItemView,
  "app" | "isDestroyed" | "act" | "render" | "showFailure" | "showMessage"
>;

/** The logo of a form, which is uploaded as soon as the player has picked it. */
export class LogoUpload {
  /** The file of the picture that the player has uploaded. */
  file: string | undefined;

  readonly #screen: Screen;
  /** Takes the picture. */
  readonly #request: "business.corporationLogo" | "party.logo";

  constructor(screen: Screen, request: "business.corporationLogo" | "party.logo") {
    this.#screen = screen;
    this.#request = request;
  }

  readonly selectAndUploadImage = async (): Promise<void> => {
    const screen = this.#screen;
    const picture = await fileService.selectFile();
    if (screen.isDestroyed) return picture?.destroy();
    if (!picture) return screen.showMessage(tr("Image is not chosen"));
    const upload = () => fileService.upload(picture, requests[this.#request]);
    const send = () => screen.app.server.inSession(upload);
    const { reply, error } = await screen.act(send, { isUpload: true });
    picture.destroy();
    if (error) return screen.showFailure(error);
    const { image } = uploadedLogo(reply);
    if (!image) return;
    this.file = image;
    screen.render();
  };
}
